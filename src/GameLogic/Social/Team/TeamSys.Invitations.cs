/*
 * Keeps two separate tables: until when invited players can answer, and the received invitations.
 * A push stores an invitation with a timer; accepting, refusing or the timer's end sends the
 * answer and calls RemoveInviteData, which destroys the timer and raises OnInviteInfoChange. For
 * sent invitations the server's reply starts the wait time and a refusal ends it. CalcState
 * combines that time with the contact's data and the selected level.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether a player can be invited to the team, or why not.</summary>
public enum InviteTeammateUIState
{
    eNone = 0,

    /// <summary>The player is offline.</summary>
    eAssist = 2,
    eLevelLimit = 3,
    eSTMALimit = 4,
    eInBattle = 5,
    eWaiting = 6,

    /// <summary>Not enough power for the selected level of the god tree.</summary>
    eGodTreeErro = 7,
    eInvite = 8,
}

/// <summary>A received invitation. It is refused automatically when its time is over.</summary>
public sealed class TeamInviteData(CSNotifyInviteBattle push)
{
    public GameTimer? m_timer;

    /// <summary>
    /// Copied, because the invitation is kept after the push has been handled.
    /// </summary>
    public CSRoleBaseShowData BaseShowData { get; } = ProtoUtil.Copy(push.InviteRoleBaseData)!;

    public int LevelID { get; } = push.LevelID;

    public int LevelDiffcult { get; } = push.LevelDiffcult;

    public ulong RoleId => BaseShowData.RoleID;

    public uint WorldID => BaseShowData.WorldID;
}

/// <summary>Sent and received invitations.</summary>
public sealed partial class TeamSys
{
    /// <summary>Server time until which each invited player can answer.</summary>
    private readonly Dictionary<ulong, int> m_cacheInviteCoolTime = [];

    /// <summary>
    /// Keyed by the sender's role id, so a sender has at most one pending invitation.
    /// </summary>
    private readonly Dictionary<ulong, TeamInviteData> m_inviteDatas = [];

    /// <summary>
    /// Builds a new list, which lets OnRoleLogout remove invitations while it loops over the
    /// result.
    /// </summary>
    public List<TeamInviteData> GetAllInviteList() => [.. m_inviteDatas.Values];

    /// <summary>Returns the server time until which the player can answer his invitation; 0 if he has none.</summary>
    public int GetInviteCoolTime(ulong roleId) => m_cacheInviteCoolTime.GetValueOrDefault(roleId);

    /// <summary>Returns the seconds until the last of the sent invitations expires.</summary>
    public int GetMaxWaitingTime() => m_cacheInviteCoolTime.Count == 0 ? 0 : Math.Max(0, m_cacheInviteCoolTime.Values.Max() - TimeUtil.GetServerSeconds());

    /// <summary>
    /// The first matching reason wins, so the order of the checks matters: an invited player who
    /// goes offline shows as eAssist, not eWaiting.
    /// </summary>
    public InviteTeammateUIState CalcState(ContactsData? contact)
    {
        if (contact is null)
            return InviteTeammateUIState.eNone;

        if (!contact.isOnline)
            return InviteTeammateUIState.eAssist;

        // Expired entries stay in the table, so the time must be compared. With an end of 1000 the
        // player still waits at second 1000 and is free at 1001.
        if (m_cacheInviteCoolTime.TryGetValue(contact.roleId, out var end) && end >= TimeUtil.GetServerSeconds())
            return InviteTeammateUIState.eWaiting;

        if (contact.IsInBattle)
            return InviteTeammateUIState.eInBattle;

        // If the level isn't in the tables, the right side is null and the comparison false, so
        // this limit doesn't apply.
        if (contact.Role.Stma < LevelCfgMgr.Instance.GetLevelCfg(Selection.GetSelectLevel())?.OpenConsumeTiLi)
            return InviteTeammateUIState.eSTMALimit;

        if (Selection.CurChapterType == (int)ChapterType.CHAPTER_TYPE_GODTREE && contact.fightVal < GodTreeDataMgr.Instance.CurSelectLevelMinFightVal)
            return InviteTeammateUIState.eGodTreeErro;

        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return InviteTeammateUIState.eLevelLimit;

        // The limit counts in both directions and is inclusive: with a maximum of 10, a player of
        // level 50 can invite levels 40 to 60.
        var isNear = Math.Abs((long)player.Level - contact.level) <= GetParam(FuncIdDef.FriendBattleLevelMaxDiff);
        return isNear ? InviteTeammateUIState.eInvite : InviteTeammateUIState.eLevelLimit;
    }

    public void HanldInviteFriendBattleRes(IEnumerable<ulong> roleIds)
    {
        foreach (var roleId in roleIds)
            m_cacheInviteCoolTime[roleId] = TimeUtil.GetServerSeconds() + GetParam(FuncIdDef.TeamInviteRespondTime);

        GameEvent.Get<ITeamLogic>().OnInviteTimeChange();
    }

    public void AddInviteData(CSNotifyInviteBattle push)
    {
        var invitation = new TeamInviteData(push);
        invitation.m_timer = GameTimerMgr.Instance.CreateOnceTimer(
            "team invite timeout", GetParam(FuncIdDef.TeamInviteRespondTime), () => RefuseInvitation(invitation));
        // A new invitation replaces the sender's old one, whose timer must go too: removal works
        // by role id, so the old timer would take away the new invitation early.
        if (m_inviteDatas.TryGetValue(invitation.RoleId, out var old))
            GameTimerMgr.Instance.DestroyTimer(ref old.m_timer);

        m_inviteDatas[invitation.RoleId] = invitation;
        GameEvent.Get<ITeamLogic>().OnInviteInfoChange();
    }

    public void AcceptInvitation(TeamInviteData invitation)
    {
        TeamNetMsgMgr.Instance.AccpetInviteBattleReq(invitation.RoleId, invitation.LevelID, invitation.WorldID, invitation.LevelDiffcult);
        RemoveInviteData(invitation.RoleId);
    }

    public void RefuseInvitation(TeamInviteData invitation)
    {
        TeamNetMsgMgr.Instance.RefuseInviteBattleReq(invitation.RoleId, invitation.WorldID);
        RemoveInviteData(invitation.RoleId);
    }

    private void RemoveInviteData(ulong roleId)
    {
        // Without an entry there is no timer to destroy and no change to announce.
        if (!m_inviteDatas.Remove(roleId, out var invitation))
            return;

        GameTimerMgr.Instance.DestroyTimer(ref invitation.m_timer);
        GameEvent.Get<ITeamLogic>().OnInviteInfoChange();
    }

    private void OnRefused(CSNotifyRefuseInviteBattle push)
    {
        // Ends the wait time early, so CalcState no longer returns eWaiting for this player.
        m_cacheInviteCoolTime.Remove(push.RefuseRoleID);
        GameEvent.Get<ITeamLogic>().OnTeamInfoChange();
        if (!BattleSys.Instance.IsInBattle())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TEAM_REFUSE_INVITE_TIPS, push.RefuseRoleName);
    }
}
