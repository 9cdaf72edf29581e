/*
 * Runs a dice-board event: it answers the client's requests to throw dice, claim rewards and buy
 * things, and pushes the offers and progress to be shown. The constructor registers the handlers;
 * Roll moves the hero, while claims and purchases by request end in GiveReward, which checks,
 * rewards and pushes the new state. Progress lives in two DiceBoardWalk records, the season's and
 * today's, both fetched through GetWalk. Tasks and packs are known by their position in s_tasks
 * and s_packs, counted from 1. The same prize functions feed both the payout and the offers sent
 * at login, so the two agree.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's progress on the dice board. One record counts for the season; another holds today's tasks and packs.</summary>
public sealed class DiceBoardWalk
{
    /// <summary>All steps of the season.</summary>
    public int Steps;
    /// <summary>Fields reached in this lap.</summary>
    public HashSet<int> Fields = [];

    /// <summary>What the hero has taken the reward of: numbers of laps, tiers of the shop, tasks.</summary>
    public HashSet<int> Laps = [], Extras = [], Tasks = [];

    /// <summary>Number of goods and packs bought, by id.</summary>
    public Dictionary<int, int> Goods = [], Packs = [];
}

/// <summary>
/// Adventure (Trial/Adventure). A round course that heroes walk by throwing dice. Each field gives its prize once a lap; scrolls are spent in a
/// shop of five tiers.
/// </summary>
public sealed class GreatAdventureRules : Feature
{
    /// <summary>Item id of a die, and shop id of the pack sold for notes.</summary>
    private const uint c_die = 30101, c_ware = 30101;
    /// <summary>Fields in a lap, and dice in a throw.</summary>
    private const int c_fields = 20, c_maxDice = 5;

    /// <summary>Tiers of the shop, and how often each of its goods can be bought in a season.</summary>
    private const int c_tiers = 5, c_stock = 2;

    /// <summary>How often the pack for notes can be bought in a day.</summary>
    private const int c_wareLimit = 3;
    /// <summary>Number of goods to buy in a tier of the shop to unlock the next tier, and to earn its extra reward.</summary>
    private const int c_toUnlock = 2, c_toExtra = 4;
    private const CurrencyType c_scrolls = CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL;

    /// <summary>Numbers of laps that are rewarded.</summary>
    private static readonly int[] s_milestones = [1, 2, 4, 6, 10];
    /// <summary>
    /// Shared by the board and the shop: FieldPrize uses the first four entries by position, and
    /// GoodsOf wraps around the whole array, so a change of order or length alters both.
    /// </summary>
    private static readonly Prize[] s_goods = [Prize.Goods(1006, 5), Prize.Goods(24001), Prize.Goods(25002), Prize.Goods(1010), Prize.Goods(24002)];

    /// <summary>The tasks, which are rewarded with dice. Jump is the window that a task's button opens.</summary>
    private static readonly (bool IsDaily, Deed Deed, int Need, uint Dice, uint Jump, string Words)[] s_tasks =
    [
        (true, Deed.Visit, 1, 2, 0, "每日登录|Log in today"),
        (true, Deed.WinLevel, 2, 2, 1030, "通关2次|Win 2 story stages"),
        (false, Deed.RollDice, 5, 2, 0, "掷骰子5次|Throw 5 dice"),
        (false, Deed.RollDice, 25, 4, 0, "掷骰子25次|Throw 25 dice"),
        (false, Deed.KillMonster, 500, 3, 1030, "击败500名敌人|Defeat 500 enemies"),
        (false, Deed.KillMonster, 3000, 5, 1030, "击败3000名敌人|Defeat 3000 enemies"),
    ];

    /// <summary>The daily packs. Their labels say how many tenths of the usual price are to pay. The last one is sold for notes.</summary>
    private static readonly (uint Jade, int Tenths, int Limit, Prize[] Prizes)[] s_packs =
    [
        (0, 0, 1, [Dice(1)]),
        (60, 6, 2, [Dice(3), Prize.Gold(2000)]),
        (200, 8, 2, [Dice(8), Scrolls(20)]),
        (0, 0, c_wareLimit, [Dice(10), Prize.Diamond(60)]),
    ];

    public GreatAdventureRules()
    {
        On<CSDiceRollReq, CSDiceRollRes>(Roll);
        // A lap number must be in s_milestones and its steps walked: lap 4 needs 80 steps. Add
        // returns false for a lap already in the set, which is how a second claim is recognised.
        On<CSGetRoundAwardReq, CSGetRoundAwardRes>(static (player, req, res) =>
        {
            var walk = GetWalk(player);
            var isEarned = s_milestones.Contains(req.Round) && walk.Steps >= req.Round * c_fields;
            GiveReward(player, isEarned, walk.Laps.Add(req.Round), res.BootyList, LapPrizes(req.Round));
        });
        // A tier that doesn't exist has no purchases, so Bought gives 0 and the claim counts as
        // not earned.
        On<CSGetJHShopExtraAwardReq, CSGetJHShopExtraAwardRes>(static (player, req, res) =>
            GiveReward(player, Bought(player, req.Floos) >= c_toExtra, GetWalk(player).Extras.Add(req.Floos), res.BootyList, Extra(req.Floos)));
        On<CSGetJHTaskAwardReq, CSGetJHTaskAwardRes>(static (player, req, res) =>
        {
            // Ids start at 1 and the array at 0, so this range check has to come before the
            // lookup.
            Refusal.Unless(req.TaskID >= 1 && req.TaskID <= s_tasks.Length, RefusalReason.NoSuchThing);
            var id = (int)req.TaskID;
            var task = s_tasks[req.TaskID - 1];
            // A daily task is marked in today's record and can be claimed again on another day;
            // the others are marked in the season's record.
            GiveReward(player, Progress(player, id) >= task.Need, GetWalk(player, task.IsDaily).Tasks.Add(id), res.BootyList, Dice(task.Dice));
        });
        On<CSJHExchangeCommodityReq, CSJHExchangeCommodityRes>(static (player, req, res) =>
        {
            // The count must be positive before it gets to Increase, where a negative one would
            // lower the number already bought.
            Refusal.Unless(GoodsIds.Contains(req.ExchangeID) && req.ExchangeCnt is > 0 and <= c_stock, RefusalReason.NoSuchThing);
            // Increase returns the new total, so the limit spans requests: one bought earlier plus
            // two now makes 3, which is over the stock of 2.
            Refusal.Unless(Increase(GetWalk(player).Goods, req.ExchangeID, req.ExchangeCnt) <= c_stock, RefusalReason.TooMany);
            // The id divided by 10 is the tier, so good 32 needs tier 3 to be open. The stock was
            // checked above, hence the plain true for isLeft.
            GiveReward(player, IsOpen(player, req.ExchangeID / 10), true, res.BootyList, [.. Enumerable.Repeat(GoodsOf(req.ExchangeID), req.ExchangeCnt)]);
            player.Pay(c_scrolls, (uint)(PriceOf(req.ExchangeID) * req.ExchangeCnt));
        });
        On<CSUseCurrencyBuyGiftReq, CSUseCurrencyBuyGiftRes>(static (player, req, res) =>
        {
            // The comparison is strict to keep out the last pack, which is sold through Wares:
            // with four packs, only ids 1 to 3 are accepted here.
            Refusal.Unless(req.GiftID >= 1 && req.GiftID < s_packs.Length, RefusalReason.NoSuchThing);
            var pack = s_packs[req.GiftID - 1];
            if (pack.Jade > 0)
                player.Pay(CurrencyType.CURRENCY_DIAMOND, pack.Jade);

            // The total includes this purchase, so with a limit of 2 the third attempt gives 3 and
            // is refused.
            GiveReward(player, true, Increase(GetWalk(player, isToday: true).Packs, req.GiftID) <= pack.Limit, res.BootyList, pack.Prizes);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_JIANG_HU_ADVENTURE];

    public override FuncType? Button => FuncType.FUNC_TYPE_JIANG_HU_ADVENTURE;

    /// <summary>The prizes for laps and purchases, and the dice for tasks, which keep until the next adventure.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        // The queries below are lazy and mark rewards as taken while they filter. Each runs just
        // once, in the collection expression at the end; enumerating one earlier would leave
        // nothing for the result.
        var walk = GetWalk(player);
        // Add stands after the step check so that only laps really walked are marked. With 85
        // steps, laps 1, 2 and 4 qualify, less those already claimed.
        var laps = s_milestones.Where(laps => walk.Steps >= laps * c_fields && walk.Laps.Add(laps)).SelectMany(LapPrizes);
        var extras = Enumerable.Range(1, c_tiers).Where(tier => Bought(player, tier) >= c_toExtra && walk.Extras.Add(tier)).Select(Extra);
        // Daily tasks are left out, so their dice are lost unless the player claims them on the
        // day.
        var dice = from id in Enumerable.Range(1, s_tasks.Length)
                   let task = s_tasks[id - 1]
                   where !task.IsDaily && Progress(player, id) >= task.Need && walk.Tasks.Add(id)
                   select Dice(task.Dice);
        return [.. laps, .. extras, .. dice];
    }

    /// <summary>Ids of the goods: 10 × tier + position, three in each tier.</summary>
    private static IEnumerable<int> GoodsIds => Enumerable.Range(1, c_tiers).SelectMany(static tier => Enumerable.Range(10 * tier, 3));

    public override IEnumerable<Ware> Wares(Role role) =>
    [
        new(c_ware, 0, "骰子礼包|Pack of dice", 6, s_packs[^1].Prizes)
        {
            DailyLimit = c_wareLimit,
            Paid = static player =>
            {
                // The purchase is counted under the last pack's id, as that pack never passes
                // through the gift request. Without this the client would go on showing it as not
                // bought.
                Increase(GetWalk(player, isToday: true).Packs, s_packs.Length);
                PushState(player);
            },
        },
    ];

    public override void OnRoleLogin(Player player)
    {
        PushOffers(player);
        PushBoard(player);
        PushState(player, isAll: true);
        player.PushAmount(c_scrolls);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_scrolls)
            player.PushAmount(currency);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // Deeds that no task counts are ignored, which spares the client needless pushes.
        if (Array.Exists(s_tasks, task => task.Deed == deed))
            PushTasks(player);
    }

    private static void Roll(Player player, CSDiceRollReq req, CSDiceRollRes res)
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_JIANG_HU_ADVENTURE);
        // The lower bound matters too: a negative count would turn into a huge amount in the cast
        // to uint below.
        Refusal.Unless(req.Cnt is > 0 and <= c_maxDice, RefusalReason.TooMany);
        player.Pay(c_die, (uint)req.Cnt);
        var walk = GetWalk(player);
        // RollCnt has to follow the length of DiceValList, since adding a value is the only thing
        // in the loop that can bring it to an end.
        while (res.RollCnt < req.Cnt)
        {
            var value = ServerRandom.Instance.Next(1, 7);
            res.DiceValList.Add(new() { RollVal = value });
            // Field 0 belongs to the new lap, so reaching it exactly also clears the fields. From
            // step 18 a 4 gives 22: the old lap is wiped and field 2 is the first of the next.
            // This must be tested before Steps changes.
            if ((walk.Steps % c_fields) + value >= c_fields)
                walk.Fields.Clear();

            walk.Steps += value;
            walk.Fields.Add(walk.Steps % c_fields);
            // No check for a repeated field is needed: a throw moves at least one step forward, so
            // a field can't be met twice in a lap.
            player.Reward(res.BootyList, FieldPrize(walk.Steps % c_fields));
        }

        // Counts dice, not requests: a throw of five adds 5 to the tasks' progress.
        player.CountDeed(Deed.RollDice, req.Cnt);
        PushBoard(player);
        player.PushesFirst = true;
    }

    /// <summary>
    /// Common end of claims and purchases. The callers get isLeft from the same Add or Increase
    /// that records the claim, so the state pushed last already includes it. A reward that is both
    /// unearned and taken is refused as not yet earned.
    /// </summary>
    private static void GiveReward(Player player, bool isEarned, bool isLeft, CSBootyAwardList shown, params Prize[] prizes)
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_JIANG_HU_ADVENTURE);
        Refusal.Unless(isEarned, RefusalReason.NotYet);
        Refusal.Unless(isLeft, RefusalReason.DoneAlready);
        player.Reward(shown, prizes);
        PushState(player);
    }

    /// <summary>
    /// The two records share a type but not their contents: packs and daily tasks are kept in
    /// today's, while steps, fields, laps, extras, goods and the other tasks are kept in the
    /// season's.
    /// </summary>
    private static DiceBoardWalk GetWalk(Player player, bool isToday = false) =>
        isToday ? player.Role.GetToday<DiceBoardWalk>() : player.Role.GetThisSeason<DiceBoardWalk>();

    /// <summary>
    /// Returns the count after the increase, with an unknown id starting from 0. It enforces no
    /// limit; callers compare the result.
    /// </summary>
    private static int Increase(Dictionary<int, int> counts, int id, int more = 1) => counts[id] = counts.GetValueOrDefault(id) + more;

    private static Prize Dice(uint count) => Prize.Goods(c_die, count);

    private static Prize Scrolls(int count) => new(BootyItemType.BOOTY_ITEM_TYPE_GREAT_ADVENTURE_REEL, 0, (uint)count);

    /// <summary>
    /// The pattern repeats every five fields. Fields 4, 9, 14 and 19 give goods 0 to 3; the
    /// remaining odd cases give 10, 15 or 20 scrolls, for example field 8: 8 % 3 = 2, so 20.
    /// </summary>
    private static Prize FieldPrize(int field) => (field % 5) switch
    {
        0 => Prize.Diamond(20),
        2 => Prize.Gold(1500),
        4 => s_goods[field / 5],
        _ => Scrolls(10 + (5 * (field % 3))),
    };

    private static Prize[] LapPrizes(int laps) => [Scrolls(30 * laps), Prize.Diamond((uint)(20 * laps))];

    private static Prize Extra(int tier) => Prize.Diamond((uint)(30 * tier));

    private static Prize GoodsOf(int id)
    {
        // Neighbouring positions take neighbouring entries, so the three goods of a tier differ.
        // Id 50 gives (5 + 0) % 5 = 0, the first entry, and its count of 5 times tier 5 makes 25.
        var goods = s_goods[((id / 10) + (id % 10)) % s_goods.Length];
        return goods with { Count = goods.Count * (uint)(id / 10) };
    }

    /// <summary>
    /// Positions 0, 1 and 2 cost 10, 15 and 20 scrolls, times the tier: id 52 costs 20 × 5 = 100.
    /// </summary>
    private static int PriceOf(int id) => (10 + (5 * (id % 10))) * (id / 10);

    /// <summary>
    /// Adds up all three goods of the tier. With a stock of 2 each, the sum can reach 6.
    /// </summary>
    private static int Bought(Player player, int tier) => GetWalk(player).Goods.Where(goods => goods.Key / 10 == tier).Sum(static goods => goods.Value);

    /// <summary>
    /// Looking at the previous tier alone is enough, because nothing could be bought there before
    /// it was open itself.
    /// </summary>
    private static bool IsOpen(Player player, int tier) => tier == 1 || Bought(player, tier - 1) >= c_toUnlock;

    /// <summary>
    /// Tasks with the same deed read the same counter, so five dice count towards both dice tasks.
    /// The result isn't capped and may exceed the task's need.
    /// </summary>
    private static int Progress(Player player, int id)
    {
        var task = s_tasks[id - 1];
        return (task.IsDaily ? player.Role.GetToday<Deeds>() : player.Role.GetThisSeason<Deeds>())[task.Deed];
    }

    private static CSBootyAwardList ToAwardList(params Prize[] prizes)
    {
        var list = new CSBootyAwardList();
        list.AddPrizes(prizes);
        return list;
    }

    private static void PushOffers(Player player)
    {
        player.Push<CSSendJiangHuAdventureParamCfg>(static push =>
        {
            // The client's parameter 1 is the item id of a die, 4 the seconds that a step takes.
            push.ParamData.Add(new() { FuncVal = 1, FuncParam = c_die });
            push.ParamData.Add(new() { FuncVal = 4, FuncParam = 0.18f });
        });
        player.Push<CSSendJHEachBootyCfg>(static push =>
        {
            foreach (var laps in s_milestones)
                push.EachBootyData.Add(new() { CompleteCnt = laps, BootyList = ToAwardList(LapPrizes(laps)) });
        });
        player.Push<CSSendJHExchangeShopCfg>(static push =>
        {
            foreach (var id in GoodsIds)
            {
                push.CommodityData.Add(new()
                {
                    floos = id / 10,
                    ExchangeID = id,
                    LimitBuyCnt = c_stock,
                    CurrencyType = (int)c_scrolls,
                    CurrencyCnt = PriceOf(id),
                    BootyList = ToAwardList(GoodsOf(id)),
                });
            }
        });
        player.Push<CSSendJHExchangeShopUnlockCfg>(static push =>
        {
            for (var tier = 1; tier <= c_tiers; tier++)
            {
                push.FoolsUnlockData.Add(new()
                {
                    floos = tier,
                    BootyList = ToAwardList(Extra(tier)),
                    UnlockCurFoolsBuyCnt = c_toUnlock,
                    ExtraBootyNeedBuyCnt = c_toExtra,
                });
            }
        });
        player.Push<CSSendJHActivityGiftCfg>(static push =>
        {
            foreach (var (jade, tenths, limit, prizes) in s_packs)
            {
                var entry = push.GiftData.AddNew();
                // The count already includes the entry just added, so ids run from 1 and match the
                // positions that the gift handler looks up.
                entry.GiftID = push.GiftCnt;
                entry.GiftType = 1;
                entry.Discount = tenths;
                entry.LimitBuyCnt = limit;
                entry.BootyList = ToAwardList(prizes);
                entry.CurrencyType = jade > 0 ? (int)CurrencyType.CURRENCY_DIAMOND : 0;
                entry.CurrencyCnt = (int)jade;
                // The first and the last pack both have a jade price of 0; the shop id is what
                // tells the one sold for notes from the free one.
                entry.CommodityID = push.GiftCnt == s_packs.Length ? (int)c_ware : 0;
            }
        });
        player.Push<CSSendJHActivityTaskCfg>(push =>
        {
            foreach (var task in s_tasks)
            {
                var entry = push.TaskData.AddNew();
                entry.TaskID = push.TaskCnt;
                entry.TaskType = (byte)(task.IsDaily ? 1 : 2);
                entry.TaskSubType = (int)task.Deed;
                entry.MaxProgress = task.Need;
                entry.Desc = player.Localize(task.Words);
                entry.JumpWin = task.Jump;
                entry.BootyList = ToAwardList(Dice(task.Dice));
            }
        });
    }

    private static void PushBoard(Player player) => player.Push<CSJiangHuChessboardData>(push =>
    {
        var walk = GetWalk(player);
        push.TotalStep = (uint)walk.Steps;
        // With 47 steps the hero has finished 2 laps and stands on field 7.
        push.TotalRound = (uint)(walk.Steps / c_fields);
        push.CurStep = (uint)(walk.Steps % c_fields);
        for (var field = 0; field < c_fields; field++)
        {
            push.ChessboardData.Add(new()
            {
                BootyList = ToAwardList(FieldPrize(field)),
                IsGet = Convert.ToByte(walk.Fields.Contains(field)),
                TurnTo = field > c_fields / 2 ? 1 : 0,
            });
        }
    });

    private static void PushState(Player player, bool isAll = false)
    {
        var walk = GetWalk(player);
        player.Push<CSNotifyEachAwardData>(push =>
        {
            foreach (var laps in s_milestones)
                push.EachAwardData.Add(new() { Each = (uint)laps, IsGet = Convert.ToByte(walk.Laps.Contains(laps)) });
        });
        player.Push<CSJiangHuExchangeShopData>(push =>
        {
            push.bIsAll = Convert.ToByte(isAll);
            foreach (var id in GoodsIds)
                push.CommodityData.Add(new() { ExchangeID = id, BuyCnt = walk.Goods.GetValueOrDefault(id) });

            // Stops at the first closed tier, as those after it can't be open either.
            for (var tier = 1; tier <= c_tiers && IsOpen(player, tier); tier++)
                push.UnlockFloosData.Add(new() { Floos = tier, IsGetExtraAward = Convert.ToByte(walk.Extras.Contains(tier)) });
        });
        player.Push<CSJiangHuActivityGiftData>(push =>
        {
            var packs = GetWalk(player, isToday: true).Packs;
            for (var id = 1; id <= s_packs.Length; id++)
                push.GiftData.Add(new() { GiftID = id, BuyCnt = packs.GetValueOrDefault(id) });
        });
        PushTasks(player);
    }

    private static void PushTasks(Player player)
    {
        // Each kind goes in a message of its own, because the type is set once per message. The
        // values 1 and 2 must match those in PushOffers.
        foreach (var kind in Enumerable.Range(1, s_tasks.Length).GroupBy(static id => s_tasks[id - 1].IsDaily))
        {
            player.Push<CSJiangHuTaskData>(push =>
            {
                push.bIsAll = 1;
                push.TaskType = (byte)(kind.Key ? 1 : 2);
                foreach (var id in kind)
                {
                    push.TaskData.Add(new()
                    {
                        TaskID = (uint)id,
                        Progress = Progress(player, id),
                        MaxProgress = s_tasks[id - 1].Need,
                        IsGetAward = Convert.ToByte(GetWalk(player, kind.Key).Tasks.Contains(id)),
                    });
                }
            });
        }
    }
}
