/*
 * Sells gold and stamina for the currency of their tables through three requests, and offers
 * diamonds and gift bags as wares that the shop charges in notes. Gold offers are chosen by the
 * hero's last open chapter. Today's Deeds hold the number of stamina purchases, which sets both
 * the limit and the price, while WaresBought decides whether an amount of diamonds still brings
 * its first-time extra.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Jade, gold and stamina (Shop/Page). Sells diamonds and gift bags for notes, and gold and stamina for diamonds.</summary>
public sealed class ShopPageRules : Feature
{
    /// <summary>Shop id of the first amount of diamonds. Those of the others follow.</summary>
    private const uint c_firstDiamonds = 33001;

    /// <summary>
    /// These are ids of goods, and the diamonds' shop ids are numbers of another kind: 33001 is the
    /// bronze key here and the first amount of diamonds there.
    /// </summary>
    private const uint c_bronzeKey = 33001, c_goldKey = 33002, c_iron = 1006, c_staminaPill = 1010;

    /// <summary>The first purchase of an amount doubles it up to here, and adds a tenth of each full hundred above.</summary>
    private const int c_doubled = 300;

    /// <summary>
    /// The position gives the shop id and the icon, so a new entry in the middle would shift the
    /// ids behind it, and with them the purchases counted under those ids.
    /// </summary>
    private static readonly (string Name, int Price)[] s_diamonds =
    [
        ("一片玉叶|A jade leaf", 6), ("一把玉叶|A handful", 30), ("一袋玉叶|A pouch", 68),
        ("一碗玉叶|A bowl", 128), ("一匣玉叶|A casket", 198), ("一树玉叶|A jade tree", 328),
    ];

    private static readonly Ware[] s_giftBags =
    [
        new(33011, ChargeGoods.GiftBag, "初入江湖礼包|First steps", 6,
            Prize.Diamond(60), Prize.Gold(3000), Prize.Goods(c_goldKey, 2), Prize.Goods(c_iron, 20))
        {
            Desc = "每位侠客限购一次|Once per hero", Limit = 1, Worth = 500,
        },
        new(33012, ChargeGoods.GiftBag, "行路补给|Wayfarer's bundle", 12, Prize.Diamond(120), Prize.Goods(c_staminaPill, 2), Prize.Goods(c_bronzeKey, 3))
        {
            Desc = "每日限购一次|Once a day", DailyLimit = 1, Worth = 200, Describe = static entry => entry.ChapterLimit = 2,
        },
    ];

    public ShopPageRules()
    {
        On<CSBuyGoldReq, CSBuyGoldRes>(static (player, req, res) =>
        {
            // The id alone isn't enough: the row must also be for the hero's chapter, so an offer
            // meant for another chapter can't be bought by its id.
            var offer = Tables<ShopGoldConfig>.Get(row => row.GoldID == req.GoldID && IsFor(player.Role, row));
            player.Pay((CurrencyType)offer.CurrencyType, (uint)offer.CurrencyNum);
            player.Reward(res.BootyList, Prize.OfItem((uint)offer.ItemID, (uint)offer.ItemCount));
            player.CountDeed(Deed.BuyGold);
            player.CountDeed(Deed.BuyInShop);
        });
        On<CSQuickBuyGoldReq, CSQuickBuyGoldRes>(static (player, req, res) =>
        {
            // Keeps out negative numbers too, which the cast to uint below would turn into huge
            // ones.
            Refusal.Unless(req.Diamond > 0, RefusalReason.NoSuchThing);
            // CurrencyNum must be above 0 because the rate below divides by it.
            var offer = Tables<ShopGoldConfig>.Get(row =>
                row.ShopItemType == (int)ShopItemType.SHOP_ITEM_TYPE_GOLD && row.CurrencyNum > 0 && IsFor(player.Role, row));
            player.Pay(CurrencyType.CURRENCY_DIAMOND, (uint)req.Diamond);
            // The rate is rounded down to whole gold per diamond before it is multiplied: a row of
            // 1000 gold for 30 diamonds gives 33 each, so 10 diamonds bring 330. An overflow
            // throws instead of wrapping.
            res.Gold = checked(req.Diamond * (offer.ItemCount / offer.CurrencyNum));
            player.Give(Prize.Gold((uint)res.Gold));
            player.CountDeed(Deed.BuyGold);
            player.CountDeed(Deed.BuyInShop);
        });
        On<CSBuyStmaReq, CSBuyStmaRes>(static (player, _, _) =>
        {
            // CountDeed below raises this number, so it is read once, before the purchase. The
            // first purchase of a day is priced as number 1.
            var bought = player.Role.GetToday<Deeds>()[Deed.BuyStamina];
            Refusal.Unless(bought < Params.Of(FuncIdDef.DailyBuyStmaMaxCount), RefusalReason.NoMoreToday);
            player.Role.Base.DailyBuyStmaCount = bought + 1;
            player.Pay(FuncIdDef.BuyStmaPrice, bought + 1);
            player.Give(CurrencyType.CURRENCY_STMA, Params.Of(FuncIdDef.BuyStmaNum));
            player.CountDeed(Deed.BuyStamina);
            player.CountDeed(Deed.BuyInShop);
        });
    }

    /// <summary>Whether the offer is for the hero's chapter: who has come further gets more for his jade.</summary>
    private static bool IsFor(Role role, ShopGoldConfig offer) =>
        role.Get<Progress>().LastOpenChapter() is var chapter && offer.levelMin <= chapter && chapter <= offer.levelMax;

    /// <summary>Updates today's count in the hero's base data, which the message holds.</summary>
    public override void FillRoleData(Role role, CSRoleData data) => role.Base.DailyBuyStmaCount = role.GetToday<Deeds>()[Deed.BuyStamina];

    /// <summary>
    /// Built anew for each hero, as the prize depends on his earlier purchases; the gift bags are
    /// the same for all.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) => s_diamonds.Select((offer, index) =>
    {
        var id = c_firstDiamonds + (uint)index;
        var amount = offer.Price * DeedCounter.DiamondsPerNote;
        // An amount of 680 gives 300 for the doubled part and 30 for the three full hundreds in
        // the other 380, so 330 extra.
        var extra = Math.Min(amount, c_doubled) + (Math.Max(0, amount - c_doubled) / 100 * 10);
        return new Ware(id, ChargeGoods.Diamonds, offer.Name, offer.Price, Prize.Diamond((uint)(role.Get<WaresBought>()[id] == 0 ? amount + extra : amount)))
        {
            Icon = $"shop_jade_{index + 1}",
            Describe = entry =>
            {
                // Both numbers are sent whether or not the extra was used up; only the prize above
                // changes after the first purchase.
                entry.Param1 = amount;
                entry.Param2 = extra;
                entry.FirstTimeDesc = "首次赠|First time";
            },
        };
    }).Concat(s_giftBags);
}
