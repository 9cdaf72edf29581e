using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Carnival (Festivals/Carnival). Unlocks more tasks and gifts on each day of a season. Completed tasks count towards chests.</summary>
public sealed class SevenDayHappyRules : Festival
{
    /// <summary>The pages of a day, numbered as in <see cref="s_kinds"/>.</summary>
    private const int c_growth = 1, c_deeds = 2, c_gifts = 3;

    private static readonly TallyPage s_tasksTaken = new("carnival task"), s_chestsTaken = new("carnival chest"), s_giftsBought = new("carnival gift");

    /// <summary>What the hero had done in the season when a day's tasks began for him, by the day and the goal, and whether they have begun.</summary>
    private static readonly TallyPage s_doneBefore = new("carnival day");

    private static readonly string[] s_kinds = ["成长|Growth", "历练|Deeds", "礼包|Gifts"];
    /// <summary>Rewards by the number of completed tasks.</summary>
    private static readonly (int Need, Prize[] Prizes)[] s_chests =
        [(3, [Jade(30)]), (10, [BronzeKeys(2), Gold(5000)]), (20, [Jade(100), Caskets(2)]), (35, [GoldenKeys(3), Jade(300)])];

    /// <summary>Three tasks for growth and three for deeds a day. From the second day on a visit of half an hour brings what they ask for.</summary>
    private static readonly (int Day, int Kind, FestivalTask Task)[] s_tasks =
    [
        (1, c_growth, new(Goal.Visit, 1, Gold(1000), Pills(1))),
        (1, c_growth, new(Goal.ReachLevel, 21, Jade(10), Iron(5)) { FormerLevel = 4 }),
        (1, c_growth, new(Goal.ReachLevel, 24, Jade(20), BronzeKeys(1)) { FormerLevel = 6 }),
        .. DeedsOf(1),
        .. Enumerable.Range(2, Season.Days - 1).SelectMany(static day => new (int, int, FestivalTask)[]
        {
            (day, c_growth, new(Goal.SpendStamina, 30, Gold(1000 * day), Sand(2))),
            (day, c_growth, new(Goal.OpenBox, 2, Jade(10), Iron(5 * day))),
            (day, c_growth, new(Goal.Tour, 1, Jade(20), BronzeKeys(1))),
        }.Concat(DeedsOf(day))),
    ];

    private static readonly Gift[] s_gifts = [.. Enumerable.Range(1, Season.Days).SelectMany(static day => new Gift[]
    {
        new(day, "今日赠礼|A gift for the day", 20 + (5 * day), 0, 1, Gold(1500), Iron(3 + day)),
        new(day, "半价礼包|A pack at half price", 80 + (20 * day), 40 + (10 * day), 2, BronzeKeys(1), Iron(10 * day), Pills(2)),
    })];

    /// <summary>Has no gate, so that a day's tasks count from the first login of that day, even if the carnival unlocks later on it.</summary>
    public SevenDayHappyRules() : base(gate: null, Deed.Recharge)
    {
        OnClaim<CSDrawnCarnivalTaskAwardReq, CSDrawnCarnivalTaskAwardRes>(static (player, req) =>
        {
            var (day, _, task) = Numbered(s_tasks, req.TaskSubID);
            return s_tasksTaken.Of(player).Take(req.TaskSubID, task.Prizes, HasBegun(player, day) && IsDone(player, day, task));
        });
        OnClaim<CSDrawnCarnivalTaskCntAwardReq, CSDrawnCarnivalTaskCntAwardRes>(static (player, req) =>
        {
            s_chestsTaken.Of(player).Increase(req.TaskCnt, TasksDone(player) >= req.TaskCnt);
            return Array.Find(s_chests, chest => chest.Need == req.TaskCnt).Prizes ?? throw new Refusal(RefusalReason.NoSuchThing);
        });
        OnClaim<CSBuyCarnivalGiftReq, CSBuyCarnivalGiftRes>(static (player, req) =>
        {
            var gift = Numbered(s_gifts, req.GiftID);
            Refusal.Unless(HasBegun(player, gift.Day), RefusalReason.NotYet);
            s_giftsBought.Of(player).Increase(req.GiftID, limit: gift.Limit);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, (uint)gift.Price);
            return gift.Prizes;
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CARNIVAL];

    public override string SavedAs => "CarnivalRules";

    public override uint ResultTime => LastEvening;

    protected override IEnumerable<FestivalTask> Tasks => s_tasks.Select(static task => task.Task);

    public override FuncType? Button => FuncType.FUNC_TYPE_CUSTOM_SEVEN_DAY;

    public override IEnumerable<Prize> TakeUnclaimed(Player player) =>
    [
        .. ClaimTasks(player),
        .. s_chestsTaken.Of(player).TakeRest(from chest in s_chests where TasksDone(player) >= chest.Need select ((long)chest.Need, chest.Prizes)),
    ];

    protected override void PushConfig(Player player)
    {
        BeginToday(player);
        player.Push<CSNotifyCarnivalTaskCfg>(push =>
        {
            foreach (var (day, (kind, title)) in Enumerable.Range(1, Season.Days).SelectMany(static _ => Numbered(s_kinds), static (day, kind) => (day, kind)))
                push.CfgList.Add(new() { TaskID = (int)TaskId(day, kind), TaskTitle = player.Localize(title), Days = day });
        });
        player.Push<CSNotifyCarnivalSubTaskCfg>(push => FillSubTasks(player, push));
        player.Push<CSNotifyCarnivalTaskCntAwardCfg>(static push =>
        {
            foreach (var (need, prizes) in s_chests)
            {
                var entry = push.CfgList.AddNew();
                entry.TaskCnt = need;
                entry.BootyList.AddPrizes(prizes);
            }
        });
    }

    protected override void PushProgress(Player player) => player.Push<CSNotifyCarnivalTaskData>(push =>
    {
        var season = Season.Of(player.Role);
        push.ActDayIdx = (uint)season.Day;
        // The client shows the carnival from the second after this one.
        push.ActOpenTime = season.Begin - 1;
        push.ActEndTime = season.End;
        push.FullList = 1;
        push.TaskProgressCnt = TasksDone(player);
        foreach (var (id, (day, kind, task)) in Numbered(s_tasks))
        {
            push.TaskList.Add(new()
            {
                TaskID = TaskId(day, kind),
                TaskSubID = (uint)id,
                Progress = Progress(player, day, task),
                ProgressMax = task.Need,
                CompleteTime = IsDone(player, day, task) ? GameServer.Now : 0,
                HaveDrawn = Flag(s_tasksTaken.Of(player).Has(id)),
            });
        }

        foreach (var (id, _) in Numbered(s_gifts))
            push.GiftRecord.Add(new() { GiftID = (uint)id, BuyCnt = (uint)s_giftsBought.Of(player)[id] });

        foreach (var (need, _) in s_chests)
            push.AwardRecord.Add(new() { TaskCnt = (uint)need, HaveDrawn = Flag(s_chestsTaken.Of(player).Has(need)) });
    });

    private static (int Day, int Kind, FestivalTask Task)[] DeedsOf(int day) =>
    [
        (day, c_deeds, new(Goal.WinLevel, 3, Gold(2000), Coins(1))),
        (day, c_deeds, new(Goal.KillMonster, 50 + (100 * day), Jade(10), ArtPages(2), Gold(500), Iron(2), Sand(1), Treats(1))),
        (day, c_deeds, new(Goal.SpendGold, 4000 * day, Iron(10), Caskets(1))),
    ];

    private static uint TaskId(int day, int kind) => (uint)((day * 10) + kind);

    private static bool HasBegun(Player player, int day) => day <= Season.Of(player.Role).Day;

    /// <summary>Takes the rewards of all completed tasks that are left.</summary>
    private static Prize[] ClaimTasks(Player player) => s_tasksTaken.Of(player).TakeRest(
        from task in Numbered(s_tasks)
        where HasBegun(player, task.Entry.Day) && IsDone(player, task.Entry.Day, task.Entry.Task)
        select ((long)task.Number, task.Entry.Task.Prizes));

    private static int TasksDone(Player player) => s_tasks.Count(task => HasBegun(player, task.Day) && IsDone(player, task.Day, task.Task));

    private static bool IsDone(Player player, int day, FestivalTask task) => Progress(player, day, task) >= task.Need;

    /// <summary>What the hero has done for a day's task since it began for him.</summary>
    private static int Progress(Player player, int day, FestivalTask task) => task.Progress(player) - s_doneBefore.Of(player)[KeyOf(day, task)];

    /// <summary>Begins today's tasks, and those of the days since the hero's last visit, which he can still do.</summary>
    private static void BeginToday(Player player)
    {
        var before = s_doneBefore.Of(player);
        var today = Season.Of(player.Role).Day;

        // Earlier versions didn't note the days on which he came. What he did on those still counts.
        var missed = player.Role.LastDay is { } last ? Math.Max(0, player.Role.Today.DayNumber - last.DayNumber - 1) : 0;
        for (var day = today; day > 1 && day >= today - missed && !before.Has(day); day--)
        {
            before[day] = 1;
            foreach (var (_, _, task) in s_tasks.Where(task => task.Day == day))
                before[KeyOf(day, task)] = task.Progress(player);
        }
    }

    private static long KeyOf(int day, FestivalTask task) => (100 * day) + (long)task.Goal;

    private static void FillSubTasks(Player player, CSNotifyCarnivalSubTaskCfg push)
    {
        foreach (var (id, (day, kind, task)) in Numbered(s_tasks))
        {
            var entry = push.CfgList.AddNew();
            entry.TaskID = TaskId(day, kind);
            entry.TaskSubID = (uint)id;
            entry.TaskDesc = task.Text(player);
            entry.MaxProgress = (uint)task.Need;
            entry.TaskBootyList.AddPrizes(task.Prizes);
        }

        foreach (var (id, gift) in Numbered(s_gifts))
        {
            var entry = push.CfgList.AddNew();
            entry.TaskID = TaskId(gift.Day, c_gifts);
            entry.TaskSubID = (uint)id;
            entry.GiftID = (uint)id;
            entry.TaskDesc = player.Localize(gift.Name);
            entry.OriPrice = gift.FormerPrice;
            entry.SalePrice = gift.Price;
            entry.LimitCnt = gift.Limit;
            entry.MoneyType = (int)CurrencyType.CURRENCY_DIAMOND;
            entry.GiftBootyList.AddPrizes(gift.Prizes);
        }
    }

    private sealed record Gift(int Day, string Name, int FormerPrice, int Price, int Limit, params Prize[] Prizes);
}
