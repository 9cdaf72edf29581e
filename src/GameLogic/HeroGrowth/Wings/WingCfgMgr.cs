/*
 * Looks up rows of the wing tables by level, stage, outfit id or awakening level. A missing row
 * gives null, or 0 for a model, and WingDataMgr relies on this: it asks for the current level plus
 * 1 and takes null as the sign that the highest level is reached.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of wings.</summary>
public sealed class WingCfgMgr : Singleton<WingCfgMgr>
{
    private readonly ResDictionary<uint, WingLevelConfig> m_levels = new(static cfg => cfg.Level);
    private readonly ResDictionary<uint, WingStageConfig> m_stages = new(static cfg => cfg.Stage);
    private readonly ResDictionary<uint, WingFashionExConfig> m_looks = new(static cfg => cfg.FashionID);
    private readonly ResDictionary<uint, WingAwakeConfig> m_wakeUps = new(static cfg => cfg.AwakeLevel);
    /// <summary>
    /// A list instead of a dictionary, since GetDisplayConfigsByWakeUpLevel finds one row by its
    /// level and then collects the rows that share its PageSort.
    /// </summary>
    private readonly ResList<WingWakeUpDisplayConfig> m_nodes = new();

    public WingLevelConfig? GetWingLevelCfgByLv(uint lv) => m_levels.Data.GetValueOrDefault(lv);

    public WingStageConfig? GetWingStageCfgByStage(uint stage) => m_stages.Data.GetValueOrDefault(stage);

    /// <summary>The model of a wing outfit; 0 if there is none.</summary>
    public uint GetWingModelCfgByFashionID(uint fashionId) => m_looks.Data.GetValueOrDefault(fashionId)?.ModelID ?? 0;

    public WingAwakeConfig? GetWingWakeUpCfg(uint level) => m_wakeUps.Data.GetValueOrDefault(level);

    /// <summary>The awakening nodes on the page that contains the level.</summary>
    public List<WingWakeUpDisplayConfig> GetDisplayConfigsByWakeUpLevel(uint level) =>
        m_nodes.Data.Find(node => node.AwakeLevel == level) is { } own ? m_nodes.Data.FindAll(node => node.PageSort == own.PageSort) : [];
}
