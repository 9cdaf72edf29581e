/*
 * Defines the messages for finding a duel: starting, confirming or cancelling a match, news of the
 * team and its state, and leaving or continuing a battle. Most answers follow their request's
 * number directly, but the confirmation 6403 is answered by 6405. The requests carry one byte that
 * selects nothing by name, so the message number itself tells what is asked.
 */
namespace net;

public enum MatchPlayerStatus
{
    MATCH_PLAYER_STATUS_INIT = 0,
    MATCH_PLAYER_STATUS_MATCH = 1,
    MATCH_PLAYER_STATUS_TEAM = 2,
    MATCH_PLAYER_STATUS_FREE = 3,
}

/// <summary>
/// Numbered separately from MatchPlayerStatus: 2 is a confirmed member here but a player in a team
/// there, so never cast one to the other.
/// </summary>
public enum MatchTeamPlayerStatus
{
    MATCH_TEAM_PLAYER_STATUS_INIT = 0,
    MATCH_TEAM_PLAYER_STATUS_TEAM_NOT_CONFIRM = 1,
    MATCH_TEAM_PLAYER_STATUS_TEAM_CONFIRMED = 2,
    MATCH_TEAM_PLAYER_STATUS_BATTLE = 3,
    MATCH_TEAM_PLAYER_STATUS_LEAVE = 4,
    MATCH_TEAM_PLAYER_STATUS_FIN = 5,
}

[Record]
public partial class MatchPlayerData
{
    public CSRoleBaseShowData RoleBaseShowData;
    public int AreaID;
    public uint LevelID;
    public byte RewardType;
}

[Message(6400)]
public partial class CSPvpStartMatchReq { public byte Reverse; }

[Message(6401)]
public partial class CSPvpStartMatchRes
{
    public ProtoResult Result;
    /// <summary>
    /// Compare it with the server time before subtracting. Both being uint, an end of 100 at time
    /// 101 would give 4294967295 seconds left instead of -1.
    /// </summary>
    public uint PunishEndTime; // end of a match ban, server seconds
}

[Message(6402)]
public partial class CSPvpNotifyMatchSucc { public ProtoResult Result; public MatchTeamData TeamData; }

[Message(6403)]
public partial class CSPvpConfirmMatchReq { public byte Reverse; }

[Message(6405)]
public partial class CSPvpConfirmMatchRes { public ProtoResult Result; }

[Message(6406)]
public partial class CSPvpNotifyMatchTeamData { public ProtoResult Result; public MatchTeamStatusData PlayerStatus; }

[Message(6408)]
public partial class CSPvpCancelMatchReq { public byte Reverse; }

[Message(6409)]
public partial class CSPvpCancelMatchRes { public ProtoResult Result; }

[Message(6410)]
public partial class CSPvpNotifyMatchTeamCancel { public ProtoResult Result; }

[Message(6427)]
public partial class CSPvpBattleLeaveReq { public byte Reserve; }

[Message(6428)]
public partial class CSPvpBattleLeaveRes { public ProtoResult Result; }

[Message(6429)]
public partial class CSNotifyUnfinishPvpBattleData { public byte Reserve; }

[Message(6430)]
public partial class CSContinuePvpBattleReq { public byte Reserve; }

[Message(6431)]
public partial class CSContinuePvpBattleRes { public ProtoResult Result; }

[Message(6432)]
public partial class CSNotifyMatchPlayerStatus
{
    /// <summary>
    /// Sent as a plain int, so the enum's numbers are part of the message format and must not be
    /// reordered.
    /// </summary>
    public int Status; // `MatchPlayerStatus`
}
