namespace BattleCore;

/// <summary>Tables of the JiangHu boss levels.</summary>
public sealed class JianghuBossCfgMgr : FSingleton<JianghuBossCfgMgr>
{
    private const uint c_normalAddBuffParam = 14;
    private const uint c_bossAddBuffParam = 15;

    private readonly ResDictionary<uint, JiangHuBossPhaseConfig> m_dictJiangHuBossPhaseConfig = new(cfg => cfg.Phase);
    private readonly ResDictionary<uint, JiangHuBossDifficultConfig> m_dictJiangHuBossDifficultConfig = new(cfg => cfg.Id);
    private readonly ParamTable<JiangHuBossParamConfig> m_dictJiangHuBossParamConfig = new(cfg => cfg.ID, cfg => cfg.Param);

    public List<JiangHuBossPhaseConfig> GetJiangHuBossPhaseConfigs() => m_dictJiangHuBossPhaseConfig.RawList;

    /// <summary>The first row whose range contains the fight value.</summary>
    public JiangHuBossDifficultConfig? GetDifficultConfig(int playerAttackValue) =>
        m_dictJiangHuBossDifficultConfig.RawList.Find(cfg => playerAttackValue >= cfg.PlayerFightValMin && playerAttackValue < cfg.PlayerFightValMax);

    /// <summary>Id of the buff that players get in a normal level.</summary>
    public int GetJiangHuNormalAddBuffID() => m_dictJiangHuBossParamConfig.GetIntParam(c_normalAddBuffParam);

    /// <summary>Id of the buff that players get in the boss level.</summary>
    public int GetJiangHuBossAddBuffID() => m_dictJiangHuBossParamConfig.GetIntParam(c_bossAddBuffParam);
}
