using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>Rocket night (Lottery/RocketNight). Opens an egg for each rocket, which is earned or bought. The total of all heroes unlocks stages.</summary>
public sealed class FireworksRules : Feature
{
    /// <summary>What the bots add to the shared total each day.</summary>
    private const uint c_othersEachDay = 95;
    /// <summary>Number of stages that the client shows together.</summary>
    private const int c_stagesInGroup = 3;

    /// <summary>The prizes. The first stands for the big egg, whose prize the player chooses.</summary>
    private static readonly Pool s_pool = new(
        new Lot(default, 1), Lot.Gold(4000, 20), Lot.Goods(Iron, 10, 18), Lot.Goods(BronzeKey, 1, 10), Lot.Goods(Hay, 5, 16),
        Lot.Diamond(50, 7), Lot.Goods(CloudSilk, 3, 12), Lot.Goods(StarStone, 1, 4), Lot.Goods(Pill, 1, 12));

    /// <summary>The prizes of which the player chooses one for the big egg.</summary>
    private static readonly Prize[] s_grand = [Prize.Goods(Fox), Prize.Goods(Robe), Prize.Goods(Immortal)];

    /// <summary>Stages by the number of rockets that all heroes, and that the hero himself, must have gathered.</summary>
    private static readonly (uint OfAll, uint Own, Prize Prize)[] s_stages =
    [
        (50, 1, Prize.Gold(5000)), (100, 5, Prize.Goods(BronzeKey, 2)), (200, 10, Prize.Diamond(60)),
        (300, 20, Prize.Goods(StarIron, 2)), (450, 30, Prize.Goods(GoldenKey)), (600, 50, Prize.Goods(MoonStone)),
    ];

    /// <summary>Ways to earn rockets, each any number of times. The client knows them by the deed's number.</summary>
    private static readonly (Deed Deed, uint Need, uint Rockets, string Words)[] s_ways =
    [
        (Deed.Visit, 1, 1, "每日登录（待领：{0}）|Log in each day. To claim: {0}"),
        (Deed.WinLevel, 3, 1, "通关 {0}/3|Win story stages {0}/3"),
        (Deed.SpendDiamond, 300, 2, "消耗玉叶子 {0}/300|Spend Jade {0}/300"),
    ];

    private static readonly (uint Rockets, uint Price)[] s_bargains = [(1, 30), (10, 280), (30, 780)];

    public FireworksRules()
    {
        OnQuery<CSQueryYanHuaActSvrItemCntReq, CSQueryYanHuaActSvrItemCntRes>(static (player, _, res) => res.SvrTotalItemCnt = GatheredByAll(player));
        On<CSYanHuaActChouJiangReq, CSYanHuaActChouJiangRes>((player, req, res) =>
        {
            Refusal.Unless(req.ChouJiangCnt is 1 or Tariff.Many, RefusalReason.NoSuchThing);
            CheckRunning(player);
            player.Pay(Rocket, req.ChouJiangCnt);
            for (var i = 0; i < req.ChouJiangCnt; i++)
            {
                var id = s_pool.Draw();
                res.ChouJiangHitCellList.HitCellID.Add(id);
                player.Reward(res.BootyList, id == 1 ? s_grand[TallyOf(player).Chosen - 1] : s_pool[id]);
            }
        });
        On<CSYanHuaActStageAwardReq, CSYanHuaActStageAwardRes>(static (player, req, res) =>
        {
            Refusal.Unless(req.Stage >= 1 && req.Stage <= s_stages.Length, RefusalReason.NoSuchThing);
            var tally = TallyOf(player);
            var stage = s_stages[req.Stage - 1];
            Refusal.Unless(tally.Gathered >= stage.Own && GatheredByAll(player) >= stage.OfAll, RefusalReason.NotYet);
            Refusal.Unless(tally.Stages.Add(req.Stage), RefusalReason.DoneAlready);
            player.Reward(res.BootyList, stage.Prize);
            PushState(player);
        });
        On<CSYanHuaActBuyItemReq, CSYanHuaActBuyItemRes>((player, req, res) =>
        {
            var (rockets, price) = s_bargains.FirstOrDefault(bargain => bargain.Rockets == req.BuyItemCnt);
            Refusal.Unless(rockets > 0, RefusalReason.NoSuchThing);
            CheckRunning(player);
            player.Pay(Tariff.Currency, price);
            Gather(player, rockets, res.BootyList);
        });
        On<CSYanHuaActGetItemReq, CSYanHuaActGetItemRes>(Earn);
        On<CSYanHuaActOptionalBootyReq, CSYanHuaActOptionalBootyRes>(static (player, req, _) =>
        {
            Refusal.Unless(req.CellID == 1 && req.OptionalBootyID >= 1 && req.OptionalBootyID <= s_grand.Length, RefusalReason.NoSuchThing);
            TallyOf(player).Chosen = req.OptionalBootyID;
            PushState(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_YANHUA];

    public override uint ResultTime => LastEvening;

    public override FuncType? Button => FuncType.FUNC_TYPE_FIREWORKS_CELEBRATION;

    /// <summary>The rockets for tasks, which keep until the next rocket night, and the chests. Others have gathered rockets until the end.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var (tally, rockets) = (TallyOf(player), Redeem(player, s_ways));
        var ofAll = Math.Max(tally.MostOfAll, Season.Days * c_othersEachDay);
        tally.Gathered += rockets;
        var chests = s_stages.Where((stage, index) => tally.Gathered >= stage.Own && ofAll >= stage.OfAll && tally.Stages.Add((uint)index + 1));
        return [.. chests.Select(static stage => stage.Prize), .. rockets > 0 ? new[] { Prize.Goods(Rocket, rockets) } : []];
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyYanHuaActCfg>(push =>
        {
            push.YanHuaActParamCfg.YanHuaItemID = Rocket;
            push.YanHuaActParamCfg.ChouJiangMulCnt = Tariff.Many;
            foreach (var (index, (ofAll, own, prize)) in s_stages.Index())
            {
                var stage = push.StageBootyCfgList.AddNew();
                stage.GroupID = (index / c_stagesInGroup) + 1;
                stage.SvrTarget = ofAll;
                stage.PersonalTarget = own;
                stage.BootyList.AddPrizes(prize);
            }

            foreach (var id in s_pool.Ids)
                FillCell(id, push.YanHuaActCellList.AddNew());

            foreach (var (deed, need, rockets, words) in s_ways)
                push.GetItemCfgList.Add(new() { GetType = (uint)deed, Param = need, ItemCnt = rockets, Desc = player.Localize(words) });

            foreach (var (rockets, price) in s_bargains)
                push.BuyItemCfgList.Add(new() { BuyCnt = rockets, MoneyType = (uint)Tariff.Currency, MoneyCnt = price });
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (s_ways.Any(way => way.Deed == deed))
            PushProgress(player);
    }

    private static EggFestivalTally TallyOf(Player player) => player.Role.GetThisSeason<EggFestivalTally>();

    /// <summary>The rockets of all heroes in this season. They never become fewer: those of a hero whose season ends stay counted.</summary>
    private static uint GatheredByAll(Player player)
    {
        var now = ((uint)Season.Of(player.Role).Day * c_othersEachDay)
            + (uint)player.Server.Everybody().Sum(static hero => hero.ReadThisSeason<EggFestivalTally>().Gathered);
        var tally = TallyOf(player);
        return tally.MostOfAll = Math.Max(tally.MostOfAll, now);
    }

    /// <summary>How much of a deed can still be exchanged for rockets.</summary>
    private static uint Progress(Player player, Deed deed) => (uint)player.Role.GetThisSeason<Deeds>()[deed] - TallyOf(player).Redeemed.GetValueOrDefault(deed);

    private static void FillCell(uint id, CSYanHuaActCellEntry cell)
    {
        cell.CellID = id;
        cell.IsOptional = Convert.ToByte(id == 1);
        cell.ShowRate = s_pool.Rate(id);
        foreach (var prize in id == 1 ? s_grand : [s_pool[id]])
        {
            var option = cell.OptionalBootyList.AddNew();
            option.BootyID = (uint)cell.OptionalBootyCnt;
            option.BootyList.AddPrizes(prize);
        }
    }

    private void Earn(Player player, CSYanHuaActGetItemReq req, CSYanHuaActGetItemRes res)
    {
        var rockets = Redeem(player, s_ways.Where(way => req.Total == 1 || (uint)way.Deed == req.GetType));
        Refusal.Unless(rockets > 0, RefusalReason.NotYet);
        Gather(player, rockets, res.BootyList);
    }

    /// <summary>Exchanges the hero's deeds for rockets, and returns how many they earn.</summary>
    private static uint Redeem(Player player, IEnumerable<(Deed Deed, uint Need, uint Rockets, string Words)> ways)
    {
        var (redeemed, rockets) = (TallyOf(player).Redeemed, 0u);
        foreach (var way in ways)
        {
            var times = Progress(player, way.Deed) / way.Need;
            redeemed[way.Deed] = redeemed.GetValueOrDefault(way.Deed) + (times * way.Need);
            rockets += times * way.Rockets;
        }

        return rockets;
    }

    private void Gather(Player player, uint rockets, CSBootyAwardList rewards)
    {
        TallyOf(player).Gathered += rockets;
        player.Reward(rewards, Prize.Goods(Rocket, rockets));
        PushState(player);
        foreach (var other in GetOthersInSeason(player))
            PushState(other);
    }

    private static void PushState(Player player)
    {
        var tally = TallyOf(player);
        var ofAll = GatheredByAll(player);
        player.Push<CSNotifyPlayerGetYanHuaItemCnt>(push => (push.PlayerGetItemCnt, push.SvrTotalItemCnt) = ((int)tally.Gathered, ofAll));
        player.Push<CSNotifyPlayerStageBootyRecord>(push => push.StageList.AddRange(tally.Stages));
        player.Push<CSYanHuaActOptionalBootyNotify>(push =>
            push.YanHuaActOptionalBootyList.Add(new() { CellID = 1, OptionalBootyID = tally.Chosen }));
        PushProgress(player);
    }

    private static void PushProgress(Player player) => player.Push<CSNotifyGetYanHuaItemCondition>(push =>
    {
        foreach (var way in s_ways)
            push.YanHuaGetItemList.Add(new() { GetItemType = (uint)way.Deed, RecordCnt = Progress(player, way.Deed) });
    });

    private sealed class EggFestivalTally
    {
        /// <summary>Rockets earned and bought, and number of the prize chosen for the big egg.</summary>
        public uint Gathered, Chosen = 1;

        /// <summary>The highest total of all heroes so far.</summary>
        public uint MostOfAll;
        /// <summary>Numbers of the stages whose reward was taken.</summary>
        public HashSet<uint> Stages = [];

        /// <summary>How much of each deed has been exchanged for rockets.</summary>
        public Dictionary<Deed, uint> Redeemed = [];
    }
}
