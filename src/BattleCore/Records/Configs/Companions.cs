using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class PetBaseConfig { public uint PetID, ModelID, AITaskID; public FP MoveSpeed; }

[Record]
public partial class PetSkillUnlockConfig { public uint PetID, NeedQuality, SkillID; }

[Record]
public partial class PetUpQualityConfig { public uint PetID, QualityLevel, Quality; }

[Record]
public partial class PetHuanHuaConfig { public uint PetID, HuanHuaID, ModelID; }

/// <summary>Parameters of the machines: <c>FuncID</c> of <see cref="ShenJiFuncConfig"/>.</summary>
public enum ShenJiFuncID
{
    SHENJI_FUNC_CREATE_POS_X_OFFSET = 12, // where a machine appears, relative to its owner
    SHENJI_FUNC_CREATE_POS_Y_OFFSET = 13,
}

[Record]
public partial class ShenJiFuncConfig { public uint FuncID; public FP Param; }

[Record]
public partial class ShenJiBaseConfig { public uint ShenJiID, ModelID, SkillID, AITaskID; }

[Record]
public partial class ShenJiRefitConfig { public uint RefitID, ModelID; }

[Record]
public partial class ShenJiUpStarConfig
{
    public uint ShenJiID;
    public byte Star;
    public uint KeepTime; // seconds
    public FP InheritAtkVal, InheritHpVal, InheritDamageReduceVal; // fractions of the owner's values
}

[Record]
public partial class ShenJiRefitUpStarConfig { public uint RefitID, RefitStar, SkillID, AITaskID; }

[Record]
public partial class MenKeBaseConfig { public int MenKeID, ModelID; }

[Record]
public partial class MenKeUpgradeConfig
{
    public int MenKeID, Level;
    [Fixed(2)] public int[] SKillIDList;
    public int AI;
    public FP Speed;
    public int DurationTime; // seconds
    public FP InheritAtkVal; // fraction of the owner's damage
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

[Record]
public partial class MenKeEquipSuitConfig { public int StationID, SuitLevel; public FP Ratio; }

/// <summary>Parameters of the retainers: <c>FuncID</c> of <see cref="MenKeFuncParamConfig"/>.</summary>
public enum MEN_KE_FUNC_PARAM_DEF
{
    EN_MEN_KE_FUNC_CREATE_POS_X_OFFSET = 11, // where a retainer appears, relative to his owner
    EN_MEN_KE_FUNC_CREATE_POS_Y_OFFSET = 12,
}

[Record]
public partial class MenKeFuncParamConfig { public uint FuncID; public FP Param; }

[Record]
public partial class StationQualitySuitConfig { public int SuitLevel; public FP AtkRatio; }
