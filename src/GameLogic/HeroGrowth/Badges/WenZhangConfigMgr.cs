using ResDef;

namespace Q9Game;

/// <summary>Table of the badges that other players wear.</summary>
public sealed class WenZhangConfigMgr : Singleton<WenZhangConfigMgr>
{
    private readonly ResDictionary<uint, SealBaseConfig> m_badges = new(static cfg => cfg.SealID);

    public SealBaseConfig? GetSealBaseConfigByID(uint id) => m_badges.Data.GetValueOrDefault(id);
}
