/*
 * Sells weighted draws for diamonds and opens bonus chests by the season's number of draws. A draw
 * request is charged through the tariff, the tally picks the cells, and their prizes are paid out
 * and recorded as wins. The season's TreasuryTally carries draws, luck and opened chests between
 * requests; the chest request and TakeUnclaimed both mark chests there, so neither gives one
 * twice. Login sends the fixed tables, and PushState sends the changing counts after login and
 * after each successful request.
 */
using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>Immortal's treasury (Lottery/Treasury). Each turn also earns a token for its shop, and luck towards the best prize.</summary>
public sealed class XianJunBaoKuRules : Feature
{
    /// <summary>Number of draws after which the best prize is certain.</summary>
    private const uint c_fullLuck = 50;

    /// <summary>Number of the latest wins of all heroes that the client keeps. New ones overwrite the oldest.</summary>
    private const int c_ringSize = 10;

    /// <summary>
    /// The position is the cell's id, and DrawFrom takes id 1 as the best prize, so the Wolf must
    /// stay first. The weights add up to 100, so each is also its chance in percent.
    /// </summary>
    private static readonly Pool s_pool = new(
        Lot.Goods(Wolf, 1, 1), Lot.Goods(ShapingPill, 3, 14), Lot.Gold(10000, 14), Lot.Goods(MoonStone, 1, 4),
        Lot.Goods(StarSand, 5, 13), Lot.Goods(CloudSilk, 5, 11), Lot.Goods(MirrorShard, ShardsPerTreasure, 2), Lot.Goods(Iron, 20, 14),
        Lot.Goods(SecretPage, 3, 7), Lot.Goods(GoldenKey, 1, 5), Lot.Goods(IronCrate, 1, 9), Lot.Goods(GoldenPill, 1, 6));

    /// <summary>
    /// The number of draws is also the key kept in the tally's Opened list: a chest whose number
    /// changes during a season counts as unopened again.
    /// </summary>
    private static readonly MilestoneChests s_boxes = new(
        (10, [Prize.Goods(ShapingPill, 5)]),
        (20, [Prize.Goods(StarIron, 2)]),
        (40, [Prize.Goods(GoldenKey, 2)]),
        (80, [Prize.Goods(GourdShard, ShardsPerTreasure), Prize.Diamond(200)]));

    private static readonly Tariff s_tariff = new(50, 450);

    public XianJunBaoKuRules()
    {
        On<CSXianJunActTurnReq, CSXianJunActTurnRes>((player, req, res) =>
        {
            var tally = player.Role.GetThisSeason<TreasuryTally>();
            CheckRunning(player);
            // Refuses counts outside 1 to 10, which also bounds the loop below. A single draw may
            // be free; otherwise 3 cost 150, and 10 cost 450 instead of 500.
            s_tariff.Charge(player, tally, req.TurnCnt);
            for (var i = 0; i < req.TurnCnt; i++)
            {
                // After 49 draws without id 1, the 50th is sure to give it; whenever it comes,
                // luck starts again from 0.
                var id = tally.DrawFrom(s_pool, c_fullLuck);
                res.HitCellList.HitCellID.Add(id);
                player.Reward(res.BootyAwardList, s_pool[id]);
                player.Role.Get<TreasuryWins>().Add(s_pool[id]);
            }

            // One token for each draw, a free one included.
            player.Give(CurrencyType.CURRENCY_XIANJUN_BAOJIN, req.TurnCnt);
            PushState(player);
        });
        On<CSGetXianJunActBoxAwardReq, CSGetXianJunActBoxAwardRes>(static (player, req, res) =>
        {
            var tally = player.Role.GetThisSeason<TreasuryTally>();
            // Measured by all draws of the season, which a best prize doesn't reset as it does
            // luck.
            s_boxes.Open(player, tally, tally.Draws, req.CumuCnt, res.BootyAwardList);
            res.CumuCnt = req.CumuCnt;
            PushState(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_XIANJUN_ACT];

    public override FuncType? Button => FuncType.FUNC_TYPE_XIANJUNBAOKU;

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var tally = player.Role.GetThisSeason<TreasuryTally>();
        // Marks the chests as opened while collecting them, so a second call gives nothing. With
        // 45 draws and chest 10 opened, it yields chests 20 and 40.
        return s_boxes.OpenRest(tally, tally.Draws);
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyXianJunActCfg>(static push =>
        {
            foreach (var id in s_pool.Ids)
            {
                var cell = push.XianJunActCfgList.AddNew();
                cell.CellID = id;
                cell.ShowRate = s_pool.Rate(id);
                cell.BootyList.AddPrizes(s_pool[id]);
            }

            foreach (var (need, prizes, icon) in s_boxes.All)
            {
                var box = push.WeeklyCumuBootyCfgList.AddNew();
                box.CumuCnt = need;
                box.Icon = icon;
                box.BootyList.AddPrizes(prizes);
            }

            // In order: currency, prices of one draw and of ten, seconds between free draws, number of draws at once, luck that makes the best prize certain.
            (uint, uint)[] numbers =
            [
                (100, (uint)Tariff.Currency), (101, s_tariff.One), (102, s_tariff.Ten),
                (103, Tariff.FreeInterval), (107, Tariff.Many), (108, c_fullLuck),
            ];
            foreach (var (id, value) in numbers)
                push.XianJunActParamCfgList.Add(new() { FuncID = id, FuncValue = value });
        });
        PushState(player);
    }

    private static void PushState(Player player)
    {
        var tally = player.Role.GetThisSeason<TreasuryTally>();
        var end = Season.Of(player.Role).End;
        player.Push<CSNotifyXianJunActData>(push =>
        {
            push.TotalTurnCnt = tally.Draws;
            push.XianYunValue = tally.Luck;
            push.LastFreeTime = tally.LastFree;
            push.NextWeekTime = end;
            push.AwardCumuBootyList.AddRange(tally.Opened);
        });
        // Goes to this player only; the others see his new wins when their own state is next
        // pushed.
        player.Push<CSNotifyGlobalXianJunActData>(push =>
        {
            foreach (var (name, win) in Wins.OfAll<TreasuryWins>(player.Server, c_ringSize))
            {
                var entry = push.GlobalDataList.AddNew();
                entry.Name = name;
                entry.AwardList.AddPrizes(win.AsPrize());
            }

            // Needs the filled list. The wins run from oldest to latest, so 7 of them give 7, the
            // next empty place, and 10 give 0, the place of the oldest.
            push.Idx = push.GlobalDataCnt % c_ringSize;
        });
    }

    private sealed class TreasuryTally : DrawTally;

    private sealed class TreasuryWins : Wins;
}
