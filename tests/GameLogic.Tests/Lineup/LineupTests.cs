/*
 * Tests the two lineup modes, the martial hall and the royal battle, with a client against the
 * practice server's bots. Level and power are written directly on the server; challenges, lineups
 * and unlocks then go through the mode's Net and Roster, and the results are read from its
 * Standing, MatchList and Roster. Requests are answered later, so the tests wait with Until or
 * Settle before they check. Moving the clock by days triggers the daily attack and the weekly
 * reset.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Lineup;

public class LineupTests : SessionTest
{
    /// <summary>
    /// Bot ids rise as ranks improve: the bot at a place has the id c_weakest + 20 - place. So
    /// c_weakest starts at rank 20, c_weakest + 1 at 19 and c_weakest + 19 at 1.
    /// </summary>
    private const ulong c_weakest = Bots.FirstId;
    private const uint c_mediumPower = 1500;

    private static LineupMode Hall => WuGuanDataMgr.Mode;

    [Fact]
    public void Only_opponents_in_reach_can_be_challenged_and_ranks_are_rewarded_weekly()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, c_mediumPower));
        // The first rank is out of reach for this power, and the weakest bot may not be swept yet.
        // Neither request may use up one of the five challenges, and rank 0 means that the player
        // has no place.
        Hall.Net.QuickBattleReq(c_weakest + 19);
        Hall.Net.SaoDangReq(c_weakest);
        Settle();
        Assert.Equal((0, 5), (Hall.Standing.Rank, Hall.Standing.ChallengesLeft));

        Hall.Net.QuickBattleReq(c_weakest + 1);
        Until(() => Hall.MatchList.Count > 0, "new opponents");
        Assert.Equal((19, 4, 1, 30u), (Hall.Standing.Rank, Hall.Standing.ChallengesLeft, Hall.Standing.Battles, Hall.Standing.Score));
        // The beaten bot has swapped places: it now stands at 20, at the end of the list, and may
        // be swept.
        Assert.Equal((c_weakest + 1, 20, true), (Hall.MatchList[^1].RoleId, Hall.MatchList[^1].Rank, Hall.MatchList[^1].CanSaoDang));

        var letters = 0;
        // A whole season passes, which contains a weekly reset. One letter must name rank 19, and
        // the count of beaten players must still be 1.
        AdvanceTime(Season.Days * ServerClock.DaySeconds);
        OnServer(player =>
        {
            Assert.Equal(1, player.Role.Get<Deeds>()[Deed.BeatPlayer]);
            letters = player.Role.Get<PracticeServer.Mailbox>().Letters.Count(static letter => letter.Text.EndsWith(": 19"));
        });
        Until(() => Hall.Standing.Rank == 0, "the new week");
        Assert.Equal(1, letters);
    }

    /// <summary>The next stronger and the next weaker one, and another of each.</summary>
    [Fact]
    public void A_strong_newcomer_gets_opponents_of_his_own_power()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, c_mediumPower));
        Hall.Net.GetMatchListReq();
        Until(() => Hall.MatchList.Count > 0, "the opponents");
        // The last entry of the list is left out, and the rest is sorted by power. That puts the
        // next weaker rival at index 1 and the next stronger at index 2, each within a factor of
        // two of the player.
        var rivals = Hall.MatchList.SkipLast(1).Select(static rival => rival.FightVal).Order().ToList();
        Assert.InRange(rivals[1], c_mediumPower / 2, c_mediumPower);
        Assert.InRange(rivals[2], c_mediumPower, 2 * c_mediumPower);
    }

    [Fact]
    public void The_strongest_player_can_challenge_the_first_rank()
    {
        EnterWithMaxPower();
        Hall.Net.GetMatchListReq();
        Until(() => Hall.MatchList.Count > 0, "the opponents");
        Assert.Equal(1, Hall.MatchList[0].Rank);
    }

    [Fact]
    public void The_next_week_shows_the_last_weeks_top_three()
    {
        EnterWithMaxPower();
        // Climbs over places 15, 9, 3 and 1, which are the bots c_weakest + 5, + 11, + 17 and +
        // 19. The requests follow each other without waiting; just the final rank is awaited.
        foreach (var place in new ulong[] { 15, 9, 3, 1 })
            Hall.Net.QuickBattleReq(c_weakest + 20 - place);

        Until(() => Hall.Standing.Rank == 1, "the first place");
        AdvanceTime(Season.Days * ServerClock.DaySeconds);
        List<LineupRival> best = [];
        Hall.Net.LastTopThreeReq(top => best = [.. top]);
        Until(() => best.Count > 0, "the best");
        Assert.Equal([(1, true), (2, false), (3, false)], best.Select(static rival => (rival.Rank, rival.IsSelf)));
    }

    [Fact]
    public void Filling_a_lineup_uses_each_unlocked_unit_once()
    {
        Enter();
        Assert.Equal([31001, 31002, 31007], LineupRoster.GetUnitIds(Hall.Roster.Current));
        // The slots are opened on the server alone. The client learns of them from the answer to
        // the save, where slot 4 has the index 3.
        OnServer(static player => player.Role.Get<MartialHallRecord>().Slots.UnionWith([4, 5, 6]));
        var isSaved = false;
        Hall.Roster.Save(Hall.Roster.Current, () => isSaved = true);
        Until(() => isSaved && Hall.Roster.Saved[3].IsUnLock, "the lineup with more slots");

        // One unlocked unit is left for three open slots, so with any of these seeds it may appear
        // once and no unit may be repeated. GetUnitIds leaves out empty slots, whereas the last
        // assertion reads all six and sees them as 0.
        for (var seed = 0; seed < 20; seed++)
            Assert.Equal([31001, 31002, 31007, 31003], LineupRoster.GetUnitIds(Hall.Roster.DrawLineup(new(seed))));

        Hall.Roster.Save(Hall.Roster.Saved, static () => { });
        Until(() => Hall.Standing.ChangesLeft == 3, "the second change");
        Assert.Equal([31001, 31002, 31007, 31003, 0, 0], Hall.Roster.Saved.Select(static slot => slot.UnitId));
    }

    [Fact]
    public void The_lord_needs_a_beaten_guard_and_no_battle_starts_during_matchmaking()
    {
        EnterWithMaxPower();
        // No guard has been beaten, so this request must not start a battle. The final check finds
        // a battle from either this request or the challenge below.
        LevelNetMsgMgr.Instance.StartLevelReq(RoyalBattleDataMgr.Mode.Tables[RoyalBattleFuncID.ChatelainLevelID], 1);
        // The server pushes the status itself, so the client is already matching when the rival is
        // chosen. Choosing still works, but no battle may follow.
        OnServer(static player => player.Push<CSNotifyMatchPlayerStatus>(static push => push.Status = (int)MatchPlayerStatus.MATCH_PLAYER_STATUS_MATCH));
        Until(() => PvpSys.Instance.IsMatching, "the matching");
        Hall.Net.SetBattleRivalReq(c_weakest);
        Until(() => Hall.Battle.Rival is not null, "the rival");
        Settle();
        PvpSys.Instance.OnRoleLogout();
        OnServer(static player => Assert.Null(player.Role.Get<PracticeServer.Progress>().Battle));
    }

    [Fact]
    public void Units_unlocked_in_one_mode_are_unlocked_in_both()
    {
        Enter();
        OnServer(static player =>
        {
            player.Role.Get<RoyalBattleRecord>().Battles = 3;
            // The login step is repeated by hand so that the rules take note of the three battles
            // written above.
            foreach (var mode in RequestDispatcher.Features.OfType<LineupRules>())
                mode.OnRoleLogin(player);
        });
        var guards = WuGuanCfgMgr.Instance.GetWuGuanUnitCfg(31006)!;
        LineupMode[] modes = [Hall, RoyalBattleDataMgr.Mode];
        Assert.All(modes, mode => Assert.True(mode.Roster.CheckUnitIsCanUnLock(guards)));
        // The unlock is sent through one mode, and both rosters must then list the unit as
        // unlocked and no longer as waiting to be unlocked.
        RoyalBattleDataMgr.Mode.Net.UnlockUnitReq(guards.UnitID, static () => { });
        Settle();
        Assert.All(modes, mode => Assert.Equal((true, false), (mode.Roster.IsUnLock(guards), mode.Roster.CheckUnitIsCanUnLock(guards))));
    }

    /// <summary>
    /// With high power the player holds rank 19; with power 1 he loses and drops to 20, the former
    /// place of his attacker.
    /// </summary>
    [Theory]
    [InlineData(1_000_000, 19, true)]
    [InlineData(1, 20, false)]
    public void Each_day_a_lower_ranked_bot_attacks_and_swaps_ranks_if_it_wins(uint power, int rank, bool isHeld)
    {
        Server.RunLocked(static () => Server.Advance(Season.OfAll.End + 1 - GameServer.Now)); // The last day of a week ends with a reset.
        EnterWithMaxPower();
        Hall.Net.QuickBattleReq(c_weakest + 1);
        Until(() => Hall.Standing.Rank == 19, "a place to defend");
        // The power changes only after rank 19 is won, so it decides the defence and not the
        // player's own challenge.
        OnServer(player => player.Role.Base.FightVal = power);
        AdvanceTime(ServerClock.DaySeconds);
        CSBattleRecordEntry[] fights = [];
        Hall.Net.BattleRecordReq(told => fights = told);
        Until(() => fights.Length == 2, "the fight");
        // Entry 0 is the player's own challenge, entry 1 the attack by the bot he had pushed down
        // to rank 20.
        var fight = fights[1];
        Assert.Equal((c_weakest + 1, 19, rank), (fight.RoleBaseData.RoleID, fight.LastRank, fight.Rank));
        Assert.Equal((isHeld, false), (fight.IsVictory == 1, fight.IsActiveBattle == 1));
        Assert.Equal(rank, Hall.Standing.Rank);
    }

    /// <summary>
    /// Power this high beats the bots. Nothing is settled here, so callers wait for the effect of
    /// their own requests.
    /// </summary>
    private void EnterWithMaxPower()
    {
        Enter();
        OnServer(static player => (player.Role.Base.Level, player.Role.Base.FightVal) = (20, 1_000_000));
    }
}
