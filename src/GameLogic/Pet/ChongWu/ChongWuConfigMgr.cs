using ResDef;

namespace Q9Game;

/// <summary>What the tables say about pets.</summary>
public sealed class ChongWuConfigMgr : Singleton<ChongWuConfigMgr>
{
    private readonly ResDictionary<uint, PetBaseConfig> m_dictPetBaseCfg = new(static cfg => cfg.PetID);
    private readonly ResDictionary<ulong, PetHuanHuaConfig> m_dictHuanHuaCfg = new(static cfg => ResBinUtil.Make64Key(cfg.PetID, cfg.HuanHuaID));

    public PetBaseConfig? GetPetBaseConfig(uint petId) => m_dictPetBaseCfg.Data.GetValueOrDefault(petId);

    /// <summary>A look that the pet can take on.</summary>
    public PetHuanHuaConfig? GetPetHuanHuaConfig(uint petId, uint huanHuaId) =>
        m_dictHuanHuaCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(petId, huanHuaId));
}
