using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Advertises rewards of a limited-time activity, with a button that opens it.</summary>
public sealed class TimeLimitBootyUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    [Child] private TimeLeftLabel m_timeLeft;
    private ZorText m_textTitle, m_textTitleBottom, m_textDescribe;
    private Button m_btnGoTo;
    private Toggle m_toggleNotAsk;

    protected override void BindMemberProperty()
    {
        m_btnGoTo.Clicked.Add(GoTo);
        m_toggleNotAsk.SetSilently(TimeLimitBootyDataMgr.IsHiddenToday);
        m_toggleNotAsk.Changed.Add(static isOn => TimeLimitBootyDataMgr.IsHiddenToday = isOn);
    }

    protected override void RegisterEvent() => AddUIEvent(ITimeLimitBootyUI_Event.RefreshTimeLimitBootyConfig, Refresh);

    protected override void OnCreate() => Refresh();

    protected override void OnDestroy() => GameEvent.Get<ITimeLimitBootyUI>().OnTimeLimitBootyUIClose();

    private void Refresh()
    {
        if (TimeLimitBootyDataMgr.Instance.Offer is not { } offer)
            return;

        m_textTitle.Text = offer.ActivityNameUp;
        m_textTitleBottom.Text = offer.ActivityNameDown;
        m_textDescribe.Text = offer.ActivityDesc;
        m_rewards.ShowRewards(offer.BootyAwardList);
        m_timeLeft.CountTo(ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY);
    }

    private void GoTo()
    {
        if (ItemConfigMgr.Instance.GetGetGoodsWayConfig(TimeLimitBootyDataMgr.Instance.Offer?.JumpID ?? 0) is not { } way)
            return;

        if (!FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, showTips: true))
            return;

        UIJumpMsg.Instance.JumpUI(way.ParameterList);
        Close();
    }
}
