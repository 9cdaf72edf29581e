/*
 * Connects the activity's UI events to the windows that answer them. RegUIMessage has to run
 * before any of these events is sent; it also enters the activity in the main list of modes, binds
 * the purchase of tries to the server request, and adds a jump target. Only the skill shop needs
 * its own handler, since a new offer may come while it is open.
 */
using ResDef;
using LevelSkillShopEventParam = BattleCore.LevelSkillShopEventParam;

namespace Q9Game;

/// <summary>Opens the windows of the immortal path.</summary>
public sealed class XDXDUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        UISys.OpenOn<XDXDMainUI>(IXDXDUI_Event.ShowXDXDMainUI);
        UISys.OpenOn<XianDaoSkillPicUI>(IXDXDUI_Event.ShowSkillPicUI);
        UISys.OpenOn<XianDaoPropertyDetailUI>(IXDXDUI_Event.ShowPlayerBattleProperty);
        GameEvent.AddListener(IXDXDUI_Event.ShowXDXDRuleUI, static () => CommonRuleUI.Open(TextDefine.ID_LABEL_XDXD_WANFA_TIPS));
        UISys.OpenOn<XianDaoSkillDetailUI, bool>(IXDXDUI_Event.ShowPlayerDetailSkillInfoUI, static (window, canLeave) => window.Init(canLeave));
        GameEvent.AddListener<LevelSkillShopEventParam>(IXDXDUI_Event.ShowXDXDSkillShopUI, ShowXDXDSkillShopUI);
        // The entry takes delegates for opening, red point and time, so these are worked out when
        // asked for and not at registration. The two events named last are those that can change
        // the red point.
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_XIANDAO,
            new(static () => GameEvent.Get<IXDXDUI>().ShowXDXDMainUI(), static () => XDXDDataMgr.Instance.IsHaveRedPoint(),
                static () => ModeTime.Of(ActivityType.ACTIVITY_TYPE_XIANDAO, XDXDDataMgr.Instance.ActivityNextOpenTime)),
            IXDXDUI_Event.XianDaoDataUpdate, IFuncOpenLogic_Event.UpdateEnterRedNote);
        CommonBuyNumUI.BindBuy(FuncType.FUNC_TYPE_XIANDAO, static count => XDXDNetMgr.Instance.XianDaoBuyChallengeCntReq((int)count));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.XDXDMainUI, static (_, _) =>
        {
            // A jump can come from elsewhere in the game, so the function's unlock is checked
            // here, with a tip if it is still locked.
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_XIANDAO, showTips: true))
                GameEvent.Get<IXDXDUI>().ShowXDXDMainUI();
        });
    }

    /// <summary>Opens the shop, or updates it in place if it is open.</summary>
    private static void ShowXDXDSkillShopUI(LevelSkillShopEventParam offer)
    {
        if (Mgr.CheckWindowValid<XDXDBuySkillShopUI>())
            Mgr.GetWindow<XDXDBuySkillShopUI>()!.InitCfg(offer);
        else
            Mgr.ShowWindowAsync<XDXDBuySkillShopUI>(window => window.InitCfg(offer));
    }
}
