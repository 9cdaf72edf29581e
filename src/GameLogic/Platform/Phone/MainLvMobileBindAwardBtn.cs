/*
 * Shows the phone reward's button and red dot from the state in MobileBindAwardDataMgr.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the reward for binding a phone number.</summary>
public sealed class MainLvMobileBindAwardBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_MOBILE_BIND, ActivityType.ACTIVITY_TYPE_MOBILE_BIND)
{
    /// <summary>
    /// Hidden until the first UpdateMobileBindData sets IsShowThis, and again once the reward is
    /// received.
    /// </summary>
    protected override bool IsShown => base.IsShown && MobileBindAwardDataMgr.Instance is { IsShowThis: true, IsReceivedReward: false };

    protected override bool IsRed => MobileBindAwardDataMgr.Instance.CheckRedPoint();

    /// <summary>
    /// Raised at the end of UpdateMobileBindData, when the new state is already stored.
    /// </summary>
    protected override int[] Events => [IMobileBindAwardUI_Event.UpdateMobileBindData];

    protected override void Open() => GameEvent.Get<IMobileBindAwardUI>().OnShowMobileBindAwardUI();
}
