using ResDef;

namespace Q9Game;

/// <summary>Tables of the souls of mounts and wings.</summary>
public sealed class SoulCfgMgr : Singleton<SoulCfgMgr>
{
    private readonly ResList<SoulBaseConfig> m_souls = new();
    private readonly ResList<SoulItemCntConfig> m_limits = new();

    public List<SoulBaseConfig> GetSoulBaseCfgs(int soulType) => m_souls.Data.FindAll(cfg => cfg.SoulType == soulType);

    public SoulBaseConfig? GetSoulBaseCfg(int soulId) => m_souls.Data.Find(cfg => cfg.SoulID == soulId);

    /// <param name="level">Level of the mount or the wings.</param>
    public int GetSoulItemLimitCnt(int soulId, int level) =>
        m_limits.Data.Find(cfg => cfg.SoulID == soulId && cfg.LevelMin <= level && level <= cfg.LevelMax)?.ItemLimitCnt ?? 0;
}
