namespace BattleCore;

public sealed class LevelCfgMgr : FSingleton<LevelCfgMgr>
{
    private readonly ResDictionary<uint, LevelBaseConfig> m_levels = new(cfg => cfg.LevelID);

    public LevelBaseConfig? GetLevelBaseCfg(uint levelId) => m_levels.Data.GetValueOrDefault(levelId);
}
