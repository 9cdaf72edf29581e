namespace BattleCore;

public sealed class JianghuBossCfgMgr : FSingleton<JianghuBossCfgMgr>
{
    private readonly ResDictionary<uint, JiangHuBossDifficultConfig> m_difficulties = new(cfg => cfg.Id);
    private readonly ResDictionary<uint, JiangHuBossPhaseConfig> m_phases = new(cfg => cfg.Phase);

    /// <summary>The row whose range of fight values holds this one.</summary>
    public JiangHuBossDifficultConfig? GetDifficultConfig(int fightValue) =>
        m_difficulties.RawList.Find(cfg => fightValue >= cfg.PlayerFightValMin && fightValue < cfg.PlayerFightValMax);

    public List<JiangHuBossPhaseConfig> GetJiangHuBossPhaseConfigs() => m_phases.RawList;
}
