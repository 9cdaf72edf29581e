/*
 * Pushes a player's seals and carries the actions that activate, level, stage up and awaken them.
 * These name a seal by SealID; a talent needs SealID and TalentID together, while a resonance has
 * an id of its own and belongs to no single seal. The responses hold only a result, so new values
 * come from the push.
 */
namespace net;

[Message(8100)]
public partial class CSNotifySealData
{
    public byte IsAll; // 1: the list is the whole state, 0: only what changed
    /// <summary>
    /// SealID identifies an entry, so a partial list has to be merged by it, not by position.
    /// </summary>
    [Count<uint>("SealCnt", 5)] public List<CSSealEntry> SealList;
    [Count<int>("ResonanceCnt", 10)] public List<int> ResonanceList;
}

[Record]
public partial class CSSealEntry
{
    public int SealID, Level, Stage, AwakeLevel;
    public uint FightVal;
    [Count<int>("TalentCnt", 8)] public List<int> TalentList;
}

[Message(8101)]
public partial class CSSealActiveReq { public int SealID; }

[Message(8102)]
public partial class CSSealActiveRes { public ProtoResult Result; }

[Message(8103)]
public partial class CSSealUpLevelReq { public int SealID; }

[Message(8104)]
public partial class CSSealUpLevelRes { public ProtoResult Result; }

[Message(8105)]
public partial class CSSealActiveTalentReq { public int SealID, TalentID; }

[Message(8106)]
public partial class CSSealActiveTalentRes { public ProtoResult Result; }

[Message(8107)]
public partial class CSSealAwakeReq { public int SealID; }

[Message(8108)]
public partial class CSSealAwakeRes { public ProtoResult Result; }

[Message(8109)]
public partial class CSSealActiveResonanceReq { public int ResonanceID; }

[Message(8110)]
public partial class CSSealActiveResonanceRes { public ProtoResult Result; }

[Message(8111)]
public partial class CSSealUpStageReq { public int SealID; }

[Message(8112)]
public partial class CSSealUpStageRes { public ProtoResult Result; }
