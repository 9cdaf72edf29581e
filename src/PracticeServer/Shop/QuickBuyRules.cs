using net;
using ResDef;

namespace PracticeServer;

/// <summary>Market (Shop/Goods, Shop/QuickBuy). Sells the same goods every day, also in other windows where the hero lacks them.</summary>
public sealed class QuickBuyRules : Feature
{
    /// <summary>The functions that need goods of the market, which sells them from the function's level on.</summary>
    private static readonly FuncType[] s_buyers =
    [
        FuncType.FUNC_TYPE_EQUIP_REFINEMENT, FuncType.FUNC_TYPE_HORSE, FuncType.FUNC_TYPE_MENPAI, FuncType.FUNC_TYPE_JINGJIE, FuncType.FUNC_TYPE_BIANSHEN,
        FuncType.FUNC_TYPE_FABAONEW, FuncType.FUNC_TYPE_FIREWORKS_BUTTON, FuncType.FUNC_TYPE_DANYAO_COOKING, FuncType.FUNC_TYPE_PET_HUANHUA,
        FuncType.FUNC_TYPE_MEN_KE, FuncType.FUNC_TYPE_HORSE_FASHION, FuncType.FUNC_TYPE_WING, FuncType.FUNC_TYPE_HORSESKILL, FuncType.FUNC_TYPE_SUMMON,
        FuncType.FUNC_TYPE_HORSE_AWAKE, FuncType.FUNC_TYPE_ZHEN_FA, FuncType.FUNC_TYPE_SHEN_JI, FuncType.FUNC_TYPE_STAR_MAP,
        FuncType.FUNC_TYPE_BIANSHEN_SMELT, FuncType.FUNC_TYPE_WING_SOUL, FuncType.FUNC_TYPE_WING_AWAKE,
    ];

    public QuickBuyRules() => On<CSQuickBuyReq, CSQuickBuyRes>(static (player, req, res) =>
    {
        var offer = Offers.FirstOrDefault(row => row.ItemID == req.ItemID) ?? throw new Refusal(RefusalReason.NoSuchThing);
        var counts = player.Role.GetToday<MarketBought>().Counts;
        var total = (long)counts.GetValueOrDefault(req.ItemID) + req.Cnt;
        Refusal.Unless(req.Cnt > 0 && total <= (offer.limitCnt == 0 ? int.MaxValue : offer.limitCnt), RefusalReason.TooMany);
        counts[req.ItemID] = (uint)total;
        var price = (ulong)offer.CurrencyNum * req.Cnt;
        Refusal.Unless(price <= uint.MaxValue, RefusalReason.NotEnough);
        player.Pay((CurrencyType)offer.CurrencyType, (uint)price);
        player.Reward(res.BootyList, Prize.OfItem(req.ItemID, req.Cnt));
        player.CountDeed(Deed.BuyInShop);
        PushBought(player);
    });

    /// <summary>All goods, in the market's order: what a hero needs for his newest features comes first.</summary>
    private static IEnumerable<ShopConfig> Offers => Tables<ShopConfig>.Rows
        .Where(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT)
        .OrderByDescending(static row => row.RequiredLevel)
        .ThenBy(static row => row.ItemID)
        .DistinctBy(static row => row.ItemID);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSQuickBuyConfigNotify>(push =>
        {
            foreach (var offer in Offers.Where(row => IsOffered(player.Role, row)))
            {
                push.ConfigList.Add(new()
                {
                    ItemID = (uint)offer.ItemID,
                    limitCnt = (uint)offer.limitCnt,
                    CurrencyType = offer.CurrencyType,
                    CurrencyNum = offer.CurrencyNum,
                });
            }
        });
        PushBought(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            OnRoleLogin(player);
    }

    /// <summary>Whether the hero has come to the level of these goods, or keeps a function that needs them and opens to others there.</summary>
    private static bool IsOffered(Role role, ShopConfig row) => row.RequiredLevel <= role.Base.Level
        || Array.Exists(s_buyers, func => FuncOpenRules.IsOpen(role, func) && FuncOpenRules.LevelOf(func) == row.RequiredLevel);

    private static void PushBought(Player player) => player.Push<CSQuickBuyData>(push =>
    {
        foreach (var (item, count) in player.Role.GetToday<MarketBought>().Counts)
            push.BuyedItemList.Add(new() { ItemID = item, BuyedCnt = count });
    });

    private sealed class MarketBought
    {
        public Dictionary<uint, uint> Counts = [];
    }
}
