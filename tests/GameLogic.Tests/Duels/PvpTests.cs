/*
 * Plays duels against the practice server and checks what the client makes of its messages:
 * announcements, battle state, experience bar, result window and matchmaking. Each test enters a
 * session, pushes messages through OnServer and then reads the client's singletons or windows.
 * Where the effect comes later, Until waits for a named condition. Events raised by the client are
 * observed with a listener, which has to be added before the push.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using Q9Game;

namespace GameLogic.Tests.Duels;

public class PvpTests : SessionTest
{
    [Fact]
    public void Only_a_new_best_division_is_announced()
    {
        Enter();
        List<int> announced = [];
        Action<int> listener = announced.Add;
        GameEvent.AddListener(IPvpUI_Event.ShowPvpDivisionUpUI, listener);
        // The best division decides. (4, 4) and the first (5, 5) raise it and are announced; (3,
        // 5) and the second (5, 5) leave it at 5 and stay silent; (6, 6) raises it again.
        foreach (var (now, best) in new[] { (4, 4), (5, 5), (3, 5), (5, 5), (6, 6) })
            OnServer(player => player.Push<CSPvpNotifyAwardData>(push => (push.DivisionID, push.BestDivisionID) = (now, best)));

        // Division 6 occurs in the last push alone, so reaching it shows that the earlier ones
        // have been handled too.
        Until(() => PvpDataMgr.Instance.GetCurDivisionID() == 6, "the last division");
        GameEvent.RemoveListener(IPvpUI_Event.ShowPvpDivisionUpUI, listener);
        Assert.Equal([4, 5, 6], announced);
        // The id looked up is not the DivisionID of the row: 6 gives a row whose DivisionID is 3,
        // and 0 gives no row.
        Assert.Equal((3, null), (PvpConfigMgr.Instance.GetPvpDivisionCfgById(6)?.DivisionID, PvpConfigMgr.Instance.GetPvpDivisionCfgById(0)));
    }

    [Theory]
    [InlineData(0, "", 0u)]
    [InlineData(2, "", 0u)]
    [InlineData(2, "127.0.0.1", 1u)]
    public void A_duel_starts_only_with_valid_players_and_relay(int players, string relay, uint starts)
    {
        Enter();
        var battle = BattleSys.Instance;
        // BattleSys is shared by the whole process, so the test compares the growth of the
        // sequence number, not its value.
        var before = battle.BattleSeq;
        OnServer(player => player.Push<CSPvpNotifyEnterBattle>(push =>
            (push.PlayerData, push.RelayRoomInfo) =
                ([.. Enumerable.Repeat(new MatchPlayerData(), players)], new() { RoomID = 1, RelaySvrHost = relay, RelaySvrPort = 9 })));
        // Two players with a relay host give (1, true, 2). Without players or without a host the
        // result is (0, false, 0).
        Assert.Equal((starts, starts > 0, players * starts), (battle.BattleSeq - before, battle.IsInBattle(), battle.RunData.Count));

        if (starts > 0)
            CheckHud();

        // There is no relay at this address.
        if (starts > 0)
            battle.RelayMgr.CancelRelayBattle();

        Assert.False(battle.IsInBattle());
    }

    /// <summary>Duels have their own experience table.</summary>
    private static void CheckHud()
    {
        var bar = Mgr.ShowWindow<BattleMainUI>()!.transform.FindActive("m_goHeroLvNode")!.Transform.FindDeep("m_sliderSli")!.Get<Slider>()!;
        GameEvent.Get<IBattleUI>().OnInsideExpChange(new(2, 0, 10, 10));
        // The event reports level 2 with 10 experience, so the bar shows 10 divided by the Exp of
        // level 2. There is no tolerance, so the bar must be computed by the same float division.
        Assert.Equal(10f / PvpConfigMgr.Instance.GetPvpLevelUpCfg(2)!.Exp, bar.Value);
    }

    [Fact]
    public void The_result_of_a_duel_is_shown_and_closing_it_leaves_the_battle()
    {
        Enter();
        OnServer(static player => player.Push<CSPvpNotifyEnterBattle>(static push =>
            (push.PlayerData, push.RelayRoomInfo) = ([new(), new()], new() { RoomID = 1, RelaySvrHost = "127.0.0.1", RelaySvrPort = 9 })));
        // Without this check the last assertion would also pass if the battle had not begun.
        Assert.True(BattleSys.Instance.IsInBattle());
        OnServer(static player => player.Push<CSPvpBattleFinRes>(static push =>
            push.StatisticResult.PlayerData.Add(new() { RoleID = 7, Rank = 1 })));
        Until(static () => UISys.Mgr.GetWindow<PvpResultUI>() is not null, "the result");
        UISys.Mgr.GetWindow<PvpResultUI>()!.Dismiss();
        Assert.False(BattleSys.Instance.IsInBattle());
    }

    [Fact]
    public void Matchmaking_shows_team_status_and_elapsed_time()
    {
        Enter();
        var pvp = PvpSys.Instance;
        OnServer(static player =>
        {
            player.Push<CSNotifyMatchPlayerStatus>(static push => push.Status = (int)MatchPlayerStatus.MATCH_PLAYER_STATUS_TEAM);
            player.Push<CSPvpNotifyMatchSucc>(static push =>
                push.TeamData.PlayerData.Add(new() { PlayerData = { RoleBaseShowData = { RoleID = 7 } } }));
            // The first entry has no RoleID and the second belongs to role 7, so the status has to
            // be matched by role and not by position. Status 2 is what the test later expects as
            // TEAM_CONFIRMED.
            player.Push<CSPvpNotifyMatchTeamData>(static push =>
                push.PlayerStatus.PlayerData = [new(), new() { RoleID = 7, Status = 2 }]);
        });
        Until(() => pvp.MatchTotalTime > 0, "a second of matching", faster: 10);
        Assert.Equal(MatchTeamPlayerStatus.MATCH_TEAM_PLAYER_STATUS_TEAM_CONFIRMED, pvp.GetMatchPlayerData(7)?.Status);
        OnServer(static player => player.Push<CSNotifyMatchPlayerStatus>(static push => push.Status = (int)MatchPlayerStatus.MATCH_PLAYER_STATUS_FREE));
        Until(() => !pvp.IsMatching, "the end of the matching");
        Assert.Equal(0, pvp.MatchTotalTime);
    }
}
