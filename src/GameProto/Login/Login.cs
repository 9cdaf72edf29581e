/*
 * Takes a player from account login to a loaded role. CSActLoginReq identifies account, server and
 * device; its answer tells whether a role exists. Without one, CSRoleCreateReq makes it,
 * optionally with a name from CSQueryRandNameReq, and returns its RoleID. CSRoleLoginReq then
 * sends the RoleID, and its answer brings the role's data.
 */
namespace net;

[Message(2001)]
public partial class CSActLoginReq
{
    public uint Uin;
    public int SvrID, AuthTime;
    [Text(32)] public string ChannelName;
    [Text(33)] public string LoginKey;
    public byte Reconnect;
    public byte NetworkType; // 1: Wi-Fi or LAN, 2: carrier data, 0: none
    public int BattleVersion;
    [Text(32)] public string Version;
    public int ChannelID;
    [Text(32)] public string AccountName;
    [Text(64)] public string DeviceModel;
    [Text(64)] public string DeviceImei;
    public int InviterSvrID;
    public ulong InviterRoleID, CaptainRoleID;
    [Text(64)] public string PkgName;
    public CSLoginExtraParam LoginExtraParam;
    [Text(32)] public string MiniGameChannelName;
}

[Record]
public partial class CSLoginExtraParam
{
    [Text(128)] public string ChannelParam;
    public int PlatformType; // 1: web build, 2: mini game in the short-video app, else 0
    public int GameID;
    [Text(64)] public string ThirdPartyUID;
}

[Message(2002)]
public partial class CSActLoginRes
{
    public UinInfo UinInfo;
    public ProtoResult Result;
    /// <summary>
    /// On the same clock as SvrOpenTime, so their difference is the server's age: 172800 means two
    /// days. Both are unsigned, and subtracting a later time from an earlier one wraps round to a
    /// huge number.
    /// </summary>
    public uint SvrTime; // server seconds
    public byte Reconnect, QuickLogin;
    /// <summary>
    /// Both ends have to switch to this key at the same point, after this answer and before the
    /// next package, or that package can't be read.
    /// </summary>
    public uint SimpleEncKey; // encrypts the packages that follow
    public byte IsHaveRole;
    public uint SvrOpenTime; // server seconds
}

[Record]
public partial class UinInfo { public uint Uin; public ulong RoleID; }

[Message(2007)]
public partial class CSActLogoutReq { public byte Reserve; }

[Message(2008)]
public partial class CSActLogoutRes { public int GameReason; [Text(50)] public string GameReasonStr; }

[Message(2014)]
public partial class CSQueryRandNameReq { public byte BodyType; public int Lang; }

[Message(2015)]
public partial class CSQueryRandNameRes { public ProtoResult Result; [Text(64)] public string Name; }

[Message(2003)]
public partial class CSRoleCreateReq
{
    public int Head;
    public byte Sex, BodyType;
    /// <summary>
    /// Has the same limit as the Name in CSQueryRandNameRes, so a suggested name fits.
    /// </summary>
    [Text(64)] public string RoleName;
    public int Lang;
}

[Message(2004)]
public partial class CSRoleCreateRes
{
    public ProtoResult Result;
    public ulong RoleID;
    public uint CreateTime; // server seconds
    [Text(64)] public string RoleName;
}

[Message(2005)]
public partial class CSRoleLoginReq { public ulong RoleID; public int Lang; }

[Message(2006)]
public partial class CSRoleLoginRes
{
    public UinInfo UinInfo;
    public ProtoResult Result;
    public uint LastLogoutTime; // server seconds
    public byte IsMiniGameActOn;
    public CSRoleData RoleData;
}
