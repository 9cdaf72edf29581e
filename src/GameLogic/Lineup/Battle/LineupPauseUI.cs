namespace Q9Game;

/// <summary>Stops a battle against a lineup, and shows how far it has come.</summary>
public abstract class LineupPauseUI(LineupMode mode) : BattlePauseUI
{
    [Child] private LineupWaveStrip m_waves;
    [Child] private SkillTiles m_skills;

    protected override void ShowProgress()
    {
        m_waves.ShowWaves(mode.Battle.Waves, mode.Battle.WavesWon);
        m_skills.ShowSkills(mode.Battle.Skills.Select(LineupSkillItem.RowOf));
    }
}
