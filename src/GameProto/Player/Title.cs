namespace net;

[Message(11800)]
public partial class CSTitleDataNotify
{
    public uint IsAll; // 1: the list is complete, else it holds the changed titles
    public uint WearTitleID;
    [Count<uint>("TitleListLen", 100)] public List<CSTitleEntry> TitleList;
}

[Record]
public partial class CSTitleEntry
{
    public uint TitleID;
    public uint ExpireTimestamp; // server seconds; 0: no end
    public uint IsUnlock; // 1: owned, 2: may be unlocked now, else locked
}

[Message(11801)]
public partial class CSTitleUnlockReq { public uint TitleID; }

[Message(11802)]
public partial class CSTitleUnlockRes { public ProtoResult Result; }

[Message(11803)]
public partial class CSTitleWearReq { public uint TitleID; }

[Message(11804)]
public partial class CSTitleWearRes { public ProtoResult Result; public uint WearTitleID; }

[Message(11805)]
public partial class CSTitleUnwearReq { public uint TitleID; }

[Message(11806)]
public partial class CSTitleUnwearRes { public ProtoResult Result; }
