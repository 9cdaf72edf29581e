/*
 * Declares the messages for treasures identified by type and for the spirits that go with them.
 * State comes in two notifications, one for the treasures and one for the spirit bag, which share
 * the same spirit entry. Actions are pairs of a request and a result: most requests name a
 * treasure by FaBaoType, while temper and break use Type. The results of activation, levelling and
 * the skill actions hold only ProtoResult, so they don't show the new state.
 */
namespace net;

[Message(6800)]
public partial class CSNotifyFaBaoData
{
    public byte IsTotal; // 1: the list is the whole state
    /// <summary>
    /// Unless IsTotal is 1, a treasure missing from this list can't be taken as lost.
    /// </summary>
    [Count<int>("FaBaoCount", 100)] public List<CSFaBaoEntry> FaBaoList;
    public uint FightVal;
}

[Record]
public partial class CSFaBaoEntry
{
    public uint FaBaoType;
    public byte IsWear;
    public uint Level;
    [Count<int>("FaBaoSkillCnt", 4)] public List<CSFaBaoSkillEntry> FaBaoSkillList;
    [Count<int>("FaBaoSpiritCnt", 5)] public List<CSFaBaoSpiritEntry> FaBaoSpiritList;
    public uint BreakLevel;
    [Count<int>("TemperAttrCnt", 4)] public List<CSFaBaoAttrEntry> TemperAttrList;
}

[Record]
public partial class CSFaBaoSkillEntry { public uint SkillPos, Level; }

[Record]
public partial class CSFaBaoSpiritEntry
{
    /// <summary>
    /// Tells apart single spirits, since two with the same FaBaoSpiritID can differ in level and
    /// attributes.
    /// </summary>
    public uint GID;
    /// <summary>
    /// Unsigned here but int as FaBaoSpiritConfig.ID, so a lookup keyed by int needs a cast.
    /// </summary>
    public uint FaBaoSpiritID; // `FaBaoSpiritConfig`
    public ushort Level;
    public float Quilification;
    /// <summary>
    /// Holds bare numbers without a type or value beside them, unlike CSFaBaoAttrEntry, and
    /// declares its count as short, not int.
    /// </summary>
    [Count<short>("EchoAttrCnt", 5)] public List<int> EchoAttrList;
    [Count<short>("ExclusiveAttrCnt", 5)] public List<int> ExclusiveAttrList;
    public uint Score;
}

[Record]
public partial class CSFaBaoAttrEntry
{
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float Value;
}

[Message(6801)]
public partial class CSActivateFaBaoReq { public int FaBaoType; }

[Message(6802)]
public partial class CSActivateFaBaoRes { public ProtoResult Result; }

[Message(6803)]
public partial class CSWearFaBaoReq { public int FaBaoType; }

[Message(6804)]
public partial class CSWearFaBaoRes { public ProtoResult Result; public int FaBaoType; }

[Message(6805)]
public partial class CSUnWearFaBaoReq { public int FaBaoType; }

[Message(6806)]
public partial class CSUnWearFaBaoRes { public ProtoResult Result; }

[Message(6807)]
public partial class CSFaBaoUpLvReq { public int FaBaoType; }

[Message(6808)]
public partial class CSFaBaoUpLvRes { public ProtoResult Result; }

[Message(6809)]
public partial class CSActivateFaBaoSkillReq { public int FaBaoType, SkillPos; }

[Message(6810)]
public partial class CSActivateFaBaoSkillRes { public ProtoResult Result; }

[Message(6811)]
public partial class CSFaBaoSkillUpLvReq { public int FaBaoType, SkillPos; }

[Message(6812)]
public partial class CSFaBaoSkillUpLvRes { public ProtoResult Result; }

[Message(6813)]
public partial class CSNotifyFaBaoSpiritBagData
{
    public int SpiritCrystal;
    public byte IsTotal; // 1: FaBaoSpiritList is the whole state
    [Count<int>("FaBaoSpiritCnt", 256)] public List<CSFaBaoSpiritEntry> FaBaoSpiritList;
    /// <summary>
    /// Holds GID values, not FaBaoSpiritID; a partial FaBaoSpiritList can't express a removal by
    /// leaving a spirit out.
    /// </summary>
    [Count<int>("DelFaBaoSpiritCnt", 256)] public List<uint> DelFaBaoSpiritGidList;
    public int FaBaoSpiritShowCnt;
    public byte IsWishFree;
    public uint NextWishFreeTime;
}

[Message(6824)]
public partial class CSFaBaoTemperReq { public int Type, Count; }

[Message(6825)]
public partial class CSFaBaoTemperRes
{
    public ProtoResult Result;
    public int Type;
    /// <summary>
    /// Has the entry type and the limit of four that TemperAttrList has in CSFaBaoEntry.
    /// </summary>
    [Count<int>("AttrCnt", 4)] public List<CSFaBaoAttrEntry> AttrList;
}

[Message(6826)]
public partial class CSFaBaoBreakReq { public int Type; }

[Message(6827)]
public partial class CSFaBaoBreakRes { public ProtoResult Result; public int Type, BreakLev; }
