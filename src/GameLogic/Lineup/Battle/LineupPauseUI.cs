using Engine;

namespace Q9Game;

/// <summary>Stops a battle against a lineup, and shows how far it has come.</summary>
public abstract class LineupPauseUI(LineupMode mode) : BattlePauseUI
{
    private readonly List<LineupSkillItem> m_skillItems = [];
    [Child] private LineupWaveStrip m_waves;
    private Transform m_tfSkills;

    protected override void ShowProgress()
    {
        m_waves.ShowWaves(mode.Battle.Waves, mode.Battle.WavesWon);
        AdjustIconNum(m_skillItems, mode.Battle.Skills.Count, m_tfSkills);
        foreach (var (item, skill) in m_skillItems.Zip(mode.Battle.Skills)) item.RefreshUI(skill);
    }
}
