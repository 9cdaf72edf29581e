using ResDef;

namespace Q9Game;

/// <summary>What the tables say about wings.</summary>
public sealed class WingCfgMgr : Singleton<WingCfgMgr>
{
    private readonly ResDictionary<uint, WingFashionExConfig> m_dictWingFashionExCfg = new(static cfg => cfg.FashionID);
    private readonly ResDictionary<uint, WingAwakeConfig> m_wingWakeUpCfgDic = new(static cfg => cfg.AwakeLevel);

    public WingAwakeConfig? GetWingWakeUpCfg(uint level) => m_wingWakeUpCfgDic.Data.GetValueOrDefault(level);

    /// <summary>The model of a fashion of wings; 0 when there is none.</summary>
    public uint GetWingModelCfgByFashionID(uint fashionId) => m_dictWingFashionExCfg.Data.GetValueOrDefault(fashionId)?.ModelID ?? 0;
}
