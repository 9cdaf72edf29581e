/*
 * Finds shop, skill, parameter and monster factor rows, and returns null where the id is unknown.
 * Unlike the managers with a ParamTable, it returns a parameter's whole row, so callers must
 * handle a missing one themselves.
 */
namespace BattleCore;

/// <summary>Tables of the immortal path: its skill shop, its monsters and parameters.</summary>
public sealed class XianDaoCfgMgr : FSingleton<XianDaoCfgMgr>
{
    private readonly ResDictionary2<uint, uint, XianDaoShopConfig> m_dictXianDaoShopCfgs = new(cfg => cfg.LevelID, cfg => cfg.StageID);
    private readonly ResDictionaryList<uint, XianDaoSkillGoodsConfig> m_xianDaoSkillGoodsConfigsDicList = new(cfg => cfg.SkillID);
    private readonly ResDictionary<uint, XianDaoParamConfig> m_xianDaoParamConfigsDic = new(cfg => cfg.FuncID);
    private readonly ResDictionaryList<uint, XianDaoFightRatioConfig> m_xianDaoFightRatioConfigsDicList = new(cfg => cfg.LevelId);

    public XianDaoShopConfig? GetXianDaoShopConfig(uint levelID, uint stageID) =>
        m_dictXianDaoShopCfgs.TryGetValue(levelID, stageID, out var cfg) ? cfg : null;

    /// <summary>
    /// The rows are grouped by skill, then searched for the exact level; the first match counts.
    /// </summary>
    public XianDaoSkillGoodsConfig? GetXianDaoSkillGoodsConfigs(uint id, uint level) =>
        m_xianDaoSkillGoodsConfigsDicList.Data.GetValueOrDefault(id)?.Find(cfg => cfg.SkillLv == level);

    public XianDaoParamConfig? GetXianDaoParamConfig(XianDaoFuncID id) => m_xianDaoParamConfigsDic.Data.GetValueOrDefault((uint)id);

    /// <summary>The row for a fight value; the level's last one if no range contains the value.</summary>
    public XianDaoFightRatioConfig? GetXianDaoFightRatioCfg(uint levelId, int fightValue)
    {
        var rows = m_xianDaoFightRatioConfigsDicList.Data.GetValueOrDefault(levelId);
        // Both bounds are inclusive and the first matching range wins. With ranges 10 to 100 and
        // 101 to 200, 100 gets the first row; 250 gets the last, and so does 5.
        return rows?.Find(cfg => cfg.FightMin <= fightValue && fightValue <= cfg.FightMax) ?? rows?[^1];
    }
}
