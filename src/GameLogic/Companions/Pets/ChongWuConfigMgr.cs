/*
 * Gives access to the pet tables, keyed by pet, by look or by parameter id. Single-row lookups
 * return null for an unknown id, and so do the lists per pet, so callers must handle a pet without
 * rows. Star levels of looks and the general parameters go through StarsOf and GetParam, which
 * replace missing data with an empty list or a default.
 */
using System.Numerics;
using ResDef;

namespace Q9Game;

/// <summary>Tables of pets.</summary>
public sealed class ChongWuConfigMgr : Singleton<ChongWuConfigMgr>
{
    private readonly ResDictionary<uint, PetBaseConfig> m_petBaseConfigsDic = new(static cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetUpgradeConfig> m_petGradeConfigsDic = new(static cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetUpQualityConfig> m_petQualityConfigsDic = new(static cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetSkillUnlockConfig> m_petSkillConfigsDic = new(static cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetHuanHuaConfig> m_petHuanHuaConfigsDic = new(static cfg => cfg.PetID);
    private readonly ResDictionary<uint, PetFuncConfig> m_petFuncConfigsDic = new(static cfg => cfg.FuncID);
    /// <summary>
    /// Grouped by look id, unlike the lists above, so star levels can be found without knowing the
    /// pet.
    /// </summary>
    private readonly ResDictionaryList<uint, PetHuanHuaUpStarConfig> m_petHuanHUaUpStarDic = new(static cfg => cfg.HuanHuaID);

    /// <summary>Ids in the table of parameters.</summary>
    private enum Setting
    {
        /// <summary>
        /// Later members count up from here, so ResetPrice is 2 and RewardY is 7. They are used as
        /// FuncID keys; inserting a member in the middle would shift the ids after it.
        /// </summary>
        ResetCurrency = 1,
        ResetPrice,
        ModelScale,
        DevelopX,
        DevelopY,
        RewardX,
        RewardY,
    }

    public ResDictionary<uint, PetBaseConfig> PetBaseConfigs => m_petBaseConfigsDic;

    /// <summary>
    /// Item id and count are 0 because a reset costs only money.
    /// </summary>
    public StepPrice ResetPrice => new(0, 0, (uint)GetParam(Setting.ResetCurrency), (uint)GetParam(Setting.ResetPrice));

    /// <summary>Offset of the figure in the window of a pet.</summary>
    public Vector2 DevelopOffset => new(GetParam(Setting.DevelopX), GetParam(Setting.DevelopY));

    /// <summary>Offset of the figure in the window of caught pets.</summary>
    public Vector2 RewardOffset => new(GetParam(Setting.RewardX), GetParam(Setting.RewardY));

    public PetBaseConfig? GetPetBaseConfig(uint petId) => m_petBaseConfigsDic.Data.GetValueOrDefault(petId);

    public List<PetUpgradeConfig>? GetPetUpgradeConfigs(uint petId) => m_petGradeConfigsDic.Data.GetValueOrDefault(petId);

    public List<PetUpQualityConfig>? GetPetLvQualityConfigs(uint petId) => m_petQualityConfigsDic.Data.GetValueOrDefault(petId);

    public List<PetSkillUnlockConfig>? GetSkillUnLockConfigs(uint petId) => m_petSkillConfigsDic.Data.GetValueOrDefault(petId);

    public List<PetHuanHuaConfig>? GetPetHuanHuaConfigs(uint petId) => m_petHuanHuaConfigsDic.Data.GetValueOrDefault(petId);

    /// <summary>The row of a look of the pet.</summary>
    public PetHuanHuaConfig? GetPetHuanHuaConfig(uint petId, uint huanHuaId) => GetPetHuanHuaConfigs(petId)?.Find(cfg => cfg.HuanHuaID == huanHuaId);

    /// <summary>
    /// The appended 0 keeps Max from throwing on an empty sequence: levels 1, 2 and 3 give 3, and a
    /// look without rows gives 0.
    /// </summary>
    public int GetPetHuanHuaMaxStarLv(uint huanHuaId) => StarsOf(huanHuaId).Select(static cfg => cfg.HuanHuaLevel).Append(0).Max();

    public PetHuanHuaUpStarConfig? GetPetHuanHuaUpStarConfig(uint huanHuaId, int huanHuaLv) => StarsOf(huanHuaId).Find(cfg => cfg.HuanHuaLevel == huanHuaLv);

    /// <summary>Scale of pets in windows, in percent.</summary>
    public int GetDeplayModelScale() => GetParam(Setting.ModelScale, 100);

    private List<PetHuanHuaUpStarConfig> StarsOf(uint huanHuaId) => m_petHuanHUaUpStarDic.Data.GetValueOrDefault(huanHuaId) ?? [];

    /// <summary>
    /// The default applies only when the row is missing; a row whose parameter is 0 still gives 0.
    /// </summary>
    private int GetParam(Setting setting, int otherwise = 0) => m_petFuncConfigsDic.Data.GetValueOrDefault((uint)setting)?.Param ?? otherwise;
}
