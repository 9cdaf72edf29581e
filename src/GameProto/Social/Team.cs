/*
 * Forms a team for a level, either by direct invitation or by a team card. An invited player is
 * told the inviter and the level and answers with the accept or the refuse request; a refusal is
 * reported with the refusing role's id and name. A card gets a TeamCardID when it is sent, can be
 * accepted by that id, and also appears in chat messages as CSChatTeamCardData.
 * CSNotifyTeamPlayerData then describes the team, and further messages remove members, change the
 * level or urge the captain.
 */
namespace net;

[Message(4126)]
public partial class CSInviteFriendBattleReq
{
    /// <summary>
    /// Bounded at 100, half of what the friend list can hold, so a full friend list doesn't fit
    /// into one request.
    /// </summary>
    [Count<int>("RoleCnt", 100)] public List<CSInviteFriendEntry> RoleList;
    public int LevelID;
    public int LevelDiffcult; // 1 outside the god tree
}

[Record]
public partial class CSInviteFriendEntry { public ulong RoleID; public int WorldID; }

[Message(4127)]
public partial class CSInviteFriendBattleRes { public ProtoResult Result; }

[Message(4128)]
public partial class CSNotifyInviteBattle
{
    public CSRoleBaseShowData InviteRoleBaseData;
    public int LevelID, LevelDiffcult;
    /// <summary>
    /// Check it before offering the invitation, since a notification can carry a failure too.
    /// </summary>
    public ProtoResult Result;
}

[Message(4131)]
public partial class CSAccpetInviteBattleReq { public ulong RoleID; public int LevelID, WorldID, LevelDiffcult; }

[Message(4132)]
public partial class CSAccpetInviteBattleRes { public ProtoResult Result; }

[Message(4133)]
public partial class CSNotifyTeamPlayerData
{
    public int LevelID, LevelDiffcult;
    /// <summary>
    /// An empty list is meaningful: the receiver must clear the team it holds instead of ignoring
    /// the message.
    /// </summary>
    [Count<byte>("PlayerCount", 6)] public List<CSBattleTeamPlayerEntry> TeamPlayerData; // empty: in no team
}

[Record]
public partial class CSBattleTeamPlayerEntry
{
    public CSRoleBaseShowData RoleBaseData;
    public byte IsWearWing, IsWearHorse, IsCaptain;
    /// <summary>
    /// Find the captain by this value or IsCaptain, not by the position in the list.
    /// </summary>
    public int TeamIndex; // 0: the captain
    [Count<int>("ShowShenJiCnt", 4)] public List<CSPlayerShowShenJiEntry> ShowShenJiList;
    [Count<int>("ShowSkillCnt", 4)] public List<CSPlayerShowSkillEntry> ShowSkillList;
}

[Record]
public partial class CSPlayerShowShenJiEntry { public uint ShenJiID, RefitID; }

[Record]
public partial class CSPlayerShowSkillEntry { public uint SkillID; }

[Message(4134)]
public partial class CSKickBattleTeamPlayerReq { public ulong RoleID; }

[Message(4135)]
public partial class CSKickBattleTeamPlayerRes { public ProtoResult Result; }

[Message(4136)]
public partial class CSLeaveBattleTeamReq { public byte Reserve; }

[Message(4137)]
public partial class CSLeaveBattleTeamRes { public ProtoResult Result; }

[Message(4145)]
public partial class CSTeamChangeSelectLevelReq { public int LevelID, LevelDiffcult; }

[Message(4146)]
public partial class CSTeamChangeSelectLevelRes { public ProtoResult Result; }

[Message(4148)]
public partial class CSUrgeBattleStartReq { public byte Reserve; }

/// <summary>Tells the captain that a member of his team urges him to start.</summary>
[Message(4149)]
public partial class CSNotifyUrgeBattleStart { public byte Reserve; }

[Message(4153)]
public partial class CSRefuseInviteBattleReq { public ulong InviteRoleID; public int WorldID, TeamSvrInstID; }

[Message(4154)]
public partial class CSNotifyRefuseInviteBattle { public ulong RefuseRoleID; [Text(64)] public string RefuseRoleName; }

[Message(8007)]
public partial class CSUpdataTeamShowData
{
    /// <summary>
    /// Selects the member whose look changes. The message has no TeamIndex, IsCaptain, ShenJi or
    /// skill data, so keep those from the last CSNotifyTeamPlayerData.
    /// </summary>
    public ulong RoleID;
    public CSRoleBaseShowData RoleBaseShowData;
    public byte IsWearWing, IsWearHorse;
}

[Message(9320)]
public partial class CSSendTeamCardReq { public int LevelID; public byte LevelDiffcult; }

[Message(9321)]
public partial class CSSendTeamCardRes { public ProtoResult Result; public int TeamCardID; }

[Message(9322)]
public partial class CSAcceptTeamCardReq
{
    /// <summary>
    /// The id that CSSendTeamCardRes returns and that the card notification and CSChatTeamCardData
    /// pass on.
    /// </summary>
    public int TeamCardID;
    public ulong SendRoleID;
    public int LevelID, LevelDiffcult;
}

[Message(9323)]
public partial class CSAcceptTeamCardRes { public ProtoResult Result; public int TeamCardID; }

[Message(9324)]
public partial class CSRecycleTeamCardReq { public ulong RoleID; }

[Message(9325)]
public partial class CSRecycleTeamCardRes { public ProtoResult Result; }

[Message(9326)]
public partial class CSNotifyCreateTeamCardData
{
    public CSMiniRoleBaseShowData RoleBaseData;
    public int TeamCardID, LevelID, LevelDiffcult;
}

[Message(13045)]
public partial class CSRefreshOnlineListReq { public int LevelID; }

[Message(13046)]
public partial class CSRefreshOnlineListRes
{
    public ProtoResult Result;
    /// <summary>
    /// Reuses the entry of the friend messages, so a change made there for friends changes this
    /// list as well.
    /// </summary>
    [Count<byte>("PlayerCnt", 20)] public List<CSOneFriendData> OnlineList;
}

[Message(13047)]
public partial class CSSetNotAcceptInviteReq
{
    /// <summary>
    /// Runs against the message's name: refusing invitations is sent as 0. The result's IsNotAccept
    /// is named the other way round, so don't assume that the two bytes are equal.
    /// </summary>
    public byte IsSetAccept; // 1: accept invitations, 0: refuse all
}

[Message(13048)]
public partial class CSSetNotAcceptInviteRes { public ProtoResult Result; public byte IsNotAccept; }

[Record]
public partial class CSChatTeamCardData { public int TeamCardID, LevelID, LevelDiffcult; }
