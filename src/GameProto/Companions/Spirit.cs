/*
 * Splits spirit state over four notifications: the spirits, their skill slots, the skill bag and
 * the formations. Each has its own IsAll flag, so one can be complete while another is an update.
 * Every request is answered by the next higher id with nothing but a result, so the changed state
 * has to come from the notifications.
 */
namespace net;

[Message(7500)]
public partial class CSNotifySpiritData
{
    /// <summary>
    /// With 0, a spirit missing from the list is simply not mentioned, not lost.
    /// </summary>
    public byte IsAll; // non-zero: the list is the whole state
    [Count<uint>("SpiritCnt", 20)] public List<CSSpiritEntry> SpiritList;
}

[Record]
public partial class CSSpiritEntry { public uint SpiritID; public byte IsWear; public uint Level, StarLevel; }

[Message(7501)]
public partial class CSNotifySpiritSkillSlotData
{
    public byte IsAll; // 1: the list is the whole state
    [Count<uint>("SlotCnt", 50)] public List<CSSpiritSkillSlotEntry> SlotList;
}

[Record]
public partial class CSSpiritSkillSlotEntry
{
    /// <summary>
    /// Identifies the slot in the equip, unequip and unlock requests, so match entries by this
    /// value and not by their place in the list.
    /// </summary>
    public int SkillSlot;
    public byte State;
    public CSSpiritSkillEntry Skill;
    /// <summary>
    /// Counts towards SpiritSkillSlotConfig.NeedUnlockProgress; for example, with 30 needed and
    /// items worth 10 each, three items fill it.
    /// </summary>
    public int UnlockProgress;
}

[Record]
public partial class CSSpiritSkillEntry { public uint SkillID, Level; }

[Message(7502)]
public partial class CSNotifySpiritSkillBagData
{
    public byte IsAll; // 1: SkillList is the whole state
    [Count<uint>("SkillCnt", 100)] public List<CSSpiritSkillEntry> SkillList;
    /// <summary>
    /// Removals need their own list because, in a partial update, absence from SkillList says
    /// nothing about a skill.
    /// </summary>
    [Count<uint>("DelSkillCnt", 100)] public List<CSSpiritSkillEntry> DelSkillList;
}

[Message(7503)]
public partial class CSNotifySpiritFormatData
{
    public byte IsAll; // 1: the list is the whole state
    [Count<int>("FormatCnt", 10)] public List<CSSpiritFormatEntry> FormatList;
}

[Record]
public partial class CSSpiritFormatEntry
{
    public int FormatID;
    /// <summary>
    /// Empty places stay in the list as 0, so skip them when counting members against
    /// RequiredSpiritCnt: 7, 0, 9 is two spirits. Ids are int here but uint in CSSpiritEntry.
    /// </summary>
    [Count<int>("SpiritCnt", 5)] public List<int> SpiritIdList; // 0: empty
}

[Message(7504)]
public partial class CSActivateSpiritReq { public int SpiritID; }

[Message(7505)]
public partial class CSActivateSpiritRes { public ProtoResult Result; }

[Message(7506)]
public partial class CSWearSpiritReq { public int SpiritID; }

[Message(7507)]
public partial class CSWearSpiritRes { public ProtoResult Result; }

[Message(7508)]
public partial class CSUnWearSpiritReq { public int SpiritID; }

[Message(7509)]
public partial class CSUnWearSpiritRes { public ProtoResult Result; }

[Message(7510)]
public partial class CSSpiritUpLvReq { public int SpiritID; }

[Message(7511)]
public partial class CSSpiritUpLvRes { public ProtoResult Result; }

[Message(7512)]
public partial class CSSpiritUpStarReq { public int SpiritID; public uint UseItemID; }

[Message(7513)]
public partial class CSSpiritUpStarRes { public ProtoResult Result; }

[Message(7514)]
public partial class CSSpiritEquipSkillReq { public int SkillID, SkillSlot; }

[Message(7515)]
public partial class CSSpiritEquipSkillRes { public ProtoResult Result; }

[Message(7516)]
public partial class CSSpiritUnEquipSkillReq { public int SkillSlot; }

[Message(7517)]
public partial class CSSpiritUnEquipSkillRes { public ProtoResult Result; }

[Message(7518)]
public partial class CSSpiritSkillUpLvReq { public int SkillID; }

[Message(7519)]
public partial class CSSpiritSkillUpLvRes { public ProtoResult Result; }

[Message(7520)]
public partial class CSSpiritUnlockSkillSlotReq { public int ItemID, SkillSlot; }

[Message(7521)]
public partial class CSSpiritUnlockSkillSlotRes { public ProtoResult Result; }

[Message(7522)]
public partial class CSSpiritAddFormatReq { public int FormatID, SpiritID, ReplaceSpiritID; }

[Message(7523)]
public partial class CSSpiritAddFormatRes { public ProtoResult Result; }
