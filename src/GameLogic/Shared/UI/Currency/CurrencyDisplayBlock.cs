/*
 * Shows the player's level, stamina and currencies as a row of entries and keeps them up to date.
 * BindMemberProperty creates an entry for each element of TopDisplayItem.All, and a bit mask then
 * decides which are visible, so hidden entries are refreshed as well. Events lead to Refresh,
 * which reads the current values from the player data instead of taking them from the event.
 * Touches come back from the entries through ClickCB. While the bar is open it is counted in
 * CurrencyDiplayBlockMgr, which plays effects for gains only if that count is above zero.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The currency bar. A window chooses what it shows; a touch opens the purchase or the tips of a currency.</summary>
public sealed class CurrencyDisplayBlock : UIWindowWidget
{
    /// <summary>Seconds between a large gain and the change of the shown amount, for the effect that is played meanwhile.</summary>
    private const float c_effectTime = 1.5f;

    /// <summary>
    /// Filled by BindMemberProperty with one entry per type in TopDisplayItem.All. Refresh and
    /// ShowVideoDots index it directly, so they need it filled.
    /// </summary>
    private readonly Dictionary<TopDisplayItemType, CurrencyDisplayBlockItem> m_dicItems = [];
    /// <summary>
    /// Holds at most one postponed refresh per type; it is kept so that a newer change or OnDestroy
    /// can cancel it.
    /// </summary>
    private readonly Dictionary<TopDisplayItemType, GameTimer> m_timers = [];
    [Child("top/layout")] private RowLayout m_rectTrfLayout;
    private SceneObject m_item, m_itemStma;
    /// <summary>
    /// m_isCounted records that OnCreate raised the shared count, so that OnDestroy lowers it only
    /// in that case.
    /// </summary>
    private bool m_isClickBlocked, m_isCounted;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    /// <param name="mask">A bit for each <see cref="TopDisplayItemType"/>.</param>
    public void SetShowType(int mask)
    {
        // The type's number is its bit: gold is 3 and so has the value 8. The mask 24 (8 + 16)
        // shows gold and diamonds and hides the rest.
        foreach (var (type, item) in m_dicItems)
            item.Show((mask & (1 << (int)type)) != 0);

        // Entries have just appeared or vanished, so the row is laid out again at once.
        Layout.RebuildNow(m_rectTrfLayout.Rect);
    }

    /// <summary>Shows these entries only.</summary>
    public void SetShowType(params IEnumerable<TopDisplayItemType> types) => SetShowType(types.Sum(static type => 1 << (int)type));

    /// <summary>Shows all entries but these.</summary>
    public void SetNotShowTopDisplayItemType(List<TopDisplayItemType> typeList) => SetShowType(m_dicItems.Keys.Except(typeList));

    public void SetAlignment(TextAlign alignment) => m_rectTrfLayout.Align = alignment;

    /// <summary>
    /// Null for a type without an entry, such as MAX.
    /// </summary>
    public Transform? GetItemTsfByType(TopDisplayItemType type) => m_dicItems.GetValueOrDefault(type)?.transform;

    /// <summary>Disables touches and hides the plus signs.</summary>
    public void NoClickCB()
    {
        // Hiding the plus signs doesn't detach the entries' click handlers; this flag is what
        // makes ClickCB ignore them.
        m_isClickBlocked = true;
        foreach (var item in m_dicItems.Values)
            item.SetCanBuy(false);
    }

    public void ClickCB(TopDisplayItemType type)
    {
        if (m_isClickBlocked)
            return;

        switch (type)
        {
            case TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA:
                GameEvent.Get<IShopUI>().ShowBuySTMAUI();
                break;
            case TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD:
                GameEvent.Get<IShopUI>().ShowQuickBuyUIGold();
                break;
            case TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND:
                GameEvent.Get<IShopUI>().ShowQuickBuyUI();
                break;
            // Experience and QUNYINGBI do nothing. The types from QIYUAN_ZHENQI to
            // FABAO_HUNLING_JIEJING have no currency to look up, but InitUI gives them no click
            // handler, so their touches don't get here.
            case not (TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP or TopDisplayItemType.TOP_DIS_ITEM_TYPE_QUNYINGBI):
                ShowTips(FindEntry(type).Currency);
                break;
        }
    }

    protected override void BindMemberProperty()
    {
        foreach (var entry in TopDisplayItem.All)
        {
            // Stamina needs its own widget class for the countdown; Refresh relies on this when it
            // casts the entry.
            var item = entry.Type == TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA
                ? CreateWidgetByPrefab<CurrencyDisplayBlockItemSTMA>(m_itemStma, m_rectTrfLayout.Transform)
                : CreateWidgetByPrefab<CurrencyDisplayBlockItem>(m_item, m_rectTrfLayout.Transform);
            item.InitUI(entry.Type);
            // Can follow InitUI because the click handler reads this field only when a touch
            // comes.
            item.m_clickCB = ClickCB;
            item.SetIcon(entry.Icon.Length > 0 ? entry.Icon : UICommonCfg.GetCurrencyIconName(entry.Currency));
            m_dicItems[entry.Type] = item;
        }
    }

    protected override void RegisterEvent()
    {
        // A new level changes both the experience needed and the maximum stamina, so this event
        // refreshes two entries.
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerExpChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerSTMAChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerLastAddStmaTimeChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerMysticalGrottoChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_MYSTICALGROTTO);
        RefreshOnEvent(IActorLogicEvent_Event.OnMainPlayerGreatAdventureChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_GREATADVENTURE);
        // Gold and diamonds pass the same parameter that CurrencyDiplayBlockMgr uses as the limit
        // of its lowest tier, so the amount waits for just those gains that are large enough for
        // an effect.
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerGoldChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD, FuncIdDef.GoldUiEffectFirst);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerDiamondChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND, FuncIdDef.DiamondUiEffectFirst);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerQiHunChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerSuiJiaoYinChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_LINGSHI);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerQunYingBiChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QUNYINGBI);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerQiYuanZhenQiChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIYUAN_ZHENQI);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerQiHunZhenQiChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN_ZHENQI);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerWuGuanChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_WuGuan);
        RefreshOnAmountChange(IActorLogicEvent_Event.OnMainPlayerRoyalBattleChange, TopDisplayItemType.TOP_DIS_ITEM_TYPE_ROYAL_BATTLE);
        WatchUIEvents(ShowVideoDots, IADLogic_Event.OnADDataChange, IADLogic_Event.AdCfgChg, ICommUI_Event.UpdataGuaJiData);
    }

    protected override void OnCreate()
    {
        // The four basic types give the mask 30 (2 + 4 + 8 + 16). The bits are added up, so a type
        // may occur only once: gold twice would give 16, the bit of diamonds.
        SetShowType(TopDisplayItem.All.Where(static entry => entry.IsBasic).Select(static entry => entry.Type));
        // Without player data the bar keeps its entries but gets no amounts and isn't counted.
        if (Player is null)
            return;

        foreach (var type in m_dicItems.Keys)
            Refresh(type);

        ShowVideoDots();
        m_isCounted = true;
        CurrencyDiplayBlockMgr.Instance.m_blockCount++;
    }

    protected override void OnDestroy()
    {
        // A postponed refresh would otherwise still run and write to the entries of a destroyed
        // bar.
        foreach (var timer in m_timers.Values)
            GameTimerMgr.Instance.DoDestroy(timer);

        if (m_isCounted)
            CurrencyDiplayBlockMgr.Instance.m_blockCount--;
    }

    /// <summary>Shows red dots where a video gives stamina or gold for free.</summary>
    private void ShowVideoDots()
    {
        var videos = AdDataMgr.Instance;
        m_dicItems[TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA].ShowRedNode(videos.CheckRedPoint(AdType.AD_TYPE_STMA));
        // Gold also depends on the GuaJi button, which is why UpdataGuaJiData is among the events
        // that update the dots.
        var canWatchForGold = videos.CheckRedPoint(AdType.AD_TYPE_GOLD) && GuaJiDataMgr.Instance.GetGuaJiBtnIsOpen();
        m_dicItems[TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD].ShowRedNode(canWatchForGold);
    }

    /// <summary>
    /// The type must be listed in All; for others, such as MAX, the result is null despite the
    /// exclamation mark.
    /// </summary>
    private static TopDisplayItem FindEntry(TopDisplayItemType type) => Array.Find(TopDisplayItem.All, entry => entry.Type == type)!;

    private static void ShowTips(CurrencyType currency)
    {
        // A currency without an item gives 0 here and shows no tips.
        var item = ItemConfigMgr.Instance.GetItemIdByCurrencyType(currency);
        if (item > 0)
            EquipItem.SimpleClickFunc(item, count: Player?.GetMoney(currency) ?? 0);
    }

    private void RefreshOnEvent(int eventId, TopDisplayItemType type) => AddUIEvent(eventId, () => Refresh(type));

    /// <param name="effectFrom">Parameter with the smallest gain that is shown with an effect; the shown amount then changes after the effect.</param>
    private void RefreshOnAmountChange(int eventId, TopDisplayItemType type, FuncIdDef effectFrom = default) => AddUIEvent<uint, uint>(eventId, (old, now) =>
    {
        // A newer change replaces the waiting refresh. Nothing is lost, as the next Refresh reads
        // the full current amount.
        if (m_timers.Remove(type, out var earlier))
            GameTimerMgr.Instance.DoDestroy(earlier);

        // With a limit of 100, a change from 500 to 600 waits 1.5 seconds, while 500 to 599 or 600
        // to 500 shows at once. The test for a loss comes before the subtraction, which would wrap
        // around for unsigned numbers.
        if (effectFrom == default || now <= old || now - old < ParamConfigMgr.Instance.GetIntParam(effectFrom))
            Refresh(type);
        else
            m_timers[type] = GameTimerMgr.Instance.CreateOnceTimer(nameof(CurrencyDisplayBlock), c_effectTime, () => Refresh(type));
    });

    private void Refresh(TopDisplayItemType type)
    {
        if (Player is not { } player)
            return;

        var item = m_dicItems[type];
        switch (type)
        {
            case TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP:
                item.SetIconText($"{player.Level}");
                // Without a configuration for the level, the progress bar keeps its width.
                if (PlayerExpConfigMgr.Instance.GetPlayerExpConfig(player.Level) is { } level)
                    item.SetProgress(player.Exp, level.Exp);

                break;
            case TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA:
                var most = PlayerExpConfigMgr.Instance.GetMaxStma(player.Level);
                item.SetProgress(player.Stma, most);
                item.SetVal($"{player.Stma}/{most}");
                // The next point is due one interval after the last: with 1000 and an interval of
                // 300, the countdown runs to 1300.
                var interval = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.StmaRecoveryInterval);
                ((CurrencyDisplayBlockItemSTMA)item).SetRecoverTime(player.LastAddStmaTime + interval);
                break;
            default:
                item.SetVal(TextConfigMgr.Instance.GetThousandFormatStr(FindEntry(type).Amount(player)));
                break;
        }
    }
}
