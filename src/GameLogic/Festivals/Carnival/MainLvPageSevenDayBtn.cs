/*
 * Ties the home screen button to the carnival's data manager, from which its visibility, red dot
 * and end time are read, and opens the carnival window on a tap.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the carnival.</summary>
public sealed class MainLvPageSevenDayBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_CUSTOM_SEVEN_DAY, ActivityType.ACTIVITY_TYPE_CARNIVAL)
{
    protected override bool IsShown => base.IsShown && SevenDayHappyDataMgr.Instance.CheckActivityIsOpen();

    protected override bool IsRed => SevenDayHappyDataMgr.Instance.ShowRed;

    protected override bool StaysAfterEnd => true;

    protected override long RefreshTime => SevenDayHappyDataMgr.Instance.EndTime;

    /// <summary>
    /// The entrance event is raised from within the update of the task data; the others follow the
    /// single pushes.
    /// </summary>
    protected override int[] Events => [IWelfareUI_Event.CheckSevenDayEntrance, .. SevenDayHappyUI.DataEvents];

    protected override void Open() => UISys.Mgr.ShowWindowAsync<SevenDayHappyUI>();
}
