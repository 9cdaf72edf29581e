/*
 * Runs a board game paid with two items: tasks give lanterns, a lantern lights a cell and earns
 * riddles, and riddles buy goods at the stall. GetBoardKey ties lit cells and claimed lines to the
 * current board, and ClaimLine moves the hero to the next board once all lines of this one are
 * claimed. Beside the board there are rewards for spent currency and for the worth of spent notes,
 * the latter partly in boxes from which the hero first chooses a prize. The constructor binds the
 * requests, the tallies of the season hold the state, and PushConfig and PushProgress describe
 * rules and state to the client under the same numbers.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Lanterns (Festivals/Lanterns). Gives lanterns for tasks. Lanterns light the cells of a board, and its lines give riddles to spend at the stall. A
/// completed board is replaced by the next.
/// </summary>
public sealed class ThreeDayRules : Festival
{
    /// <summary>Number of boards, and of cells on each.</summary>
    private const int c_layers = 2, c_grids = 9;

    /// <summary>Price in jade to complete a task at once.</summary>
    private const int c_hurryPrice = 30;

    /// <summary>Type of a box from which the hero chooses, and distance between the box ids of two tiers.</summary>
    private const int c_choiceBox = 1, c_boxesOfTier = 10;

    private static readonly TallyPage s_cleared = new("lantern boards"), s_lit = new("lantern lit"), s_linesTaken = new("lantern line");
    /// <summary>
    /// s_choices is keyed by box id and holds the number of the chosen prize, with 0 for no choice.
    /// The other two are keyed by the number of the task or tier.
    /// </summary>
    private static readonly TallyPage s_tasksTaken = new("lantern task"), s_noteTiersTaken = new("lantern top-up"), s_choices = new("lantern choice");
    private static readonly TallyPage s_spendingTaken = new("lantern spending"), s_traded = new("lantern trade");
    /// <summary>
    /// Used for the claim as well as for the board's description, so what the client shows is what
    /// a cell gives.
    /// </summary>
    private static readonly Prize s_gridPrize = Prize.Goods(Riddle, 3);
    private static readonly string[] s_kinds = ["登录|Logins", "征战|Battles", "市井|In town"];

    /// <summary>The lines of cells that earn a prize when all are lit. The last one is the whole board.</summary>
    private static readonly (int[] Grids, Prize Prize)[] s_lines =
    [
        ([1, 2, 3], Gold(5000)), ([4, 5, 6], Iron(25)), ([7, 8, 9], Pills(3)), ([1, 4, 7], Jade(30)), ([2, 5, 8], BronzeKeys(2)), ([3, 6, 9], Caskets(1)),
        ([1, 2, 3, 4, 5, 6, 7, 8, 9], GoldenKeys(2)),
    ];

    /// <summary>
    /// The first value is a page of s_kinds, counted from 1. The position is the task's id and its
    /// key in s_tasksTaken, so reordering would hand the marks of finished tasks to others.
    /// </summary>
    private static readonly (int Kind, FestivalTask Task)[] s_tasks =
    [
        Task(1, Goal.Visit, 1), Task(1, Goal.Visit, 2), Task(1, Goal.Visit, 3),
        Task(2, Goal.WinLevel, 5), Task(2, Goal.KillMonster, 500), Task(2, Goal.SpendStamina, 120),
        Task(3, Goal.Chat, 1), Task(3, Goal.OpenBox, 5), Task(3, Goal.SpendGold, 20000),
    ];

    /// <summary>Rewards by the worth of spent notes. Of a box with several prizes the hero chooses one.</summary>
    private static readonly (int Need, Prize[][] Boxes)[] s_noteTiers =
    [
        (60, [[Prize.Goods(Riddle, 10)], [Iron(30), Pills(3), ArtPages(5)]]),
        (300, [[Prize.Goods(Riddle, 30)], [Gold(20000)], [BronzeKeys(5), Caskets(3), Coins(10)]]),
        (980, [[Prize.Goods(Riddle, 80)], [Gold(50000)], [GoldenKeys(3), Caskets(8)], [Iron(200), ArtPages(30)]]),
    ];

    /// <summary>
    /// Tiers with the same goal look at the same spending, which isn't used up by a claim: a hero
    /// who has spent 300 jade has reached the first two.
    /// </summary>
    private static readonly FestivalTask[] s_spending =
    [
        new(Goal.SpendDiamond, 30, Prize.Goods(Riddle, 5), Gold(2000)), new(Goal.SpendDiamond, 300, Prize.Goods(Riddle, 20), BronzeKeys(2)),
        new(Goal.SpendDiamond, 1000, Prize.Goods(Riddle, 50), GoldenKeys(1)), new(Goal.SpendGold, 50000, Prize.Goods(Riddle, 15), Iron(30)),
    ];

    /// <summary>What riddles buy, and how often.</summary>
    private static readonly (Prize Prize, int Price, int Limit)[] s_stall =
        [(Iron(10), 4, 10), (Gold(3000), 4, 10), (Pills(1), 5, 5), (ArtPages(10), 8, 5), (BronzeKeys(1), 12, 5), (Caskets(1), 12, 3), (GoldenKeys(1), 40, 2)];

    public ThreeDayRules() : base(FuncType.FUNC_TYPE_THREE_DAY_ACT, Deed.Recharge)
    {
        OnClaim<CSThreeDayActLightGridReq, CSThreeDayActLightGridRes>(static (player, req) =>
        {
            // A place outside 1 to 9 must not be marked, since its key could belong to no cell or
            // to one of another board. A lit cell is refused before the lantern is paid.
            s_lit.Of(player).Increase(GetBoardKey(player, req.GridID), req.GridID is >= 1 and <= c_grids);
            player.Pay(Lantern, 1);
            return [s_gridPrize];
        });
        OnClaim<CSThreeDayActConnectAwardReq, CSThreeDayActConnectAwardRes>(ClaimLine);
        OnClaim<CSThreeDayActTaskAwardReq, CSThreeDayActTaskAwardRes>(static (player, req) =>
            Claim(player, s_tasksTaken, req.TaskID, Numbered(s_tasks, req.TaskID).Task));
        OnClaim<CSThreeDayActGetConsumeAwardReq, CSThreeDayActGetConsumeAwardRes>(static (player, req) =>
            Claim(player, s_spendingTaken, req.DangWei, Numbered(s_spending, req.DangWei)));
        OnClaim<CSThreeDayActQuickCompleteReq, CSThreeDayActQuickCompleteRes>((player, req) =>
        {
            CheckRunning(player);
            var task = Numbered(s_tasks, req.TaskID).Task;
            // Marks the task as taken without asking for its progress, so completing and claiming
            // are one step, and a task whose reward was taken can't be paid for again. With
            // HurryAfter at 1 the first day fails (1 > 1) and the second passes; with 0 the first
            // day passes.
            s_tasksTaken.Of(player).Increase(req.TaskID, CanHurry(task) && Season.Of(player.Role).Day > HurryAfter(task));
            player.Pay(CurrencyType.CURRENCY_DIAMOND, c_hurryPrice);
            return task.Prizes;
        });
        OnRequest<CSThreeDayActChangeBootyReq, CSThreeDayActChangeBootyRes>(static (player, req, _) =>
        {
            // Refuses the request when there is no such prize.
            Numbered(Numbered(Numbered(s_noteTiers, req.DangWei).Boxes, req.ItemBoxID - BoxId(req.DangWei, 0)), req.BootyID);
            // The choice can be changed until the tier's reward is taken. After that it stays as
            // the record of what the hero got.
            Refusal.Unless(!s_noteTiersTaken.Of(player).Has(req.DangWei), RefusalReason.DoneAlready);
            // The box id already contains the tier, so choices for different tiers don't overwrite
            // each other.
            s_choices.Of(player)[req.ItemBoxID] = req.BootyID;
        });
        OnClaim<CSThreeDayActChargeAwardReq, CSThreeDayActChargeAwardRes>(static (player, req) =>
        {
            var (need, boxes) = Numbered(s_noteTiers, req.DangWei);
            // A box with one prize needs no choice. This is worked out here but checked after the
            // tier itself, so a hero who hasn't reached the tier is told that, not that he has yet
            // to choose.
            var isChosen = Numbered(boxes).All(box => box.Entry.Length == 1 || s_choices.Of(player).Has(BoxId(req.DangWei, box.Number)));
            s_noteTiersTaken.Of(player).Increase(req.DangWei, player.Role.WorthPaid() >= need);
            Refusal.Unless(isChosen, RefusalReason.NothingChosen);
            return ContentsOf(player, req.DangWei);
        });
        OnClaim<CSThreeDayActExchangeReq, CSThreeDayActExchangeRes>(static (player, req) =>
        {
            var (prize, price, limit) = Numbered(s_stall, req.DangWei);
            // Must come before the payment: it refuses a count below 1 or above what is left of
            // the limit, so the product below can't become negative before its cast to an unsigned
            // number. Three lots of the first ware cost 4 * 3 = 12 riddles.
            s_traded.Of(player).Increase(req.DangWei, limit: limit, times: req.Count);
            player.Pay(Riddle, (uint)(price * req.Count));
            return [prize.Times(req.Count)];
        });
    }

    public override ActivityType[] Festivals =>
        [ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT, ActivityType.ACTIVITY_TYPE_THREE_DAY_CHARGE_ACT, ActivityType.ACTIVITY_TYPE_THREE_DAY_CONSUME_ACT];

    public override string SavedAs => "LanternBoardRules";

    public override uint ResultTime => ServerClock.DaySeconds;

    protected override IEnumerable<FestivalTask> Tasks => s_tasks.Select(static task => task.Task).Concat(s_spending);

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        // The current board is enough, because a board is left only after all its lines were
        // claimed.
        var lines = from line in Numbered(s_lines)
                    where IsLit(player, line.Entry.Grids)
                    select ((long)GetBoardKey(player, line.Number), new[] { line.Entry.Prize });
        // Unlike the claim, this doesn't insist on a choice: ContentsOf fills in the first prize
        // of a box for a hero who made none.
        var noteTiers = from tier in Numbered(s_noteTiers)
                        where player.Role.WorthPaid() >= tier.Entry.Need
                        select ((long)tier.Number, ContentsOf(player, tier.Number));
        return
        [
            .. ClaimRest(player, s_tasksTaken, s_tasks.Select(static task => task.Task)),
            .. ClaimRest(player, s_spendingTaken, s_spending),
            .. s_linesTaken.Of(player).TakeRest(lines),
            .. s_noteTiersTaken.Of(player).TakeRest(noteTiers),
        ];
    }

    protected override void PushConfig(Player player) => player.Push<CSNotifyThreeDayActConfig>(push =>
    {
        push.ResourceCfg = new() { EntranceName = player.Localize("河灯会|Lanterns"), EntranceIcon = "fest_lantern", BottomFrame = "fest_river" };
        FillBoard(push);
        FillTasks(player, push);
        FillNoteTiers(push);
        foreach (var (id, (prize, price, limit)) in Numbered(s_stall))
        {
            var entry = push.ExchangeCfgList.AddNew();
            entry.DangWei = id;
            entry.LimitCnt = limit;
            entry.NeedItemID = (int)Riddle;
            entry.NeedItemCnt = price;
            entry.BootyAwardList.AddPrizes(prize);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyThreeDayActData>(push =>
    {
        // In saves of earlier versions the hero may be on a third board.
        push.Tier = Math.Min(c_layers, s_cleared.Of(player)[0] + 1);
        push.ChargeDiamond = player.Role.WorthPaid();
        // Cells are sent by their place from 1 to 9, not by their key. After a move to the next
        // board the old marks stay in the tally but no longer match, so the new board appears
        // dark.
        push.GridList.AddRange(Enumerable.Range(1, c_grids).Where(grid => s_lit.Of(player).Has(GetBoardKey(player, grid))));
        push.ConnectList.AddRange(LinesTaken(player));
        foreach (var (id, (_, task)) in Numbered(s_tasks))
        {
            var isTaken = s_tasksTaken.Of(player).Has(id);
            // A task completed for jade may have less real progress than it needs, so a taken one
            // is shown as full.
            push.TaskList.Add(new() { TaskID = id, Progress = isTaken ? task.Need : task.Progress(player), IsGetAward = Flag(isTaken) });
        }

        foreach (var (id, (_, boxes)) in Numbered(s_noteTiers))
        {
            var entry = push.ChargeList.AddNew();
            entry.DangWei = id;
            entry.IsGetAward = Flag(s_noteTiersTaken.Of(player).Has(id));
            // Sends a 0 for a box without a choice, not the first prize that ContentsOf would fall
            // back on.
            foreach (var box in Numbered(boxes).Select(box => BoxId(id, box.Number)))
                entry.OptBoxList.Add(new() { ItemBoxID = box, BootyID = s_choices.Of(player)[box] });
        }

        foreach (var (id, _) in Numbered(s_stall))
            push.ExchangeList.Add(new() { DangWei = id, ExchangeCnt = s_traded.Of(player)[id] });

        // One record for each goal is enough, as its tiers share the spending: the four tiers give
        // two records.
        foreach (var tier in s_spending.DistinctBy(static tier => tier.Goal))
            push.ConsumeRecordList.Add(new() { CurrencyType = (byte)tier.Currency, CurrencyNum = tier.Progress(player) });

        foreach (var (id, _) in Numbered(s_spending).Where(tier => s_spendingTaken.Of(player).Has(tier.Number)))
            push.AwardRecordList.Add(new() { DangWei = id });
    });

    /// <summary>
    /// Two lanterns for each of the nine tasks make 18, exactly the cells of two boards with nine
    /// cells. Changing this number, the tasks or the size of the boards upsets that balance.
    /// </summary>
    private static (int, FestivalTask) Task(int kind, Goal goal, int need) => (kind, new(goal, need, Prize.Goods(Lantern, 2), Gold(1000)));

    /// <summary>
    /// Visits can't be bought, so those tasks are refused and the client gets no offer for them.
    /// </summary>
    private static bool CanHurry(FestivalTask task) => task.Goal != Goal.Visit;

    /// <summary>Number of days after which a task can be completed at once for a price.</summary>
    private static int HurryAfter(FestivalTask task) => task.Goal is Goal.SpendStamina or Goal.SpendGold ? 1 : 0;

    /// <summary>
    /// Tier 2 and box 3 give 23. Boxes count from 1, so a tier has room for nine before its ids run
    /// into the next tier's. Box 0 gives the base that the request for a choice subtracts to get
    /// the box number back.
    /// </summary>
    private static int BoxId(int tier, int box) => (tier * c_boxesOfTier) + box;

    /// <summary>The prizes of a tier's boxes. Where the hero has chosen none, it is the first.</summary>
    private static Prize[] ContentsOf(Player player, int tier) =>
        [.. Numbered(Numbered(s_noteTiers, tier).Boxes).Select(box => Numbered(box.Entry, Math.Max(1, s_choices.Of(player)[BoxId(tier, box.Number)])))];

    /// <summary>
    /// Looks at the current board alone, through GetBoardKey.
    /// </summary>
    private static bool IsLit(Player player, int[] grids) => grids.All(grid => s_lit.Of(player).Has(GetBoardKey(player, grid)));

    /// <summary>Id of a cell or line on the hero's current board.</summary>
    private static int GetBoardKey(Player player, int place) => (s_cleared.Of(player)[0] * (c_grids + 1)) + place;

    /// <summary>
    /// Yields line numbers from 1 to 7 without the board's part of the key, as the client expects
    /// them in ConnectList.
    /// </summary>
    private static IEnumerable<int> LinesTaken(Player player) =>
        Enumerable.Range(1, s_lines.Length).Where(line => s_linesTaken.Of(player).Has(GetBoardKey(player, line)));

    private static Prize[] ClaimLine(Player player, CSThreeDayActConnectAwardReq req)
    {
        var (grids, prize) = Numbered(s_lines, req.DisplayID);
        // Has to precede the count below, which includes the line claimed now. The key is also
        // taken while the hero is still on this board.
        s_linesTaken.Of(player).Increase(GetBoardKey(player, req.DisplayID), IsLit(player, grids));
        // Moves on when all seven lines are claimed, not when all cells are lit; otherwise open
        // prizes would be left behind. From the first board 0 + 1 < 2 holds and the counter
        // becomes 1. On the second 1 + 1 < 2 fails, so the hero stays on the finished board.
        if (LinesTaken(player).Count() == s_lines.Length && s_cleared.Of(player)[0] + 1 < c_layers)
            s_cleared.Of(player)[0]++;

        return [prize];
    }

    /// <summary>
    /// Describes one layout and the number of boards, because cells, lines and prizes are the same
    /// on both.
    /// </summary>
    private static void FillBoard(CSNotifyThreeDayActConfig push)
    {
        push.MaxTier = c_layers;
        for (var grid = 1; grid <= c_grids; grid++)
        {
            var entry = push.JigsawCfgList.AddNew();
            entry.GridID = grid;
            entry.NeedItemID = (int)Lantern;
            // Must agree with the one lantern that the request to light a cell takes.
            entry.NeedItemCnt = 1;
            entry.BootyAwardList.AddPrizes(s_gridPrize);
        }

        foreach (var (id, (grids, prize)) in Numbered(s_lines))
        {
            var entry = push.ConnectCfgList.AddNew();
            entry.DisplayID = id;
            entry.NeedGridList.AddRange(grids);
            entry.BootyAwardList.AddPrizes(prize);
        }
    }

    private static void FillTasks(Player player, CSNotifyThreeDayActConfig push)
    {
        foreach (var (kind, name) in Numbered(s_kinds))
            push.TaskTypeCfgList.Add(new() { TaskType = kind, TaskTabName = player.Localize(name) });

        foreach (var (id, (kind, task)) in Numbered(s_tasks))
        {
            var entry = push.TaskCfgList.AddNew();
            entry.TaskID = id;
            entry.TaskType = (byte)kind;
            entry.Desc = task.Text(player);
            entry.MaxProgress = task.Need;
            entry.OpenQuickComplete = Flag(CanHurry(task));
            // The client gets the same number of days that the request checks, so both change
            // together in HurryAfter.
            entry.QuickCompleteOpenDay = HurryAfter(task);
            entry.NeedCurrencyType = (int)CurrencyType.CURRENCY_DIAMOND;
            entry.NeedCurrencyCnt = c_hurryPrice;
            entry.BootyAwardList.AddPrizes(task.Prizes);
        }

        foreach (var (id, tier) in Numbered(s_spending))
        {
            var entry = push.ConsumeCfgList.AddNew();
            entry.DangWei = id;
            entry.ShowText = tier.Text(player);
            entry.CurrencyType = (int)tier.Currency;
            entry.CurrencyNum = tier.Need;
            entry.BootyAwardList.AddPrizes(tier.Prizes);
        }
    }

    /// <summary>
    /// Boxes go into one flat list for all tiers, and a tier refers to its own by id. That works
    /// because BoxId gives different ids across tiers.
    /// </summary>
    private static void FillNoteTiers(CSNotifyThreeDayActConfig push)
    {
        foreach (var (id, (need, boxes)) in Numbered(s_noteTiers))
        {
            var tier = push.ChargeCfgList.AddNew();
            tier.DangWei = id;
            tier.NeedDiamond = need;
            foreach (var (number, prizes) in Numbered(boxes))
            {
                var box = push.ItemBoxCfgList.AddNew();
                box.ItemBoxID = BoxId(id, number);
                tier.ItemBoxList.Add(box.ItemBoxID);
                // More than one prize makes a box one to choose from, the same distinction by
                // length that the claim makes.
                box.ItemBoxType = prizes.Length > 1 ? c_choiceBox : 0;
                foreach (var (bootyId, prize) in Numbered(prizes))
                {
                    var choice = box.BootyData.AddNew();
                    // This number comes back in the request for a choice and is saved in
                    // s_choices, so the order of prizes in a box matters to saved choices.
                    choice.BootyID = bootyId;
                    choice.BootyAwardList.AddPrizes(prize);
                }
            }
        }
    }
}
