/*
 * Plays seasonal activities through the client's managers and checks rewards, limits, offers and
 * clean-up. The session tests enter, grow the player and move to the season of their activity,
 * then send requests and wait with Settle or Until before they read the result. The clock is part
 * of the setup: a new day or the end of a season is what triggers many of the checked effects. Two
 * tests, on scratch card pushes and on the red dot, use no session and hand messages straight to a
 * data manager.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Festivals;

public class FestivalTests : SessionTest
{
    [Fact]
    public void A_wish_is_rewarded_once_on_the_next_day()
    {
        const uint day = 24 * 3600, dumpling = 36021;
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_XINCHUN_WISH);
        OnServer(static player => player.GrowTo(20));
        SpringActivityNetMgr.Instance.SpringWishChangeReq([1, 2, 3, 4], 1);
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        // The claim sent on the day of the wish has no effect: the four wishes remain and no
        // dumpling has come.
        Assert.Equal((4, 0u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));

        // Time moves on only after Settle, so the first claim is still handled on the day of the
        // wish.
        AdvanceTime(day);
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        // Two claims were sent, but 2 dumplings are the reward of one. A second payout would raise
        // the number.
        Assert.Equal((0, 2u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));
    }

    [Fact]
    public void Purchase_limits_reset_with_each_New_Year_event()
    {
        const uint pack = 36005, voucher = 1003, price = 6, limit = 3, held = 100;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(20);
            player.Give(voucher, held);
        });
        for (var year = 1u; year <= 2; year++)
        {
            AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT);
            // The loop includes the limit itself, so it sends four requests for three allowed
            // purchases. The fourth must cost nothing.
            for (var i = 0; i <= limit; i++)
                ShopNetMsgMgr.Instance.ChargeCheckReq(pack);

            Settle();
            // Three packs at 6 leave 82 of the 100 vouchers in the first year and 64 in the
            // second. BuyNum is 3 both times, which shows that it began again from 0.
            Assert.Equal((held - (year * limit * price), (int)limit), (ActorHelper.GetItemNum(voucher), ShopDataMgr.Instance.GetChargeDataEntry(pack)?.BuyNum));
            // This leaves the current season, so that the next pass finds the following one.
            AdvanceTime(Season.Days * ServerClock.DaySeconds);
        }
    }

    [Fact]
    public void A_pack_that_cannot_be_afforded_opens_the_currency_offer()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_XIANJIE_ACT);
        ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationBuyGiftReq(99);
        Until(static () => UISys.Mgr.GetWindow<QuickBuyUI>() is not null, "the offer");
    }

    [Fact]
    public void Yesterdays_free_reward_asks_before_it_costs_something_after_midnight()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_XIANJIE_ACT);
        // The activity opened one day ago while the data still says Day 1, as when midnight passes
        // with no new push from the server.
        var (start, asked) = ((uint)(TimeUtil.GetServerSeconds() - TimeUtil.DaySeconds), 0u);
        ImmortalCelebrationDataMgr.Instance.UpdateImmortalCelebrationSignData(new() { Day = 1, ActOpenTime = start, ActEndTime = int.MaxValue });
        GameEvent.AddListener<uint>(IImmortalCelebrationUI_Event.ShowSignRetroActiveUI, day => asked = day);
        UISys.Mgr.ShowWindow<ImmortalCelebrationMainUI>()!.transform.FindDeep("m_tfDays")!.Children[0].Get<Engine.Button>()!.Clicked.Raise();
        // The click raises the event at once, so there is no wait. The 0 set at the start would
        // show that nobody asked.
        Assert.Equal(1u, asked);
    }

    [Fact]
    public void A_scratch_card_push_updates_only_the_rewards_it_contains()
    {
        var data = QYSHDataMgr.Instance;
        data.UpdateQYSHScratchTicketData(new() { UseAwardData = [new() { Cnt = 3, IsGetAward = 1 }, new() { Cnt = 10, IsGetAward = 1 }] });
        data.UpdateQYSHScratchTicketData(new() { UseAwardData = [new() { Cnt = 10 }] });
        // The second push holds just the entry for 10, with IsGetAward left at 0. That entry
        // changes to not received, while the one for 3 keeps its earlier state.
        Assert.Equal((true, false), (data.ScratchCardUseAwardEntryIsGet(3), data.ScratchCardUseAwardEntryIsGet(10)));
    }

    [Fact]
    public void Scratching_all_cards_also_opens_those_begun_singly()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        OnServer(static player => player.Give(QYSHRules.Ticket, 3));
        Settle();
        var window = UISys.Mgr.ShowWindow<QYSHMainUI>()!;
        window.SwichPage((int)QYSHTab.GuaGuaLe);
        // Two of the three cards are begun one by one, each with a request of its own. Their
        // rewards are not collected before the button is pressed.
        foreach (var slot in new uint[] { 0, 1 })
            QYSHNetMgr.Instance.UseScratchCardReq([slot], isOneKey: false);

        Settle();
        window.transform.FindDeep("m_btnOneKey")!.Get<Engine.Button>()!.Clicked.Raise();
        // Three rewards come one after another, one for each ticket. CurrAward holds those still
        // waiting, so it counts 2, 1, 0, and closing the window brings up the next.
        for (var left = 2; left >= 0; left--)
        {
            Until(static () => UISys.Mgr.GetWindow<GetRewardUI>() is not null, "the next card's reward");
            Assert.Equal(left, QYSHDataMgr.Instance.CurrAward.Count);
            UISys.Mgr.CloseWindow<GetRewardUI>();
        }
    }

    [Fact]
    public void The_red_dot_for_notes_spent_day_after_day_goes_with_the_claim()
    {
        var data = HolidayActDataMgr.Instance;
        // Day 1 asks for 60 and the record shows 60 spent, so a reward is due while the award list
        // is empty. An award record with the same day and amount settles it.
        data.UpdataLianXuChargeCfg(new() { LianXuChargeCfgList = [new() { Diamond = 60, DayIdx = 1 }] });
        data.UpdataLianXuChargeData(new() { DailyChargeRecordList = [new() { Day = 1, Diamond = 60 }] });
        data.UpdataLianXuChargeAwardData(new());
        Assert.True(data.CheckLianXuRedNode());
        data.UpdataLianXuChargeAwardData(new() { DailyChargeAwardRecordList = [new() { Day = 1, Diamond = 60 }] });
        Assert.False(data.CheckLianXuRedNode());
    }

    [Fact]
    public void Leftover_tokens_are_exchanged_at_the_end()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI);
        var piece = Prize.RandomEquipment();
        OnServer(player =>
        {
            player.GrowTo(20);
            player.Give(HolidayRules.Hare, 2);
            // Hares lie both in the bag and in an unopened letter, so the exchange has to reach
            // the two places.
            player.Mail("", "", Prize.Gold(200), Prize.Goods(HolidayRules.Hare, 2), piece, piece);
        });
        Settle();
        AdvanceTime(Season.Days * ServerClock.DaySeconds);
        Assert.Equal(0u, ActorHelper.GetItemNum(HolidayRules.Hare));
        // The hares are gone from the letter and its gold has grown from 200 to 1200 in a single
        // prize. The two equal pieces stay separate, and the order counts for SequenceEqual.
        OnServer(player => Assert.Contains(
            player.Role.Get<Mailbox>().Letters, letter => letter.Prizes().SequenceEqual([Prize.Gold(1200), piece, piece])));
    }

    [Fact]
    public void Weekend_buyers_are_loaded_in_pages_and_the_pack_ends_with_the_result()
    {
        Enter();
        OnServer(static player => player.GrowTo(20));
        AdvanceToSeasonOf(ZMLBDataMgr.Gift);
        var data = ZMLBDataMgr.Instance;
        // Both pairs are computed before the loop starts, so they use the TotalNum known by then.
        // The list is read from its end: the first request makes 11 buyers known, and the second,
        // ten positions lower, brings the rest.
        foreach (var (position, known) in new[] { (data.TotalNum, 11), (data.TotalNum - 10, data.TotalNum) })
        {
            ZMLBNetMgr.Instance.WeekendGiftBuyInfoListReq(position);
            Settle();
            Assert.Equal(known, data.BuyInfoList.Count);
        }

        // The client's time is set directly and nothing is settled afterwards, so Schedule has to
        // follow from the time at which it is read.
        TimeUtil.ServerTime += Season.Days * ServerClock.DaySeconds;
        Assert.Null(data.Schedule);
    }
}
