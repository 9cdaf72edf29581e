/*
 * Offers the social activity on the home screen while it is open and a reward is unclaimed. An
 * empty task list counts as fully claimed, so the button is hidden then too.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the social activity.</summary>
public sealed class MainLvPageFBActBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_FB_OPER_ACT, ActivityType.ACTIVITY_TYPE_FB_SHARE)
{
    protected override bool IsShown => base.IsShown && FBActDataMgr.Instance.IsFBActOpen && !FBActDataMgr.Instance.CheckAllTaskReved();

    protected override bool IsRed => FBActDataMgr.Instance.CheckFBActRedPoint();

    protected override int[] Events => [IFBActUI_Event.RefreshFBActUI, IFBActUI_Event.RefreshFBRed];

    protected override void Open() => GameEvent.Get<IFBActUI>().ShowFBActUI();
}
