using BattleCore;

namespace Q9Game;

/// <summary>The battle against a lineup that the player is in.</summary>
public sealed class LineupBattle
{
    private List<int> m_unitIds = [];

    /// <summary>Unknown in a battle that was taken up again after a restart.</summary>
    public LineupRival? Rival { get; set; }

    public List<LevelBoxSkillData> Skills { get; private set; } = [];

    public int CurrReRandomSkillCnt { get; set; }

    /// <summary>The waves that are over.</summary>
    public int CurrBattleWave { get; set; }

    /// <summary>Behind a city's units waits its lord. Null stands for a barrier.</summary>
    public List<LineupWave?> Waves
    {
        get
        {
            var waves = m_unitIds.ConvertAll(static id => WuGuanCfgMgr.Instance.GetWuGuanUnitCfg(id) is { } unit ? LineupWave.Of(unit) : null);
            if (BattleSys.Instance.IsRoyalBattle() && Rival?.HeadIcon is { } head) waves.Add(new(head, LineupWave.LordFrame));
            return waves;
        }
    }

    /// <summary>Of <see cref="Waves"/>.</summary>
    public int WavesWon => CurrBattleWave + (BattleSys.Instance.IsRoyalBattleChengZhu() ? m_unitIds.Count : 0);

    /// <summary>A level has drawn its waves. The lord's level goes on with those of the one before.</summary>
    public void Begin(List<int> unitIds)
    {
        (CurrReRandomSkillCnt, CurrBattleWave) = (0, 0);
        if (!BattleSys.Instance.IsRoyalBattleChengZhu()) m_unitIds = [.. unitIds];
        GameEvent.Get<ILineupLogic>().RefreshBattleUnitWaveInfo();
    }

    public void SetBattleSkillList(BattleRollSkillEventParam roll) => Skills = [.. roll.SkillList];
}
