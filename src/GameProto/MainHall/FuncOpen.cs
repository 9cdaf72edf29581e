/*
 * Exchanges the ids of opened functions: one request is answered with a list, the other opens a
 * single FuncID.
 */
namespace net;

[Message(3013)]
public partial class CSGuideFuncOpenedReq { public byte Reserve; }

[Message(3014)]
public partial class CSGuideFuncOpenedRes
{
    [Count<int>("FuncOpenedCnt", 256)] public List<uint> FuncOpenedList;
}

[Message(3015)]
public partial class CSGuideOpenOneFuncReq { public uint FuncID; }

[Message(3016)]
public partial class CSGuideOpenOneFuncRes { public ProtoResult Result; }
