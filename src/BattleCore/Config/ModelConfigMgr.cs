namespace BattleCore;

/// <summary>Sizes and speeds of the figures, and what weapons shoot.</summary>
public sealed class ModelConfigMgr : FSingleton<ModelConfigMgr>
{
    private readonly ResDictionary<uint, ModelConfig> m_models = new(cfg => cfg.ModelID);
    private readonly ResDictionary<uint, WeaponClothModelConfig> m_weaponModels = new(cfg => cfg.ModelID);

    public ModelConfig? GetModelConfig(uint modelID) => m_models.Data.GetValueOrDefault(modelID);

    public WeaponClothModelConfig? GetWeaponModelConfig(uint equipModelId) => m_weaponModels.Data.GetValueOrDefault(equipModelId);
}
