/*
 * Checks rules behind the main hall: the weekly reset, tips and red dots of modes, achievements
 * and idle rewards. Apart from the reset, which is pure arithmetic, the tests enter a session,
 * change the player on the server where needed, send requests as the client would, and wait before
 * they read the client's managers.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.MainHall;

public sealed class HallRulesTests : SessionTest
{
    private static AchieveInfoMgr Achievements => AchieveInfoMgr.Instance;

    /// <summary>
    /// Looked up anew on each use, because the entry that stands for the chain changes as its steps
    /// are claimed. Single also fails the test if two kill achievements were listed at once.
    /// </summary>
    private static AchieveInfo Kills =>
        Achievements.AchieveInfos(ResAchieveClassType.ACHIEVE_CLASS_LEVEL).Single(static info => info.Config.Behavior.Type == (int)Goal.KillMonster);

    private uint Gold => Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_GOLD);

    /// <summary>
    /// 21 December 2026 is a Monday. At 03:00 the reset is two hours away, at 06:00 it was an hour
    /// ago and the next is a week less an hour away; Sunday and Saturday at 05:00 give one and two
    /// days.
    /// </summary>
    [Theory]
    [InlineData("2026-12-21 03:00", 2 * 3600)]
    [InlineData("2026-12-21 06:00", (7 * 86400) - 3600)]
    [InlineData("2026-12-20 05:00", 86400)]
    [InlineData("2026-12-26 05:00", 2 * 86400)]
    public void The_weekly_reset_is_on_Monday_at_five(string now, int seconds) =>
        Assert.Equal(seconds, ModeTime.UntilWeeklyReset(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture), 1, 5 * 3600).Seconds);

    [Fact]
    public void A_modes_tip_shows_once_per_login_up_to_its_daily_limit()
    {
        Enter();
        var (modes, cfg) = (MainActivityDataMgr.Instance, new ChallengeActivityCfg { ChallengeID = 9999, PopUpNum = 3 });
        // One pair stands for one login, which the logout begins. The second call of a pair is
        // false even where the first was true.
        var calls = Enumerable.Range(0, 4).Select(_ =>
        {
            modes.OnRoleLogout();
            return (modes.CountTip(cfg), modes.CountTip(cfg));
        });
        Assert.Equal([(false, false), (true, false), (true, false), (false, false)], calls);
    }

    /// <summary>The player couldn't clear such a red dot.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(9)]
    public void Locked_modes_have_no_red_dot(int level)
    {
        Enter();
        OnServer(player => player.GrowTo(level));
        Settle();
        var closed = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList().Select(static cfg => (FuncType)cfg.ChallengeID)
            .Where(static mode => !FuncOpenMgr.Instance.CheckFuncOpen(mode)).ToList();
        // Without a closed mode the next assert would pass without testing anything.
        Assert.NotEmpty(closed);
        Assert.DoesNotContain(closed, MainActivityDataMgr.Instance.IsActRed);
    }

    [Fact]
    public void Each_achievement_of_a_chain_is_rewarded_once()
    {
        Enter();
        var (first, poor) = (Kills.Config.ID, Gold);
        AchieveNetMgr.Instance.RequestDrawnAchieveAward(first);
        Settle();
        // A claim before the goal is reached pays nothing and leaves the chain at its first step.
        Assert.Equal((poor, first), (Gold, Kills.Config.ID));

        OnServer(static player => player.CountDeed(Deed.KillMonster, 500000));
        Until(Achievements.IsQuickGetAward, "the kills to count");
        AchieveNetMgr.Instance.RequestAchieveAllAward();
        Until(() => Kills.HaveDrawn, "the whole chain to be claimed");
        var rich = Gold;
        // The first step is claimed again after the whole chain, and the gold must stay at what
        // the chain paid, 1000 in total.
        AchieveNetMgr.Instance.RequestDrawnAchieveAward(first);
        Settle();
        Assert.Equal((poor + 1000, rich, 500000u), (rich, Gold, Kills.Config.MaxProgress));
    }

    [Fact]
    public void An_achievement_of_a_locked_chapter_cannot_be_claimed()
    {
        Enter();
        var second = Achievements.AchieveInfos(ResAchieveClassType.ACHIEVE_CLASS_LEVEL)[^1];
        Assert.Equal(2, second.Config.Behavior.Param[0]);
        // The copy has progress 99 without touching the live entry, so only the locked chapter can
        // keep it from being done.
        Assert.False((second with { AchieveEntry = new CSAchieveEntry { Progress = 99 } }).IsDone);
    }

    [Fact]
    public void Idle_rewards_are_claimed_once_and_a_quick_tour_clears_the_red_dot()
    {
        Enter();
        AdvanceTime(3600);
        var tour = TourDataMgr.Instance;
        Until(() => tour.HasBooty, "what he has gathered", faster: 10);
        // Must be read before the claim, since the booty is gone afterwards. The second claim
        // below must not add to it.
        var expected = Gold + (uint)tour.AwardItemData!.AwardItem[0].AwardItemCnt;
        LevelNetMsgMgr.Instance.DrawHangTourBootyReq();
        Until(() => !tour.HasBooty, "the tour to begin anew");
        LevelNetMsgMgr.Instance.DrawHangTourBootyReq();
        Settle();
        Assert.Equal((expected, true), (Gold, tour.IsShowFastTourRedDot()));

        LevelNetMsgMgr.Instance.DrawQuickTourBootyReq();
        Until(() => !tour.IsShowFastTourRedDot(), "the quick tour");
        Assert.True(tour.IsEnoughFastTourTili());
    }
}
