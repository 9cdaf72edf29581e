namespace ResDef;

/// <summary>Parameters of spirits. Nothing reads it.</summary>
[Record]
public partial class SpiritParamConfig { public int SpiritFuncID; public float FuncVal; }

[Record]
public partial class SpiritBaseConfig
{
    public uint SpiritID;
    [Text(256)] public string Name;
    public byte Quality;
    public uint ActivateItemID, ActivateItemCnt;
    public float SpiritUIPosY, EquipUIPosY, OriginalModelSize, UpStarLvModelChangeUI, UpStarLvModelChangeBattle; // nothing reads them
    public uint ColorID; // `SpiritDisplayConfig`
    public uint EffectID;
    [Text(1024)] public string GetTipDesc;
    public uint OpenLevel;
}

/// <summary>A spirit's level: what it gives and what the next one costs.</summary>
[Record]
public partial class SpiritLevelConfig
{
    public uint SpiritID, Level, MinPlayerLv, NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt;
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    [Fixed(4)] public ResAttrImpactData[] RoleAttrList;
}

/// <summary>A spirit's star level: what it gives and what the next one costs.</summary>
[Record]
public partial class SpiritUpStarLvConfig
{
    public uint SpiritID, StarLv;
    public uint MinSpiritLv; // required level of the spirit; nothing reads it
    [Text(256)] public string StarName;
    public int SkillID;
    public int SpecialBuffID; // nothing reads it
    [Fixed(2)] public SpiritUpStarCostItemCfg[] UpStarCostList;
    public uint NextStarLv; // nothing reads it
    [Fixed(4)] public ResAttrImpactData[] AttrList;
    [Fixed(4)] public ResAttrImpactData[] RoleAttrList;
}

[Record]
public partial class SpiritUpStarCostItemCfg { public uint ItemID, ItemCnt; }

/// <summary>A spirit's skill slot, and the progress that unlocks it. Nothing reads it.</summary>
[Record]
public partial class SpiritSkillSlotConfig
{
    public int SkillSlot;
    public byte IsNeedUnlock;
    public uint NeedUnlockProgress;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>Progress that an item adds towards a skill slot of a spirit. Nothing reads it.</summary>
[Record]
public partial class SpiritSkillSlotUnlockConfig { public uint ItemID, Progress; }

/// <summary>A level of a spirit's skill. Nothing reads it.</summary>
[Record]
public partial class SpiritSkillLvUpConfig
{
    public uint SkillID, SkillLv;
    public int EffectID; // `SpiritSkillEffectConfig`
    public uint ReferSkillID, NeedItemID, NeedItemCnt;
    public byte SkillQuality;
    [Text(64)] public string SkillIcon;
    [Text(256)] public string SKillName;
    [Text(1024)] public string SKillDesc;
}

/// <summary>The skill and the buff that a spirit's skill brings into battle. Nothing reads it.</summary>
[Record]
public partial class SpiritSkillEffectConfig { public int EffectID; public uint SkillLibraryID, BuffID; }

/// <summary>A formation of spirits.</summary>
[Record]
public partial class SpiritFormatConfig
{
    public int FormatID;
    [Text(256)] public string FormatName; // nothing reads it
    public int RequiredSpiritCnt;
    public int RequiredStarLv, RequiredQuality; // nothing reads them
    [Fixed(2)] public ResAttrImpactData[] AttrList;
    public float GiveAttrPercent; // fraction of each member's level attributes
}

/// <summary>The rim light of a spirit's model. Nothing reads it.</summary>
[Record]
public partial class SpiritDisplayConfig
{
    public uint ColorID;
    public ColorData RimColor;
    public float RimRange, RimScale, Alpha;
}

[Record]
public partial class ColorData { public byte ColorR, ColorG, ColorB; }

/// <summary>The rim light of a spirit's model, by colour. Nothing reads it.</summary>
[Record]
public partial class ModelSpecialDisplayConfig
{
    public uint ModelID, SpiritID;
    public uint ColorID; // `SpiritDisplayConfig`
    [Text(128)] public string IOSVestBag; // nothing reads it
}
