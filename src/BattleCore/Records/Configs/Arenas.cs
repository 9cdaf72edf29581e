using ProtoBase;

namespace BattleCore;

[Record]
public partial class WuGuanUnitConfig
{
    public uint UnitID;
    public byte UnitType;
    public uint WaveID, RoyalWaveID;
}

[Record]
public partial class WuGuanDefenceSlotWaveWeightConfig
{
    public int UnitType;
    [Fixed(6)] public uint[] WaveWeightList;
}

[Record]
public partial class WuGuanRandomSkillConfig { public int SkillID; public uint SkillLv, SkillWeight; }

[Record]
public partial class WuGuanParamConfig { public uint FuncID, FuncParam; }

[Record]
public partial class RoyalDefenceSlotWaveWeightConfig
{
    public int UnitType;
    [Fixed(6)] public uint[] WaveWeightList;
}

[Record]
public partial class RoyalRandomSkillConfig { public int SkillID; public uint SkillLv, SkillWeight; }

[Record]
public partial class RoyalBattleParamConfig { public uint FuncID, FuncParam; }
