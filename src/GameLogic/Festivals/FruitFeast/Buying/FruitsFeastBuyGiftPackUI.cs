/*
 * Lists the feast's packs with their price and what is left of each, and sells them. PackOf turns
 * each stored gift into a row whose action leads to Buy: packs for money go straight to a charge,
 * the others pass through a question and a balance check before the request goes to the server. No
 * purchase count is changed here; the rows are filled again when the feast's or the shop's data
 * changes.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Sells the packs of the fruit feast.</summary>
public sealed class FruitsFeastBuyGiftPackUI : UIWindow
{
    [Child] private RowList<GiftPackRow> m_rows;
    [Child] private TimeLeftLabel m_textTime;

    protected override void RegisterEvent() =>
        this.WatchOffers(RefreshUI, IFruitsFeastUI_Event.UpdateFruitsFeastInfo, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate()
    {
        RefreshUI();
        m_textTime.CountTo(ActivityType.ACTIVITY_TYPE_XIANGUO);
    }

    /// <summary>
    /// The index only numbers the name, from 1. With a limit of 5, 2 bought leave 3, and 6 bought
    /// leave 0 instead of -1.
    /// </summary>
    private static GiftPack PackOf(FruitsFeastGiftInfo gift, int index)
    {
        var cfg = gift.Config;
        var name = G.R(TextDefine.ID_LABEL_XIANGUO_GIFT_NAME, index + 1);
        // None are left until the server has told how many were bought.
        var left = Math.Max(0, cfg.MaxBuyCnt - gift.BuyCnt ?? 0);
        return new(name, cfg.BootyList, left, cfg.MaxBuyCnt, gift.Price, () => Buy(gift, name))
        {
            Note = G.R(left > 0 ? TextDefine.ID_LABEL_FEAST_PACKS_LEFT : TextDefine.ID_LABEL_FEAST_NO_PACKS_LEFT, left, cfg.MaxBuyCnt),
            Money = Offers.IsForMoney(cfg.GoodID, cfg.CurrencyType) ? Offers.PriceText(cfg.GoodID) : null,
            Tag = GiftPackRow.TagOf(cfg.GiftType, cfg.Discount, cfg.CurrencyType),
            Activity = ActivityType.ACTIVITY_TYPE_XIANGUO,
        };
    }

    private static void Buy(FruitsFeastGiftInfo gift, string name)
    {
        if (Offers.IsForMoney(gift.Config.GoodID, gift.Config.CurrencyType))
            Offers.Charge(gift.Config.GoodID);
        else
            Confirm(gift, name);
    }

    private static void Confirm(FruitsFeastGiftInfo gift, string name) => Question.Ask(
        TextDefine.ID_LABEL_COMM_TIP,
        G.R(TextDefine.ID_LABEL_FEAST_BUY_PACK, gift.Price.Need, UICommonCfg.GetCurrencyName(gift.Price.Currency), name),
        () =>
        {
            // Checked when the player agrees, not when the question opens, because the balance may
            // change in between. A failed check sends no request.
            if (gift.Price.Check())
                FruitsFeastNetMgr.Instance.XianGuoBuyGiftReq((int)gift.Config.GiftID);
        });

    private void RefreshUI() => GiftPackRow.Fill(m_rows, FruitsFeastDataMgr.Instance.GetFruitsFeastGiftInfos().Select(PackOf));
}

/// <summary>A pack of the feast, and how often the player has bought it.</summary>
public sealed class FruitsFeastGiftInfo(CSXianGuoLimitGiftConfigEntry config)
{
    public CSXianGuoLimitGiftConfigEntry Config => config;

    /// <summary>Null until the server has sent it.</summary>
    public int? BuyCnt { get; set; }

    public Cost Price => Cost.Money(config.CurrencyType, config.CurrencyCnt);
}
