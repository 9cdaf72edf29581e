namespace BattleCore;

/// <summary>
/// Tables of the models' sizes and speeds, and of the weapons' bullets. GameLogic has a class of the same name: see
/// <see cref="LevelCfgMgr"/>.
/// </summary>
public sealed class ModelConfigMgr : FSingleton<ModelConfigMgr>
{
    private readonly ResDictionary<uint, ModelConfig> m_dictModelConfig = new(cfg => cfg.ModelID);
    private readonly ResDictionary<uint, WeaponClothModelConfig> m_dictWeaponModelConfig = new(cfg => cfg.ModelID);

    /// <summary>Null for id 0, even if the table has such a row.</summary>
    public ModelConfig? GetModelConfig(uint modelID) => modelID == 0 ? null : m_dictModelConfig.Data.GetValueOrDefault(modelID);

    public WeaponClothModelConfig? GetWeaponModelConfig(uint modelID) => m_dictWeaponModelConfig.Data.GetValueOrDefault(modelID);
}
