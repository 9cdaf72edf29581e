namespace BattleCore;

/// <summary>Sizes and speeds of the figures, and what weapons shoot. The game has a twin: see <see cref="LevelCfgMgr"/>.</summary>
public sealed class ModelConfigMgr : FSingleton<ModelConfigMgr>
{
    private readonly ResDictionary<uint, ModelConfig> m_dictModelConfig = new(cfg => cfg.ModelID);
    private readonly ResDictionary<uint, WeaponClothModelConfig> m_dictWeaponModelConfig = new(cfg => cfg.ModelID);

    /// <summary>Id 0 is no model, whatever the table says.</summary>
    public ModelConfig? GetModelConfig(uint modelID) => modelID == 0 ? null : m_dictModelConfig.Data.GetValueOrDefault(modelID);

    public WeaponClothModelConfig? GetWeaponModelConfig(uint modelID) => m_dictWeaponModelConfig.Data.GetValueOrDefault(modelID);
}
