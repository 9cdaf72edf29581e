/*
 * Carries the thieves on the map and those in prison, the attempt to catch one by its position,
 * and the claim of a reward by prison id.
 */
namespace net;

[Message(2570)]
public partial class CSNotifyJiangHuThiefData
{
    [Count<uint>("ThiefCnt", 20)] public List<CSJiangHuThiefEntry> ThiefList;
    [Count<uint>("PrisonCnt", 5)] public List<CSJiangHuPrisonEntry> PrisonList;
}

[Record]
public partial class CSJiangHuThiefEntry { public uint PosID, ThiefID; }

[Record]
public partial class CSJiangHuPrisonEntry
{
    public uint PrisonID, ThiefID;
    /// <summary>
    /// The term ends IdleTime seconds later, from JiangHuThiefBaseConfig: a start at 1000 with
    /// IdleTime 600 ends at 1600.
    /// </summary>
    public uint StartTime; // server seconds
}

[Message(2571)]
public partial class CSJiangHuThiefStopThiefReq { public uint PosID; }

[Message(2572)]
public partial class CSJiangHuThiefStopThiefRes { public ProtoResult Result; public byte IsSucc; public uint PosID; }

[Message(2573)]
public partial class CSJiangHuThiefAwardReq { public uint PrisonID; }

[Message(2574)]
public partial class CSJiangHuThiefAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
