using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Lottery;

public class DrawTests : SessionTest
{
    private static uint Diamonds => Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_DIAMOND);

    [Fact]
    public void The_wheel_is_free_once_gives_its_grand_prize_in_time_and_each_box_once()
    {
        Enter();
        var (wheel, kind) = (LuckWheelDataMgr.Instance, TurnTableType.TURN_TABLE_TYPE_LUCKY);
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 2000));
        Settle();
        var before = Diamonds;
        Do(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 1));
        Assert.True(Diamonds >= before && !wheel.IsFreeTurnWheel() && !wheel.CheckBoxCanGet());
        for (var i = 0; i < 6; i++) Do(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 10));
        var turns = wheel.GetCurTurnTableTurnData(kind);
        Assert.Equal((61u, 1, true), (turns.TotalTurnCnt, turns.IsHitFinalReward, wheel.CheckBoxCanGet()));
        before = Diamonds;
        foreach (var box in new uint[] { 60, 60, 100 }) Do(() => LuckWheelNetMgr.Instance.SendTableBoxAwardReq(kind, box));
        Assert.Equal((before + 100, true, false), (Diamonds, wheel.GetBoxIsAward(kind, 60), wheel.GetBoxIsAward(kind, 100)));
    }

    [Fact]
    public void The_patrons_wheel_turns_only_as_often_as_topping_up_has_earned()
    {
        Enter();
        var (wheel, kind) = (LuckWheelDataMgr.Instance, TurnTableType.TURN_TABLE_TYPE_CHARGE);
        OnServer(static player =>
        {
            player.Role.Base.CreateTime -= 15 * 86400;
            new LuckWheelRules().OnRoleLogin(player);
            player.CountDeed(Deed.Recharge, 16);
        });
        Settle();
        UISys.Mgr.ShowWindow<LuckWheelUI>()!.Close();
        Assert.Equal((kind, 2u), (wheel.ShownType, wheel.ChargeTurnsLeft));
        foreach (var count in new uint[] { 10, 1, 1, 1 }) Do(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, count));
        Assert.Equal((2u, false), (wheel.GetCurTurnTableTurnData(kind).TotalTurnCnt, wheel.IsFreeTurnWheel()));
    }

    [Theory]
    [InlineData(0, 0, 60)]
    [InlineData(300, 2, 380)]
    [InlineData(700, 3, 800)]
    [InlineData(1700, 4, 300)]
    public void Topping_up_earns_turns_by_tiers_and_then_by_units(uint paid, uint turns, uint lack)
    {
        var (wheel, cfg) = (LuckWheelDataMgr.Instance, new CSGetNotifyChargeTurnTableCfg { StartCircleBuyDiamondVal = 1000, CircleUnit = 500 });
        foreach (var need in new uint[] { 60, 300, 680 }) cfg.ChargeTurnTableCfgList[cfg.CfgCnt++] = new() { BuyDiamondVal = need, TurnCnt = cfg.CfgCnt };
        wheel.HandChargeTurnTableCfg(cfg);
        wheel.HandTurnTableBuyDiamond(new() { ActBuyDiamond = paid });
        Assert.Equal((turns, lack), (wheel.GetCurChargeWheelCount(), wheel.NeedBuyDiamondVal()));
    }

    [Theory]
    [InlineData(3, 3, "210")]
    [InlineData(3, 10, "2109876543")]
    [InlineData(0, 4, "")]
    public void The_ring_of_winners_is_read_backwards(uint next, uint count, string order)
    {
        var ring = new CSNotifyGlobalXianJunActData { Idx = next, GlobalDataCnt = count };
        for (var i = 0; i < count; i++) ring.GlobalDataList[i].Name = $"{i}";
        XianJunBaoKuDataMgr.Instance.UpdateRecord(ring);
        Assert.Equal(order, string.Concat(XianJunBaoKuDataMgr.Instance.Records.Select(static record => record.Name)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_show_that_is_cut_short_still_tells_what_was_won_and_lets_the_player_go_on(bool isCovered)
    {
        Enter();
        var window = UISys.Mgr.ShowWindow<LuckWheelUI>()!;
        LuckWheelNetMgr.Instance.SendTurntableTurnReq(TurnTableType.TURN_TABLE_TYPE_LUCKY, 1);
        Until(static () => !LuckWheelDataMgr.Instance.IsFreeTurnWheel(), "the turn");
        Assert.Null(UISys.Mgr.GetWindow<GetRewardUI>());
        if (isCovered) UISys.Mgr.ShowWindow<ShopUI>();
        else window.Close();
        Until(static () => UISys.Mgr.GetWindow<GetRewardUI>() is not null, "the rewards");
        if (!isCovered) return;
        UISys.Mgr.CloseWindow<ShopUI>();
        window.Dismiss();
        Assert.False(window.IsCreated, "A draw is still waiting for its show.");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Fireworks_that_hit_no_egg_list_their_rewards_only_when_shows_are_skipped(bool isSkipping)
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_YANHUA);
        FireworksDataMgr.Instance.IsJumpAni = isSkipping;
        UISys.Mgr.ShowWindow<FireworksUI>();
        var result = new CSYanHuaActChouJiangRes();
        result.BootyList.AddPrizes(Prize.Goods(DrawGoods.GoldenKey));
        GameEvent.Get<IFireworksUI>().ChouJiangSuccess(result);
        Settle();
        Assert.Equal(isSkipping, UISys.Mgr.GetWindow<GetRewardUI>() is not null);
    }

    [Fact]
    public void Stages_of_the_fireworks_need_the_town_and_the_player()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_YANHUA);
        var festival = FireworksDataMgr.Instance;
        (uint OfAll, uint Own, FireworksRewardState Fourth, int Last, int Shown)[] cases =
        [
            (199, 99, FireworksRewardState.NotReached, 1, 1), (300, 0, FireworksRewardState.NotReached, 2, 2), (300, 20, FireworksRewardState.NotGet, 2, 1),
        ];
        foreach (var (ofAll, own, fourth, last, shown) in cases)
        {
            festival.UpdateItemCnt(ofAll, own);
            Assert.Equal((fourth, last, shown), (festival.GetStageRewardState(4), festival.GetNowMaxGroup(), festival.GetNowShowGroup()));
        }
    }

    [Fact]
    public void The_river_costs_more_each_time_and_gives_all_big_prizes_within_its_promise()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_QU_SHUI);
        var river = QuShuiLiuShangDataMgr.Instance;
        for (var i = 0; i < 3; i++) Do(QuShuiLiuShangNetMgr.Instance.QuShuiDrawPrizeReq);
        Assert.Equal((0, 3, false), (river.PlayerHaveItemCnt, river.GetNextExpendItemCount(), river.IsCanDraw()));
        OnServer(static player => player.CountDeed(Deed.Recharge, 600));
        for (var i = 2; i < river.Cfg!.MaxBootyItemCnt; i++) Do(QuShuiLiuShangNetMgr.Instance.QuShuiDrawPrizeReq);
        Assert.True(river.IsGetAllBigCell() && !river.IsCanDraw());
    }

    [Fact]
    public void Time_in_the_game_earns_each_stick_once()
    {
        Enter();
        var (shrine, net) = (ZaiXianQiQianDataMgr.Instance, ZaiXianQiQianNetMgr.Instance);
        OnServer(static player => player.Role.GetToday<FortuneSticks>().Seconds = 400);
        foreach (var gear in new[] { 0, 0, 1 }) Do(() => net.PrayDrawTimesReq(shrine.OnlineRewards[gear].Times));
        Assert.Equal((2, true, false), (shrine.PrayPlayerData!.PrayTimes, shrine.IsTaken(shrine.OnlineRewards[0]), shrine.IsReached(shrine.OnlineRewards[1])));
        for (var i = 0; i < 3; i++) Do(net.PrayReq);
        Assert.Equal((2, false), (shrine.Levels.SelectMany(shrine.PrizesOf).Count(static prize => prize.IsGet == 1), shrine.IsShowMainLevelRedPoint()));
    }

    [Fact]
    public void A_stick_that_time_alone_has_earned_is_announced_once()
    {
        Enter();
        var told = 0;
        GameEvent.AddListener(IZaiXianQiQianUI_Event.UpdateZaiXianQiFuPlayerData, () => told++);
        TimeUtil.ServerTime += ZaiXianQiQianDataMgr.Instance.OnlineRewards[0].OnlineTimeSeconds;
        ZaiXianQiQianDataMgr.Instance.OnUpdate();
        ZaiXianQiQianDataMgr.Instance.OnUpdate();
        Assert.Equal(1, told);
    }

    [Fact]
    public void The_island_calls_once_a_day_unless_another_draw_was_looked_at_last()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        Settle();
        var island = WelfareDataMgr.Instance;
        island.MarkIslandGiftSeen();
        Assert.False(island.CheckCanOperateIslandGift());
        Pass(ServerClock.DaySeconds);
        Assert.True(island.CheckCanOperateIslandGift());
        UISys.Mgr.ShowWindow<XianJunBaoKuUI>()!.Close();
        Assert.False(island.CheckCanOperateIslandGift());
    }

    [Fact]
    public void On_its_last_evening_a_draw_only_opens_its_boxes()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_XIANJUN_ACT);
        var (treasury, net) = (XianJunBaoKuDataMgr.Instance, XianJunBaoKuNetMgr.Instance);
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 2000));
        Do(() => net.ReqXianJunActTurn(10));
        Pass((long)treasury.State.NextWeekTime - Server.Clock.Now - 3600);
        Do(() => net.ReqXianJunActTurn(10));
        Do(() => net.ReqGetXianJunActBoxAward(10));
        Assert.Equal((10u, true), (treasury.State.TotalTurnCnt, treasury.CheckCumuAwardIsTake(10)));
        Assert.False(treasury.IsRed, "a free draw that can't be made");
    }

    [Fact]
    public void The_tree_keeps_its_stake_when_the_next_is_told_before_the_reply()
    {
        Enter();
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 500));
        var tree = UISys.Mgr.ShowWindow<ZhaoCaiUI>()!.transform;
        var price = tree.FindDeep("m_tfButtons")!.Children.Last();
        price.FindDeep("m_btnDraw")!.Get<Engine.Button>()!.Clicked.Raise();
        ZhaoCaiActDataMgr.Instance.HandleZhaoCaiData(new() { DangWeiFinished = 1, MoneyType = (uint)CurrencyType.CURRENCY_DIAMOND, MoneyCnt = 100 });
        var cost = price.FindDeep("m_textCost")!.Get<ZorText>()!;
        Assert.Equal("50", cost.Text);
        Until(() => cost.Text == "100", "the next stake", faster: 10);
    }

    private void Do(Action request)
    {
        request();
        Settle();
    }
}
