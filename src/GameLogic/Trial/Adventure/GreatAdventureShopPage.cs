/*
 * Draws the whole shop from one piece of state, the selected tier: the stalls, the unlock text,
 * the goods and the extra reward. A click on a stall changes the selection and redraws, and
 * RefreshShopShow redraws with the selection unchanged. Exchanges and claims only send requests
 * through the net manager.
 */
using net;

namespace Q9Game;

/// <summary>The adventure's shop: its five tiers, drawn as stalls on a hill, and the goods of the selected one.</summary>
public sealed class GreatAdventureShopPage : GrowthPage
{
    [Child] private RowList<GreatAdventureShopTierItem> m_tiers;
    [Child] private GoodsGrid<ExchangeCard> m_goods;
    [Child] private RowList<TierRow> m_extra;
    private ZorText m_textUnlock, m_textStall;
    /// <summary>
    /// Tiers count from 1, so this is a tier number and not an index.
    /// </summary>
    private int m_selectedTier = 1;

    protected override int[] Events => [IGreatAdventureUI_Event.RefreshShopShow];

    private static GreatAdventureDataMgr Data => GreatAdventureDataMgr.Instance;

    protected override void RefreshUI()
    {
        var tier = m_selectedTier;
        // Must come before the stalls are filled, because each stall asks IsTierRed while it is
        // set up and would otherwise still judge the viewed tier as unseen.
        Data.MarkTierSeen(tier);
        m_tiers.SetItems(Enumerable.Range(1, GreatAdventureDataMgr.TierCount), (item, other) => item.Init(other, other == tier, () => RecefTier(other)));
        var goods = GreatAdventureConfigMgr.Instance.GetCurrTierJhExchangeShopData(tier);
        var rules = GreatAdventureConfigMgr.Instance.GetCurrTierJhExchangeUnclokShopData(tier);
        var isOpen = Data.GetGreatAdventrueShopItemIsUnlock(tier);
        m_textStall.Text = isOpen ? G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_TIER, tier) : "";
        // A locked tier is explained through the tier before it: for tier 3 with an
        // UnlockCurFoolsBuyCnt of 10, the text receives 2, 10 and 3. Without rules for the tier,
        // the count is 0.
        m_textUnlock.Text = isOpen ? "" : G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_EXCHANGE_UNLOCK, tier - 1, rules?.UnlockCurFoolsBuyCnt ?? 0, tier);
        m_goods.SetItems(goods.Length, (card, index) => ShowGoods(card, goods[index], isOpen));
        // The same rules entry also describes the extra reward, so there is one row for it, or
        // none if the tier has no rules.
        m_extra.SetItems<CSJHFoolsUnlockEntry>(rules is null ? [] : [rules], ShowExtra);
    }

    /// <summary>
    /// Here floos is the tier number: it selects the state, the count of purchases and the reward
    /// to claim. Progress compares the purchases in that tier with the number that the extra reward
    /// needs.
    /// </summary>
    private static void ShowExtra(TierRow row, CSJHFoolsUnlockEntry extra)
    {
        row.ShowTier(new(G.R(TextDefine.ID_ADVENTURE_EXTRA), extra.BootyList, Data.GetExtraState(extra.floos), Claim)
        {
            Progress = (Data.GetGreatAdventureShopItemBuyNum(extra.floos), extra.ExtraBootyNeedBuyCnt),
            ShowsSurplus = true,
            WaitingAction = Claim,
        });

        void Claim() => GreatAdventureNetMgr.Instance.JhExchangeExtarCommodityReq(extra.floos);
    }

    private static void ShowGoods(ExchangeCard card, CSJHExchangeShopCommodityCfg goods, bool isOpen)
    {
        var left = Data.GetPurchasesLeft(goods);
        card.ShowItem(BootyHelper.GetBaseShowData(goods.BootyList), () => GreatAdventureNetMgr.Instance.JhExchangeCommodityReq(goods.ExchangeID, count: 1));
        card.SoldOutTip = null; // the server refuses with its own message
        card.Note = G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_PURCHASE_LIMITATION, $"{left}/{goods.LimitBuyCnt}");
        card.Price.ShowPrice(Cost.Money(goods.CurrencyType, goods.CurrencyCnt));
        // The two marks are independent: the first depends on the purchases left of these goods,
        // the second on whether the whole tier is open.
        card.SetMarks(left == 0, isOpen ? "" : G.R(TextDefine.ID_ADVENTURE_LOCKED));
    }

    /// <summary>Selects a tier and shows its goods.</summary>
    private void RecefTier(int tier)
    {
        // RefreshUI reads the selection, so it has to be set first.
        m_selectedTier = tier;
        RefreshUI();
    }
}
