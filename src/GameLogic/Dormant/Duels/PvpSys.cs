/*
 * Follows a match from the search to the start of the battle, driven by the server's pushes. The
 * answer to a start request or a status push starts the search timer, and a status outside the
 * search stops it. A found match stores the team, sets the deadline and confirms at once; later
 * pushes update each player's status. The push to enter battle fills BattlePlayers and hands over
 * to BattleSys. RegisterHandlers has to run before any of this.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Handles matchmaking, and starts the battle that results from it.</summary>
public sealed class PvpSys : BaseLogicSys<PvpSys>
{
    /// <summary>Error code for players who are temporarily banned from matchmaking.</summary>
    private const int c_banned = 5910;

    /// <summary>
    /// The players of the last match found, kept until the next one or the logout.
    /// </summary>
    private List<PvpMatchPlayerData> m_matchTeamPlayerDatas = [];
    private GameTimer? m_pvpMatchAddTime;

    public MatchPlayerStatus MatchState { get; private set; }

    public bool IsMatching => MatchState is MatchPlayerStatus.MATCH_PLAYER_STATUS_MATCH or MatchPlayerStatus.MATCH_PLAYER_STATUS_TEAM;

    /// <summary>Seconds since the search began.</summary>
    public int MatchTotalTime { get; private set; }

    /// <summary>Server time at which the match is cancelled unless all players have confirmed it; 0 without a match.</summary>
    public int AutoCancelTime { get; private set; }

    public List<PvpMatchPlayerData> BattlePlayers { get; private set; } = [];

    private static IPvpLogic Events => GameEvent.Get<IPvpLogic>();

    public void RegisterHandlers()
    {
        var client = GameClient.Instance;
        // Registered by hand rather than with Listen, so that a ban can show its remaining time
        // first. When ShowBan has shown it, the usual error message and OnPvpStartMatchRes are
        // both skipped.
        client.RegCmdHandle(Command<CSPvpStartMatchRes>.Id, (result, reply) =>
        {
            if (reply?.Body.Find(Command<CSPvpStartMatchRes>.Id) is CSPvpStartMatchRes res && ShowBan(res))
                return;

            GameClient.WithErrorMessages<CSPvpStartMatchRes>(OnPvpStartMatchRes)(result, reply);
        });
        client.Listen<CSPvpCancelMatchRes>(static _ => { }); // shows errors only
        client.Listen<CSNotifyMatchPlayerStatus>(push => ChangeState((MatchPlayerStatus)push.Status));
        client.Listen<CSPvpNotifyMatchSucc>(OnPvpNotifyMatchSucc);
        client.Listen<CSPvpNotifyMatchTeamData>(OnPvpNotifyMatchTeamData);
        client.Listen<CSPvpNotifyMatchTeamCancel>(_ => AutoCancelTime = 0);
        client.Listen<CSPvpNotifyEnterBattle>(OnPvpNotifyEnterBattle);
        client.Listen<CSNotifyUnfinishPvpBattleData>(static _ => MessageBox.Show(
            G.R(TextDefine.ID_LABEL_CHALLENGE_TITLE),
            G.R(TextDefine.ID_LABEL_CHALLENGE_CONTENT),
            G.R(TextDefine.ID_LABEL_GO_CHALLENGE),
            G.R(TextDefine.ID_LABEL_GIVEUP_CHALLENGE),
            PvpNetMsgMgr.Instance.ContinuePvpBattleReq,
            PvpNetMsgMgr.Instance.PvpBattleLeaveReq));
    }

    /// <summary>Clears the data. A running timer stops at its next tick.</summary>
    public override void OnRoleLogout()
    {
        // Set directly and not through ChangeState, so no event is raised. Together with the zero
        // time below, this makes the timer's next tick stop it.
        MatchState = MatchPlayerStatus.MATCH_PLAYER_STATUS_INIT;
        MatchTotalTime = 0;
        AutoCancelTime = 0;
        m_matchTeamPlayerDatas = [];
        BattlePlayers = [];
    }

    /// <summary>Returns true and shows a message while a match is being searched. The caller must then not start a battle or invite players.</summary>
    public bool RefuseWhileMatching(TextDefine tip = TextDefine.ID_LABEL_PVP_MATCHING_TIP)
    {
        if (IsMatching)
            UISys.Mgr.ShowTipMsg(tip);

        return IsMatching;
    }

    /// <summary>Returns the chapter of matchmade battles; without one there are none.</summary>
    public ChapterConfig? GetPvpChapterCfg() => LevelCfgMgr.Instance.GetChapterCfg(PvpConfigMgr.Instance.GetPvpIntParam(PvpFuncID.PvpChapterID));

    public PvpMatchPlayerData? GetMatchPlayerData(ulong roleId) => m_matchTeamPlayerDatas.Find(player => player.RoleId == roleId);

    /// <summary>Shows for how long the player is banned. Returns false if he isn't.</summary>
    private static bool ShowBan(CSPvpStartMatchRes res)
    {
        // Signed, so that an end time in the past gives a negative number. An end at 1000 with the
        // server at 940 leaves 60 seconds; at 1000 or later nothing is left, and the usual error
        // handling takes over.
        var left = (long)res.PunishEndTime - TimeUtil.GetServerSeconds();
        if (res.Result.Ret != c_banned || left <= 0)
            return false;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PVP_CHENGFA_TIME_TIP, left);
        return true;
    }

    private void OnPvpStartMatchRes(CSPvpStartMatchRes res)
    {
        StartTimer();
        GameEvent.Get<IPvpUI>().ShowPvpMatchTipUI(true);
    }

    private void ChangeState(MatchPlayerStatus newState)
    {
        // A repeated status raises no event and leaves the timer alone.
        if (newState == MatchState)
            return;

        var oldState = MatchState;
        MatchState = newState;
        Events.OnPvpMatchStateChange(oldState, newState);
        // Going from one searching status to the other keeps the running timer and its count,
        // since StartTimer does nothing while a timer exists.
        if (IsMatching)
            StartTimer();
        else
            StopTimer();
    }

    private void OnPvpNotifyMatchSucc(CSPvpNotifyMatchSucc push)
    {
        var players = push.TeamData.PlayerData
            .Select(static player => new PvpMatchPlayerData(player.PlayerData, (MatchTeamPlayerStatus)player.Status));
        // Role ids must be unique because GetMatchPlayerData looks players up by them; of
        // duplicates the first stays.
        m_matchTeamPlayerDatas = [.. players.DistinctBy(static player => player.RoleId)];
        Events.OnPvpMatchTeamPlayerDataChange();
        // With the server at 1000 and a limit of 15 the deadline is 1015. If the table lacks the
        // limit it counts as 0, and the deadline is the present second.
        AutoCancelTime = TimeUtil.GetServerSeconds() + PvpConfigMgr.Instance.GetPvpIntParam(PvpFuncID.MatchConfirmMaxTime);
        // The match is confirmed without asking the player.
        PvpNetMsgMgr.Instance.PvpConfirmMatchReq();
    }

    private void OnPvpNotifyMatchTeamData(CSPvpNotifyMatchTeamData push)
    {
        // Entries for players who aren't in the stored team are skipped.
        foreach (var entry in push.PlayerStatus.PlayerData)
            GetMatchPlayerData(entry.RoleID)?.Status = (MatchTeamPlayerStatus)entry.Status;

        Events.OnPvpMatchTeamPlayerStateChange();
    }

    private void OnPvpNotifyEnterBattle(CSPvpNotifyEnterBattle push)
    {
        // Filled before the battle starts, so that the players can already be looked up;
        // PvpResultUI later takes their names from here.
        BattlePlayers = push.PlayerData.ConvertAll(
            static player => new PvpMatchPlayerData(player, MatchTeamPlayerStatus.MATCH_TEAM_PLAYER_STATUS_BATTLE));
        BattleSys.Instance.StartPvp(push);
    }

    /// <summary>
    /// Called for the start answer and for the status push, in whichever order they come; the
    /// second call must not begin another timer.
    /// </summary>
    private void StartTimer()
    {
        if (m_pvpMatchAddTime is not null)
            return;

        GameTimerMgr.Instance.CreateLoopTimer(ref m_pvpMatchAddTime, "PvpMatchAddTime", 1, () =>
        {
            // The start answer may come before the status push, so the timer can run while
            // IsMatching is still false. If the status arrives before the first tick, the time
            // becomes 1 and counting goes on. If not, it is still 0 and the timer stops, which
            // also hides the tip.
            if (IsMatching)
                MatchTotalTime++;

            if (MatchTotalTime <= 0)
                StopTimer();
        });
    }

    private void StopTimer()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_pvpMatchAddTime);
        MatchTotalTime = 0;
        GameEvent.Get<IPvpUI>().ShowPvpMatchTipUI(false);
    }
}
