/*
 * Carries matchmaking for a team level: requests to start, confirm and cancel with their
 * responses, and notifications of a found team, of member states and of a room that could not be
 * created. The found team comes with full member data, while status updates hold only role id and
 * status, so a receiver has to join them to the known members by RoleID.
 */
namespace net;

[Message(7900)]
public partial class CSStartMatchReq { public uint LevelID; }

[Message(7901)]
public partial class CSStartMatchRes { public ProtoResult Result; public uint LevelID; }

[Message(7902)]
public partial class CSNotifyMatchSucc { public uint LevelID; public MatchTeamData TeamData; }

[Record]
public partial class MatchTeamData
{
    [Count<int>("PlayerCount", 10)] public List<MatchTeamPlayerData> PlayerData;
}

[Record]
public partial class MatchTeamPlayerData
{
    public MatchPlayerData PlayerData;
    public int Status; // `MatchTeamPlayerStatus`
    public int ZoneAddr;
}

[Message(7903)]
public partial class CSConfirmMatchReq { public uint LevelID; }

[Message(7904)]
public partial class CSConfirmMatchRes { public uint LevelID; public ProtoResult Result; }

[Message(7905)]
public partial class CSCancelMatchReq { public ulong RoleID; }

[Message(7906)]
public partial class CSCancelMatchRes { public ProtoResult Result; public ulong RoleID; }

[Message(7907)]
public partial class CSNotifyMatchTeamData { public ProtoResult Result; public MatchTeamStatusData PlayerStatus; }

[Record]
public partial class MatchTeamStatusData
{
    /// <summary>
    /// Has the same limit of 10 as MatchTeamData.PlayerData; raise both together, or a full team
    /// fits only one of them.
    /// </summary>
    [Count<int>("PlayerCount", 10)] public List<MatchTeamPlayerStatusData> PlayerData;
}

[Record]
public partial class MatchTeamPlayerStatusData
{
    public ulong RoleID;
    public int Status; // `MatchTeamPlayerStatus`
}

[Message(7908)]
public partial class CSNotifyCreateRoomFailed { public ProtoResult Result; }
