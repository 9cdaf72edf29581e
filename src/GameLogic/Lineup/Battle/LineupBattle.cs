using BattleCore;

namespace Q9Game;

/// <summary>State of the current battle against a lineup: the opponent, the dealt skills and the waves.</summary>
public sealed class LineupBattle
{
    private List<int> m_unitIds = [];

    /// <summary>The opponent; null in a battle that was resumed after a restart of the game.</summary>
    public LineupRival? Rival { get; set; }

    public List<LevelBoxSkillData> Skills { get; private set; } = [];

    /// <summary>How often the player has had other skills dealt for the current level.</summary>
    public int CurrReRandomSkillCnt { get; set; }

    /// <summary>Number of waves won in the current level.</summary>
    public int CurrBattleWave { get; set; }

    /// <summary>The defence's units in their order, in the royal battle with the opponent himself at the end. Null for a wave without a portrait.</summary>
    public List<LineupWave?> Waves
    {
        get
        {
            var waves = m_unitIds.ConvertAll(static id => WuGuanCfgMgr.Instance.GetWuGuanUnitCfg(id) is { } unit ? LineupWave.Of(unit) : null);
            if (BattleSys.Instance.IsRoyalBattle() && Rival?.HeadIcon is { } head)
                waves.Add(new(head, LineupWave.LordFrame));

            return waves;
        }
    }

    /// <summary>Number of <see cref="Waves"/> won. In the royal battle, the opponent himself (the lord) has a level of his own after all units.</summary>
    public int WavesWon => CurrBattleWave + (BattleSys.Instance.IsRoyalBattleChengZhu() ? m_unitIds.Count : 0);

    /// <summary>
    /// Stores the waves that a new level has drawn, and resets the counts of won waves and redealt skills. The lord's level keeps the waves of the level
    /// before it.
    /// </summary>
    public void SetWaves(List<int> unitIds)
    {
        CurrReRandomSkillCnt = 0;
        CurrBattleWave = 0;
        if (!BattleSys.Instance.IsRoyalBattleChengZhu())
            m_unitIds = [.. unitIds];

        GameEvent.Get<ILineupLogic>().RefreshBattleUnitWaveInfo();
    }

    public void SetBattleSkillList(BattleRollSkillEventParam roll) => Skills = [.. roll.SkillList];
}
