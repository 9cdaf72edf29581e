using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.MainHall;

public sealed class HallRulesTests : SessionTest
{
    private static AchieveInfoMgr Achievements => AchieveInfoMgr.Instance;

    private static AchieveInfo Kills =>
        Achievements.AchieveInfos(ResAchieveClassType.ACHIEVE_CLASS_LEVEL).Single(static info => info.Config.Behavior.Type == (int)Goal.KillMonster);

    private uint Gold => Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_GOLD);

    [Theory]
    [InlineData("2026-12-21 03:00", 2 * 3600)]
    [InlineData("2026-12-21 06:00", (7 * 86400) - 3600)]
    [InlineData("2026-12-20 05:00", 86400)]
    [InlineData("2026-12-26 05:00", 2 * 86400)]
    public void The_week_begins_anew_on_Monday_at_five(string now, int seconds) =>
        Assert.Equal(seconds, ModeTime.UntilWeeklyReset(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture), 1, 5 * 3600).Seconds);

    [Fact]
    public void A_mode_calls_once_a_login_from_the_second_of_the_day_up_to_its_limit()
    {
        Enter();
        var (modes, cfg) = (MainActivityDataMgr.Instance, new ChallengeActivityCfg { ChallengeID = 9999, PopUpNum = 3 });
        var calls = Enumerable.Range(0, 4).Select(_ =>
        {
            modes.OnRoleLogout();
            return (modes.CountTip(cfg), modes.CountTip(cfg));
        });
        Assert.Equal([(false, false), (true, false), (true, false), (false, false)], calls);
    }

    /// <summary>A dot that he can't put out would only annoy him.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(9)]
    public void Nothing_calls_a_player_to_a_mode_that_is_still_closed_to_him(int level)
    {
        Enter();
        OnServer(player => player.GrowTo(level));
        Settle();
        var closed = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList().Select(static cfg => (FuncType)cfg.ChallengeID)
            .Where(static mode => !FuncOpenMgr.Instance.CheckFuncOpen(mode)).ToList();
        Assert.NotEmpty(closed);
        Assert.DoesNotContain(closed, MainActivityDataMgr.Instance.IsActRed);
    }

    [Fact]
    public void A_chain_of_achievements_pays_each_once_and_stays_on_its_last()
    {
        Enter();
        var (first, poor) = (Kills.Config.ID, Gold);
        AchieveNetMgr.Instance.RequestDrawnAchieveAward(first);
        Settle();
        Assert.Equal((poor, first), (Gold, Kills.Config.ID));

        OnServer(static player => player.CountDeed(Deed.KillMonster, 100000));
        Until(Achievements.IsQuickGetAward, "the kills to count");
        AchieveNetMgr.Instance.RequestAchieveAllAward();
        Until(() => Kills.HaveDrawn, "the whole chain to be claimed");
        var rich = Gold;
        AchieveNetMgr.Instance.RequestDrawnAchieveAward(first);
        Settle();
        Assert.Equal((poor + 2500, rich, first + 2), (rich, Gold, Kills.Config.ID));
    }

    [Fact]
    public void An_achievement_of_a_closed_chapter_cannot_be_claimed()
    {
        Enter();
        var second = Achievements.AchieveInfos(ResAchieveClassType.ACHIEVE_CLASS_LEVEL)[^1];
        Assert.Equal(2, second.Config.Behavior.Param[0]);
        Assert.False((second with { AchieveEntry = new CSAchieveEntry { Progress = 99 } }).IsDone);
    }

    [Fact]
    public void A_tour_pays_its_time_once_and_a_quick_one_ends_the_days_dot()
    {
        Enter();
        Pass(3600);
        var tour = TourDataMgr.Instance;
        Until(() => tour.HasBooty, "what he has gathered", faster: 10);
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
