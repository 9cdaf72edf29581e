/*
 * Holds the royal battle's season, as the server last sent it, and the LineupMode that runs the
 * common ladder logic. A push reaches UpdateRoyalBattleData, which stores the season's times,
 * servers and blessing and forwards the rest to the mode. Whether the mode is open is derived from
 * these times and the server clock at each question. GetBoard merges the leaderboard with the
 * mode's opponents for the main screen, and logout resets everything.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The royal battle: a ladder of several servers that is open for a season.</summary>
public sealed class RoyalBattleDataMgr : BaseLogicSys<RoyalBattleDataMgr>
{
    /// <summary>
    /// Tables and Net are fetched while this object is being built, but IsOpen asks for Instance
    /// only when it is called, by which time the object exists.
    /// </summary>
    private readonly LineupMode m_mode = new()
    {
        Func = FuncType.FUNC_TYPE_ROYAL_BATTLE,
        Board = CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_ROYAL_BATTLE,
        Tables = RoyalBattleCfgMgr.Instance.Tables,
        Net = RoyalBattleNetMgr.Instance,
        Texts = new(
            TextDefine.ID_LABEL_ROYAL_BATTLE_ROBOT_NAME,
            TextDefine.ID_LABEL_ROYAL_BATTLE_ROBOT,
            TextDefine.ID_LABEL_ROYAL_BATTLE_GENERAL,
            TextDefine.ID_LABEL_ROYAL_BATTLE_SOLDIERS,
            TextDefine.ID_LABEL_ROYAL_BATTLE_CHALLENGE),
        Windows = new LineupWindows()
            .Register<RoyalBattleChallengeTipUI>().Register<RoyalBattleTopShowUI>().Register<RoyalBattleLineupUI>().Register<RoyalBattleUnitUI>()
            .Register<RoyalBattleUnitChangeUI>().Register<RoyalBattleUnitInfoUI>().Register<RoyalBattleBuySlotUI>().Register<RoyalBattleRecordUI>()
            .Register<RoyalBattleStartUI>().Register<RoyalBattlePauseUI>().Register<RoyalBattleResultUI>(),
        GetSaveData = static () => ClientSaveData.Instance.GetSaveData<RoyalBattleSaveData>(),
        OnScoreChange = static (old, now) => GameEvent.Get<IActorLogicEvent>().OnMainPlayerRoyalBattleChange(old, now),
        IsOpen = static () => Instance.CheckActivtyOpen(),
    };

    public static LineupMode Mode => Instance.m_mode;

    public uint ActOpenTime { get; private set; }

    public uint ActEndTime { get; private set; }

    public (int First, int Last) Servers { get; private set; }

    /// <summary>Id of the season's blessing; 0 for none.</summary>
    public uint StarMapBuffID { get; private set; }

    /// <summary>When the season after this one begins.</summary>
    public long NextSeasonTime => ActEndTime + m_mode.Tables[RoyalBattleFuncID.ActNotOpenTimeInWeek];

    /// <summary>When the royal battle closes, or opens again if it is closed.</summary>
    public long NextChangeTime => TimeUtil.GetServerSeconds() < ActOpenTime ? ActOpenTime : CheckActivtyOpen() ? ActEndTime : NextSeasonTime;

    /// <summary>
    /// With both times at 0 the mode counts as closed until the next push, and the next account
    /// doesn't see the season or standing of the last one.
    /// </summary>
    public override void OnRoleLogout()
    {
        ActOpenTime = 0;
        ActEndTime = 0;
        Servers = default;
        StarMapBuffID = 0;
        m_mode.Clear();
    }

    /// <summary>
    /// The start belongs to the season and the end doesn't: with times 1000 and 2000, it is open at
    /// 1000 and 1999 but closed at 2000.
    /// </summary>
    public bool CheckActivtyOpen() => ActOpenTime <= TimeUtil.GetServerSeconds() && TimeUtil.GetServerSeconds() < ActEndTime;

    public void UpdateRoyalBattleData(CSNotifyRoyalBattleData push)
    {
        // The season is stored before the mode is updated, because m_mode.Update raises events
        // whose listeners may ask for these values.
        ActOpenTime = push.ActOpenTime;
        ActEndTime = push.ActEndTime;
        Servers = (push.MinServerID, push.MaxServerID);
        StarMapBuffID = push.StarMapBuffID;
        m_mode.Update(
            new(
                push.Rank, push.RoyalScore, push.RoyalBattleCnt,
                push.TodayCanChallengeCnt, push.TodayCanBuyChallengeCnt, push.TodayModifyBattleListCnt,
                push.LastDrawHangBootyTime),
            push.UnlockUnitList, push.BattleList);
    }

    /// <summary>The ten best and the player's opponents, by rank, each with whether he can be challenged, or defeated without a battle.</summary>
    public List<(LineupRival Rival, ChallengeStae State)> GetBoard(IEnumerable<CSPlayerRankData> leaderboard)
    {
        // The main screen takes an empty list to mean that there is no board to show.
        if (!CheckActivtyOpen())
            return [];

        // Rank 0 means that the player has none, hence the check for at least 1 below.
        var own = m_mode.Standing.Rank;
        // Only players with a high rank can challenge those on the leaderboard.
        var mayReachUp = own >= 1 && own <= m_mode.Tables[RoyalBattleFuncID.PlayerXRankCanBattle];
        // Keyed by rank, so each rank appears once and the result is sorted. The opponents are
        // added last and replace a leaderboard entry of the same rank.
        SortedDictionary<int, (LineupRival, ChallengeStae)> board = [];
        foreach (var (index, entry) in leaderboard.Take(LineupMainUI.BoardSize).Index())
        {
            // The leaderboard entry's rank is its position, counted from 1. The bonus power is the
            // last special parameter, or 0 if there are none.
            var rival = m_mode.CreateRival(entry.BaseData, index + 1) with { MapStarFightVal = (uint)entry.SpecParam.LastOrDefault() };
            // Say the table's limit is 20. At own rank 5, rank 3 can be challenged and rank 8 can
            // be defeated without a battle. At own rank 25, or without a rank, none of the leaders
            // can be attacked.
            board[rival.Rank] = (
                rival, !mayReachUp || rival.IsSelf ? ChallengeStae.NotChallenge : rival.Rank < own ? ChallengeStae.CanChallenge : ChallengeStae.CanSaoDang);
        }

        foreach (var rival in m_mode.MatchList)
        {
            // The server's flag alone isn't enough. With a limit of 100, a flagged opponent at
            // rank 80 can be swept, but one at rank 120 has to be challenged.
            var canSweep = rival.CanSaoDang && rival.Rank <= m_mode.Tables[RoyalBattleFuncID.SaoDangRoyalMinRank];
            board[rival.Rank] = (rival, rival.IsSelf ? ChallengeStae.NotChallenge : canSweep ? ChallengeStae.CanSaoDang : ChallengeStae.CanChallenge);
        }

        return [.. board.Values];
    }
}
