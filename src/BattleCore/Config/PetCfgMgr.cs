namespace BattleCore;

/// <summary>The pets that can fight, their skins and their skills.</summary>
public sealed class PetCfgMgr : FSingleton<PetCfgMgr>
{
    private readonly ResDictionary<uint, PetBaseConfig> m_pets = new(cfg => cfg.PetID);
    private readonly ResDictionary2<uint, uint, PetHuanHuaConfig> m_skins = new(cfg => cfg.PetID, cfg => cfg.HuanHuaID);
    private readonly ResDictionaryList<uint, PetSkillUnlockConfig> m_skills = new(cfg => cfg.PetID);
    private readonly ResDictionary2<uint, uint, PetUpQualityConfig> m_qualities = new(cfg => cfg.PetID, cfg => cfg.QualityLevel);

    public PetBaseConfig? GetPetCfg(int petId) => m_pets.Data.GetValueOrDefault((uint)petId);

    public PetHuanHuaConfig? GetPetHuanHuaCfg(int petId, int huanHuaId) =>
        m_skins.TryGetValue((uint)petId, (uint)huanHuaId, out PetHuanHuaConfig? cfg) ? cfg : null;

    /// <summary>The skill of the last row whose quality the pet has reached; 0 when it hasn't reached the first.</summary>
    public uint GetSkillID(int petId, int qualityLevel)
    {
        uint quality = m_qualities.TryGetValue((uint)petId, (uint)qualityLevel, out PetUpQualityConfig? row) ? row.Quality : 1;
        uint skillId = 0;
        foreach (PetSkillUnlockConfig unlock in m_skills.Data.GetValueOrDefault((uint)petId) ?? [])
        {
            if (unlock.NeedQuality > quality)
                break;
            skillId = unlock.SkillID;
        }

        return skillId;
    }
}
