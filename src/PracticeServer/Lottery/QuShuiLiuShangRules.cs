using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>
/// River feast (Lottery/RiverFeast). Draws prizes for cups, which spent notes give. Each draw costs one more than the last, and the final ones are
/// sure to give the big prizes.
/// </summary>
public sealed class QuShuiLiuShangRules : Feature
{
    /// <summary>Number of cups at the start, and the worth of the spent notes that earn another. All draws take the notes of two or three weeks.</summary>
    private const int c_welcomeCups = 3, c_paidForCup = 20;

    /// <summary>Gold at the end for each cup that is left.</summary>
    private const int c_goldForCup = 1000;

    /// <summary>Maximum number of draws in a season, and of prizes in a draw.</summary>
    private const int c_mostDraws = 12, c_mostAtOnce = 3;
    /// <summary>Distance between two big prizes, and the outfit that the robe is shown as.</summary>
    private const int c_bigEvery = 4, c_robeFashion = 20502;
    private const float c_figureScale = 0.4f;

    /// <summary>The prizes by cell. Every fourth is a big one, starting with the first.</summary>
    private static readonly Pool s_pool = new(
        Lot.Goods(Fox, 1, 2), Lot.Gold(10000, 16), Lot.Goods(BronzeKey, 2, 12), Lot.Goods(CloudSilk, 6, 12),
        Lot.Goods(Immortal, 1, 2), Lot.Goods(StarSand, 6, 12), Lot.Diamond(80, 8), Lot.Goods(Treat, 10, 14),
        Lot.Goods(Robe, 1, 3), Lot.Goods(Iron, 30, 12), Lot.Goods(GoldenKey, 1, 7));

    public QuShuiLiuShangRules() => On<CSQuShuiDrawPrizeReq, CSQuShuiDrawPrizeRes>(static (player, _, res) =>
    {
        var feast = player.Role.GetThisSeason<RiverFeast>();
        Refusal.Unless(HasBigLeft(feast), RefusalReason.DoneAlready);
        Refusal.Unless(Cups(player.Role) > feast.Drawn.Count, RefusalReason.NotEnough);
        foreach (var id in Draw(feast))
        {
            res.CellList.Add(id);
            player.Reward(res.BootyList, s_pool[id]);
        }

        PushState(player);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_QU_SHUI];

    public override FuncType? Button => FuncType.FUNC_TYPE_QUSHUI;

    /// <summary>Gold for the cups that are left.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var left = Cups(player.Role);
        player.Role.GetThisSeason<RiverFeast>().Spent += left;
        return left > 0 ? [Prize.Gold((uint)(c_goldForCup * left))] : [];
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyQuShuiBigCellCfg>(static push =>
        {
            push.OnceGetItemMoney = c_paidForCup;
            push.OnceGetItemCnt = 1;
            push.MaxBootyItemCnt = c_mostDraws;
            foreach (var id in s_pool.Ids.Where(IsBig))
            {
                var cell = push.CfgList.AddNew();
                cell.BigCellID = id;
                cell.ShowBootyRatio = s_pool.Percent(id);
                // The models of pets and forms have the ids of their items; the robe's outfit has another.
                var (type, model) = s_pool[id].Item == Robe
                    ? (QuShuiLiuShangShowType.Fashion, c_robeFashion) : (QuShuiLiuShangShowType.BianShen, (int)s_pool[id].Item);
                cell.ShowType = (int)type;
                cell.ModelParam = model;
                cell.ScaleRatio = c_figureScale;
                cell.BootyAwardList.AddPrizes(s_pool[id]);
            }
        });
        player.Push<CSNotifyQuShuiSmallCellCfg>(static push =>
        {
            foreach (var id in s_pool.Ids.Where(static id => !IsBig(id)))
            {
                var cell = push.CfgList.AddNew();
                cell.SmallCellID = id;
                cell.ShowBootyRatio = s_pool.Percent(id);
                cell.BootyAwardList.AddPrizes(s_pool[id]);
            }
        });
        player.Push<CSNotifyQuShuiDrawPrizeCfg>(static push =>
        {
            for (var draw = 1; draw <= c_mostDraws; draw++)
                push.CfgList.Add(new() { DrawPrizeCnt = draw, ExpendItemID = Cup, ExpendItemCnt = draw });
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            PushState(player);
    }

    private static bool IsBig(uint id) => id % c_bigEvery == 1;

    /// <summary>Number of cups that the hero has left.</summary>
    private static int Cups(Role role) => c_welcomeCups + (role.WorthPaid() / c_paidForCup) - role.GetThisSeason<RiverFeast>().Spent;

    private static bool HasBigLeft(RiverFeast feast) => s_pool.Ids.Any(id => IsBig(id) && !feast.Drawn.Contains(id));

    /// <summary>Spends the cups of the next draw, which gives the prizes of one to three cells. Only the first counts as drawn.</summary>
    private static IEnumerable<uint> Draw(RiverFeast feast)
    {
        var bigLeft = s_pool.Ids.Where(id => IsBig(id) && !feast.Drawn.Contains(id)).ToList();
        // The last draws are kept for the big prizes that are left.
        var mustBeBig = c_mostDraws - feast.Drawn.Count <= bigLeft.Count;
        List<uint> hits = [s_pool.Draw(id => bigLeft.Contains(id) || (!IsBig(id) && !mustBeBig))];
        feast.Drawn.Add(hits[0]);
        feast.Spent += feast.Drawn.Count;
        while (hits.Count < c_mostAtOnce)
            hits.Add(s_pool.Draw(id => !IsBig(id) && !hits.Contains(id)));

        return hits.Take(ServerRandom.Instance.Next(c_mostAtOnce) + 1);
    }

    private static void PushState(Player player)
    {
        var cups = Cups(player.Role);
        var drawn = player.Role.GetThisSeason<RiverFeast>().Drawn;
        player.Push<CSNotifyQuShuiActData>(push =>
        {
            push.ActItemCnt = cups;
            foreach (var id in drawn)
                push.DrawPrizeList.Add(new() { CellID = id });
        });
    }

    private sealed class RiverFeast
    {
        /// <summary>Number of cups spent.</summary>
        public int Spent;

        /// <summary>First cell of each draw.</summary>
        public List<uint> Drawn = [];
    }
}
