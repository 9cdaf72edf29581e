/*
 * Opens windows of shops, gifts and festivals with invented rewards and odds, or with data that
 * the client has already loaded. Some Fill overloads call a method of their window; others call
 * its static Open, and then the parameter may serve only to pick the overload. Samples that take
 * the first entry of a list need that list to be filled.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Opens the windows of shops, gifts and festivals.</summary>
internal static class ShopSamples
{
    /// <summary>
    /// Makes a new list at each read, so windows don't share one. The amounts run from a single
    /// piece of gear to 1,234,567 gold, which tries both short and long numbers. The mail in
    /// TownSamples uses it too.
    /// </summary>
    public static CSBootyAwardList Rewards => new()
    {
        AwardItem =
        [
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 1234567),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 12000),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1500, 1003),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, 1, 10001, (int)ColorQuality.COLOR_ZI),
        ],
    };

    private static IEnumerable<TextPair> Odds =>
        Enumerable.Range(1, 30).Select(static i => new TextPair($"The treasure of the old master {i}", $"{i * 0.37:0.00}%"));

    private static void Fill(BoxPreviewUI window) => BoxPreviewUI.Open(Rewards, window.transform);

    private static void Fill(ChanceUI window) => ChanceUI.Open("Each draw brings one of these. Every tenth is a rare one for certain.", Odds);

    private static void Fill(WinnersUI window) => WinnersUI.Open(Odds);

    /// <summary>
    /// Uses only the names from the odds, one on each line.
    /// </summary>
    private static void Fill(DaLiJiangHuScoreInfoUI window) => window.InitContent(string.Join('\n', Odds.Select(static line => line.Left)));

    private static void Fill(ExchangeShopUI window) => window.Init(ExchangeShopType.EXCHANGE_SHOP_CARD);

    /// <summary>
    /// Needs the mystery shop's items to be loaded, with at least one among them.
    /// </summary>
    private static void Fill(ShopBuyGoodsUI window) => window.InitUI(ShopDataMgr.Instance.GetMysticalItems()[0], 0);

    private static void Fill(ShopBuyNewGoodsUI window) =>
        ShopBuyNewGoodsUI.Open(1003, 100, 99, Cost.Money(CurrencyType.CURRENCY_DIAMOND, 12000), static _ => { });

    private static void Fill(ShopOpenBoxUI window) => window.RefreshUI(Rewards, PracticeServer.Tables<BuyBoxConfig>.Rows[0], 1);

    /// <summary>
    /// Level and ID come from the first prayer that the player has, so the result refers to a real
    /// one; only the booty is invented.
    /// </summary>
    private static void Fill(ZaiXianQiQianTipUI window)
    {
        var prize = ZaiXianQiQianDataMgr.Instance.PrayPlayerData!.PrayList[0];
        window.OnInit(new() { PrayLevel = prize.PrayLevel, PrayID = prize.PrayID, BootyList = Rewards });
    }

    /// <summary>
    /// Six choices, numbered 1 to 6, each with a reward list of its own. The callback does nothing.
    /// </summary>
    private static void Fill(PropSelectUI window) =>
        PropSelectUI.Open(1, [.. Enumerable.Range(1, 6).Select(static i => new PropSelectData((uint)i, Rewards))], static _ => { });

    private static void Fill(SignInUI window) => window.Init(SignInType.SignInWelfare);

    private static void Fill(WelfareUI window) => window.Init(WelfareType.Welfare_ContinueLogin);

    private static void Fill(OfficialWelfareUI window) => window.Init(OfficialWelfareType.Welfare_SVIP);

    private static void Fill(TargetGiftUI window) => window.UpdateGift(TargetGiftType.TARGET_GIFT_TYPE_ROLE_LEVEL);

    private static void Fill(HolidayActUI window) => window.SwichPage((int)HolidayActType.HolidayAct_CONSUME_GIFT);

    private static void Fill(SevenSignRetroActiveUI window) => window.Display(3);

    private static void Fill(ZMLBGiftBuyNumUI window) => window.Init();

    /// <summary>
    /// Spreads the awards into a new collection, as the window takes the items and not the message
    /// around them.
    /// </summary>
    private static void Fill(QuickBuyRewardUI window) => window.Init([.. Rewards.AwardItem]);

    private static void Fill(GetRewardUIYongPanJinJi window) => window.Init([.. Rewards.AwardItem]);
}
