using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Lineup;

public class LineupTests : SessionTest
{
    private const ulong c_weakest = Bots.FirstId;
    private const uint c_middling = 1500;

    private static LineupMode Hall => WuGuanDataMgr.Mode;

    [Fact]
    public void A_place_is_won_within_reach_and_paid_for_when_the_week_is_over()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, c_middling));
        Hall.Net.QuickBattleReq(c_weakest + 19);
        Hall.Net.SaoDangReq(c_weakest);
        Settle();
        Assert.Equal((0, 5), (Hall.Standing.Rank, Hall.Standing.Challenges));

        Hall.Net.QuickBattleReq(c_weakest + 1);
        Until(() => Hall.MatchList.Count > 0, "new opponents");
        Assert.Equal((19, 4, 1, 30u), (Hall.Standing.Rank, Hall.Standing.Challenges, Hall.Standing.Battles, Hall.Standing.Score));
        Assert.Equal((c_weakest + 1, 20, true), (Hall.MatchList[^1].RoleId, Hall.MatchList[^1].Rank, Hall.MatchList[^1].CanSaoDang));

        var letters = 0;
        Pass(Season.Days * ServerClock.DaySeconds);
        OnServer(player =>
        {
            Assert.Equal(1, player.Role.Get<Deeds>()[Deed.BeatPlayer]);
            letters = player.Role.Get<PracticeServer.Mailbox>().Letters.Count(static letter => letter.Text.Contains("19"));
        });
        Until(() => Hall.Standing.Rank == 0, "the new week");
        Assert.Equal(1, letters);
    }

    /// <summary>He reaches as far above his equals as anybody above his place.</summary>
    [Fact]
    public void Who_comes_late_and_strong_meets_his_equals_at_once()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, c_middling));
        Hall.Net.GetMatchListReq();
        Until(() => Hall.MatchList.Count > 0, "the opponents");
        Assert.All(Hall.MatchList.SkipLast(1), static rival => Assert.InRange(rival.FightVal, c_middling, 2 * c_middling));
    }

    [Fact]
    public void Who_is_stronger_than_all_meets_the_first()
    {
        EnterStrong();
        Hall.Net.GetMatchListReq();
        Until(() => Hall.MatchList.Count > 0, "the opponents");
        Assert.Equal(1, Hall.MatchList[0].Rank);
    }

    [Fact]
    public void Who_ends_the_week_first_is_honoured_in_the_next()
    {
        EnterStrong();
        foreach (var place in new ulong[] { 15, 9, 3, 1 }) Hall.Net.QuickBattleReq(c_weakest + 20 - place);
        Until(() => Hall.Standing.Rank == 1, "the first place");
        Pass(Season.Days * ServerClock.DaySeconds);
        List<LineupRival> best = [];
        Hall.Net.LastTopThreeReq(top => best = [.. top]);
        Until(() => best.Count > 0, "the best");
        Assert.Equal([(1, true), (2, false), (3, false)], best.Select(static rival => (rival.Rank, rival.IsSelf)));
    }

    [Fact]
    public void Filling_a_lineup_takes_nobody_twice_and_nobody_who_is_not_won()
    {
        Enter();
        Assert.Equal([31001, 31002, 31007], LineupRoster.GetUnitIds(Hall.Roster.Current));
        OnServer(static player => player.Role.Get<MartialHallRecord>().Slots.UnionWith([4, 5, 6]));
        var isSaved = false;
        Hall.Roster.Save(Hall.Roster.Current, () => isSaved = true);
        Until(() => isSaved && Hall.Roster.Saved[3].IsUnLock, "the lineup with more slots");

        for (var seed = 0; seed < 20; seed++) Assert.Equal([31001, 31002, 31007, 31003], LineupRoster.GetUnitIds(Hall.Roster.DrawLineup(new(seed))));
        Hall.Roster.Save(Hall.Roster.Saved, static () => { });
        Until(() => Hall.Standing.Changes == 3, "the second change");
        Assert.Equal([31001, 31002, 31007, 31003, 0, 0], Hall.Roster.Saved.Select(static slot => slot.UnitId));
    }

    [Fact]
    public void The_lord_is_only_met_behind_his_guard_and_nobody_fights_while_being_matched()
    {
        EnterStrong();
        LevelNetMsgMgr.Instance.StartLevelReq(RoyalBattleDataMgr.Mode.Tables[RoyalBattleFuncID.ChatelainLevelID], 1);
        OnServer(static player => player.Push<CSNotifyMatchPlayerStatus>(static push => push.Status = (int)MatchPlayerStatus.MATCH_PLAYER_STATUS_MATCH));
        Until(() => PvpSys.Instance.IsMatching, "the matching");
        Hall.Net.SetBattleRivalReq(c_weakest);
        Until(() => Hall.Battle.Rival is not null, "the rival");
        Settle();
        PvpSys.Instance.OnRoleLogout();
        OnServer(static player => Assert.Null(player.Role.Get<PracticeServer.Progress>().Battle));
    }

    [Fact]
    public void Guards_who_are_recruited_in_the_palace_serve_in_the_hall_too()
    {
        Enter();
        OnServer(static player =>
        {
            player.Role.Get<RoyalBattleRecord>().Battles = 3;
            foreach (var mode in RequestDispatcher.Features.OfType<LineupRules>()) mode.OnRoleLogin(player);
        });
        var guards = WuGuanCfgMgr.Instance.GetWuGuanUnitCfg(31006)!;
        LineupMode[] modes = [Hall, RoyalBattleDataMgr.Mode];
        Assert.All(modes, mode => Assert.True(mode.Roster.CheckUnitIsCanUnLock(guards)));
        RoyalBattleDataMgr.Mode.Net.UnlockUnitReq(guards.UnitID, static () => { });
        Settle();
        Assert.All(modes, mode => Assert.Equal((true, false), (mode.Roster.IsUnLock(guards), mode.Roster.CheckUnitIsCanUnLock(guards))));
    }

    [Theory]
    [InlineData(1_000_000, 19, true)]
    [InlineData(1, 20, false)]
    public void Each_day_somebody_from_below_attacks_and_takes_the_place_of_the_weaker(uint power, int rank, bool isHeld)
    {
        EnterStrong();
        if (ModeTime.UntilWeeklyReset().Seconds <= ServerClock.DaySeconds) Pass(ServerClock.DaySeconds);
        Hall.Net.QuickBattleReq(c_weakest + 1);
        Until(() => Hall.Standing.Rank == 19, "a place to defend");
        OnServer(player => player.Role.Base.FightVal = power);
        Pass(ServerClock.DaySeconds);
        CSBattleRecordEntry[] fights = [];
        Hall.Net.BattleRecordReq(told => fights = told);
        Until(() => fights.Length == 2, "the fight");
        var fight = fights[1];
        Assert.Equal((c_weakest + 1, 19, rank), (fight.RoleBaseData.RoleID, fight.LastRank, fight.Rank));
        Assert.Equal((isHeld, false), (fight.IsVictory == 1, fight.IsActiveBattle == 1));
        Assert.Equal(rank, Hall.Standing.Rank);
    }

    private void EnterStrong()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, 1_000_000));
    }
}
