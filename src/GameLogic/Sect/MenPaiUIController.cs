/*
 * Connects the sect's UI events to its windows, so that MenPaiSys and MenPaiNetMsgMgr can ask for
 * a window without knowing its class. RegUIMessage sets up the listeners and the red dot of the
 * main button. Conditions for opening sit in the listeners, which makes them hold for whoever
 * raises the event.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the sect's windows.</summary>
public sealed class MenPaiUIController : IUiController
{
    /// <summary>
    /// Closes the window shown by ShowEnterTipsUI. It is kept so that a second showing can cancel
    /// the first one's timer.
    /// </summary>
    private GameTimer? m_timer;

    /// <summary>
    /// Adds listeners at each call and removes none, so it should run once.
    /// </summary>
    public void RegUIMessage()
    {
        UISys.OpenOn<MenPaiDonateUI>(IMenPaiUI_Event.ShowMenPaiDonateUI);
        UISys.OpenOn<MenPaiFengluUI>(IMenPaiUI_Event.ShowMenPaiFengluUI);
        UISys.OpenOn<MenPaiTaskUI>(IMenPaiUI_Event.ShowMenPaiTaskUI);
        UISys.OpenOn<MenPaiXiuLianUI>(IMenPaiUI_Event.ShowMenPaiXiulianUI);
        UISys.OpenOn<MenPaiNpcTeachUI>(IMenPaiUI_Event.ShowXiulianTeachUI);
        GameEvent.AddListener(
            IMenPaiUI_Event.ShowMenPaiEncouterUI,
            static () => UISys.Mgr.ShowWindowAsync<MenPaiEncouterUI>(static window => window.ShowEncouter()));
        UISys.OpenOn<MenPaiRecommendUI>(IMenPaiUI_Event.ShowMenPaiRecommendUI);
        GameEvent.AddListener(IMenPaiUI_Event.CloseMenPaiFengluUI, static () => UISys.Mgr.CloseWindow<MenPaiFengluUI>());
        GameEvent.AddListener(IMenPaiUI_Event.CloseMenPaiUpOfficeUI, static () => UISys.Mgr.CloseWindow<MenPaiUpOfficeUI>());
        // The event's argument reaches the window through this callback. An event with an argument
        // needs a listener of the same argument type.
        UISys.OpenOn<MenPaiNpcTalkUI, uint>(IMenPaiUI_Event.ShowMenPaiNpcUI, static (window, npc) => window.InitUI(npc));
        UISys.OpenOn<MenPaiGongFaUI, uint>(IMenPaiUI_Event.ShowMenPaiGongFaUI, static (window, sect) => window.InitUI(sect));
        UISys.OpenOn<MenpaiYourenluAttrUI, uint>(IMenPaiUI_Event.ShowMenpaiYourenluAttrUI, static (window, npc) => window.Init(npc));
        GameEvent.AddListener<ExchangeShopType>(IMenPaiUI_Event.ShowMenPaiExchangeUI, ExchangeShopUI.Open);
        GameEvent.AddListener<uint, bool>(IMenPaiUI_Event.ShowNpcGiftUI, ShowNpcGiftUI);
        GameEvent.AddListener(IMenPaiUI_Event.ShowEnterTipsUI, ShowEnterTipsUI);
        GameEvent.AddListener(IMenPaiUI_Event.ShowMenPaiUpOfficeUI, static () =>
        {
            // Tested here so that a player at the top office gets a tip instead of a window with
            // no next step.
            if (MenPaiSys.Instance.IsSelfMaxOffLv())
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_UP_OFFICE_LV_MAX);
            else
                UISys.Mgr.ShowWindowAsync<MenPaiUpOfficeUI>();
        });
        GameEvent.AddListener(IMenPaiUI_Event.ShowMenPaiYourenluUI, static () =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_PAI_YOURENLU))
                UISys.Mgr.ShowWindowAsync<MenPaiYourenlu>();
        });
        // The dot is worked out again when one of these events is raised. Encounters and learned
        // arts have their own events, because CheckMainRedPoint depends on both. A new condition
        // there must raise one of these, or the dot goes stale.
        HomeNotifications.Instance.AddRedDot(GameMainButton.BtnMenPai, static () => MenPaiSys.Instance.CheckMainRedPoint(),
            IMenPaiLogic_Event.OnMenPaiRedChange, IMenPaiUI_Event.OnMenPaiEncouterChanged, IWuXueUI_Event.UpdateWuXueData);
    }

    private static void ShowNpcGiftUI(uint npcId, bool checkGift)
    {
        // Without checkGift the window opens even if the player owns no gift. With it, he needs at
        // least one of the offered items.
        if (!checkGift || MenPaiSys.Instance.CheckHaveNpcGift())
            UISys.Mgr.ShowWindowAsync<MenPaiNpcGiftUI>(window => window.InitUI(npcId));
        else if (MenPaiCfgMgr.Instance.OfferedGifts.FirstOrDefault() is { } gift)
            Cost.Item(gift.ItemID, 1).CheckOrOfferMissing(TextDefine.ID_TIPS_MENPAI_NO_GIFT);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_NO_GIFT);
    }

    private void ShowEnterTipsUI()
    {
        UISys.Mgr.ShowWindowAsync<MenPaiEnterTipsUI>();
        // A timer still pending from an earlier showing would close the new window too soon: with
        // 3 seconds and a second showing after 2, it would vanish after 1.
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        var seconds = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.MenPaiEnterTipsTime);
        m_timer = GameTimerMgr.Instance.CreateOnceTimer(nameof(MenPaiEnterTipsUI), seconds, static () => UISys.Mgr.CloseWindow<MenPaiEnterTipsUI>());
    }
}
