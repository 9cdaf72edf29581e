/*
 * Carries pet state to the client and the player's requests to change it, each request paired with
 * a reply whose id is one higher. Replies report the outcome but no new level, quality or star
 * level; those travel only in CSNotifyPetData. The deployment reply differs from the others in
 * that it returns both slots.
 */
namespace net;

[Message(12400)]
public partial class CSNotifyPetData
{
    /// <summary>
    /// With 0 the list may be partial, so a pet missing from it must not be taken as lost.
    /// </summary>
    public byte IsAll; // 1: the list is the whole state
    [Count<uint>("PetCnt", 64)] public List<CSPetEntry> PetList;
    [Fixed(2)] public uint[] BattleList; // the pets left and right; 0: none
}

[Record]
public partial class CSPetEntry
{
    public uint PetID;
    /// <summary>
    /// To test PetSkillUnlockConfig.NeedQuality, first find the row for this step and read its
    /// colour grade; the two numbers are different scales.
    /// </summary>
    public uint Quality; // PetUpQualityConfig.QualityLevel
    public uint Level;
    public uint HuanHuaID; // the appearance worn; 0: its own
    /// <summary>
    /// Holds bare ids; star levels are in HuanHuaDataList, matched by HuanHuaID.
    /// </summary>
    [Count<uint>("HuanHuaCnt", 16)] public List<uint> HuanHuaList;
    public ulong FightVal;
    [Count<uint>("HuanHuaDataCnt", 16)] public List<CSPetHuanHuaEntry> HuanHuaDataList;
}

[Record]
public partial class CSPetHuanHuaEntry { public uint HuanHuaID; public int Level; }

[Message(12401)]
public partial class CSPetUpgradeReq { public uint PetID; }

[Message(12402)]
public partial class CSPetUpgradeRes { public ProtoResult Result; public uint PetID; }

[Message(12403)]
public partial class CSPetUpQualityReq { public uint PetID; }

[Message(12404)]
public partial class CSPetUpQualityRes { public ProtoResult Result; public uint PetID; }

[Message(12405)]
public partial class CSPetResetLevelReq { public uint PetID; }

[Message(12406)]
public partial class CSPetResetLevelRes
{
    public ProtoResult Result;
    public uint PetID;
    public CSBootyAwardList BootyList;
}

[Message(12407)]
public partial class CSPetHuanHuaReq { public uint PetID; public ulong HuanHuaID; }

[Message(12408)]
public partial class CSPetHuanHuaRes { public ProtoResult Result; public uint PetID; }

[Message(12409)]
public partial class CSPetBattleReq
{
    public uint PetID; // 0: removes the pet from the slot
    public byte Slot; // 0: left, 1: right
}

[Message(12410)]
public partial class CSPetBattleRes
{
    public ProtoResult Result;
    /// <summary>
    /// Indexed by the request's Slot, but wider than the uint ids in CSNotifyPetData, so copying
    /// between them needs a cast.
    /// </summary>
    [Fixed(2)] public ulong[] BattleList; // the pets left and right
}

[Message(12411)]
public partial class CSPetActiveReq { public uint PetID; }

[Message(12412)]
public partial class CSPetActiveRes { public ProtoResult Result; public uint PetID; }

[Message(12413)]
public partial class CSPetWearHuanHuaReq
{
    public uint PetID;
    public ulong HuanHuaID; // 0: the pet's own appearance
}

[Message(12414)]
public partial class CSPetWearHuanHuaRes { public ProtoResult Result; public uint PetID; }

[Message(12416)]
public partial class CSPetHuanHuaUpStarReq { public uint PetID; public ulong HuanHuaID; }

[Message(12417)]
public partial class CSPetHuanHuaUpStarRes { public ProtoResult Result; public uint HuanHuaID; }
