namespace BattleCore;

public sealed class XianDaoCfgMgr : FSingleton<XianDaoCfgMgr>
{
    private readonly ResDictionaryList<uint, XianDaoFightRatioConfig> m_fightRatios = new(cfg => cfg.LevelId);

    /// <summary>The row for a fight value; the level's last one for a value beyond all.</summary>
    public XianDaoFightRatioConfig? GetXianDaoFightRatioCfg(uint id, int fightValue)
    {
        List<XianDaoFightRatioConfig>? rows = m_fightRatios.Data.GetValueOrDefault(id);
        return rows?.Find(cfg => cfg.FightMin <= fightValue && fightValue <= cfg.FightMax) ?? rows?[^1];
    }
}
