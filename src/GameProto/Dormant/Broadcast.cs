/*
 * Carries broadcasts as an id with typed text parameters, and a notice about chat that arrived
 * while the player was offline. The normal and the large broadcast have the same structure and
 * differ in the declared text size of a parameter, 32 against 1024.
 */
namespace net;

[Message(18007)]
public partial class CSNewBroadcastNotifyRes { public byte Type; public BroadData FormatMsg; }

[Record]
public partial class BroadData
{
    public int BroadID, Time;
    [Count<byte>("ParamCnt", 8)] public List<ParamsData> Params;
}

[Record]
public partial class ParamsData
{
    public byte ParamsType;
    public ushort ParamsCount;
    [Text(32)] public string Params;
}

[Message(18008)]
public partial class CSLargeBroadcastNotifyRes { public byte Type; public LargeBroadData FormatMsg; }

[Record]
public partial class LargeBroadData
{
    public int BroadID, Time;
    /// <summary>
    /// LargeParamsData and ParamsData are unrelated types, so code written for one list does not
    /// accept the other.
    /// </summary>
    [Count<byte>("ParamCnt", 8)] public List<LargeParamsData> Params;
}

[Record]
public partial class LargeParamsData
{
    public byte ParamsType;
    public ushort ParamsCount;
    [Text(1024)] public string Params;
}

/// <summary>Players who sent messages while the player was offline.</summary>
[Message(18009)]
public partial class CSNotifyOfflineSpeakData
{
    /// <summary>
    /// An entry holds only a time and a role, not the message text.
    /// </summary>
    [Count<uint>("OffLineChatCnt", 20)] public List<CSOfflineChatEntry> OfflineChatList;
}

[Record]
public partial class CSOfflineChatEntry { public uint Time; public ulong RoleID; }
