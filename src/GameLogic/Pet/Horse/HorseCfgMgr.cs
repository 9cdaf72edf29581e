using ResDef;

namespace Q9Game;

/// <summary>What the tables say about mounts.</summary>
public sealed class HorseCfgMgr : Singleton<HorseCfgMgr>
{
    private readonly ResDictionary<uint, HorseFashionExConfig> m_dictHorseFashionExCfg = new(static cfg => cfg.FashionID);

    /// <summary>How a mount's fashion looks and how one sits on it.</summary>
    public HorseFashionExConfig? GetHorseFashionExCfg(uint fashionId) => m_dictHorseFashionExCfg.Data.GetValueOrDefault(fashionId);
}
