/*
 * Covers the friend list, applications, the blacklist and stamina gifts, mostly as a request
 * followed by a result with the next message id. CSOneFriendData is the shared entry of the
 * friend, search, recommendation, application, blacklist and invitation lists, so a change to it
 * alters all of these messages. An application is sent, listed for the addressee and then settled
 * with a value of `ApplyProcEnum`. A gift is sent, waits in the stamina list and is taken from
 * there, and the friend list carries the day's totals.
 */
namespace net;

[Message(13001)]
public partial class CSFriendDataReq { public byte Reserve; }

/// <summary>The friend list, whole or in part.</summary>
[Message(13002)]
public partial class CSFriendDataRes
{
    /// <summary>
    /// If it isn't 1, the list holds only a part, so it has to be merged into the friends already
    /// held; replacing them would lose those it leaves out.
    /// </summary>
    public byte IsAll; // 1: the list is the whole state
    /// <summary>
    /// A total over all friends, limited by DailyTiLiCntLimit of `FriendConfig`; SendCnt in an
    /// entry is the number for that friend, limited by SendOnePlayerTiLiLimit.
    /// </summary>
    public ushort SendTotalCnt; // stamina gifts sent today
    /// <summary>
    /// Counts gifts, not stamina: with a SendTiLiVal of 5, a value of 3 stands for 15 stamina.
    /// DailyTiLiMaxCnt of `FriendConfig` is the limit it counts towards.
    /// </summary>
    public ushort GetTiLiVal; // stamina gifts taken today
    /// <summary>
    /// A whole list must hold every friend, so a FriendCntLimit above 200 in `FriendConfig` would
    /// go beyond the bound declared here.
    /// </summary>
    [Count<ushort>("FriendCnt", 200)] public List<CSOneFriendData> FriendData;
}

[Record]
public partial class CSOneFriendData
{
    public CSRoleBaseShowData RoleBaseData;
    public byte IsOnline, IsBattle;
    public ushort SendCnt; // stamina gifts the player sent
    public int BattleCount;
}

[Message(13003)]
public partial class CSFriendSendTiLiReq
{
    public byte IsOneClick; // 1: to every friend that can receive one; the ids are 0
    public ulong RoleID;
    public uint WorldID;
}

[Message(13004)]
public partial class CSFriendSendTiLiRes { public ProtoResult Result; }

[Message(13005)]
public partial class CSFriendDelReq { public ulong DelRoleID; public uint DelWorldID; }

[Message(13006)]
public partial class CSFriendDelRes
{
    public ProtoResult Result;
    /// <summary>
    /// Tells a reply to the player's own CSFriendDelReq from a removal he didn't ask for;
    /// DelFriendID is therefore needed to know which friend is gone.
    /// </summary>
    public byte IsPassive; // 1: the other role removed the player
    public ulong DelFriendID;
}

[Message(13007)]
public partial class CSFriendSearchReq { [Text(64)] public string Name; public ulong SearchRoleID; }

[Message(13008)]
public partial class CSFriendSearchRes
{
    public ProtoResult Result;
    [Count<byte>("SearchCnt", 20)] public List<CSOneFriendData> SearchList;
}

[Message(13009)]
public partial class CSFriendApplyReq { public ulong ApplyRoleID; public uint ApplyWorldID; }

[Message(13010)]
public partial class CSFriendApplyRes { public ProtoResult Result; }

[Message(13011)]
public partial class CSFriendApplyNotify { public byte HaveApply; }

[Message(13012)]
public partial class CSFriendRecommendReq { public byte Reserve; }

[Message(13013)]
public partial class CSFriendRecommendRes
{
    public ProtoResult Result;
    [Count<byte>("PlayerCnt", 10)] public List<CSOneFriendData> RecommendFriendList;
}

[Message(13014)]
public partial class CSFriendGetTiLiReq
{
    public byte IsOneClick; // 1: every waiting gift; the ids are 0
    public ulong RoleID;
    public uint WorldID;
}

[Message(13015)]
public partial class CSFriendGetTiLiRes
{
    public ProtoResult Result;
    /// <summary>
    /// As 0 stands for all friends, it must not be looked up as a role; it corresponds to a request
    /// with IsOneClick set to 1.
    /// </summary>
    public ulong GetedRoleID; // 0: every one
}

[Message(13016)]
public partial class CSFriendTiLiListReq { public byte Reserve; }

[Message(13017)]
public partial class CSFriendTiLiListRes
{
    public byte IsAll; // 1: the list is the whole state
    [Count<byte>("PlayerCnt", 30)] public List<CSFriendTiLiData> FriendList;
}

/// <summary>A friend whose stamina gifts wait to be taken.</summary>
[Record]
public partial class CSFriendTiLiData
{
    public CSRoleBaseShowData RoleBaseData;
    public byte IsOnline;
    public ushort RecvCnt; // gifts waiting
}

[Message(13018)]
public partial class CSFriendTiLiNotify { public byte HaveTiLi; }

[Message(13019)]
public partial class CSFriendApplyListReq { public byte Reserve; }

[Message(13020)]
public partial class CSFriendApplyListRes
{
    public byte IsAll; // 1: the list is the whole state
    [Count<byte>("ApplyCnt", 50)] public List<CSOneFriendData> ApplyList;
}

[Message(13021)]
public partial class CSFriendApplyProcReq
{
    /// <summary>
    /// The two values for all applications go with a RoleID of 0, while REFUSE and PASS need the
    /// applicant's id.
    /// </summary>
    public byte Proc; // `ApplyProcEnum`
    public ulong RoleID; // 0 where Proc means all
    public uint WorldID;
}

[Message(13022)]
public partial class CSFriendApplyProcRes
{
    public ProtoResult Result;
    /// <summary>
    /// Repeated with RoleID so that the result can be applied without the request: 4 with role 77
    /// accepts that applicant alone, 2 with role 0 accepts all.
    /// </summary>
    public byte Proc; // `ApplyProcEnum`
    public ulong RoleID; // 0 where Proc means all
}

[Message(13037)]
public partial class CSQueryBlackListDataReq { public byte Reserve; }

[Message(13038)]
public partial class CSQueryBlackListDataRes
{
    /// <summary>
    /// No IsAll goes with this list, so the message can't mark it as partial. A BlackCntLimit above
    /// 50 in `FriendConfig` would not fit.
    /// </summary>
    [Count<uint>("BlackListCnt", 50)] public List<CSOneFriendData> BlackList;
}

[Message(13039)]
public partial class CSAddBlackListReq { public ulong RoleID; public uint WorldID; }

[Message(13040)]
public partial class CSAddBlackListRes { public ProtoResult Result; }

[Message(13041)]
public partial class CSDelBlackListReq { public ulong RoleID; public uint WorldID; }

[Message(13042)]
public partial class CSDelBlackListRes { public ProtoResult Result; }

[Message(13043)]
public partial class CSNotifyAgreeFriend { [Text(64)] public string RoleName; }

[Message(13044)]
public partial class CSNotifyRefuseFriend { [Text(64)] public string RoleName; }

[Message(13049)]
public partial class CSFriendInviteDataReq { public int LevelID; }

[Message(13050)]
public partial class CSFriendInviteDataRes
{
    public ProtoResult Result;
    [Count<ushort>("InviteCnt", 200)] public List<CSOneFriendData> InviteData;
}

[Message(13051)]
public partial class CSWxFriendSendTiLiReq { public uint Uin, WorldID, IsShare; }

[Message(13052)]
public partial class CSWxFriendSendTiLiRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSOneWxSendTiLiData { public uint Uin; public ushort SendCnt; }

/// <summary>
/// These numbers travel in the byte Proc, so both sides must agree on them and new ones must stay
/// within 255.
/// </summary>
public enum ApplyProcEnum
{
    APPLY_PROC_ALLREFUSE = 1,
    APPLY_PROC_ALLPASS = 2,
    APPLY_PROC_REFUSE = 3,
    APPLY_PROC_PASS = 4,
}
