/*
 * Adds the video rewards to the home screen as a button. It appears only if both the base class's
 * conditions and AdDataMgr allow it, and the two listed events are those that affect its state.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the video rewards.</summary>
public sealed class MainADVideoBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_ADVIDEO, ActivityType.ACTIVITY_TYPE_AD_VIDEO)
{
    protected override bool IsShown => base.IsShown && AdDataMgr.Instance.CheckHasOpen();

    protected override bool IsRed => WelfareDataMgr.Instance.AdVideoStageIsNeedRed(out _);

    protected override int[] Events => [IWelfareUI_Event.UpdateAdVideoAwardUIData, IWelfareUI_Event.UpdateAdVideoPgAwardUIData];

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowADVideoMainUI();
}
