using ResDef;

namespace Q9Game;

/// <summary>Table of the waves of the endless challenge.</summary>
public sealed class TongRenZhenCfgMgr : Singleton<TongRenZhenCfgMgr>
{
    private readonly ResList<TongRenBaseConfig> m_waves = new();

    public List<TongRenBaseConfig> GetAllBaseCfg() => m_waves.Data;
}
