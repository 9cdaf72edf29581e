/*
 * Runs a seasonal lottery on a board of 13 cells, where the player picks the prize behind each
 * cell before drawing. The constructor registers the handlers for starting, choosing, drawing and
 * opening milestone chests; they work on the hero's WishBoardTally and then send the new state
 * with PushState. A cell's number fixes its kind through KindOf, and the kind limits which prize
 * ids it may hold. Drawing needs a full board, so choosing must come first. Login sends the fixed
 * configuration and then the state that refers to it.
 */
using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>Wish lanterns (Lottery/WishLanterns). Draws prizes from a board that the hero fills himself.</summary>
public sealed class DiyTreasuryRules : Feature
{
    /// <summary>Number of draws after which the middle cell is hit for certain.</summary>
    private const uint c_fullLuck = 80;

    /// <summary>Distance between the prize ids of two kinds.</summary>
    private const uint c_kindStep = 100;

    /// <summary>Number of the latest wins of all heroes that are shown.</summary>
    private const int c_shownWins = 20;

    /// <summary>The chances of the cells, the middle one first.</summary>
    private static readonly Pool s_odds = Pool.OfWeights(1, 4, 4, 4, 4, 11, 11, 11, 10, 10, 10, 10, 10);

    /// <summary>The prizes by kind. A prize's id is 100 × kind + its position.</summary>
    private static readonly Prize[][] s_prizes =
    [
        [Prize.Goods(Fox), Prize.Goods(Wolf), Prize.Goods(MirrorShard, ShardsPerTreasure), Prize.Goods(Robe)],
        [
            Prize.Goods(Ember), Prize.Goods(GoldenKey), Prize.Goods(StarStone), Prize.Goods(GoldenPill),
            Prize.Goods(JadeStone), Prize.Goods(MoonStone), Prize.Goods(StarIron, 2),
        ],
        [
            Prize.Gold(6000), Prize.Goods(Iron, 15), Prize.Goods(BronzeKey), Prize.Goods(Treat, 8),
            Prize.Goods(StarSand, 4), Prize.Goods(CloudSilk, 4), Prize.Goods(Pill), Prize.Goods(ShapingPill, 2),
            Prize.Goods(Hay, 8), Prize.Goods(Herb, 8), Prize.Goods(IronCrate), Prize.Diamond(30),
        ],
    ];

    /// <summary>
    /// Each entry pairs a number of draws with its prizes. That number also identifies the chest in
    /// requests and in the tally's Opened set, so changing it changes the chest's identity.
    /// </summary>
    private static readonly MilestoneChests s_boxes = new(
        (10, [Prize.Goods(BronzeKey, 2)]),
        (30, [Prize.Diamond(100)]),
        (50, [Prize.Goods(GoldenKey, 2)]),
        (80, [Prize.Goods(MoonStone)]),
        (120, [Prize.Goods(GourdShard, ShardsPerTreasure)]));

    /// <summary>
    /// The prices of a single draw and of a batch of Tariff.Many; the batch costs as much as nine
    /// single draws.
    /// </summary>
    private static readonly Tariff s_tariff = new(50, 450);

    public DiyTreasuryRules()
    {
        On<CSTimeLuckActClickReq, CSTimeLuckActClickRes>(static (player, _, _) =>
        {
            TallyOf(player).HasBegun = true;
            PushState(player);
        });
        On<CSTimeLuckActChooseAwardReq, CSTimeLuckActChooseAwardRes>(static (player, req, _) =>
        {
            var wishes = TallyOf(player).Wishes;
            foreach (var wish in req.ChooseDataList)
            {
                // KindOf gives a kind even for cells that do not exist, such as 14, so the cell
                // number needs its own check below, before it is used as an index.
                var kind = KindOf(wish.GridID);
                // Division yields the kind and the remainder the position. Id 206 is the last of
                // the seven prizes of kind 2; 207 is refused, and so is 206 in a cell of another
                // kind.
                var isOffered = wish.BootyID / c_kindStep == kind && wish.BootyID % c_kindStep < s_prizes[kind - 1].Length;
                Refusal.Unless(s_odds.Ids.Contains(wish.GridID) && isOffered, RefusalReason.NoSuchThing);
                wishes[wish.GridID - 1] = wish.BootyID;
            }

            // Empty cells all hold 0 and would count as duplicates, so they are left out. The
            // check covers the whole board, including choices from earlier requests: 301 in two
            // cells is refused, two empty cells are not.
            var chosen = Array.FindAll(wishes, static wish => wish != 0);
            Refusal.Unless(chosen.Distinct().Count() == chosen.Length, RefusalReason.TooMany);
            PushState(player);
        });
        On<CSTimeLuckActLotteryReq, CSTimeLuckActLotteryRes>((player, req, res) =>
        {
            var tally = TallyOf(player);
            CheckRunning(player);
            // A draw can land on any cell, and PrizeOf has no prize for id 0, so a single empty
            // cell blocks drawing.
            Refusal.Unless(!tally.Wishes.Contains(0u), RefusalReason.NothingChosen);
            // Payment comes before the loop, so if it throws, nothing has been drawn or given.
            s_tariff.Charge(player, tally, req.LotteryCnt);
            for (var i = 0; i < req.LotteryCnt; i++)
            {
                // The weights add up to 100, so by weight alone cell 1 comes up once in 100 draws.
                // Cell numbers start at 1, hence the subtraction when indexing Wishes.
                var cell = tally.DrawFrom(s_odds, c_fullLuck);
                res.HitGridData.HitGridList.Add(cell);
                var prize = PrizeOf(tally.Wishes[cell - 1]);
                player.Reward(res.BootyAwardList, prize);
                // Only wins from cells 1 to 5 enter the list that is shown to other heroes.
                if (KindOf(cell) != (uint)AwardPoolType.Base)
                    player.Role.Get<WishBoardWins>().Add(prize);
            }

            PushState(player);
        });
        On<CSTimeLuckActRecvAwardReq, CSTimeLuckActRecvAwardRes>(static (player, req, res) =>
        {
            // Here LotteryCnt names the chest by its threshold, for example 30; the hero's real
            // number of draws is passed separately.
            s_boxes.Open(player, TallyOf(player), TallyOf(player).Draws, req.LotteryCnt, res.BootyAwardList);
            PushState(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_TIME_LUCK_ACT];

    public override uint ResultTime => LastEvening;

    public override FuncType? Button => FuncType.FUNC_TYPE_TIME_LUCK_ACT;

    public override IEnumerable<Prize> TakeUnclaimed(Player player) => s_boxes.OpenRest(TallyOf(player), TallyOf(player).Draws);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyTimeLuckActCfg>(static push =>
        {
            push.FreeTimeInerval = Tariff.FreeInterval;
            foreach (var cell in s_odds.Ids)
            {
                var entry = push.BaseCfgList.AddNew();
                var kind = KindOf(cell);
                entry.GridID = cell;
                entry.AwardType = kind;
                entry.AwardPoolID = kind;
                entry.ShowRate = s_odds.Rate(cell);
            }

            // The pool number is the index plus 1, which must match what KindOf returns, because
            // the cells above refer to their pool by kind.
            foreach (var (index, prizes) in s_prizes.Index())
                FillPool(push.AwardPoolCfgList.AddNew(), (uint)index + 1, prizes);

            foreach (var (need, prizes, _) in s_boxes.All)
            {
                var box = push.ProgressAwardCfgList.AddNew();
                box.LotteryCnt = need;
                box.BootyAwardList.AddPrizes(prizes);
            }

            foreach (var (count, price) in new[] { (1u, s_tariff.One), (Tariff.Many, s_tariff.Ten) })
                push.LotteryTypeCfgList.Add(new() { LotteryCnt = count, MoneyType = (int)Tariff.Currency, MoneyCnt = (int)price });
        });
        PushState(player);
    }

    /// <summary>
    /// Returns the live tally of the current season: handlers change it in place and do not store
    /// it back.
    /// </summary>
    private static WishBoardTally TallyOf(Player player) => player.Role.GetThisSeason<WishBoardTally>();

    /// <summary>
    /// Cell 1 is the middle one, 2 to 5 are the high class, and the rest are base cells.
    /// </summary>
    private static uint KindOf(uint cell) => (uint)(cell switch { 1 => AwardPoolType.Treasure, <= 5 => AwardPoolType.HighClass, _ => AwardPoolType.Base });

    /// <summary>
    /// Reverses the numbering of FillPool: 203 gives row 1, position 3, the GoldenPill. The id must
    /// have been checked beforehand, since 0 or an unknown position is out of range.
    /// </summary>
    private static Prize PrizeOf(uint id) => s_prizes[(id / c_kindStep) - 1][id % c_kindStep];

    private static void FillPool(CSTimeLuckActAwardPoolCfgEntry pool, uint kind, Prize[] prizes)
    {
        pool.AwardPoolID = kind;
        foreach (var (index, prize) in prizes.Index())
        {
            var entry = pool.BootyAwardCfgList.AddNew();
            entry.BootyID = (kind * c_kindStep) + (uint)index;
            entry.BootyAwardList.AddPrizes(prize);
        }
    }

    private static void PushState(Player player)
    {
        var tally = TallyOf(player);
        player.Push<CSNotifyTimeLuckActData>(push =>
        {
            push.IsTotal = 1;
            push.IsClick = Convert.ToByte(tally.HasBegun);
            push.AllLotteryCnt = tally.Draws;
            push.LuckValue = tally.Luck;
            push.LastFreeTime = tally.LastFree;
            // Index counts from 0 and cells from 1, hence the addition below. Empty cells are
            // skipped because PrizeOf cannot resolve 0.
            foreach (var (place, wish) in tally.Wishes.Index().Where(static wish => wish.Item != 0))
            {
                var cell = push.BaseDataList.AddNew();
                cell.GridID = (uint)place + 1;
                cell.BootyID = wish;
                cell.BootyAwardList.AddPrizes(PrizeOf(wish));
            }

            // Only chests whose threshold has been reached are listed, opened or not; after 35
            // draws these are 10 and 30.
            foreach (var (need, _, _) in s_boxes.All.Where(box => box.Need <= tally.Draws))
            {
                push.ProgressAwardDataList.Add(new()
                {
                    LotteryCnt = need,
                    CompleteTime = GameServer.Now,
                    HaveReceive = Convert.ToByte(tally.Opened.Contains(need)),
                });
            }
        });
        // Goes to this player only. Other heroes see a new win when their own state is next
        // pushed.
        player.Push<CSNotifyGlobalTimeLuckActData>(push =>
        {
            foreach (var (name, win) in Wins.OfAll<WishBoardWins>(player.Server, c_shownWins))
            {
                var winner = push.GlobalDataList.AddNew();
                winner.Name = name;
                winner.AwardList.AddPrizes(win.AsPrize());
            }
        });
    }

    /// <summary>
    /// Adds the board to the draws, luck and opened chests kept by DrawTally. Wishes has one place
    /// per cell, at the cell number minus 1.
    /// </summary>
    private sealed class WishBoardTally : DrawTally
    {
        /// <summary>Whether the hero has confirmed the start page.</summary>
        public bool HasBegun;

        /// <summary>The chosen prize of each cell; 0 for none.</summary>
        public uint[] Wishes = new uint[s_odds.Ids.Count()];
    }

    /// <summary>
    /// Needs no members: its own type is what keeps this lottery's wins apart when Get and OfAll
    /// look them up.
    /// </summary>
    private sealed class WishBoardWins : Wins;
}
