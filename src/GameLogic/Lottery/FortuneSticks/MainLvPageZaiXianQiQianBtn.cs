/*
 * Ties the home screen button to the pray function and activity. Its first showing requests the
 * pray data, and the listed event signals changes to the data behind the red dot.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the fortune sticks.</summary>
public sealed class MainLvPageZaiXianQiQianBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_PRAY, ActivityType.ACTIVITY_TYPE_PRAY)
{
    protected override bool IsRed => ZaiXianQiQianDataMgr.Instance.IsShowMainLevelRedPoint();

    protected override int[] Events => [IZaiXianQiQianUI_Event.UpdateZaiXianQiFuPlayerData];

    protected override void OnFirstShown() => ZaiXianQiQianNetMgr.Instance.PrayDataReq();

    protected override void Open() => GameEvent.Get<IZaiXianQiQianUI>().ShowZaiXianQiFuUI();
}
