/*
 * Carries the composing and taking of pills. Composing takes two requests: the start gives pill
 * and count, the finish names only the pill and returns the rewards. Running jobs and the counts
 * of taken pills arrive in notifications of their own, each a whole state or a change.
 */
namespace net;

[Message(12701)]
public partial class CSDanYaoStartComposeReq { public uint DanYaoItemID, ItemCnt; }

[Message(12702)]
public partial class CSDanYaoStartComposeRes { public ProtoResult Result; }

[Message(12703)]
public partial class CSDanYaoFinishComposeReq { public uint DanYaoItemID; }

[Message(12704)]
public partial class CSDanYaoFinishComposeRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12705)]
public partial class CSNotifyDanYaoComposeData
{
    public byte Total; // non-zero: the list is the whole state
    [Count<uint>("DanYaoComposeCnt", 64)] public List<CSDanYaoComposeEntry> DanYaoComposeList;
    /// <summary>
    /// Removals need their own list, because in a partial update a job missing from
    /// DanYaoComposeList has not necessarily ended.
    /// </summary>
    [Count<uint>("DelDanYaoComposeCnt", 64)] public List<uint> DelDanYaoComposeList;
}

[Record]
public partial class CSDanYaoComposeEntry
{
    public uint DanYaoItemID, ItemCnt;
    /// <summary>
    /// No end time is sent; it has to be derived with DanYaoConfig.ComposeTime, which holds for one
    /// pill.
    /// </summary>
    public uint StartComposeTime; // server seconds
}

[Message(12706)]
public partial class CSDanYaoUseItemReq { public int DanYaoItemID, ItemCnt; }

[Message(12707)]
public partial class CSDanYaoUseItemRes { public ProtoResult Result; }

[Message(12708)]
public partial class CSDanYaoUseAllReq { public byte Reserve; }

[Message(12709)]
public partial class CSDanYaoUseAllRes { public ProtoResult Result; }

[Message(12710)]
public partial class CSNotifyDanYaoUseData
{
    public byte Total; // non-zero: the list is the whole state
    [Count<uint>("DanYaoUseCnt", 64)] public List<CSDanYaoUseEntry> DanYaoUseList;
}

/// <summary>How many pills of a kind the player has taken.</summary>
[Record]
public partial class CSDanYaoUseEntry { public uint DanYaoItemID, UseCnt; }
