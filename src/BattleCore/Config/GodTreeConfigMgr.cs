namespace BattleCore;

public sealed class GodTreeConfigMgr : FSingleton<GodTreeConfigMgr>
{
    private readonly ResDictionary2<uint, uint, GodTreeMapBaseConfig> m_mapBaseCfgDict = new(cfg => cfg.LevelID, cfg => cfg.Difficult);

    public GodTreeMapBaseConfig? GetMapBaseCfg(uint levelId, uint difficult) =>
        m_mapBaseCfgDict.TryGetValue(levelId, difficult, out GodTreeMapBaseConfig? cfg) ? cfg : null;
}
