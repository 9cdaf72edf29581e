/*
 * Describes skill groups by set: CurGroupSetID picks the set, and each set keeps its own
 * CurGroupID. Swap and activation requests send only a GroupID.
 */
namespace net;

[Message(9200)]
public partial class CSSkillHandbookData
{
    public byte IsAll; // 1: the list is the whole state
    public uint CurGroupSetID;
    /// <summary>
    /// When IsAll isn't 1, a set missing here has not been removed.
    /// </summary>
    [Count<uint>("GroupSetCnt", 32)] public List<CSSkillGroupSetData> GroupSetList;
}

[Record]
public partial class CSSkillGroupSetData
{
    public uint GroupSetID, CurGroupID;
    [Count<uint>("GroupCnt", 64)] public List<uint> GroupList;
}

[Message(9201)]
public partial class CSSwapSkillGroupReq { public uint GroupID; }

[Message(9202)]
public partial class CSSwapSkillGroupRes { public ProtoResult Result; }

[Message(9203)]
public partial class CSSkillGroupActiveReq { public uint GroupID; }

[Message(9204)]
public partial class CSSkillGroupActiveRes { public ProtoResult Result; }
