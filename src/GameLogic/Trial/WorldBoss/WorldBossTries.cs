/*
 * StartBattle picks between starting the level, offering tries and showing a tip, from the
 * player's counts and the boss status in BattleSys. OfferTries builds a dialog with a paid try
 * and, if available, a video; it is reached from StartBattle when no try is left, or directly from
 * the buy button. The dialog's handlers run later, so BuyTry checks the state again before it
 * sends the request.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Starts a battle against the world boss, and offers further tries for a price or a video.</summary>
public static class WorldBossTries
{
    private const AdType c_video = AdType.AD_TYPE_BOSS;

    /// <summary>Buttons of the dialog.</summary>
    private const int c_videoButton = 0, c_buyButton = 1;

    private static CSNotifyPlayerWorldBossData Own => BattleSys.Instance.PlayerWorldBossData;

    /// <summary>
    /// Clamped at 0, so a purchase count above the configured maximum doesn't yield a negative
    /// number in the dialog.
    /// </summary>
    private static int PurchasesLeft => Math.Max(0, ParamConfigMgr.Instance.GetIntParam(FuncIdDef.WorldBossBuyBattleCountMaxNum) - Own.BuyBattleNum);

    /// <summary>
    /// Without an ad config the limit is null and the comparison is false, so only purchases count
    /// then.
    /// </summary>
    private static bool CanGetMore => PurchasesLeft > 0 || Own.WatchAdNum < AdDataMgr.Instance.GetAdConfigDataEntry(c_video)?.DailyMaxWatchNum;

    private static bool IsOver => BattleSys.Instance.CurWorldBossStatus >= (int)WorldBossStatus.WORLD_BOSS_STATUS_END;

    public static void StartBattle()
    {
        if (PvpSys.Instance.RefuseWhileMatching())
            return;

        // Ends without a tip. It also has to precede IsOver, which looks at the status alone and
        // not at whether the event is open.
        if (!WorldBossDataMgr.HasBoss)
            return;

        // The order matters: tries that are left are of no use once the bosses are finished, and
        // more are offered only after the last one is used.
        if (IsOver)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_ALL_DIE);
        else if (Own.LeftBattleCnt > 0)
            LevelNetMsgMgr.Instance.StartLevelReq((int)LevelCfgMgr.Instance.CurWorldBossLevelID, levelDiffclut: 1);
        else if (CanGetMore)
            OfferTries();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_FIGHT_LIMIT);
    }

    public static void OfferTries()
    {
        var priceId = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.WorldBossBuyBattleNumPriceID);

        // Steps 1, 2, 4 and so on of the price table, whose last row counts for all steps beyond it.
        var step = Math.Max(1, 2 * Own.BuyBattleNum);
        // The step is twice the purchases, but at least 1: 0, 1, 2 and 3 purchases give 1, 2, 4
        // and 6. Without a price no dialog opens, so no video is offered either.
        if (LadderPriceCfgMgr.Instance.GetLadderPriceCfg(priceId, step) is not { } price)
            return;

        // The dialog still opens with 0 purchases left as long as videos remain.
        if (!CanGetMore)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_BUY_LIMIT);
            return;
        }

        var cost = Cost.Money(price.CurrencyType, price.CurrencyNum);
        var param = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_WORLD_BOSS_BUY_FIGHT_TIP, cost.Need, UICommonCfg.GetCurrencyName(cost.Currency), PurchasesLeft),
            m_pivotType = TextPivotType.Left,
            m_showCloseButton = true,
        };
        // The handler keeps the cost worked out above, so the check at the click uses the price
        // that the text names.
        param.SetClickAction(c_buyButton, () => BuyTry(cost));
        if (AdDataMgr.Instance.CanShowAd(c_video))
            OfferVideo(param);

        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }

    private static void OfferVideo(ButtonTipTitleConfirmUIParam param)
    {
        // Read once and kept by the handler, so the gray button, its label and the click agree on
        // the same number.
        var left = AdDataMgr.Instance.GetADRemainCnt(c_video);
        param.m_content += G.R(TextDefine.ID_LABEL_LOOK_AD_FREE_BUY_FIGHT_TIP);
        param.m_arrBtnName[c_videoButton] = G.R(TextDefine.ID_LABEL_AD_FREE);
        param.m_isGray[c_videoButton] = left <= 0;
        param.m_arrBtnTip[c_videoButton] = G.R(TextDefine.ID_LABEL_AD_LEFT_TIME_TODAY, left);
        param.m_arrBtnIcon[c_videoButton] = AdDataMgr.WatchSprite;
        param.m_arrBtnOutLineColor[c_videoButton] = AdDataMgr.WatchOutlineColor;
        if (AdDataMgr.HasVideos)
            param.m_arrExtraImg[c_videoButton] = "shop_video";

        param.SetClickAction(c_videoButton, () =>
        {
            // A gray button still reacts, with a tip to explain why no video starts.
            if (left > 0)
                AdDataMgr.Instance.ShowAd(c_video, AdDataMgr.MakeExtraParam(c_video), isShowTime: false);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_TOMO_COMEW);
        });
    }

    /// <summary>The number of purchases isn't checked here: the server's refusal shows as a tip.</summary>
    private static void BuyTry(Cost cost)
    {
        // The event may have ended or the last boss fallen while the dialog stood open, so both
        // are checked at the click, before the money.
        if (!WorldBossDataMgr.HasBoss)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);
        else if (IsOver)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_ALL_DIE);
        else if (cost.Check())
            LevelNetMsgMgr.Instance.SendBuyBossBattleCountReq();
    }
}
