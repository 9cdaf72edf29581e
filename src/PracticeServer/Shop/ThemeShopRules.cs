using net;
using ResDef;

namespace PracticeServer;

/// <summary>Old lane fair (Shop/LaneFair). Gives points for each note spent in a season, to spend in the festival's shop.</summary>
public sealed class ThemeShopRules : Feature
{
    /// <summary>Ids of the parameters by which the client explains the points: a number of notes, and what they earn.</summary>
    private const uint c_paidParam = 2, c_pointsParam = 3;

    /// <summary>Points for a note, and gold for each point that is left after the fair.</summary>
    private const uint c_pointsForOne = 10, c_goldForPoint = 100;

    /// <summary>The goods on offer, with their price in points. Their ids are their positions, from 1.</summary>
    private static readonly (Prize Prize, uint Price, uint Limit)[] s_goods =
    [
        (Prize.Gold(20 * c_goldForPoint), 20, 10), (Prize.Goods(1006, 20), 30, 10), (Prize.Goods(1010), 40, 5),
        (Prize.Goods(33001), 50, 5), (Prize.Goods(1005), 60, 3), (Prize.Goods(33002), 180, 5),
    ];

    public ThemeShopRules() => On<CSThemeExchangeReq, CSThemeExchangeRes>(static (player, req, res) =>
    {
        Refusal.Unless(req.ExchangeID >= 1 && req.ExchangeID <= s_goods.Length && req.ExchangeCount > 0, RefusalReason.NoSuchThing);
        var fair = player.Role.GetThisSeason<ThemeFair>();
        var goods = s_goods[req.ExchangeID - 1];
        var count = (uint)req.ExchangeCount;
        var total = fair.Exchanged.GetValueOrDefault(req.ExchangeID) + count;
        Refusal.Unless(total <= goods.Limit, RefusalReason.TooMany);
        Refusal.Unless(fair.Score >= goods.Price * count, RefusalReason.NotEnough);
        fair.Exchanged[req.ExchangeID] = total;
        fair.Score -= goods.Price * count;
        player.Reward(res.BootyList, goods.Prize with { Count = goods.Prize.Count * count });
        PushData(player);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_THEME_EXCHANGE_MALL];

    public override FuncType? Button => FuncType.FUNC_TYPE_THEME_EXCHANGE_MALL;

    /// <summary>The points that are left, in gold at the fair's own price.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var fair = player.Role.GetThisSeason<ThemeFair>();
        var gold = fair.Score * c_goldForPoint;
        fair.Score = 0;
        return gold > 0 ? [Prize.Gold(gold)] : [];
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSThemeExchangeMallCfgData>(static push =>
        {
            foreach (var (prize, price, limit) in s_goods)
            {
                var entry = push.CfgList.AddNew();
                entry.ExchangeID = (uint)push.Count;
                entry.Price = price;
                entry.LimitBuyCnt = limit;
                entry.BootyList.AddPrizes(prize);
            }
        });
        player.Push<CSNotifyThemeExchangeParamCfg>(static push =>
        {
            push.CfgList.Add(new() { ParamID = c_paidParam, ParamValue = 1 });
            push.CfgList.Add(new() { ParamID = c_pointsParam, ParamValue = c_pointsForOne });
        });
        PushData(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.Recharge)
            return;

        player.Role.GetThisSeason<ThemeFair>().Score += (uint)amount * c_pointsForOne;
        PushData(player);
    }

    private static void PushData(Player player) => player.Push<CSThemeExchangeMallData>(push =>
    {
        var fair = player.Role.GetThisSeason<ThemeFair>();
        push.Score = fair.Score;
        for (var id = 1u; id <= s_goods.Length; id++)
            push.ExchangeList.Add(new() { GoodsID = id, Count = fair.Exchanged.GetValueOrDefault(id) });
    });

    private sealed class ThemeFair
    {
        public uint Score;
        public Dictionary<uint, uint> Exchanged = [];
    }
}
