/*
 * Translates purchases into the named events of the channel and the analytics. ReportCharge
 * handles purchases for money: ChargeMgr calls it after the server's push, and it splits them by
 * coupon use, by type of goods and by first purchase. Report and ReportDraw serve the replies to
 * shop requests. The class holds no state of its own, but reads the player, the goods and the
 * cards from their managers at the moment of reporting.
 */
using net;
using ResDef;
using static Q9Game.SuperMonthCardDataMgr;

namespace Q9Game;

/// <summary>Reports purchases to the channel and its analytics.</summary>
public static class PurchaseEvents
{
    private static DealMessageUtil Sdk => DealMessageUtil.Instance;

    /// <summary>
    /// Sends one name through both message routes. Code that calls Sdk directly wants just one of
    /// them.
    /// </summary>
    public static void Report(string name)
    {
        Sdk.DealMessage(name);
        Sdk.DealMessageKR(name);
    }

    /// <summary>
    /// A box type matches at most one of the three tests, and isFree matters only for the last. A
    /// free gold box sends "purchase_draw1jh" by both routes and then "purchase_day" by the KR
    /// route alone.
    /// </summary>
    public static void ReportDraw(BuyBoxType boxType, bool isFree)
    {
        if (boxType == BuyBoxType.BOX_TYPE_TEN_BOOTY)
            Report("purchase_draw10");

        if (boxType == BuyBoxType.BOX_TYPE_HYS)
            Report("purchase_draw1");

        if (boxType != BuyBoxType.BOX_TYPE_GOLD)
            return;

        Report("purchase_draw1jh");
        if (isFree)
            Sdk.DealMessageKR("purchase_day");
    }

    public static void ReportCharge(CSGoodsInfoEntry goods, CSNotifyChargeSucc charge)
    {
        // A charge with IsCoupon 0 gets the full reports, one with 1 only the voucher event. The
        // first-purchase check below applies to both.
        if (charge.IsCoupon == 0)
        {
            ReportToChannel(goods, charge);
            ReportToAnalytics(goods, charge);
            OnEscalationData(goods);
        }

        if (charge.IsCoupon == 1)
            Sdk.DealMessageVnFunc("tf4ycs", "voucher_consumption", isFirstDay: false);

        if (ShopDataMgr.Instance.IsFirstBuy(goods.GoodsID))
            ReportFirstDay(goods);
    }

    /// <summary>The channel expects OrderNo in its field OrderID, and OrderID in its field OrderNo.</summary>
    private static void ReportToChannel(CSGoodsInfoEntry goods, CSNotifyChargeSucc charge)
    {
        var message = new DJsonData();
        (string, string)[] texts =
        [
            ("GoodID", $"{goods.GoodsID}"), ("Price", $"{goods.Price}"), ("OrderID", $"{charge.OrderNo}"), ("OrderNo", charge.OrderID), ("Name", goods.Name),
            ("Money", $"{charge.Money}"), ("GoodName", charge.GoodName), ("Currency", charge.CurrencyType),
        ];
        foreach (var (key, text) in texts)
            message.AddDictData(key, text);

        // Kept out of the text pairs, so PayType is not turned into text here, as it is in
        // ReportToAnalytics.
        message.AddDictData("PayType", charge.PayType);
        DZorLib.DealMessage(SdkMessage.ChargeSuccess, DJson.Serialize(message) ?? "");
    }

    private static void ReportToAnalytics(CSGoodsInfoEntry goods, CSNotifyChargeSucc charge)
    {
        // The player may be null. Interpolating null gives empty text, so the report still goes
        // out, with empty role fields.
        var player = DataCenterSys.Instance.m_curPlayerData;
        DEventLogReport.ChargeSucOrderInfo(new Dictionary<string, string>
        {
            ["WorldId"] = $"{DataCenterSys.Instance.DirMgr.LoginWorldId}", ["RoleID"] = $"{player?.roleid}", ["RoleLevel"] = $"{player?.Level}",
            ["RoleName"] = $"{player?.roleName}", ["GoodID"] = $"{goods.GoodsID}", ["Price"] = $"{goods.Price}", ["OrderID"] = charge.OrderID,
            ["OrderNo"] = $"{charge.OrderNo}", ["Money"] = $"{charge.Money}", ["GoodName"] = charge.GoodName, ["Currency"] = charge.CurrencyType,
            ["PayType"] = $"{charge.PayType}",
        });
    }

    private static void OnEscalationData(CSGoodsInfoEntry goods)
    {
        // Types without a case send nothing here. A month card also needs to be a MoonCard or
        // SunCard to match.
        switch (goods.GoodType)
        {
            case ChargeGoods.HeroPass:
                DZorLib.DealMessage(SdkMessage.HeroPassBought, "");
                Report("purchase_xkl");
                break;
            case ChargeGoods.GiftBag:
                Sdk.DealMessageKR("purchase_jhzh");
                break;
            case ChargeGoods.TargetGift:
                Sdk.DealMessageKR("purchase_growth");
                // The nullable cast lets a missing entry pass as null, which matches none of the
                // tests in ReportTargetGift.
                ReportTargetGift((TargetGiftType?)WelfareDataMgr.Instance.GetTargetGiftEntryById(goods.GoodsID)?.Type);
                break;
            case ChargeGoods.MonthCard when SuperMonthCardDataMgr.Instance.GetCardTypeById(goods.GoodsID) is (MoonCard or SunCard) and var card:
                Report(card == MoonCard ? "purchase_month" : "purchase_month_plus");
                break;
        }
    }

    private static void ReportTargetGift(TargetGiftType? kind)
    {
        if (kind == TargetGiftType.TARGET_GIFT_TYPE_ROLE_LEVEL)
            Report("purchase_level");

        if (kind == TargetGiftType.TARGET_GIFT_TYPE_CHAPTER)
            Report("purchase_clear");

        // The caller has already sent this name by the KR route for target gifts of whatever kind,
        // so only the other route is left for a growth gift.
        if (kind == TargetGiftType.TARGET_GIFT_TYPE_GROWTH)
            Sdk.DealMessage("purchase_growth");

        if (kind == TargetGiftType.TARGET_GIFT_TYPE_RANK)
            Sdk.DealMessage("purchase_godsend");
    }

    private static void ReportFirstDay(CSGoodsInfoEntry goods)
    {
        // The event depends on the position in the current list of diamond goods, so reordering
        // that list changes what is reported. Goods that are not in it give -1, which matches no
        // test.
        var place = ShopDataMgr.Instance.GetCurDiamondGoodsDatas().FindIndex(diamonds => diamonds.GoodsID == goods.GoodsID);
        // The analytics have no event for the third amount.
        if (place == 0)
            Sdk.DealMessageVnFunc("pd4vru", "Day1_Purchase_25Kdiamonds", isFirstDay: true);

        if (place == 1)
            Sdk.DealMessageVnFunc("up2ebq", "Day1_Purchase_129Kdiamonds", isFirstDay: true);

        if (place == 3)
            Sdk.DealMessageVnFunc("ka9wdz", "Day1_Purchase_779Kdiamonds", isFirstDay: true);

        var cards = SuperMonthCardDataMgr.Instance;
        if (cards.GetCardTypeById(goods.GoodsID) is not ((MoonCard or SunCard) and var card))
            return;

        if (card == MoonCard)
            Sdk.DealMessageVnFunc("ej0qrt", "Day1_Purchase_Month129K", isFirstDay: true);
        else
            Sdk.DealMessageVnFunc("yv6gxm", "Day1_Purchase_Month379K", isFirstDay: true);

        // Looks at the other card: a MoonCard bought while the SunCard is owned sends its own
        // event and then this one for the pair.
        if (cards.CheckIsCardBuy(card == MoonCard ? SunCard : MoonCard))
            Sdk.DealMessageVnFunc("hz3kp5", "Day1_Purchase_Month129K_379K", isFirstDay: true);
    }
}
