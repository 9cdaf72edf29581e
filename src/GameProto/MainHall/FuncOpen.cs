namespace net;

[Message(3013)]
public partial class CSGuideFuncOpenedReq { public byte Reserve; }

[Message(3014)]
public partial class CSGuideFuncOpenedRes
{
    public int FuncOpenedCnt;
    [Count(nameof(FuncOpenedCnt), 256)] public uint[] FuncOpenedList;
}

[Message(3015)]
public partial class CSGuideOpenOneFuncReq { public uint FuncID; }

[Message(3016)]
public partial class CSGuideOpenOneFuncRes { public ProtoResult Result; }
