/*
 * Declares the messages for treasures identified by FaBaoID: their state, battle slots, suits,
 * resonances and the record of hunts. CSNotifyFaBaoNewData brings the state, and pairs of a
 * request and a result carry the actions. Mind the ids: in the pairs 9095 to 9098 the result has
 * the lower number, while from 9121 on the request does.
 */
namespace net;

[Message(9095)]
public partial class CSFaBaoNewDecomposeChipRes { public ProtoResult Result; }

[Message(9096)]
public partial class CSFaBaoNewDecomposeChipReq
{
    /// <summary>
    /// Each entry gives a treasure's FaBaoID, not its ChipID; its ChipCnt is int, while the one in
    /// CSFaBaoNewEntry is uint.
    /// </summary>
    [Count<uint>("DecomposeChipListNum", 100)] public List<CSFaBaoNewDecomposeChipEntry> DecomposeChipList;
}

[Record]
public partial class CSFaBaoNewDecomposeChipEntry { public uint FaBaoID; public int ChipCnt; }

[Message(9097)]
public partial class CSFaBaoNewWashResonanceRes { public ProtoResult Result; public byte IsSuccess; }

[Message(9098)]
public partial class CSFaBaoNewWashResonanceReq { public uint FaBaoID, ResonanceID; }

[Message(9099)]
public partial class CSNotifyFaBaoNewEnsureCnt
{
    public ushort PurpleEnsureCnt; // hunts within which a whole treasure is certain
}

[Message(9120)]
public partial class CSNotifyFaBaoNewData
{
    public byte IsAll; // 1: the lists are the whole state
    [Count<uint>("FaBaoCnt", 100)] public List<CSFaBaoNewEntry> FaBaoList;
    public uint FaBaoFightVal;
    /// <summary>
    /// A place in this list isn't the slot number; read SlotID, which starts at 1.
    /// </summary>
    [Count<uint>("BattleCnt", 4)] public List<CSFaBaoNewBattleEntry> BattleList;
    [Count<uint>("SuitCount", 50)] public List<CSFaBaoNewSuitEntry> SuitList;
    public uint SuitFightVal;
}

[Record]
public partial class CSFaBaoNewEntry
{
    public uint FaBaoID, Star;
    /// <summary>
    /// Matches QualityLevel in FaBaoNewUpQualityConfig, not Quality in FaBaoNewBaseConfig, which is
    /// a colour.
    /// </summary>
    public uint Quality; // the level
    public uint ChipCnt; // fragments in the bag
    public byte IsActive;
    public uint FightVal;
    public uint ResonanceID; // the treasure whose effect this one carries; 0: none
    /// <summary>
    /// FaBaoNewRebuildConfig gives the chance by blessing, each row holding up to its own maximum;
    /// a SucceProbable of 2500 there means 25 percent.
    /// </summary>
    public uint Bless; // grows with each failed attempt at a resonance
}

[Record]
public partial class CSFaBaoNewBattleEntry
{
    public uint FaBaoID;
    public byte SlotID; // from 1
}

[Record]
public partial class CSFaBaoNewSuitEntry { public int SuitID; public byte Star; public uint FightVal; }

[Message(9121)]
public partial class CSFaBaoNewActiveReq { public uint FaBaoID; }

[Message(9122)]
public partial class CSFaBaoNewActiveRes { public ProtoResult Result; public uint FaBaoID; }

[Message(9123)]
public partial class CSFaBaoNewUpStarReq { public uint FaBaoID; }

[Message(9124)]
public partial class CSFaBaoNewUpStarRes { public ProtoResult Result; public uint FaBaoID; }

[Message(9125)]
public partial class CSFaBaoNewUpQualityReq { public uint FaBaoID; }

[Message(9126)]
public partial class CSFaBaoNewUpQualityRes { public ProtoResult Result; public uint FaBaoID; }

[Message(9127)]
public partial class CSFaBaoNewBattleReq
{
    /// <summary>
    /// With 0 here, Slot alone says what to clear: 0 and Slot 2 empty the second slot.
    /// </summary>
    public uint FaBaoID; // 0: removes the treasure from the slot
    public byte Slot;
}

[Message(9128)]
public partial class CSFaBaoNewBattleRes { public ProtoResult Result; public byte Operate; }

[Message(9129)]
public partial class CSNotifyFaBaoNewRecord
{
    public byte IsAll; // 1: the list is the whole record
    [Count<uint>("RecordCnt", 30)] public List<CSFaBaoNewRecordEntry> RecordList;
}

[Record]
public partial class CSFaBaoNewRecordEntry
{
    [Text(64)] public string RoleName;
    public uint ItemID, ItemCnt;
    public uint Time; // server seconds
}
