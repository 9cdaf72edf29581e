namespace Q9Game;

/// <summary>Pause window of a battle against a lineup: its waves and the player's skills.</summary>
public abstract class LineupPauseUI(LineupMode mode) : BattlePauseUI
{
    [Child] private LineupWaveStrip m_waves;
    [Child] private SkillTiles m_skills;

    protected override void ShowProgress()
    {
        m_waves.ShowWaves(mode.Battle.Waves, mode.Battle.WavesWon);
        m_skills.ShowSkills(mode.Battle.Skills.Select(LineupSkillItem.GetSkillConfig));
    }
}
