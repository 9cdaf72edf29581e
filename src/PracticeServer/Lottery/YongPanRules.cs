using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>
/// Prize pagoda (Lottery/Pagoda). The first lot of each floor leads to the next; the top holds a chosen prize, and leads back to the ground.
/// </summary>
public sealed class YongPanRules : Feature
{
    /// <summary>A slot's id is this number times its floor, plus its position there.</summary>
    private const uint c_floorStep = 10;
    /// <summary>Number of the hero's latest draws that are shown.</summary>
    private const int c_shownWins = 10;

    private static readonly Pool[] s_floors =
    [
        new(Lot.Goods(BronzeKey, 1, 40), Lot.Gold(3000, 14), Lot.Goods(Iron, 10, 14), Lot.Goods(Treat, 5, 12), Lot.Goods(Hay, 5, 10), Lot.Goods(Herb, 5, 10)),
        new(Lot.Goods(StarSand, 5, 35), Lot.Gold(5000, 20), Lot.Goods(Pill, 1, 15), Lot.Goods(CloudSilk, 3, 15), Lot.Goods(ShapingPill, 2, 15)),
        new(Lot.Goods(StarIron, 1, 30), Lot.Gold(8000, 25), Lot.Goods(Iron, 30, 25), Lot.Goods(IronCrate, 1, 20)),
        new(Lot.Goods(GoldenKey, 1, 25), Lot.Diamond(60, 35), Lot.Goods(SecretPage, 2, 40)),
        new(Lot.Goods(MoonStone, 1, 25), Lot.Goods(StarStone, 1, 75)),
        Pool.OfWeights(1),
    ];

    /// <summary>The prizes of which the player chooses one for the top.</summary>
    private static readonly Prize[] s_grand = [Prize.Goods(Immortal), Prize.Goods(GourdShard, ShardsPerTreasure), Prize.Goods(Tiger)];
    private static readonly MilestoneChests s_boxes = new(
        (1, [Prize.Diamond(100)]),
        (2, [Prize.Goods(GoldenKey, 2)]),
        (4, [Prize.Goods(Ember), Prize.Gold(30000)]),
        (6, [Prize.Goods(Wolf)]));

    private static readonly Tariff s_tariff = new(40, 360);
    private static readonly uint s_top = (uint)s_floors.Length, s_topSlot = (s_top * c_floorStep) + 1;

    public YongPanRules()
    {
        On<CSPeakActDrawReq, CSPeakActDrawRes>((player, req, res) =>
        {
            var tally = player.Role.GetThisSeason<PrizeTowerTally>();
            CheckRunning(player);
            s_tariff.Charge(player, tally, req.DrawCnt);
            var start = tally.Floor;
            for (var i = 0; i < req.DrawCnt; i++)
            {
                var floor = tally.Floor;
                var id = s_floors[tally.Floor - 1].Draw();
                player.Reward(res.BootyAwardList, floor == s_top ? s_grand[tally.Chosen - 1] : s_floors[floor - 1][id]);
                var slot = (floor * c_floorStep) + id;

                // The client shows only the floor on which the draws began, so it gets the last slot drawn there.
                if (floor == start)
                    res.AwardNO = (int)slot;

                if (floor == s_top)
                {
                    tally.Climbs++;
                    tally.LastTop = slot = SlotOfGrand(tally.Chosen);
                }

                tally.Latest = [slot, .. tally.Latest.Take(c_shownWins - 1)];
                if (id == 1)
                    tally.Floor = (floor % s_top) + 1;
            }

            PushState(player);
        });
        On<CSPeakActRoundsReq, CSPeakActRoundsRes>(static (player, req, res) =>
        {
            var tally = player.Role.GetThisSeason<PrizeTowerTally>();
            s_boxes.Open(player, tally, tally.Climbs, (uint)req.Rounds, res.BootyAwardList);
            PushState(player);
        });
        On<CSPeakActSetOptionalBootyReq, CSPeakActSetOptionalBootyRes>(static (player, req, _) =>
        {
            Refusal.Unless(req.AwardNO == s_topSlot && req.BootyID >= 1 && req.BootyID <= s_grand.Length, RefusalReason.NoSuchThing);
            player.Role.GetThisSeason<PrizeTowerTally>().Chosen = req.BootyID;
            PushState(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_PEAK_ACT];

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [new(CSRankIDCommonList.RANKID_PLAYER_PEAKACT_DATA, LastTop)];

    public override FuncType? Button => FuncType.FUNC_TYPE_PEAK_ACT;

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var tally = player.Role.GetThisSeason<PrizeTowerTally>();
        return s_boxes.OpenRest(tally, tally.Climbs);
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyPeakActCfg>(static push =>
        {
            push.CostType = (uint)Tariff.Currency;
            push.OneCostCnt = s_tariff.One;
            push.TenCostCnt = s_tariff.Ten;
            push.MultiDrawCnt = Tariff.Many;
            for (var floor = 1u; floor <= s_top; floor++)
            {
                foreach (var id in s_floors[floor - 1].Ids)
                    FillSlot(floor, id, push.CfgList.AddNew());
            }

            for (var choice = 2u; choice <= s_grand.Length; choice++)
            {
                var slot = push.CfgList.AddNew();
                slot.AwardNO = SlotOfGrand(choice);
                slot.OptionalBootyCfgList.AddNew().BootyAwardList.AddPrizes(s_grand[choice - 1]);
            }
        });
        player.Push<CSNotifyPeakActRoundsCfg>(static push =>
        {
            foreach (var (need, prizes, icon) in s_boxes.All)
            {
                var box = push.CfgList.AddNew();
                box.Rounds = (int)need;
                box.ICON = icon;
                box.BootyAwardList.AddPrizes(prizes);
            }
        });
        PushState(player);
    }

    /// <summary>
    /// The slot that stands for a prize of the top in lists of wins, where the client shows a slot's first prize. All but the first lie on no floor.
    /// </summary>
    private static uint SlotOfGrand(uint choice) => s_topSlot + choice - 1;

    private static void FillSlot(uint floor, uint id, CSPeakRewardCfgEntry slot)
    {
        slot.DangWei = floor;
        slot.AwardNO = (floor * c_floorStep) + id;
        slot.ShowRate = s_floors[floor - 1].Rate(id);
        slot.IsEnterNext = Convert.ToByte(id == 1 && floor < s_top);
        slot.IsOptional = Convert.ToByte(floor == s_top);
        foreach (var prize in floor == s_top ? s_grand : [s_floors[floor - 1][id]])
        {
            var option = slot.OptionalBootyCfgList.AddNew();
            option.BootyID = (uint)slot.OptionalBootyCfgCnt;
            option.BootyAwardList.AddPrizes(prize);
        }
    }

    private static void PushState(Player player)
    {
        var tally = player.Role.GetThisSeason<PrizeTowerTally>();
        player.Push<CSNotifyPeakActData>(push =>
        {
            push.FreeResetTime = (uint)Math.Max(0, (long)tally.LastFree + Tariff.FreeInterval - GameServer.Now);
            push.FloorCnt = tally.Floor;
            push.Rounds = (int)tally.Climbs;
            push.RecordList.AddRange(tally.Latest);
            foreach (var need in tally.Opened)
                push.RoundAwardList.Add((int)need);

            push.OptionalBootyList.Add(new() { AwardNO = s_topSlot, BootyID = tally.Chosen });
        });
    }

    private static int[] LastTop(Role role) => [role.ReadThisSeason<PrizeTowerTally>() is { Climbs: > 0 } tally ? (int)tally.LastTop : 0];

    private sealed class PrizeTowerTally : DrawTally
    {
        /// <summary>The current floor, number of times at the top, and number of the prize chosen for it.</summary>
        public uint Floor = 1, Climbs, Chosen = 1;

        /// <summary>The slot of the last prize won at the top.</summary>
        public uint LastTop = s_topSlot;

        /// <summary>The drawn slots, latest first.</summary>
        public List<uint> Latest = [];
    }
}
