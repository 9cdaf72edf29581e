using ResDef;
using static Q9Game.TextDefine;

namespace Q9Game;

/// <summary>The daily sign-in, and the funds while they have rewards left.</summary>
public sealed class SignInUI : TabbedWindow
{
    private static readonly WindowTab[] s_tabs =
    [
        WindowTab.Of<SignInWelfarePageUI>(
            SignInType.SignInWelfare, ID_LABEL_SIGN_IN_WELFARE_TAB, "welfare_book", ActivityType.ACTIVITY_TYPE_SIGN_ACT,
            static () => Data.IsCanSignIn(isDaily: false)), // also the rewards for a number of sign-ins
        WindowTab.Of<SuperValueFundPageUI>(
            SignInType.SuperValueFund, ID_LABEL_SIGN_IN_SUPER_FUND_TAB, "welfare_basin",
            static () => Data.SuperValueFund.IsRunning,
            static () => Data.CheckCanOperateSuperValueFund()),
        WindowTab.Of<GrowFundPageUI>(
            SignInType.GrowFund, ID_LABEL_SIGN_IN_GROW_FUND_TAB, "welfare_shoots",
            static () => Data.GrowFund.IsRunning,
            static () => Data.CheckCanOperateGrowFund()),
    ];

    [Child("title/m_textTitle")] private ZorText m_textTitle;

    /// <summary>Events after which a tab may gain or lose its red dot.</summary>
    public static int[] DataEvents =>
    [
        IWelfareUI_Event.SignInSucc, IWelfareUI_Event.UpdateSuperValueFundData, IWelfareUI_Event.RefreshSuperValueFundRed, IWelfareUI_Event.UpdateGrowFundData,
        IWelfareUI_Event.RefreshGrowFundRed,
    ];

    public static bool HasRedDot => s_tabs.Any(static tab => tab.IsRed());

    protected override int[] Events => DataEvents;

    protected override bool HidesSingleTab => true;

    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void Init(SignInType type) => ShowTabs(s_tabs, (int)type);

    /// <summary>Shows the name of the open tab as the title of the window.</summary>
    protected override void Refresh()
    {
        base.Refresh();
        if (ShownTab is { } tab)
            m_textTitle.Text = tab.Name();
    }

    /// <summary>Also asks for permission to send messages, which some hosts only grant during a touch.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        MiniGameLib.OnTouchSubscribe(WXSubscribeDataMgr.Instance.OnWXTouch);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        MiniGameLib.OffTouchSubscribe(WXSubscribeDataMgr.Instance.OnWXTouch);
        GameEvent.Get<IWelfareUI>().OnSignInClose();
    }
}
