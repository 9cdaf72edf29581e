/*
 * Shows the offer that InitCfg receives and passes the player's choices to the battle. A refresh
 * hides the panel of cards and requests another offer; the next InitCfg fills the cards and a
 * short timer reveals them. Key control is off from OnCreate until OnDestroy, and the continue
 * button is what closes the window here.
 */
using Engine;
using LevelSkillShopEventParam = BattleCore.LevelSkillShopEventParam;

namespace Q9Game;

/// <summary>Sells three skills for ore between two stages. The battle charges the price, and replies with the changed offer.</summary>
public sealed class XDXDBuySkillShopUI : UIWindow
{
    /// <summary>Seconds from the arrival of a new offer until it is shown.</summary>
    private const float c_rollTime = 0.1f;

    private readonly List<SkillInfoItem> m_offers = [];
    [Child] private XDXDHeldSkills m_held;
    private ZorText m_textTitle, m_textCurrencyCnt, m_textCurrency;
    private Image m_imgCurrency, m_imgCurrencyIcon;
    private Transform m_rectContent;
    private Button m_btnSkillDetail, m_btnRefresh, m_btnContinueFight;
    private uint m_gid; // the offer's id

    /// <summary>
    /// Pending reveal of the cards. It is destroyed with the window, so it can't touch the panel
    /// afterwards.
    /// </summary>
    private GameTimer? m_timer;

    /// <summary>Whether a new offer was requested and hasn't arrived yet.</summary>
    private bool IsWaitingForOffer => !m_rectContent.SceneObject.ActiveSelf;

    private static XDXDDataMgr Data => XDXDDataMgr.Instance;

    public override bool IsFixedUI() => true;

    public override bool NeedBlur() => true;

    /// <summary>Opens the pause window in place of closing this one, because the battle waits for it.</summary>
    public override void Dismiss() => GameEvent.Get<IXDXDUI>().ShowPlayerDetailSkillInfoUI(needCloseBtn: true);

    public void InitCfg(LevelSkillShopEventParam offer)
    {
        m_gid = offer.GID;
        m_textTitle.Text = G.R(TextDefine.ID_TITLE_XIANDAO_MARKET, Data.CurXianDaoStageId);
        // Without a shop config there is no price for a refresh.
        m_btnRefresh.SceneObject.SetActive(Data.CurShop is not null);
        m_held.Refresh();
        AdjustIconNum(m_offers, offer.SkillList.Count, m_rectContent);
        foreach (var (item, goods) in m_offers.Zip(offer.SkillList))
            item.InitCfg(goods.SkillId, m_gid, goods.IsBuy, Data.CurShop);

        RefreshCurrencyData();
        // While the panel is visible, an offer is updated in place, without the timer.
        if (!IsWaitingForOffer)
            return;

        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        m_timer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(nameof(XDXDBuySkillShopUI), c_rollTime, () => m_rectContent.SceneObject.SetActive(true));
    }

    protected override void BindMemberProperty()
    {
        m_btnSkillDetail.Clicked.Add(static () => GameEvent.Get<IXDXDUI>().ShowPlayerDetailSkillInfoUI(needCloseBtn: true));
        m_btnRefresh.AddSingleClick(RequestNewOffer);
        m_btnContinueFight.Clicked.Add(() =>
        {
            // The report takes its stage from the current wave, so it goes out before play starts
            // again.
            Data.ReportLog();
            BattleCoreSys.Instance.ReSetWaveStartPlay(resetWave: 0);
            Close();
        });
        UICommonCfg.SetSprite(m_imgCurrency, XianDaoConfigMgr.Instance.OreIcon);
        UICommonCfg.SetSprite(m_imgCurrencyIcon, XianDaoConfigMgr.Instance.OreIcon);
    }

    protected override void RegisterEvent() => WatchUIEvents(RefreshCurrencyData, IBattleUI_Event.RefreshCollectKuangShiNum);

    protected override void OnCreate()
    {
        GameEvent.Get<IBattleLogic>().SetCanKeyControl(false);
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        // Kept for ReportLog, which sends the ore held on opening and not what is left after
        // buying.
        Data.OreBeforeShopping = Data.MineKuangShiNum;
    }

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        GameEvent.Get<IBattleLogic>().SetCanKeyControl(true);
        OnLoadingDestroy();
    }

    /// <summary>
    /// OnDestroy calls this too, so the battle gets the same closing event on both paths.
    /// </summary>
    protected override void OnLoadingDestroy() => GameEvent.Get<IBattleUI>().OnLvUpRandomSkillUIClose();

    private void RefreshCurrencyData()
    {
        m_textCurrencyCnt.Text = $"{Data.MineKuangShiNum}";
        m_textCurrency.Text = SkillInfoItem.FormatPrice(Data.CurShop?.RefreshPrice ?? 0);
    }

    private void RequestNewOffer()
    {
        // With 30 ore and a price of 50 the player gets a tip and the cards stay.
        if (IsWaitingForOffer || !SkillInfoItem.CheckOre(Data.CurShop?.RefreshPrice ?? 0))
            return;

        // Hidden before the request, because a reply that came during the call would otherwise
        // find the panel visible, start no timer, and leave it hidden.
        m_rectContent.SceneObject.SetActive(false);
        BattleCoreSys.Instance.ReRandomSkill(m_gid);
    }
}
