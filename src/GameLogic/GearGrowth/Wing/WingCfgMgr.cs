using ResDef;

namespace Q9Game;

/// <summary>What the tables say about wings.</summary>
public sealed class WingCfgMgr : Singleton<WingCfgMgr>
{
    private readonly ResDictionary<uint, WingLevelConfig> m_levels = new(static cfg => cfg.Level);
    private readonly ResDictionary<uint, WingStageConfig> m_stages = new(static cfg => cfg.Stage);
    private readonly ResDictionary<uint, WingFashionExConfig> m_looks = new(static cfg => cfg.FashionID);
    private readonly ResDictionary<uint, WingAwakeConfig> m_wakeUps = new(static cfg => cfg.AwakeLevel);
    private readonly ResList<WingWakeUpDisplayConfig> m_nodes = new();

    public WingLevelConfig? GetWingLevelCfgByLv(uint lv) => m_levels.Data.GetValueOrDefault(lv);

    public WingStageConfig? GetWingStageCfgByStage(uint stage) => m_stages.Data.GetValueOrDefault(stage);

    /// <summary>The model of a fashion of wings; 0 when there is none.</summary>
    public uint GetWingModelCfgByFashionID(uint fashionId) => m_looks.Data.GetValueOrDefault(fashionId)?.ModelID ?? 0;

    public WingAwakeConfig? GetWingWakeUpCfg(uint level) => m_wakeUps.Data.GetValueOrDefault(level);

    /// <summary>The nodes of the page on which the level stands.</summary>
    public List<WingWakeUpDisplayConfig> GetDisplayConfigsByWakeUpLevel(uint level) =>
        m_nodes.Data.Find(node => node.AwakeLevel == level) is { } own ? m_nodes.Data.FindAll(node => node.PageSort == own.PageSort) : [];
}
