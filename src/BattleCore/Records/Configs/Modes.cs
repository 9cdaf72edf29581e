using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

/// <summary>Parameters of the god tree levels: <c>FuncID</c> of <see cref="GodTreeParamConfig"/>.</summary>
public enum GodTreeFuncID
{
    NEXT_PROVIDE_LINGQI_VAL = 6, // ore for ending a rest wave early
    DESTROY_TA_PROVIDE_LINGQI_VAL = 7, // fraction of its ore that a removed machine gives back
    DEF_RAISE_VIEW_VAL = 8, // id of the zoom
    CREATE_TA_POS_X_OFFSET = 13, // position of a machine relative to its place
    CREATE_TA_POS_Y_OFFSET = 14,
    FIND_PATH_AEAR_X = 20, // distance at which a monster has reached a point of its path
    FIND_PATH_AEAR_Y = 21,
}

[Record]
public partial class GodTreeParamConfig { public uint FuncID; public FP FuncParam; }

[Record]
public partial class GodTreeMapBaseConfig
{
    public uint LevelID, Difficult;
    public FP FenceHpRatio; // fraction added to the HP of the attackers' fences
}

[Record]
public partial class GodTreeShenJiLibraryConfig { public uint LibraryID, ShenJiID, BuildCost; }

[Record]
public partial class GodTreeBuildDevelopConfig
{
    public uint BuildID, BuildLevel, SkillID, BuildCost, AiID; // BuildCost: ore to reach the next level
    public FP InheritAtk; // fraction of the owner's damage
}

[Record]
public partial class GodTreePositionPlanConfig
{
    public uint PlanID;
    public int PositionID;
    public int PlanType; // GodTreePositionPlanType
    public int PlayerType; // number of the player who owns the place
}

[Record]
public partial class XianDaoShopConfig
{
    public uint LevelID, StageID, RandomSkiilPoolID;
    public FP BuyPriceWeight; // factor on the prices
    public uint RefreshPrice;
}

[Record]
public partial class XianDaoSkillGoodsConfig { public uint SkillID, SkillLv, BaseBuyPrice; }

/// <summary>Parameters of the immortal path: <c>FuncID</c> of <see cref="XianDaoParamConfig"/>.</summary>
public enum XianDaoFuncID
{
    BattleCurrencyID = 6, // item id of the ore
    KuangShiDuiBornLibID = 8, // PoolID of BornPoolConfig for merged ore
}

[Record]
public partial class XianDaoParamConfig { public uint FuncID, FuncParam; }

[Record]
public partial class XianDaoFightRatioConfig
{
    public uint LevelId;
    public uint FightMin; // minimum fight value
    public uint FightMax; // maximum fight value (inclusive)
    [Fixed(3)] public ResAttrImpactData[] AdditionAttrList;
}

[Record]
public partial class MysticalGrottoTierHpRatioConfig
{
    public uint Tier;
    public FP AtkAddRatio, HPAddRatio, DamageReduceAddRatio;
}

[Record]
public partial class MysticalGrottoFightRatioConfig
{
    public uint ID;
    public uint FightMin, FightMax; // the battle doesn't read them
    [Fixed(3)] public ResAttrImpactData[] AdditionAttrList;
}

[Record]
public partial class ElementTowerWaveConfig { public uint FloorID, WaveOrderID, LevelWaveID; }

[Record]
public partial class ElementTowerLevelConfig
{
    public uint FloorID, LevelEffID;
    public FP AtkAddRadio, HPAddRadio, AtkDamageReduceRadio;
}

[Record]
public partial class ElementTowerEffectConfig
{
    public uint EffectID, EffectType; // type 1: for monsters, 2: for players
    public uint EffectTypeParam; // id of a buff
}

[Record]
public partial class TurnSwordConfig { public uint LevelID, PlayerModelID, SkillID; }
