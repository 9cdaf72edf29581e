/*
 * Carries the state of a player's summons and their furnace, and the requests that change it. The
 * first three messages bring state; every later request is paired with a result whose id is one
 * higher. A result holds only a `ProtoResult`, so the changed levels, forms or slots can't be read
 * from it. Summon ids are uint in the state but int in the requests, so passing one on needs a
 * cast.
 */
namespace net;

[Message(7700)]
public partial class CSNotifySummonData
{
    /// <summary>
    /// With any other value, a summon missing from the list tells nothing about that summon.
    /// </summary>
    public byte IsAll; // 1: the list is the whole state
    /// <summary>
    /// Can exceed the sum over a partial list, so don't recompute it from the entries.
    /// </summary>
    public int FightVal; // of all together
    [Count<uint>("SummonCnt", 30)] public List<CSSummonEntry> SummonList;
}

[Record]
public partial class CSSummonEntry
{
    public uint SummonID;
    public byte IsFight;
    public uint Level;
    /// <summary>
    /// The worn form's level is in the `AwakeList` entry with this type, not in `Level`.
    /// </summary>
    public uint AwakeType; // the form worn; 0: none
    public int FightVal; // of this one
    /// <summary>
    /// Check an entry's level as well as its presence: level 0 in `SummonAwakeConfig` means not yet
    /// awakened.
    /// </summary>
    [Count<uint>("AwakeCnt", 3)] public List<CSSummonAwakeEntry> AwakeList;
    [Count<uint>("SkillCnt", 4)] public List<CSSummonSkillEntry> SkillList;
}

[Record]
public partial class CSSummonAwakeEntry { public uint AwakeType, Level; }

[Record]
public partial class CSSummonSkillEntry { public uint SkillType, Level; }

[Message(7701)]
public partial class CSNotifySummonFightData
{
    /// <summary>
    /// Position carries meaning: sorting or compacting the list would move summons to other slots.
    /// </summary>
    [Count<uint>("FightCnt", 10)] public List<uint> FightList; // summons by slot
}

[Message(7702)]
public partial class CSNotifySummonStoveData
{
    /// <summary>
    /// `Level` corresponds to `StoveLv` of `SummonStoveConfig`, whose `FightCnt` limits the summons
    /// in battle.
    /// </summary>
    public uint Level, CollectType, CollectCnt;
    public uint LingHuo; // the furnace's fuel
}

[Message(7703)]
public partial class CSActivateSummonReq { public int SummonID; }

[Message(7704)]
public partial class CSActivateSummonRes { public ProtoResult Result; }

[Message(7705)]
public partial class CSWearSummonReq
{
    public int SummonID;
    public int Idx; // slot from 0
}

[Message(7706)]
public partial class CSWearSummonRes { public ProtoResult Result; }

[Message(7707)]
public partial class CSUnWearSummonReq { public int SummonID; }

[Message(7708)]
public partial class CSUnWearSummonRes { public ProtoResult Result; }

[Message(7710)]
public partial class CSSummonUpLvReq { public int SummonID; }

[Message(7711)]
public partial class CSSummonUpLvRes { public ProtoResult Result; }

[Message(7712)]
public partial class CSSummonAwakeUpLvReq { public int SummonID; public uint AwakeType; }

[Message(7713)]
public partial class CSSummonAwakeUpLvRes { public ProtoResult Result; }

[Message(7714)]
public partial class CSWearSummonAwakeReq { public int SummonID; public uint AwakeType; }

[Message(7715)]
public partial class CSWearSummonAwakeRes { public ProtoResult Result; }

[Message(7716)]
public partial class CSUnWearSummonAwakeReq { public int SummonID; public uint AwakeType; }

[Message(7717)]
public partial class CSUnWearSummonAwakeRes { public ProtoResult Result; }

[Message(7718)]
public partial class CSSummonSkillUpLvReq { public int SummonID; public uint SkillType; }

[Message(7719)]
public partial class CSSummonSkillUpLvRes { public ProtoResult Result; }

[Message(7720)]
public partial class CSSummonStoveUpLvReq { public byte Reserve; }

[Message(7721)]
public partial class CSSummonStoveUpLvRes { public ProtoResult Result; }
