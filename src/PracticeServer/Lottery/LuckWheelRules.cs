using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>
/// Wheel of luck (Lottery/LuckWheel). Runs one of three kinds of wheel, in turn from season to season. The patron's is turned for spent notes.
/// </summary>
public sealed class LuckWheelRules : Feature
{
    /// <summary>Number of turns by which the grand prize comes for certain, and the same for the patron's wheel.</summary>
    private const uint c_sureBy = 60, c_patronsSureBy = 13;

    /// <summary>Chance up to which a prize is marked as rare.</summary>
    private const uint c_rarePercent = 3;

    /// <summary>Worth of the spent notes that earn the first turn of the patron's wheel, and each further one.</summary>
    private const uint c_firstTurn = 60, c_furtherTurn = 100;

    /// <summary>Marks of the wheel's cells; 0 for none.</summary>
    private const int c_grandPrize = 1, c_rarePrize = 2;
    private static readonly Pool s_pool = new(
        Lot.Goods(Tiger, 1, 1), Lot.Gold(3000, 16), Lot.Goods(Iron, 10, 14), Lot.Goods(BronzeKey, 1, 9), Lot.Goods(GoldenKey, 1, 3), Lot.Goods(Treat, 5, 12),
        Lot.Diamond(88, 5), Lot.Goods(Pill, 1, 10), Lot.Goods(Ember, 1, 3), Lot.Goods(Herb, 5, 12), Lot.Gold(8000, 7), Lot.Goods(StarSand, 3, 8));

    private static readonly Prize[][] s_chests =
    [
        [Prize.Gold(5000)], [Prize.Goods(BronzeKey, 2)], [Prize.Goods(GoldenKey), Prize.Gold(10000)], [Prize.Goods(JadeStone), Prize.Diamond(100)],
        [Prize.Goods(Robe), Prize.Diamond(200)],
    ];

    /// <summary>Number of turns that open each chest. All turns of the patron's wheel take the notes of two weeks, of which each brings some sixty.</summary>
    private static readonly uint[] s_turns = [5, 10, 30, 60, 100], s_patronsTurns = [1, 3, 6, 9, c_patronsSureBy];

    private static readonly MilestoneChests s_boxes = new([.. s_turns.Zip(s_chests)]), s_patronsBoxes = new([.. s_patronsTurns.Zip(s_chests)]);

    private static readonly Tariff s_tariff = new(30, 270);

    public LuckWheelRules()
    {
        On<CSTurntableTurnReq, CSTurntableTurnRes>(Turn);
        On<CSGetTurnTableBoxAwardReq, CSGetTurnTableBoxAwardRes>(static (player, req, res) =>
        {
            var tally = TallyOf(player.Role);
            BoxesOf(player.Role).Open(player, tally, req.TurnTableType == KindOf(player.Role) ? tally.Draws : 0, req.NeedTurnCnt, res.BootyAwardList);
            res.TurnTableType = req.TurnTableType;
            res.NeedTurnCnt = req.NeedTurnCnt;
            PushState(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_TURNTABLE];

    public override FuncType? Button => FuncType.FUNC_TYPE_WHEEL;

    /// <summary>The chests, and the price of the turns that the spent notes have earned and the hero hasn't made.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var tally = TallyOf(player.Role);
        var earned = IsPatrons(player.Role) ? TurnsEarned(player.Role) : 0;

        // Fewer than he has made, if an update has made the turns dearer meanwhile.
        var left = earned - Math.Min(earned, tally.Draws + tally.PaidBack);
        tally.PaidBack += left;
        var chests = BoxesOf(player.Role).OpenRest(tally, tally.Draws);
        return left > 0 ? chests.Append(Prize.Diamond(s_tariff.One * left)) : chests;
    }

    public override void OnRoleLogin(Player player)
    {
        var kind = KindOf(player.Role);
        var sureBy = SureBy(player.Role);
        player.Push<CSNotifyTurnTableParamCfg>(push => push.TurnTableParamCfgList.Add(new()
        {
            TurnTableType = kind,
            MultyTurnCnt = Tariff.Many,
            CostMoneyType = (uint)Tariff.Currency,
            CostMoneyCntOnce = s_tariff.One,
            CostMoneyCntMulty = s_tariff.Ten,
            FreeInterval = (int)Tariff.FreeInterval,
        }));
        player.Push<CSNotifyTurnTableCellCfg>(push =>
        {
            foreach (var id in s_pool.Ids)
            {
                var cell = push.TurnTableCellList.AddNew();
                cell.TurnTableType = kind;
                cell.CellID = id;
                cell.ShowRate = s_pool.Rate(id);
                cell.MinimumCntMax = (int)sureBy;
                cell.IsFinalReward = Convert.ToByte(id == 1);
                cell.CellType = id == 1 ? c_grandPrize : s_pool.Percent(id) <= c_rarePercent ? c_rarePrize : 0;
                cell.BootyList.AddPrizes(s_pool[id]);
            }
        });
        player.Push<CSNotifyTurnTableBoxCfg>(push =>
        {
            foreach (var (need, prizes, icon) in BoxesOf(player.Role).All)
            {
                var box = push.TurnTableBoxBootyCfgList.AddNew();
                box.TurnTableType = kind;
                box.NeedTurnCnt = need;
                box.BoxIcon = icon;
                box.BootyList.AddPrizes(prizes);
            }
        });
        player.Push<CSGetNotifyChargeTurnTableCfg>(static push =>
        {
            push.ChargeTurnTableCfgList.Add(new() { BuyDiamondVal = c_firstTurn, TurnCnt = 1 });
            push.StartCircleBuyDiamondVal = c_firstTurn;
            push.CircleUnit = c_furtherTurn;
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            PushState(player);
    }

    /// <summary>The kind of wheel in the hero's season, one of <see cref="TurnTableType"/>.</summary>
    private static uint KindOf(Role role) => (uint)((Season.Of(role).Number - 1) % 3) + 1;

    private static bool IsPatrons(Role role) => KindOf(role) == (uint)TurnTableType.TURN_TABLE_TYPE_CHARGE;

    private static uint SureBy(Role role) => IsPatrons(role) ? c_patronsSureBy : c_sureBy;

    private static MilestoneChests BoxesOf(Role role) => IsPatrons(role) ? s_patronsBoxes : s_boxes;

    private static WheelTally TallyOf(Role role)
    {
        var tally = role.GetThisSeason<WheelTally>();

        // In saves of earlier versions, the patron's chests were opened after as many turns as the others. No number stands in both lists.
        if (IsPatrons(role))
            tally.Opened = tally.Opened.ConvertAll(static need => Array.IndexOf(s_turns, need) is >= 0 and var chest ? s_patronsTurns[chest] : need);

        return tally;
    }

    /// <summary>Turns of the patron's wheel that the spent notes have earned in this season.</summary>
    private static uint TurnsEarned(Role role) => (uint)role.WorthPaid() is >= c_firstTurn and var paid ? 1 + ((paid - c_firstTurn) / c_furtherTurn) : 0;

    private static void Turn(Player player, CSTurntableTurnReq req, CSTurntableTurnRes res)
    {
        var tally = TallyOf(player.Role);
        Refusal.Unless(req.TurnTableType == KindOf(player.Role) && req.TurnCnt is 1 or Tariff.Many, RefusalReason.NoSuchThing);
        res.TurnTableType = req.TurnTableType;
        if (IsPatrons(player.Role))
        {
            tally.Draws += req.TurnCnt;
            Refusal.Unless(tally.Draws + tally.PaidBack <= TurnsEarned(player.Role), RefusalReason.NotEnough);
        }
        else
        {
            s_tariff.Charge(player, tally, req.TurnCnt);
        }

        for (var i = 0; i < req.TurnCnt; i++)
        {
            var id = tally.DrawFrom(s_pool, tally.HasGrandPrize ? uint.MaxValue : SureBy(player.Role));
            tally.HasGrandPrize |= id == 1;
            res.HitCellList.HitCellID.Add(id);
            player.Reward(res.BootyAwardList, s_pool[id]);
        }

        PushState(player);
    }

    private static void PushState(Player player)
    {
        var tally = TallyOf(player.Role);
        var kind = KindOf(player.Role);
        var paid = (uint)player.Role.WorthPaid();
        player.Push<CSNotifyTurnTableTurnData>(push =>
        {
            push.Total = 1;
            push.TurnTableList.Add(new()
            {
                TurnTableType = kind,
                TotalTurnCnt = tally.Draws,
                LastFreeTime = tally.LastFree,
                IsHitFinalReward = Convert.ToByte(tally.HasGrandPrize),
            });
        });
        player.Push<CSNotifyTurnTableAwardData>(push =>
        {
            var entry = push.TurnTableAwardList.AddNew();
            push.Total = 1;
            entry.TurnTableType = kind;
            entry.AwardBoxList.AddRange(tally.Opened);
        });
        player.Push<CSNotifyTurnTableBuyDiamond>(push => push.ActBuyDiamond = paid);
    }

    private sealed class WheelTally : DrawTally
    {
        public bool HasGrandPrize;

        /// <summary>Number of turns that the hero hasn't made, and whose price he got back.</summary>
        public uint PaidBack;
    }
}
