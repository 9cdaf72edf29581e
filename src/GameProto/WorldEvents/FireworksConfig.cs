namespace ResDef;

[Record]
public partial class FireworksConfig
{
    public int FireworksID, ItemID, ItemNum;
    public int FireworksType; // `FIREWORKS_TYPE`
    public float FireworksLeftShift; // minimum horizontal distance from the hero, negative to the left
    public float FireworksRightShift; // maximum horizontal distance from the hero
    public float FireworksMinHeight;
    public float FireworksMaxHeight;
    public float FireworksEffectScaleMin;
    public float FireworksEffectScaleMax;
    public int RandomTextID; // `FireworksTextConfig`; 0: no text
    [Fixed(3)] public uint[] FireworksRandomsEffect; // bursts, each with the rising line of the same place
    [Fixed(3)] public uint[] FireworksLineRandomsEffect;
    [Fixed(3)] public uint[] FireworksTextColorID; // `FireworksColorConfig`
    public int FireCD; // cooldown in seconds
    public byte AffectedByEffCnt; // 1: counts against SCREEN_MAX_FIREWORKS_NUM
}

/// <summary>A greeting; rows with the same id make a group.</summary>
[Record]
public partial class FireworksTextConfig { public int FireworksTextID; [Text(256)] public string FireworksText; }

[Record]
public partial class FireworksColorConfig
{
    public uint ColorID;
    [Text(128)] public string TopColor; // RRGGBB or RRGGBBAA
    [Text(128)] public string BottomColor, OutLineColor;
}

/// <summary>A level of the firework treasury: what it gives and what the next one costs.</summary>
[Record]
public partial class FireworksBoxConfig
{
    public int BoxLevel; // the treasury's level
    public int NeedRoleLevel;
    public int NextLevelNeedExp; // experience for the next level
    public int ItemID, ItemNum;
    public int ItemAddExp; // experience for each item
    public int CurrencyType;
    public int CurrencyNum; // 0: the highest level
    [Fixed(4)] public ResAttrImpactData[] Attr;
    public int AwardItemID; // reward for completing the level; 0: none
    public int AwardItemNum;
}

[Record]
public partial class FireworksFuncParamConfig
{
    public uint FuncID; // `FIREWORKS_FUNC_PARAM_DEF`
    public int Param;
}

public enum FIREWORKS_TYPE
{
    EN_FIREWORKS_TYPE_FIX_TEXT = 1,
    EN_FIREWORKS_TYPE_DIY_TEXT = 2,
}

public enum FIREWORKS_FUNC_PARAM_DEF
{
    TENTIMES_UP_FIREWORKS_NUM = 101,
    SCREEN_MAX_FIREWORKS_NUM = 102,
    EN_FIREWORKS_DISPLAY = 103,
    FIREWORKS_Y = 104,
    DIY_TEXT_MAX_CHARACTER = 105,
    UP_FIREWORKS_QUEUE_PLAYING_INTERVAL = 106, // seconds
    FREE_TYPE_FIREWORKS_HEIGHT = 107,
}
