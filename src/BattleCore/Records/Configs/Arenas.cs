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

public enum WuGuanFuncID
{
    SkillRandomCnt = 9,
    BeginBattleRandomSkillTime = 16,
    WuGuanLevelRailWaveID = 23,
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

public enum RoyalBattleFuncID
{
    RoyalSkillRandomCnt = 9,
    BeginRoyalRandomSkillTime = 16,
    RoyalLevelRailWaveID = 23,
    SpecialWaveSkillID = 29,
    SpecialWaveID = 32,
    ChatelainLevelID = 36,
    BeginRoyalSkillDelayTime = 40,
}

[Record]
public partial class RoyalBattleParamConfig { public uint FuncID, FuncParam; }
