namespace BattleCore;

/// <summary>Tables of the pets, their skins and their skills.</summary>
public sealed class PetCfgMgr : FSingleton<PetCfgMgr>
{
    private readonly ResDictionary<uint, PetBaseConfig> m_dictPetCfgs = new(cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetSkillUnlockConfig> m_dictPetUnlockSkillCfgs = new(cfg => cfg.PetID);
    private readonly ResDictionaryList<uint, PetUpQualityConfig> m_dictPetQualityCfgs = new(cfg => cfg.PetID);
    private readonly ResDictionary2<uint, uint, PetHuanHuaConfig> m_dicPetHuanHuaCfgs = new(cfg => cfg.PetID, cfg => cfg.HuanHuaID);

    public PetBaseConfig? GetPetCfg(int petID) => m_dictPetCfgs.Data.GetValueOrDefault((uint)petID);

    public PetHuanHuaConfig? GetPetHuanHuaCfg(int petId, int huanHuaId) =>
        m_dicPetHuanHuaCfgs.TryGetValue((uint)petId, (uint)huanHuaId, out var cfg) ? cfg : null;

    /// <summary>The pet's quality at a quality level, at least that of the first row.</summary>
    public uint GetPetQuality(int petID, int qualityLV) =>
        m_dictPetQualityCfgs.Data.GetValueOrDefault((uint)petID)?.Find(cfg => cfg.QualityLevel == qualityLV)?.Quality ?? 1;

    /// <summary>The skill of the highest quality that the pet has reached; 0 if it hasn't reached the first one.</summary>
    public uint GetSkillID(int petID, int qualityLv)
    {
        var quality = GetPetQuality(petID, qualityLv);
        uint skillId = 0;
        foreach (var unlock in m_dictPetUnlockSkillCfgs.Data.GetValueOrDefault((uint)petID) ?? [])
        {
            if (unlock.NeedQuality > quality)
                break;

            skillId = unlock.SkillID;
        }

        return skillId;
    }
}
