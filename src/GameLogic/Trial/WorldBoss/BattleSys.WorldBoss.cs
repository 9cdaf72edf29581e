using net;

namespace Q9Game;

/// <summary>The bosses that all players of a server fight together, one after another.</summary>
public sealed partial class BattleSys
{
    /// <summary>The latest push. It is kept between battles.</summary>
    private CSNotifyWorldBossData? m_curWorldBossData;

    /// <summary>The player's own battles against the bosses today: fought, left and bought.</summary>
    public CSNotifyPlayerWorldBossData PlayerWorldBossData { get; private set; } = new();

    /// <summary>A <see cref="WorldBossStatus"/>.</summary>
    public int CurWorldBossStatus => m_curWorldBossData?.Status ?? 0;

    /// <summary>Number of the boss that can be fought now, counted from 1; 0 without one.</summary>
    public int CurWorldBossStage => Math.Min(m_curWorldBossData?.CurrStage ?? 0, m_curWorldBossData?.BossCount ?? 0);

    /// <summary>The boss that can be fought now.</summary>
    public CSWorldBossDataEntry? CurWorldBossData => CurWorldBossStage > 0 ? m_curWorldBossData!.BossList[CurWorldBossStage - 1] : null;

    public uint CurWorldBossID => CurWorldBossData?.MonsterID ?? 0;

    private List<CSWorldBossDataEntry> WorldBosses => m_curWorldBossData?.BossList ?? [];

    public bool IsKillAllBoss() => CurWorldBossStage == WorldBosses.Count && CurWorldBossData is { BossHp: 0 };

    /// <summary>Id of the next boss's level after the current battle; 0 after the last boss.</summary>
    public uint GetNextLevelByCur()
    {
        // Searches backwards for the current level. "next" is the index after it.
        var next = WorldBosses.Count;
        while (next > 0 && WorldBosses[next - 1].LevelID != m_currLevelID)
            next--;

        return next < WorldBosses.Count ? WorldBosses[next].LevelID : 0;
    }

    /// <param name="push">A copy, since it is kept.</param>
    public void HandWorldBossData(CSNotifyWorldBossData push)
    {
        m_curWorldBossData = push;
        if (CurWorldBossData is { } current)
            LevelCfgMgr.Instance.CurWorldBossLevelID = current.LevelID;

        foreach (var boss in WorldBosses)
        {
            if (boss.LevelID == m_currLevelID)
                BattleCoreSys.Instance.UpdateWorldBossHP(boss.MonsterID, boss.BossHp, boss.BossHpMaxRecordCnt);
        }

        GameEvent.Get<IBattleUI>().RefreshWorldBossData();
    }

    /// <inheritdoc cref="HandWorldBossData"/>
    public void HandPlayerWorldBossData(CSNotifyPlayerWorldBossData push)
    {
        PlayerWorldBossData = push;
        GameEvent.Get<IBattleUI>().RefreshBuyBossFightCnt();
    }
}
