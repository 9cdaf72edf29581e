/*
 * Runs a festival in which arrows are shot at a target, and the rings hit add up to a score that
 * opens chests. The constructor registers handlers for the client's requests: those for days,
 * tasks and chests mark the claim in a tally and return the prizes, while the archery handler
 * takes the arrow, draws a ring and rewards it directly. PushProgress and TakeUnclaimed read the
 * tallies with the same keys as the handlers. PushConfig sends the tables from which the handlers
 * also work, so the offer and the result agree.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Peach Feast (Festivals/PeachFeast). Gives arrows for logins, tasks and packs. The rings that they hit add up towards chests.</summary>
public sealed class ImmortalCelebrationRules : Festival
{
    /// <summary>Price in jade of the reward for a day that the hero has missed.</summary>
    private const uint c_latePrice = 20;

    /// <summary>Ways to pay for a pack: in notes and in jade.</summary>
    private const uint c_forMoney = 1, c_forDiamonds = 2;

    /// <summary>
    /// The keys are the day for s_signed and the task's number in s_tasks for s_tasksTaken.
    /// Reordering s_tasks would therefore move the marks already made to other tasks.
    /// </summary>
    private static readonly TallyPage s_signed = new("peach day"), s_tasksTaken = new("peach task");
    /// <summary>
    /// s_score uses only key 0, for the running total. s_chestsTaken uses a chest's Need as key, so
    /// changing a Need separates the chest from the marks made for it.
    /// </summary>
    private static readonly TallyPage s_score = new("peach score"), s_chestsTaken = new("peach chest");
    /// <summary>Rewards for logging in, by day.</summary>
    private static readonly Prize[][] s_days =
    [
        [Arrows(3)], [Gold(8000)], [Arrows(3)], [Jade(60)], [Arrows(4)], [BronzeKeys(4)],
        [Arrows(5), GoldenKeys(1), Jade(150), Iron(30)],
    ];

    /// <summary>The tasks by stage. One stage is unlocked each day of the season.</summary>
    private static readonly (int Stage, FestivalTask Task)[] s_tasks =
    [
        Task(1, Goal.Tour, 3, formerLevel: 16),
        Task(1, Goal.WinLevel, 10), Task(1, Goal.SpendStamina, 60), Task(1, Goal.SpendGold, 10000), Task(1, Goal.OpenBox, 3),
        Task(2, Goal.SpendStamina, 200, formerLevel: 20), Task(2, Goal.KillMonster, 1000), Task(3, Goal.SpendDiamond, 500), Task(4, Goal.WinLevel, 30),
    ];

    /// <summary>The target's rings, with the chance to hit each.</summary>
    private static readonly (int Score, int Percent, Prize Prize)[] s_rings =
        [(6, 20, Gold(1000)), (7, 30, Iron(8)), (8, 25, Pills(1)), (9, 17, Jade(20)), (10, 8, BronzeKeys(2))];

    /// <summary>Rewards by the total score. Look is the number of a chest's picture.</summary>
    private static readonly (int Need, int Look, Prize[] Prizes)[] s_chests =
    [
        (12, 1, [Gold(5000)]), (30, 1, [Iron(20)]), (50, 1, [Caskets(2)]), (75, 1, [Pills(3)]), (100, 2, [Jade(80), ArtPages(5)]), (140, 2, [BronzeKeys(3)]),
        (180, 2, [GoldenKeys(1), Iron(50)]), (300, 3, [GoldenKeys(3), Jade(200)]),
    ];

    /// <summary>The packs. The free one is last, because the client removes it from the list, which must not move the others.</summary>
    private static readonly Stall s_stall = new(new("peach packs"),
        new("一壶仙羽|A quiver", 0, 120, 5, Arrows(4), Pills(1)),
        new("蟠桃宝篮|A basket of peaches", 36003, 12, 3, Jade(120), Arrows(10), Caskets(1)),
        new("仙人赠礼|The host's gift", 0, 0, 1, Arrows(1), Gold(2000)));

    public ImmortalCelebrationRules() : base(FuncType.FUNC_TYPE_IMMORTAL_CELEBRATION, Deed.Recharge)
    {
        OnClaim<CSXianJieActSignAwardReq, CSXianJieActSignAwardRes>(static (player, req) =>
        {
            var today = Season.Of(player.Role).Day;
            // Passes along the condition that the day has come, so a claim for a later day doesn't
            // count.
            s_signed.Of(player).Increase(req.SignDay, req.SignDay <= today);
            // Today's reward is free and a past one costs c_latePrice: on day 3, claiming day 2
            // takes 20 jade and claiming day 3 takes nothing.
            if (req.SignDay < today)
                player.Pay(CurrencyType.CURRENCY_DIAMOND, c_latePrice);

            return Numbered(s_days, req.SignDay);
        });
        OnClaim<CSXianJieActTaskAwardReq, CSXianJieActTaskAwardRes>(static (player, req) =>
        {
            var (stage, task) = Numbered(s_tasks, req.TaskID);
            // The stage is the first day on which a task can be claimed. A task of stage 3 is
            // refused on day 2 and stays open from day 3 on.
            Refusal.Unless(stage <= Season.Of(player.Role).Day, RefusalReason.NotYet);
            return Claim(player, s_tasksTaken, req.TaskID, task);
        });
        OnRequest<CSXianJieActArcheryReq, CSXianJieActArcheryRes>(static (player, _, res) =>
        {
            player.Pay(Arrow, 1);
            var luck = ServerRandom.Instance.Next(100);
            // Takes each ring's chance off the draw until it falls below zero. A draw of 55
            // becomes 35, then 5, then -20, which hits ring 8. The chances must add up to 100, or
            // First would throw on a high draw, and the test must run once for each ring in order,
            // because it changes luck.
            var (score, _, prize) = s_rings.First(ring => (luck -= ring.Percent) < 0);
            s_score.Of(player)[0] += score;
            res.Score = (uint)score;
            player.Reward(res.BootyAwardList, prize);
        });
        // An arrow brings 7.63 rings on average (1.2 + 2.1 + 2 + 1.53 + 0.8), so the chest at 300
        // takes about 40 arrows.
        OnClaim<CSXianJieActArcheryAwardReq, CSXianJieActArcheryAwardRes>(static (player, req) =>
        {
            s_chestsTaken.Of(player).Increase(req.ScoreCnt, s_score.Of(player)[0] >= req.ScoreCnt);
            // For a score that no chest has, Find returns a default tuple, whose Prizes is null,
            // and the claim is refused.
            return Array.Find(s_chests, chest => chest.Need == req.ScoreCnt).Prizes ?? throw new Refusal(RefusalReason.NoSuchThing);
        });
        OnClaim<CSXianJieActGiftAwardReq, CSXianJieActGiftAwardRes>(static (player, req) => s_stall.Sell(player, req.GiftRank));
        // Names the ware behind a pack: 36003 for the basket, and 0 for the two packs that aren't
        // sold for notes.
        On<CSXianJieActGiftAwardPreReq, CSXianJieActGiftAwardPreRes>(static (_, req, res) => res.GiftID = Numbered(s_stall.Packs, req.GiftRank).WareId);
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_XIANJIE_ACT];

    public override string SavedAs => "PeachFeastRules";

    public override uint ResultTime => LastEvening;

    /// <summary>
    /// Leaves out the stage, so the sequence also holds tasks that aren't unlocked yet. The stage
    /// matters only for claims, for TakeUnclaimed and for what the client is sent.
    /// </summary>
    protected override IEnumerable<FestivalTask> Tasks => s_tasks.Select(static task => task.Task);

    /// <summary>
    /// Gathers what the hero has earned but not claimed: finished tasks of the stages unlocked so
    /// far, and chests within the score. Days are not included.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        // The number paired with each prize must be the key that the claim handler marks, or a
        // reward already claimed could be given again.
        var tasks = from task in Numbered(s_tasks)
                    where task.Entry.Stage <= Season.Of(player.Role).Day && task.Entry.Task.IsDone(player)
                    select ((long)task.Number, task.Entry.Task.Prizes);
        var chests = from chest in s_chests where s_score.Of(player)[0] >= chest.Need select ((long)chest.Need, chest.Prizes);
        // The spreads run both lazy queries here, so the tallies are dealt with before the method
        // returns.
        return [.. s_tasksTaken.Of(player).TakeRest(tasks), .. s_chestsTaken.Of(player).TakeRest(chests)];
    }

    public override IEnumerable<Ware> Wares(Role role) => s_stall.Wares(ChargeGoods.CelebrationPack);

    protected override void PushConfig(Player player)
    {
        player.Push<CSNotifyXianJieActSignCfg>(static push =>
        {
            push.ReSignMoneyType = (uint)CurrencyType.CURRENCY_DIAMOND;
            push.ReSignMoneyCount = c_latePrice;
            foreach (var (day, prizes) in Numbered(s_days))
            {
                var entry = push.ConfigList.AddNew();
                entry.Days = (uint)day;
                entry.BootyAwardList.AddNew().AddPrizes(prizes);
            }
        });
        player.Push<CSNotifyXianJieActTaskCfg>(push =>
        {
            // The number sent as TaskID is the one that a claim must name, and the key of
            // s_tasksTaken.
            foreach (var (id, (stage, task)) in Numbered(s_tasks))
            {
                var entry = push.CfgList.AddNew();
                entry.TaskID = (uint)id;
                entry.Stage = (uint)stage;
                entry.TaskDesc = task.Text(player);
                entry.MaxProgress = (uint)task.Need;
                entry.BootyAwardList.AddPrizes(task.Prizes);
            }
        });
        player.Push<CSNotifyXianJieActArcheryCfg>(FillTarget);
        player.Push<CSNotifyXianJieActGiftCfg>(push =>
        {
            foreach (var (id, pack) in Numbered(s_stall.Packs))
            {
                var entry = push.CfgList.AddNew();
                entry.GiftRank = (uint)id;
                entry.GiftID = pack.WareId;
                entry.GiftName = player.Localize(pack.Name);
                entry.SalePrice = pack.Price;
                entry.LimitCnt = pack.Limit;
                // A ware id means that the pack is sold for notes. The quiver at 120 and the free
                // gift have id 0 and are shown as paid in jade.
                entry.PaymentMethod = pack.WareId == 0 ? c_forDiamonds : c_forMoney;
                entry.BootyAwardList.AddPrizes(pack.Prizes);
            }
        });
    }

    protected override void PushProgress(Player player)
    {
        var season = Season.Of(player.Role);
        player.Push<CSNotifyXianJieActSignData>(push =>
        {
            push.ActOpenTime = season.Begin;
            push.ActEndTime = season.End;
            push.Day = (uint)season.Day;
            // Lists only the days already taken, so HaveDrawn can be a constant here, unlike for
            // the tasks below.
            foreach (var (day, _) in Numbered(s_days).Where(day => s_signed.Of(player).Has(day.Number)))
                push.DataList.Add(new() { Days = (uint)day, HaveDrawn = 1 });
        });
        player.Push<CSNotifyXianJieActTaskData>(push =>
        {
            push.ActOpenTime = season.Begin;
            push.ActEndTime = season.End;
            push.Stage = (uint)season.Day;
            foreach (var (id, (stage, task)) in Numbered(s_tasks))
            {
                // Sends an entry for each task, taken or not, because the progress of the open
                // ones is needed too.
                push.DataList.Add(new()
                {
                    TaskID = (uint)id,
                    Stage = (uint)stage,
                    Progress = task.Progress(player),
                    HaveDrawn = Flag(s_tasksTaken.Of(player).Has(id)),
                });
            }
        });
        player.Push<CSNotifyXianJieActArcheryData>(push =>
        {
            push.ActOpenTime = season.Begin;
            push.ActEndTime = season.End;
            push.Score = (uint)s_score.Of(player)[0];
            // A chest has no number of its own: its Need identifies it here, in the config and in
            // the claim.
            foreach (var (need, _, _) in s_chests.Where(chest => s_chestsTaken.Of(player).Has(chest.Need)))
                push.DataList.Add(new() { ScoreCnt = (uint)need, HaveDrawn = 1 });
        });
        player.Push<CSNotifyXianJieActGiftData>(push =>
        {
            push.ActOpenTime = season.Begin;
            push.ActEndTime = season.End;
            // Also sends packs that were never bought, with their count from the stall's tally
            // under the same number as GiftRank.
            foreach (var (id, _) in Numbered(s_stall.Packs))
                push.DataList.Add(new() { GiftRank = (uint)id, BuyCnt = (uint)s_stall.Bought.Of(player)[id] });
        });
    }

    private static Prize Arrows(uint count) => Prize.Goods(Arrow, count);

    /// <summary>
    /// Gold grows with the stage while the arrows stay the same: stage 1 gives 1500 gold and stage
    /// 4 gives 6000, each with 2 arrows. The nine tasks thus bring 18 arrows in all.
    /// </summary>
    private static (int, FestivalTask) Task(int stage, Goal goal, int need, int? formerLevel = null) =>
        (stage, new(goal, need, Arrows(2), Gold(1500 * stage)) { FormerLevel = formerLevel });

    /// <summary>
    /// Needs nothing from the player, so it can be handed to Push as it is. The rings are sent with
    /// their chances but without their prizes.
    /// </summary>
    private static void FillTarget(CSNotifyXianJieActArcheryCfg push)
    {
        push.ArcheryType = Arrow;
        // Must match the number of arrows that the archery handler takes for a shot.
        push.ArcheryCount = 1;
        foreach (var (score, percent, _) in s_rings)
            push.CfgList.Add(new() { Score = (uint)score, GaiLv = $"{percent}%" });

        foreach (var (need, look, prizes) in s_chests)
        {
            var entry = push.RewardCfgList.AddNew();
            entry.ScoreCnt = (uint)need;
            entry.BoxIcon = $"shop_chest_{look}";
            entry.BootyAwardList.AddPrizes(prizes);
        }
    }
}
