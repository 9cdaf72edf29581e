/*
 * Displays the state held by TourDataMgr and sends the player's requests to the server, without
 * changing that state itself. New data arrives there first, and its OnRefreshTourInfo event makes
 * this window redraw. A one-second timer updates only the clock between such events.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The idle rewards: shows the time since the last claim and what has been collected. A quick tour for stamina gives more at once.</summary>
public sealed class MainTourUI : UIWindow
{
    private ZorText m_textTime, m_textConsume, m_textOne, m_textTwo;
    private Image m_imgIconOne, m_imgIconTwo;
    private Button m_btnInfo, m_btnCloseTip, m_btnTour, m_btnReceive;
    private SceneObject m_goNull, m_itemTourRedNode, m_itemReceiveRedNode;
    [Child] private RewardRow m_rewards;
    private GameTimer? m_tourTimer;

    private static TourDataMgr Data => TourDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        CreateWidget<TourHero>("WindowFrame/scene/m_goHero");
        m_btnInfo.Clicked.Add(() => m_btnCloseTip.SceneObject.SetActive(true));
        m_btnCloseTip.Clicked.Add(() => m_btnCloseTip.SceneObject.SetActive(false));
        m_btnTour.AddSingleClick(StartQuickTour);
        m_btnReceive.Clicked.Add(ClaimRewards);
    }

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, ILevelUI_Event.OnRefreshTourInfo, IActorLogicEvent_Event.OnMainPlayerLevelChange, IActorLogicEvent_Event.OnMainPlayerSTMAChange);

    protected override void OnCreate()
    {
        Refresh();
        // Runs until OnDestroy stops it. Rewards aren't polled here, since they change only with
        // an event.
        GameTimerMgr.Instance.CreateLoopTimer(ref m_tourTimer, "TourUiTime", 1, ShowTime);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_tourTimer);

    private static void StartQuickTour()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        // Three outcomes: enough stamina sends the request; too little opens the stamina purchase
        // while today's purchases are below the limit; otherwise a tip says that none can be
        // bought. With a cost of 10, a stamina of 10 is still enough.
        if (Data.IsEnoughFastTourTili())
            LevelNetMsgMgr.Instance.DrawQuickTourBootyReq();
        else if (player.DailyBuyStmaCount < ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DailyBuyStmaMaxCount))
            GameEvent.Get<IShopUI>().ShowBuySTMAUI();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STAMINA_NONE_TO_BUY);
    }

    private static void ClaimRewards()
    {
        // Without booty no request is sent, only a tip is shown.
        if (Data.HasBooty)
            LevelNetMsgMgr.Instance.DrawHangTourBootyReq();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOUR_NOTHING_YET);
    }

    private static void ShowIncome(LevelHangDropCurrency? drop, Image icon, ZorText text)
    {
        // A missing drop and an unknown currency type both end as null and hide the icon. The text
        // is then left as it was.
        var currency = drop is null ? null : ItemConfigMgr.Instance.GetCurrencyTypeCfg((CurrencyType)drop.Type);
        icon.SceneObject.SetActive(currency is not null);
        if (currency is null)
            return;

        UICommonCfg.SetSprite(icon, currency.Icon);
        // The drop can't be null here, because currency would be null as well.
        text.Text = G.R(TextDefine.ID_LABEL_TOUR_RATE, G.R(TextDefine.ID_LABEL_PLUS, drop!.Num));
    }

    private void Refresh()
    {
        // Without player data the yields of level 1 are shown. A row that has yields needs at
        // least two entries, as both are read by index below.
        var yields = PlayerExpConfigMgr.Instance.GetPlayerExpConfigSafely(DataCenterSys.Instance.m_curPlayerData?.Level ?? 1)?.HangDropCurrency;
        ShowIncome(yields?[0], m_imgIconOne, m_textOne);
        ShowIncome(yields?[1], m_imgIconTwo, m_textTwo);
        m_textConsume.Text = G.R(TextDefine.ID_LABEL_TOUR_COST, Data.GetFastTourTiliCount());
        m_rewards.ShowRewards(Data.AwardItemData);
        m_goNull.SetActive(!Data.HasBooty);
        m_itemReceiveRedNode.SetActive(Data.HasBooty);
        m_itemTourRedNode.SetActive(Data.IsShowFastTourRedDot());
        ShowTime();
    }

    private void ShowTime()
    {
        // The clock stops at the configured maximum: with a limit of 3600, a tour of 5000 seconds
        // shows as 3600. It stays at 0 until the server has sent the tour.
        var seconds = Math.Min(Data.SecondsOnTour, ParamConfigMgr.Instance.GetIntParam(FuncIdDef.GuaJiMaxTime));
        m_textTime.Text = G.R(TextDefine.ID_LABEL_TOUR_SINCE, TimeUtil.GetFormatTime(seconds, FormatTimeType.DayToHourMinSecType, ":"));
    }
}
