/*
 * Tests the draw events: wheels, fireworks, pagoda, river, fortune sticks, island and money tree.
 * Most tests enter a session, move to the event's season if it has one, give the player means on
 * the server and send requests through the event's net manager. The data managers then show what
 * was granted, so each request is settled before the next decision. A few tests hand messages or
 * events directly to the client to check a calculation or an animation.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Lottery;

public class DrawTests : SessionTest
{
    /// <summary>
    /// Reads the client's copy of the balance, so it is current only after the last request has
    /// been settled.
    /// </summary>
    private static uint Diamonds => Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_DIAMOND);

    [Fact]
    public void The_wheel_has_a_free_turn_a_guaranteed_grand_prize_and_boxes_claimed_once()
    {
        Enter();
        var (wheel, kind) = (LuckWheelDataMgr.Instance, TurnTableType.TURN_TABLE_TYPE_LUCKY);
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 2000));
        Settle();
        var before = Diamonds;
        SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 1));
        // The turn may itself win diamonds, so the balance is compared with >=; a paid turn could
        // lower it.
        Assert.True(Diamonds >= before && !wheel.IsFreeTurnWheel() && !wheel.CheckBoxCanGet());
        for (var i = 0; i < 6; i++)
            SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 10));

        var turns = wheel.GetCurTurnTableTurnData(kind);
        // One free turn and six times ten make 61, enough for the box at 60 but not for the one at
        // 100.
        Assert.Equal((61u, 1, true), (turns.TotalTurnCnt, turns.IsHitFinalReward, wheel.CheckBoxCanGet()));
        before = Diamonds;
        // The second request for 60 and the one for 100 must pay nothing, so the balance rises by
        // a single box of 100 diamonds.
        foreach (var box in new uint[] { 60, 60, 100 })
            SendAndSettle(() => LuckWheelNetMgr.Instance.SendTableBoxAwardReq(kind, box));

        Assert.Equal((before + 100, true, false), (Diamonds, wheel.GetBoxIsAward(kind, 60), wheel.GetBoxIsAward(kind, 100)));
    }

    [Fact]
    public void The_next_free_turn_comes_at_midnight()
    {
        Enter();
        var (wheel, kind, left) = (LuckWheelDataMgr.Instance, TurnTableType.TURN_TABLE_TYPE_LUCKY, 0L);
        SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 1));
        // Takes the seconds to the next midnight from the server's calendar. One minute before it
        // the turn is still used up, and the last 60 seconds bring it back.
        OnServer(_ => left = Season.StartOf(Season.Today.AddDays(1)) - GameServer.Now);
        AdvanceTime(left - 60);
        Assert.False(wheel.IsFreeTurnWheel());
        AdvanceTime(60);
        var before = Diamonds;
        SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 1));
        Assert.Equal((2u, false, true), (wheel.GetCurTurnTableTurnData(kind).TotalTurnCnt, wheel.IsFreeTurnWheel(), Diamonds >= before));
    }

    /// <summary>A hero earns some sixty notes a week.</summary>
    [Fact]
    public void The_patrons_wheel_turns_only_as_often_as_earned_and_keeps_its_promises_for_a_fortnights_notes()
    {
        const int notes = 16, fortnight = 130;
        Enter();
        var (wheel, kind) = (LuckWheelDataMgr.Instance, TurnTableType.TURN_TABLE_TYPE_CHARGE);
        OnServer(static player =>
        {
            // Makes the hero 15 days old and repeats the login step by hand, so that the wheel's
            // rules see the new age before any notes are counted.
            player.Role.Base.CreateTime -= 15 * 86400;
            new LuckWheelRules().OnRoleLogin(player);
            player.CountDeed(Deed.Recharge, notes);
        });
        Settle();
        // Opening the window once has to select this wheel, which the check of ShownType relies
        // on.
        UISys.Mgr.ShowWindow<LuckWheelUI>()!.Close();
        Assert.Equal((kind, 2u), (wheel.ShownType, wheel.ChargeTurnsLeft));
        // Two turns are earned by 16 notes. The request for ten is refused as a whole and does not
        // use them up; of the three single ones, two succeed.
        foreach (var count in new uint[] { 10, 1, 1, 1 })
            SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, count));

        Assert.Equal((2u, false), (wheel.GetCurTurnTableTurnData(kind).TotalTurnCnt, wheel.IsFreeTurnWheel()));
        // Adds 114 notes to the 16, which makes the 130 of a fortnight.
        OnServer(static player => player.CountDeed(Deed.Recharge, fortnight - notes));
        Settle();
        while (wheel.ChargeTurnsLeft > 0)
            SendAndSettle(() => LuckWheelNetMgr.Instance.SendTurntableTurnReq(kind, 1));

        var turns = wheel.GetCurTurnTableTurnData(kind);
        Assert.Equal(1, turns.IsHitFinalReward);
        Assert.All(wheel.GetCurBoxBootyCfgList(kind), box => Assert.True(box.NeedTurnCnt <= turns.TotalTurnCnt));
    }

    /// <summary>
    /// The tiers lie at 60, 300 and 680, and the first fixed step is complete at 1000 + 500 = 1500.
    /// So 700 paid lacks 800, and 1700 has 4 turns and lacks 300 to 2000.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 60)]
    [InlineData(300, 2, 380)]
    [InlineData(700, 3, 800)]
    [InlineData(1700, 4, 300)]
    public void Wheel_turns_for_top_ups_are_earned_by_tiers_and_then_by_fixed_amounts(uint paid, uint turns, uint lack)
    {
        var (wheel, cfg) = (LuckWheelDataMgr.Instance, new CSGetNotifyChargeTurnTableCfg { StartCircleBuyDiamondVal = 1000, CircleUnit = 500 });
        foreach (var need in new uint[] { 60, 300, 680 })
            cfg.ChargeTurnTableCfgList.Add(new() { BuyDiamondVal = need, TurnCnt = cfg.CfgCnt + 1 });

        wheel.HandChargeTurnTableCfg(cfg);
        wheel.HandTurnTableBuyDiamond(new() { ActBuyDiamond = paid });
        Assert.Equal((turns, lack), (wheel.GetCurChargeWheelCount(), wheel.NeedBuyDiamondVal()));
    }

    /// <summary>
    /// The index names the place written next, so the newest record lies just before it. With 3 of
    /// 10, the list runs 2, 1, 0 and continues at 9 down to 3. An index of 0 with four records, or
    /// one beyond the records, lists nothing.
    /// </summary>
    [Theory]
    [InlineData(3, 3, "210")]
    [InlineData(3, 10, "2109876543")]
    [InlineData(0, 4, "")]
    [InlineData(5, 3, "")]
    public void The_ring_buffer_of_winners_is_listed_newest_first(uint next, uint count, string order)
    {
        var ring = new CSNotifyGlobalXianJunActData { Idx = next };
        for (var i = 0; i < count; i++)
            ring.GlobalDataList.Add(new() { Name = $"{i}" });

        XianJunBaoKuDataMgr.Instance.UpdateRecord(ring);
        Assert.Equal(order, string.Concat(XianJunBaoKuDataMgr.Instance.Records.Select(static record => record.Name)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_interrupted_draw_animation_still_shows_the_rewards(bool isCovered)
    {
        Enter();
        var window = UISys.Mgr.ShowWindow<LuckWheelUI>()!;
        LuckWheelNetMgr.Instance.SendTurntableTurnReq(TurnTableType.TURN_TABLE_TYPE_LUCKY, 1);
        Until(static () => !LuckWheelDataMgr.Instance.IsFreeTurnWheel(), "the turn");
        // The result has arrived, but the rewards are held back until the animation ends. Covering
        // or closing the window now must release them.
        Assert.Null(UISys.Mgr.GetWindow<GetRewardUI>());
        if (isCovered)
            UISys.Mgr.ShowWindow<ShopUI>();
        else
            window.Close();

        Until(static () => UISys.Mgr.GetWindow<GetRewardUI>() is not null, "the rewards");
        if (!isCovered)
            return;

        UISys.Mgr.CloseWindow<ShopUI>();
        window.Dismiss();
        // A draw still waiting for its show would keep the dismissed window alive.
        Assert.False(window.IsCreated, "A draw is still waiting for its show.");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Fireworks_without_a_hit_list_rewards_only_when_animations_are_skipped(bool isSkipping)
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_YANHUA);
        FireworksDataMgr.Instance.IsJumpAni = isSkipping;
        UISys.Mgr.ShowWindow<FireworksUI>();
        // The result lists rewards but no hits, so the animation has nothing to aim at. It is
        // raised as an event, without a real draw.
        var result = new CSYanHuaActChouJiangRes();
        result.BootyList.AddPrizes(Prize.Goods(DrawGoods.GoldenKey));
        GameEvent.Get<IFireworksUI>().ChouJiangSuccess(result);
        Settle();
        Assert.Equal(isSkipping, UISys.Mgr.GetWindow<GetRewardUI>() is not null);
    }

    [Fact]
    public void Firework_stages_need_contributions_of_all_players_and_of_the_player()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_YANHUA);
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
    public void The_pagoda_remembers_which_prize_was_chosen_for_the_top_when_it_was_won()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_PEAK_ACT);
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 100000));
        var (pagoda, net) = (YongPanDataMgr.Instance, YongPanNetMgr.Instance);
        SendAndSettle(() => net.PeakActSetOptionalBootyReq(pagoda.TopSlot!, 2));
        // Draws until a round is complete, which means that the top prize has been won. The
        // diamonds given above must last that long.
        while (pagoda.YongPanData!.Rounds == 0)
            SendAndSettle(() => net.PeakActDrawReq(1, static _ => { }));

        SendAndSettle(() => net.PeakActSetOptionalBootyReq(pagoda.TopSlot!, 3));
        // Choices count from 1, so the choice 2 made before the win is index 1 in the list. The
        // later choice 3 must not change the recorded prize.
        var won = pagoda.GetRewardIDByOrderID(pagoda.YongPanData.RecordList[0])!.OptionalBootyCfgList[0];
        Assert.Equal(pagoda.TopSlot!.OptionalBootyCfgList[1].BootyAwardList.FirstAward()!.AwardItemID, won.BootyAwardList.FirstAward()!.AwardItemID);
    }

    [Fact]
    public void River_draws_get_more_expensive_and_include_all_big_prizes()
    {
        const int notesOfThreeWeeks = 180;
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_QU_SHUI);
        var river = QuShuiLiuShangDataMgr.Instance;
        // The third request comes too early: no items are left and the next draw costs 3. Two
        // draws have succeeded, which is why the loop below starts at 2.
        for (var i = 0; i < 3; i++)
            SendAndSettle(QuShuiLiuShangNetMgr.Instance.QuShuiDrawPrizeReq);

        Assert.Equal((0, 3, false), (river.PlayerHaveItemCnt, river.GetNextExpendItemCount(), river.IsCanDraw()));
        OnServer(static player => player.CountDeed(Deed.Recharge, notesOfThreeWeeks));
        for (var i = 2; i < river.Cfg!.MaxBootyItemCnt; i++)
            SendAndSettle(QuShuiLiuShangNetMgr.Instance.QuShuiDrawPrizeReq);

        Assert.True(river.IsGetAllBigCell() && !river.IsCanDraw());
    }

    [Fact]
    public void Online_time_earns_each_fortune_stick_once()
    {
        Enter();
        var (shrine, net) = (ZaiXianQiQianDataMgr.Instance, ZaiXianQiQianNetMgr.Instance);
        OnServer(static player => player.Role.GetToday<FortuneSticks>().Seconds = 1000);
        // The first stick is asked for twice and must count once; 1000 seconds do not reach the
        // second one.
        foreach (var gear in new[] { 0, 0, 1 })
            SendAndSettle(() => net.PrayDrawTimesReq(shrine.OnlineRewards[gear].Times));

        Assert.Equal((2, true, false), (shrine.PrayPlayerData!.PrayTimes, shrine.IsTaken(shrine.OnlineRewards[0]), shrine.IsReached(shrine.OnlineRewards[1])));
        // One prayer more is sent than there are sticks, so two prizes are taken and the red dot
        // is off.
        for (var i = 0; i < 3; i++)
            SendAndSettle(net.PrayReq);

        Assert.Equal((2, false), (shrine.Levels.SelectMany(shrine.PrizesOf).Count(static prize => prize.IsGet == 1), shrine.IsShowMainLevelRedPoint()));
    }

    [Fact]
    public void A_fortune_stick_earned_by_online_time_is_announced_once()
    {
        Enter();
        var told = 0;
        GameEvent.AddListener(IZaiXianQiQianUI_Event.UpdateZaiXianQiFuPlayerData, () => told++);
        // Moves just the client's clock to the first reward. The second update finds the same
        // stick still earned and must stay silent.
        TimeUtil.ServerTime += ZaiXianQiQianDataMgr.Instance.OnlineRewards[0].OnlineTimeSeconds;
        ZaiXianQiQianDataMgr.Instance.OnUpdate();
        ZaiXianQiQianDataMgr.Instance.OnUpdate();
        Assert.Equal(1, told);
    }

    [Fact]
    public void The_islands_red_dot_shows_once_a_day_unless_another_draw_was_seen_last()
    {
        Enter();
        OnServer(static player => player.GrowTo(23));
        Settle();
        var island = WelfareDataMgr.Instance;
        island.MarkIslandGiftSeen();
        Assert.False(island.CheckCanOperateIslandGift());
        AdvanceTime(ServerClock.DaySeconds);
        Assert.True(island.CheckCanOperateIslandGift());
        // Showing another draw window clears the island's dot as well, although the island itself
        // was not opened on this day.
        UISys.Mgr.ShowWindow<XianJunBaoKuUI>()!.Close();
        Assert.False(island.CheckCanOperateIslandGift());
    }

    [Fact]
    public void In_its_last_hours_a_draw_event_only_allows_claiming_boxes()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_YANHUA);
        var (festival, net) = (FireworksDataMgr.Instance, FireworksNetMgr.Instance);
        uint end = 0;
        OnServer(player =>
        {
            player.Give(CurrencyType.CURRENCY_DIAMOND, 2000);
            end = Season.Of(player.Role).End;
        });
        SendAndSettle(() => net.YanHuaActBuyItemReq(10));
        // Stops one hour before the end of the season, whose time was read on the server above.
        AdvanceTime(end - Server.Clock.Now - 3600);
        SendAndSettle(() => net.YanHuaActChouJiangReq(10));
        SendAndSettle(() => net.YanHuaActStageAwardReq(1));
        // All 10 items are still there, so the draw was refused, while the reward of stage 1 was
        // paid.
        Assert.Equal((10u, FireworksRewardState.HasGet), (ActorHelper.GetItemNum(festival.Param.YanHuaItemID), festival.GetStageRewardState(1)));
    }

    [Fact]
    public void The_money_tree_shows_the_paid_price_until_its_animation_ends()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_ZHAOCAI);
        OnServer(static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 500));
        var tree = UISys.Mgr.ShowWindow<ZhaoCaiUI>()!.transform;
        var price = tree.FindDeep("m_tfButtons")!.Children.Last();
        price.FindDeep("m_btnDraw")!.Get<Engine.Button>()!.Clicked.Raise();
        // Delivers the result directly while the animation runs. The button must keep the 20 just
        // paid, and change to the next stake of 50 only when the animation is over.
        ZhaoCaiActDataMgr.Instance.HandleZhaoCaiData(new() { DangWeiFinished = 1, MoneyType = (uint)CurrencyType.CURRENCY_DIAMOND, MoneyCnt = 100 });
        var cost = price.FindDeep("m_textCost")!.Get<ZorText>()!;
        Assert.Equal("20", cost.Text);
        Until(() => cost.Text == "50", "the next stake", faster: 10);
    }

    /// <summary>
    /// Settling after the request lets loops and checks that follow read the new state instead of
    /// the one before it.
    /// </summary>
    private void SendAndSettle(Action request)
    {
        request();
        Settle();
    }
}
