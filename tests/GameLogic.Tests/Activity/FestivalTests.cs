/*
 * Plays seasonal activities against the practice server and checks what the client then knows.
 * Most tests enter a session, wait for the season of an activity, prepare the player with OnServer
 * and send requests through the net managers. Settle has to come between a request and a look at
 * the data managers, because the answers arrive later. Pass moves time on to the next day or past
 * the season.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Activity;

public class FestivalTests : SessionTest
{
    [Fact]
    public void A_wish_comes_true_on_the_next_day_and_once()
    {
        const uint day = 24 * 3600, dumpling = 36021;
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_XINCHUN_WISH);
        OnServer(static player => player.GrowTo(20));
        SpringActivityNetMgr.Instance.SpringWishChangeReq([1, 2, 3, 4], 1);
        // Asked on the day of the wish, this must give nothing: the four wishes remain and there
        // are no dumplings.
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        Assert.Equal((4, 0u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));

        Pass(day);
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        // The second request comes before the first is settled. The two dumplings are one reward,
        // so the repetition adds nothing.
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        Assert.Equal((0, 2u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));
    }

    [Fact]
    public void Each_New_Year_brings_its_packs_anew()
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
            AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT);
            // Sends four requests for a limit of three; the last must be neither paid for nor
            // counted.
            for (var i = 0; i <= limit; i++) ShopNetMsgMgr.Instance.ChargeCheckReq(pack);
            Settle();
            // A year costs 3 * 6 = 18 vouchers, so 82 and then 64 are left. The number bought is 3
            // both times, as it starts again with the new season.
            Assert.Equal((held - (year * limit * price), (int)limit), (ActorHelper.GetItemNum(voucher), ShopDataMgr.Instance.GetChargeDataEntry(pack)?.BuyNum));
            // Lets the whole season go by, so that the next round waits for a new one instead of
            // finding this one still open.
            Pass(Season.Days * ServerClock.DaySeconds);
        }
    }

    [Fact]
    public void A_refused_pack_of_the_immortals_offers_jade()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_XIANJIE_ACT);
        // The player was given nothing to pay with, so the request is refused and the client
        // answers with its quick purchase window.
        ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationBuyGiftReq(99);
        Until(static () => UISys.Mgr.GetWindow<QuickBuyUI>() is not null, "the offer");
    }

    [Fact]
    public void A_mark_of_the_scratch_cards_stays_until_a_push_names_it()
    {
        var data = QYSHDataMgr.Instance;
        data.UpdateQYSHScratchTicketData(new() { UseAwardCnt = 2, UseAwardData = [new() { Cnt = 3, IsGetAward = 1 }, new() { Cnt = 10, IsGetAward = 1 }] });
        // Names just the entry for 10, now without its mark. Entries are merged by Cnt, so 3 keeps
        // its mark although this update leaves it out.
        data.UpdateQYSHScratchTicketData(new() { UseAwardCnt = 1, UseAwardData = [new() { Cnt = 10 }] });
        Assert.Equal((true, false), (data.ScratchCardUseAwardEntryIsGet(3), data.ScratchCardUseAwardEntryIsGet(10)));
    }

    [Fact]
    public void Scratch_cards_that_are_drawn_singly_tell_their_rewards_one_after_the_other()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        OnServer(static player => player.Give(QYSHRules.Ticket, 3));
        Settle();
        var window = UISys.Mgr.ShowWindow<QYSHMainUI>()!;
        window.SwichPage((int)QYSHTab.GuaGuaLe);
        // Sends one request per card instead of one for both, so that two separate rewards arrive.
        foreach (var slot in new uint[] { 0, 1 }) QYSHNetMgr.Instance.UseScratchCardReq([slot], isOneKey: false);
        Settle();
        // Hiding the covers makes the cards count as scratched when the event below has the window
        // check them.
        foreach (var cover in window.gameObject.GetAllInChildren<Engine.RawImage>(true)) cover.SceneObject.SetActive(false);
        GameEvent.Get<IQYSHUI>().OnQYSHGuaGuaLeCheckCurrIsAwardShow();
        // The reward on display is already taken off CurrAward, so one is left during the first
        // and none during the second. Closing the window brings up the next.
        for (var left = 1; left >= 0; left--)
        {
            Until(static () => UISys.Mgr.GetWindow<GetRewardUI>() is not null, "the next card's reward");
            Assert.Equal(left, QYSHDataMgr.Instance.CurrAward.Count);
            UISys.Mgr.CloseWindow<GetRewardUI>();
        }
    }

    [Fact]
    public void A_day_of_topping_up_lights_the_holiday_until_it_is_rewarded_and_tokens_end_as_gold()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_FEST_LIANXU_CHARGE);
        var data = HolidayActDataMgr.Instance;
        OnServer(static player =>
        {
            player.GrowTo(20);
            player.CountDeed(Deed.Recharge, 6);
            player.Give(HolidayRules.Hare, 2);
        });
        Settle();
        Assert.False(data.CheckLianXuRedNode());
        // Empty award data names no day as rewarded, so the day's topping up now lights the mark,
        // which was off with the server's own data.
        data.UpdataLianXuChargeAwardData(new());
        Assert.True(data.CheckLianXuRedNode());

        Pass(Season.Days * ServerClock.DaySeconds);
        // The two tokens given above are gone once the season is over.
        Assert.Equal(0u, ActorHelper.GetItemNum(HolidayRules.Hare));
    }

    [Fact]
    public void The_weekends_buyers_come_in_pages_and_its_pack_is_over_after_the_result()
    {
        Enter();
        AwaitSeasonOf(ZMLBDataMgr.Gift);
        var data = ZMLBDataMgr.Instance;
        // Pages run downwards from a position. The first covers TotalNum to TotalNum - 10, which
        // is 11 buyers, and the second starts at the last of these, which must not be counted
        // twice. Both positions are worked out before the first request, so the total has to be
        // known by then.
        foreach (var (position, known) in new[] { (data.TotalNum, 11), (data.TotalNum - 10, data.TotalNum) })
        {
            ZMLBNetMgr.Instance.WeekendGiftBuyInfoListReq(position);
            Settle();
            Assert.Equal(known, data.BuyInfoList.Count);
        }

        // Sets the time directly instead of calling Pass, and nothing settles after it: the
        // schedule must end by the clock alone.
        TimeUtil.ServerTime += Season.Days * ServerClock.DaySeconds;
        Assert.Null(data.Schedule);
    }
}
