using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class WuGuanUnitConfig
{
    public uint UnitID;
    public byte UnitType; // the battle doesn't read it
    public uint WaveID, RoyalWaveID;
}

[Record]
public partial class WuGuanDefenceSlotWaveWeightConfig
{
    public int UnitType;
    [Fixed(6)] public uint[] WaveWeightList; // weight of this unit type for each wave, in their order
}

[Record]
public partial class WuGuanRandomSkillConfig
{
    public int SkillID;
    public uint SkillLv;
    public uint SkillWeight; // weight in the random draw
}

/// <summary>Parameters of the martial halls: <c>FuncID</c> of <see cref="WuGuanParamConfig"/>.</summary>
public enum WuGuanFuncID
{
    SkillRandomCnt = 9, // number of offered skills that can be exchanged
    BeginBattleRandomSkillTime = 16, // seconds for choosing skills
    WuGuanLevelRailWaveID = 23, // pool of the wave of barriers before a boss
}

[Record]
public partial class WuGuanParamConfig { public uint FuncID, FuncParam; }

[Record]
public partial class RoyalDefenceSlotWaveWeightConfig
{
    public int UnitType;
    [Fixed(6)] public uint[] WaveWeightList; // weight of this unit type for each wave, in their order
}

[Record]
public partial class RoyalRandomSkillConfig
{
    public int SkillID;
    public uint SkillLv;
    public uint SkillWeight; // weight in the random draw
}

/// <summary>Parameters of the royal battle: <c>FuncID</c> of <see cref="RoyalBattleParamConfig"/>.</summary>
public enum RoyalBattleFuncID
{
    RoyalSkillRandomCnt = 9, // number of offered skills that can be exchanged
    BeginRoyalRandomSkillTime = 16, // seconds for choosing skills
    RoyalLevelRailWaveID = 23, // pool of the wave of barriers before a boss
    SpecialWaveSkillID = 29, // skill that everybody gets in the chatelain's level
    SpecialWaveID = 32, // id of the unit in the chatelain's level
    ChatelainLevelID = 36,
    BeginRoyalSkillDelayTime = 40, // seconds until the fight in the chatelain's level
}

[Record]
public partial class RoyalBattleParamConfig { public uint FuncID, FuncParam; }
