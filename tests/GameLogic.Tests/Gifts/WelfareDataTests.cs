/*
 * Feeds handmade server messages straight into the data managers and checks what they derive from
 * them, without a session or requests. Several tests send a second message to the same manager,
 * because the rule under test is what an update keeps, replaces or clears. The last test checks a
 * calculation of the sign-in page in the same direct way.
 */
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Gifts;

public class WelfareDataTests : UI.WindowTest
{
    /// <summary>
    /// The test framework creates a new instance of the class for each case, so no case sees the
    /// messages of another.
    /// </summary>
    private readonly WelfareDataMgr m_data = new();

    /// <summary>
    /// A gift pushed during play counts as new. At login that holds just for the growth gift, and
    /// just if it is the first login of the day.
    /// </summary>
    [Theory]
    [InlineData(TargetGiftType.TARGET_GIFT_TYPE_ROLE_LEVEL, 0, 0, true)]
    [InlineData(TargetGiftType.TARGET_GIFT_TYPE_ROLE_LEVEL, 1, 1, false)]
    [InlineData(TargetGiftType.TARGET_GIFT_TYPE_GROWTH, 1, 1, true)]
    [InlineData(TargetGiftType.TARGET_GIFT_TYPE_GROWTH, 1, 0, false)]
    public void A_target_gift_opens_once_and_at_login_only_for_growth(TargetGiftType kind, byte isLogin, byte isFirstToday, bool isNew)
    {
        var gift = new CSTargetGiftEntry { Type = (uint)kind, GiftID = 7, ReachTime = 1 };
        var push = new CSNotifyTargetGiftData { IsLogIn = isLogin, IsTodayFirst = isFirstToday, TargetGiftList = [gift] };
        m_data.UpdateTargetGiftData(push);
        // Remove reads and clears the mark in one go. The same gift with the same ReachTime is
        // then pushed as if during play and must not be marked again.
        Assert.Equal(isNew, m_data.NewTargetGifts.Remove(kind));
        push.IsLogIn = 0;
        m_data.UpdateTargetGiftData(push);
        Assert.Empty(m_data.NewTargetGifts);
    }

    [Fact]
    public void Videos_are_counted_by_type_and_sub_type()
    {
        var stage = new AdPlatformDataMgr();
        stage.UpdateAdPlatConfig(new() { CfgList = [Video(12), Video(13)] });
        stage.UpdateAdPlaData(new() { WatchDataList = [new() { AdType = 13, AdSubType = 1, DailyWatchCnt = 2 }] });
        // Type 12 has no watch record and keeps its 3 videos, while type 13 has used 2 of 3.
        Assert.Equal([3, 1], stage.Videos.Select(stage.GetRemainAdCount));

        static CSAdVideoWatchAwardCfgEntry Video(int type) => new() { AdType = type, AdSubType = 1, DailyWatchNum = 3 };
    }

    /// <summary>
    /// The records hold 100, 99 and 0 for days 1 to 3, and 100 is needed. Day 2 is missed because
    /// day 3 is already open. Day 3 is missed only once IsOpenNextCharge opens day 4, and day 1 was
    /// paid in full.
    /// </summary>
    [Theory]
    [InlineData(0, 2, true, true)]
    [InlineData(0, 3, true, false)]
    [InlineData(0, 4, false, false)]
    [InlineData(1, 3, true, true)]
    [InlineData(1, 4, true, false)]
    [InlineData(1, 1, true, false)]
    public void A_day_without_enough_top_ups_counts_as_missed_once_a_later_one_is_open(byte isNextOpen, int day, bool isOpen, bool isMissed)
    {
        var days = new CSNotifyLianXuChargeActData { IsOpenNextCharge = isNextOpen };
        // The count is read before the entry is added, so the days are numbered 1, 2, 3.
        foreach (var jade in (int[])[100, 99, 0])
            days.DailyChargeRecordList.Add(new() { Day = days.DailyChargeRecordCnt + 1, Diamond = jade });

        m_data.UpdataLianXuChargeData(days);
        m_data.UpdataLianXuChargeAwardData(new());
        var row = new CSLianXuChargeActCfgEntry { DayIdx = day, Diamond = 100 };
        Assert.Equal((isOpen, isMissed), (m_data.CheckDayIsOpen(row), m_data.CheckDayIsDied(row)));
    }

    [Fact]
    public void A_partial_push_of_the_astrology_draw_changes_only_what_it_contains()
    {
        var astrology = m_data.AstrologyActData;
        astrology.UpdateActData(new()
        {
            IsTotal = 1,
            RewardedChargeList = [30],
            TaskList = [new() { TaskID = 1 }, new() { TaskID = 2 }],
        });
        // Without IsTotal the message is merged: task 1 gets its progress, task 2 stays, task 3 is
        // added, and the missing charge list leaves the old one alone. With IsTotal below, the
        // same absence empties the list.
        astrology.UpdateActData(new() { TaskList = [new() { TaskID = 1, Progress = 5 }, new() { TaskID = 3 }] });
        Assert.Equal([(1u, 5), (2, 0), (3, 0)], astrology.Tasks.Values.Select(static task => (task.TaskID, (int)task.Progress)));
        Assert.Equal([30u], astrology.RewardedRecharges);
        astrology.UpdateActData(new() { IsTotal = 1 });
        Assert.Empty(astrology.RewardedRecharges);
    }

    [Fact]
    public void The_lucky_bags_preview_sums_each_currency_over_the_reached_days()
    {
        // Three days are marked claimable, but the state says day 2. Two days therefore count: 2 ×
        // 500 gold and 2 × 10 diamonds.
        var (cfg, state) = (new CSFuDaiActCfg(), new CSFuDaiActData { Day = 2 });
        for (byte day = 1; day <= 3; day++)
        {
            cfg.CfgList.Add(new() { Day = day });
            Prizes.AddPrizes(cfg.CfgList[^1].FuDaiBooty, Prize.Gold(500), Prize.Diamond(10));
            state.ActData.Add(new() { Day = day, State = (byte)LuckyBagState.Claimable });
        }

        m_data.UpdateMergeServerActCfg(cfg);
        m_data.UpdateMergeServerData(state);
        var preview = m_data.GetUnlockFuDaiAwardList();
        Assert.Equal([1000, 20], preview.AwardItem.Select(static item => item.AwardItemCnt));
    }

    [Fact]
    public void The_islands_prizes_reset_with_its_draws()
    {
        var won = new CSNotifyIslandGiftData { TotalDrawCnt = 1, AwardList = [new() { CellID = 4 }] };
        m_data.UpdataIslandGiftData(won);
        // A later message without an award list keeps the cells won so far, whereas a draw count
        // of 0 starts over and forgets them.
        m_data.UpdataIslandGiftData(new() { TotalDrawCnt = 2 });
        Assert.True(m_data.IsIslandGiftWon(4));
        m_data.UpdataIslandGiftData(new());
        Assert.False(m_data.IsIslandGiftWon(4));
    }

    /// <summary>
    /// Between milestones the bar grows evenly: day 10 is 3 of the 7 days from 7 to 14, so it adds
    /// 3/7 of that 0.2 stretch to 0.1. Day 31 lies past the last milestone and gives a full bar.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, 0.1)]
    [InlineData(10, 0.1 + (0.2 * 3 / 7))]
    [InlineData(31, 1)]
    public void The_sign_in_bar_reaches_each_milestone_on_its_day(int signed, float fill) =>
        Assert.Equal(fill, SignInWelfarePageUI.GetBarFill(signed, [7, 14, 21, 28, 30]), 4);
}
