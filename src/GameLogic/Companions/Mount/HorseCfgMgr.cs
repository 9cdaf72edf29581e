using ResDef;

namespace Q9Game;

/// <summary>Tables of mounts. The price of an upgrade is in the row of the level before it.</summary>
public sealed class HorseCfgMgr : Singleton<HorseCfgMgr>
{
    private readonly ResDictionary<uint, HorseLevelConfig> m_horseLvCfgDic = new(static cfg => cfg.Level);
    private readonly ResDictionary<uint, HorseStageConfig> m_horseStageCfgDic = new(static cfg => cfg.Stage);
    private readonly ResDictionary<uint, HorseFashionExConfig> m_horseFashionExCfg = new(static cfg => cfg.FashionID);
    private readonly ResDictionary<uint, HorseSkillConfig> m_horseSkillCfgDic = new(static cfg => cfg.SkillID);
    private readonly ResDictionary<uint, HorseSkillUpgradeConfig> m_horseSkillUpgradeCfgDic = new(static cfg => cfg.SkillID);
    private readonly ResDictionary<uint, HorseSkillComposeConfig> m_horseSkillComposeCfgDic = new(static cfg => cfg.GroupID);
    private readonly ResDictionary<uint, HorseAwakeConfig> m_horseWakeUpCfgDic = new(static cfg => cfg.AwakeLevel);
    private readonly ResList<HorseSkillComposeItemConfig> m_composeItems = new();
    private readonly ResList<HorseSkillActiveConfig> m_groupLimits = new();
    private readonly ResList<HorseWakeUpDisplayConfig> m_wakeUpNodes = new();

    /// <summary>The highest number of skill slots of any stage.</summary>
    public int MaxLearnSkillNum => m_horseStageCfgDic.RawList.Max(static cfg => (int?)cfg.MaxSkillNum) ?? 0;

    public HorseLevelConfig? GetHorseLvCfg(uint horseLv) => m_horseLvCfgDic.Data.GetValueOrDefault(horseLv);

    public HorseStageConfig? GetHorseStageCfg(uint stage) => m_horseStageCfgDic.Data.GetValueOrDefault(stage);

    /// <summary>Model of a mount's outfit, and the rider's position on it.</summary>
    public HorseFashionExConfig? GetHorseFashionExCfg(uint fashionId) => fashionId == 0 ? null : m_horseFashionExCfg.Data.GetValueOrDefault(fashionId);

    public HorseSkillConfig? GetHorseSkillConfig(uint skillId) => m_horseSkillCfgDic.Data.GetValueOrDefault(skillId);

    public HorseSkillUpgradeConfig? GetHorseSkillUpgradeConfig(uint skillId) => m_horseSkillUpgradeCfgDic.Data.GetValueOrDefault(skillId);

    public HorseSkillComposeConfig? GetHorseSkillComposeConfigByItemID(uint itemId) =>
        m_horseSkillComposeCfgDic.Data.GetValueOrDefault(GetHorseGroupID(itemId));

    /// <summary>Group of a skill book; only books of one group can be combined. 0 for other items.</summary>
    public uint GetHorseGroupID(uint itemId) => m_composeItems.Data.FindLast(cfg => cfg.ItemID == itemId)?.GroupID ?? 0;

    public bool IsHorseSkillItem(uint itemId) => GetSkillIDByBook(itemId) != 0;

    public bool IsCanCompoundSkillItem(uint itemId) => m_composeItems.Data.Exists(cfg => cfg.ItemID == itemId);

    public uint GetSkillIDByBook(uint itemId) => itemId == 0 ? 0 : m_horseSkillCfgDic.RawList.FindLast(cfg => cfg.ItemID == itemId)?.SkillID ?? 0;

    public uint GetCompoundNeedItemNum(uint groupId) => m_horseSkillComposeCfgDic.Data.GetValueOrDefault(groupId)?.NeedSkillNum ?? 0;

    /// <summary>The first stage with at least this number of skill slots.</summary>
    public uint GetMinLevelLearnSkillNum(int learnNum) =>
        m_horseStageCfgDic.RawList.Where(cfg => cfg.MaxSkillNum >= learnNum).Min(static cfg => (uint?)cfg.Stage) ?? 0;

    /// <summary>How many skills of the group a mount can have at once.</summary>
    public uint GetCanActiveNum(uint groupId) => m_groupLimits.Data.FindLast(cfg => cfg.ActiveGroupID == groupId)?.CanActiveNum ?? 0;

    public HorseAwakeConfig? GetHorseWakeUpCfg(uint wakeUpLv) => m_horseWakeUpCfgDic.Data.GetValueOrDefault(wakeUpLv);

    /// <summary>The awakening nodes on the page that contains the level.</summary>
    public List<HorseWakeUpDisplayConfig>? GetDisplayConfigsByWakeUpLevel(uint level) =>
        m_wakeUpNodes.Data.GroupBy(static node => node.PageSort).FirstOrDefault(page => page.Any(node => node.AwakeLevel == level))?.ToList();
}
