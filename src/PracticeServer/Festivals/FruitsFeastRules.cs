/*
 * Runs the server side of a fruit game: stores the board, charges steps and items, scores finished
 * steps and hands out rewards. The constructor registers the request rules, which get the hero's
 * season data through FeastOf, so that steps regenerated by time are added first. Feast holds the
 * season's state and FeastDay the day's purchases. FinishStep spends a step and raises the totals
 * against which boxes and achievements are checked. Apart from requests, OnHeartbeat reports
 * regenerated steps, TryGive credits steps won as prizes, and TakeUnclaimed settles what is left.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Fruit feast (Festivals/FruitFeast). Saves the board, which the client plays, and counts steps and points.</summary>
public sealed partial class FruitsFeastRules : Festival
{
    public FruitsFeastRules() : base(FuncType.FUNC_TYPE_XIANGUO)
    {
        // The new list replaces the saved board as a whole, so a fruit that the request leaves out
        // is gone. Push sends this list back.
        On<CSXianGuoSaveSceneReq, CSXianGuoSaveSceneRes>(static (player, req, _) =>
        {
            var fruits = req.FruitSceneData.FruitData;
            FeastOf(player).Board = [.. fruits.Select(static fruit => new Fruit(fruit.FruitGID, fruit.FruitID, fruit.PosX, fruit.PosY))];
        });
        On<CSXianGuoFinStepReq, CSXianGuoFinStepRes>(FinishStep);
        OnFeastRequest<CSXianGuoItemUseReq, CSXianGuoItemUseRes>(static (_, feast, req, res) =>
        {
            var item = ItemIndex(req.ItemID);
            Refusal.Unless(feast.Items[item]-- > 0, RefusalReason.NotEnough);
            // Bought items are used last, so their count drops only when fewer items are left.
            // With 3 items, 2 of them bought, one use leaves 2 and 2, the next 1 and 1.
            // TakeUnclaimed pays gold by this count.
            feast.ItemsBought[item] = Math.Min(feast.ItemsBought[item], feast.Items[item]);
            res.ItemID = req.ItemID;
            // The client reports the fruits that it strikes down as a step of their own.
            if (req.ItemID == (uint)XianGuoItemFuncType.ITEM_FUNC_TYPE_CHOP)
                feast.FreeSteps++;
        });
        OnFeastRequest<CSXianGuoItemBuyReq, CSXianGuoItemBuyRes>(static (player, feast, req, _) =>
        {
            // The count before this purchase is compared, so c_dailyItems purchases of a kind pass
            // in a day.
            Refusal.Unless(player.Role.GetToday<FeastDay>().Items[ItemIndex(req.ItemID)]++ < c_dailyItems, RefusalReason.TooMany);
            player.Pay(c_currency, c_itemPrice);
            feast.Items[ItemIndex(req.ItemID)]++;
            feast.ItemsBought[ItemIndex(req.ItemID)]++;
        });
        OnFeastRequest<CSXianGuoBuyStepsReq, CSXianGuoBuyStepsRes>(static (player, feast, req, _) =>
        {
            var today = player.Role.GetToday<FeastDay>();
            // Comparing with the rest of the day's allowance avoids a sum that a huge count could
            // overflow. The lower bound keeps a negative count from the cast to uint in the price.
            Refusal.Unless(req.Count > 0 && req.Count <= c_dailySteps - today.Steps, RefusalReason.TooMany);
            today.Steps += req.Count;
            player.Pay(c_currency, (uint)(req.Count * c_stepPrice));
            feast.AddSteps(req.Count);
        });
        OnFeastRequest<CSXianGuoStepsAwardReq, CSXianGuoStepsAwardRes>(static (player, feast, req, res) =>
        {
            // Array.Find gives a default tuple, whose Prizes is null, both for an unknown box and
            // for one whose steps are not yet played. Either ends in NotYet.
            var prizes = Array.Find(s_boxes, box => box.Steps == req.Steps && box.Steps <= feast.Played).Prizes ?? throw new Refusal(RefusalReason.NotYet);
            // TryAdd detects a repeated claim and marks the box in one step. Push reports the
            // stored time.
            Refusal.Unless(feast.Boxes.TryAdd(req.Steps, GameServer.Now), RefusalReason.DoneAlready);
            res.Steps = req.Steps;
            player.Reward(res.BootyList, prizes);
        });
        OnFeastRequest<CSGetXianGuoAcheveAwardReq, CSGetXianGuoAcheveAwardRes>(static (player, feast, req, res) =>
        {
            // The bound is tested first, so an unknown AchieveID does not reach the array.
            Refusal.Unless(req.AchieveID < s_feats.Length && s_feats[req.AchieveID].Reached(feast) >= s_feats[req.AchieveID].Goal, RefusalReason.NotYet);
            Refusal.Unless(feast.Feats.Add((int)req.AchieveID), RefusalReason.DoneAlready);
            player.Reward(res.BootyList, s_feats[req.AchieveID].Prize);
        });
        OnFeastRequest<CSXianGuoBuyGiftReq, CSXianGuoBuyGiftRes>(static (player, feast, req, res) =>
        {
            // Gift 0 is paid in c_currency. Gift 1 is the ware sold in Wares, with the same limit
            // but its own count.
            Refusal.Unless(req.GiftID == 0 && feast.Gifts++ < c_giftLimit, RefusalReason.TooMany);
            player.Pay(c_currency, c_giftPrice);
            player.Reward(res.BootyList, s_gifts[0]);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_XIANGUO];

    public override string SavedAs => "FeastRules";

    public override IEnumerable<Board> Boards => [s_board];

    public override IEnumerable<Ware> Wares(Role role) =>
    [
        new(c_ware, ChargeGoods.FeastPack, "仙果礼包|Feast pack", 6)
        {
            Check = static player => Refusal.Unless(player.Role.GetThisSeason<WaresBought>()[c_ware] < c_giftLimit, RefusalReason.TooMany),
            Paid = player =>
            {
                player.Give(s_gifts[1]);
                player.Push<CSNotifyChargeBooty>(static push => push.BootyList.AddPrizes(s_gifts[1]));
                PushProgress(player);
            },
        },
    ];

    /// <summary>Rewards of the reached boxes and achievements, and gold for the steps and items that the hero has bought or won and not used.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var feast = player.Role.GetThisSeason<Feast>();
        // The filter has a side effect: TryAdd marks a box as taken while the lazy query runs. The
        // same holds for Add in the next query. Enumerate each just once, because a second pass
        // would yield nothing.
        var boxes = s_boxes.Where(box => feast.Played >= box.Steps && feast.Boxes.TryAdd(box.Steps, GameServer.Now)).SelectMany(static box => box.Prizes);
        var feats = s_feats.Index().Where(feat => feat.Item.Reached(feast) >= feat.Item.Goal && feast.Feats.Add(feat.Index));
        // Building the array runs both queries and reads the counters, so it must come before the
        // counters are cleared.
        Prize[] won =
        [
            .. boxes,
            .. feats.Select(static feat => feat.Item.Prize),
            Prize.Goods(c_stepItem, (uint)feast.ExtraSteps),
            Prize.Gold((uint)feast.ItemsBought.Sum() * c_goldForItem),
        ];
        feast.ExtraSteps = 0;
        Array.Clear(feast.ItemsBought);
        // Step prizes from boxes and achievements turn into gold here too, at the same rate as
        // leftover steps. Empty prizes are dropped.
        return won.Select(static prize => prize.Item == c_stepItem ? Prize.Gold(prize.Count * c_goldForStep) : prize).Where(static prize => prize.Count > 0);
    }

    public override void MailWhatIsDue(Player player) => s_places.PayLastSeason(player);

    protected override void PushConfig(Player player)
    {
        player.Push<CSNotifyXianGuoConfigData>(push =>
        {
            FillBoard(player, push);
            FillPrizes(player, push);
        });
    }

    public override void OnHeartbeat(Player player)
    {
        // Read without FeastOf, which would add the regenerated steps first and hide the change.
        var known = player.Role.GetThisSeason<Feast>().Steps;
        if (FeastOf(player).Steps != known)
            PushProgress(player);
    }

    /// <summary>
    /// Puts won steps straight into the season's counter. False, for any other item or out of
    /// season, means that nothing was given.
    /// </summary>
    public override bool TryGive(Player player, Prize prize)
    {
        if (prize.Item != c_stepItem || !IsInSeason(player.Role))
            return false;

        FeastOf(player).AddSteps((int)prize.Count);
        PushProgress(player);
        return true;
    }

    /// <summary>
    /// Turns ids that start at 1 into array indexes. In default unchecked arithmetic, id 0 wraps to
    /// 4294967295, so one comparison refuses both 0 and ids that are too large.
    /// </summary>
    private static int ItemIndex(uint itemId) => itemId - 1 < s_items.Length ? (int)itemId - 1 : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>The hero's data, with the steps that have regenerated since the last call.</summary>
    private static Feast FeastOf(Player player)
    {
        var feast = player.Role.GetThisSeason<Feast>();
        // Catches up on all intervals since the last call. If a step took 600 seconds and NextStep
        // were 1000, a call at 1700 would add steps for 1000 and 1600 and leave NextStep at 2200,
        // keeping the 100 seconds already waited.
        for (; feast.Steps < c_maxSteps && feast.NextStep <= GameServer.Now; feast.NextStep += c_stepSeconds)
            feast.Steps++;

        // At or above the maximum the timer is pushed ahead on each call. Otherwise an old
        // NextStep would refund a step as soon as the hero spent one.
        if (feast.Steps >= c_maxSteps)
            feast.NextStep = GameServer.Now + c_stepSeconds;

        return feast;
    }

    private void FinishStep(Player player, CSXianGuoFinStepReq req, CSXianGuoFinStepRes res)
    {
        var feast = FeastOf(player);
        var count = req.FruitData.FruitCount;
        var isChain = req.FinStepType != (byte)FinStepType.FST_ITEM;
        // A chain costs a step, and one that is too short is refused before the step is taken. A
        // step made by an item uses a free step instead and may have any count.
        Refusal.Unless(isChain ? count >= s_grades[0] && feast.Steps-- > 0 : feast.FreeSteps-- > 0, RefusalReason.NotEnough);
        // Regular steps go first: with 5 steps, 2 of them extra, the extra count starts to fall
        // when only 1 step is left.
        feast.ExtraSteps = Math.Min(feast.ExtraSteps, feast.Steps);
        // Finds the last threshold that the count reaches, so s_grades must ascend. An item step
        // below the first threshold gives -1, which is raised to grade 0.
        var grade = Math.Max(0, Array.FindLastIndex(s_grades, least => least <= count));
        res.FinStepType = req.FinStepType;
        res.ShowType = (byte)(grade + 1);
        // Each fruit is worth 10 points plus 5 per grade: 7 fruits at grade 2 give 7 * 20 = 140.
        res.Score = count * (10 + (5 * grade));
        feast.Score += res.Score;
        feast.Eaten += count;
        feast.Longest = Math.Max(feast.Longest, count);
        if (isChain)
            feast.Played++;

        s_places.RecordPlaces(player.Server);
        Push(player, isWhole: false);
    }

    protected override void PushProgress(Player player) => Push(player, isWhole: true);

    /// <param name="isWhole">Whether to include the items and the board. After a step they are left out, because the client knows them.</param>
    private static void Push(Player player, bool isWhole)
    {
        var feast = FeastOf(player);
        var today = player.Role.GetToday<FeastDay>();
        player.Push<CSNotifyXianGuoPlayerData>(push =>
        {
            push.ActOpenTime = Season.Of(player.Role).Begin;
            push.CurSteps = feast.Steps;
            push.MaxSteps = c_maxSteps;
            push.NextRecoveryTime = feast.NextStep;
            push.HistorySteps = feast.Played;
            push.HistoryScore = feast.Score;
            push.TodayBuyStepsCount = today.Steps;
            push.TodayMaxBuyStepsCount = c_dailySteps;
            // Both flags carry isWhole, while the objects below are created and filled in either
            // case.
            push.HaveItemBuyData = Flag(isWhole);
            push.HaveFruitSceneData = Flag(isWhole);
            push.ItemBuyData = new();
            push.FruitSceneData = new();
            var items = push.ItemBuyData;
            var scene = push.FruitSceneData;
            foreach (var (i, count) in feast.Items.Index())
                items.Data.Add(new() { ItemID = i + 1, ItemCnt = count, TodayBuyCnt = today.Items[i] });

            foreach (var (gid, kind, x, y) in feast.Board)
                scene.FruitData.Add(new() { FruitGID = gid, FruitID = kind, PosX = x, PosY = y });

            foreach (var (steps, time) in feast.Boxes)
                push.StepAwardData.Data.Add(new() { Steps = steps, Time = time });

            // The position in this array is the GiftID, so the order must match s_gifts.
            int[] bought = [feast.Gifts, player.Role.GetThisSeason<WaresBought>()[c_ware]];
            foreach (var (id, count) in bought.Index())
                push.GiftBuyData.Data.Add(new() { GiftID = id, BuyCnt = count });
        });
        player.Push<CSNotifyXianGuoAchieveData>(push =>
        {
            push.bIsAll = 1;
            foreach (var (id, feat) in s_feats.Index())
            {
                var isDrawn = Convert.ToByte(feast.Feats.Contains(id));
                push.AchieveList.Add(new() { AchieveID = (uint)id, Progress = feat.Reached(feast), HaveDrawn = isDrawn });
            }
        });
    }

    /// <summary>
    /// Registers a rule that receives the season data already brought up to date by FeastOf.
    /// </summary>
    private void OnFeastRequest<TReq, TRes>(Action<Player, Feast, TReq, TRes> rule)
        where TReq : ProtoBase.ProtoBaseMessage where TRes : ProtoBase.ProtoBaseMessage =>
        OnRequest<TReq, TRes>((player, req, res) => rule(player, FeastOf(player), req, res));

    private sealed record Fruit(int Gid, int Kind, float X, float Y);

    private sealed class Feast
    {
        /// <summary>Steps left, and those that an item allows in addition.</summary>
        public int Steps = c_maxSteps, FreeSteps;

        /// <summary>Steps played, points, fruits removed, the longest chain, and packs bought for jade.</summary>
        public int Played, Score, Eaten, Longest, Gifts;

        /// <summary>When the next step regenerates.</summary>
        public uint NextStep;

        /// <summary>How many of the steps were bought or won. They are used last.</summary>
        public int ExtraSteps;
        /// <summary>Number of items by kind. Each hero begins with one of each.</summary>
        public int[] Items = [1, 1, 1, 1];

        /// <summary>How many of the items of each kind were bought. They are used last.</summary>
        public int[] ItemsBought = new int[s_items.Length];
        public List<Fruit> Board = [];
        /// <summary>When the hero has taken each reward for steps.</summary>
        public Dictionary<int, uint> Boxes = [];
        public HashSet<int> Feats = [];

        /// <summary>
        /// Raises both counters together, which keeps ExtraSteps within Steps. The sum may exceed
        /// c_maxSteps; regeneration then waits until steps fall below it.
        /// </summary>
        public void AddSteps(int count)
        {
            Steps += count;
            ExtraSteps += count;
        }
    }

    /// <summary>Steps and items that a hero has bought today.</summary>
    private sealed class FeastDay
    {
        public int Steps;
        /// <summary>
        /// Purchases by item kind, in the same order as Feast.Items, because Push reads both with
        /// one index.
        /// </summary>
        public int[] Items = [0, 0, 0, 0];
    }
}
