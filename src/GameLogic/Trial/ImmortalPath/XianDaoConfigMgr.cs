/*
 * Finds rows of the activity's tables by their keys. Each lookup by key gives null when no row
 * matches, so callers pick their own fallback: XDXDHeldSkills uses quality 1, and XDXDMainUI gives
 * up the purchase or shows 0 tries.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the immortal path: levels, shops and prices.</summary>
public sealed class XianDaoConfigMgr : Singleton<XianDaoConfigMgr>
{
    /// <summary>
    /// Keyed by level and stage together, since a level can have a shop for several stages.
    /// </summary>
    private readonly ResDictionary2<uint, uint, XianDaoShopConfig> m_shops = new(static cfg => cfg.LevelID, static cfg => cfg.StageID);
    /// <summary>
    /// One skill has a row for each level sold, hence a list by skill ID that
    /// GetXianDaoSkillGoodsConfigs searches for the level.
    /// </summary>
    private readonly ResDictionaryList<uint, XianDaoSkillGoodsConfig> m_goods = new(static cfg => cfg.SkillID);
    private readonly ResDictionary<uint, XianDaoParamConfig> m_params = new(static cfg => cfg.FuncID);
    private readonly ResDictionary<uint, XianDaoLevelRotateConfig> m_rotations = new(static cfg => cfg.RotateID);
    private readonly ResList<XianDaoSkillPicConfig> m_pictures = new();

    public List<XianDaoSkillPicConfig> GetAllSkillPicConfigs => m_pictures.Data;

    /// <summary>Icon of the ore, which the hero collects and spends in the battles.</summary>
    public string? OreIcon => GetParamConfig(XianDaoFuncID.BattleCurrencyID) is { } ore ? CollectItemConfigMgr.Instance.GetItemCfg(ore.FuncParam)?.Icon : null;

    public XianDaoParamConfig? GetParamConfig(XianDaoFuncID id) => m_params.Data.GetValueOrDefault((uint)id);

    public XianDaoShopConfig? GetXianDaoShopConfig(uint levelId, uint stageId) => m_shops.TryGetValue(levelId, stageId, out var row) ? row : null;

    public XianDaoSkillGoodsConfig? GetXianDaoSkillGoodsConfigs(uint skillId, int level) =>
        m_goods.Data.GetValueOrDefault(skillId)?.Find(cfg => cfg.SkillLv == level);

    public XianDaoLevelRotateConfig? GetXianDaoLevelRotateConfig(uint rotateId) => m_rotations.Data.GetValueOrDefault(rotateId);
}
