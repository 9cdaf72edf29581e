using ResDef;

namespace Q9Game;

/// <summary>Pause window with the skills that the hero has learned in the battle.</summary>
public sealed class PauseUI : BattlePauseUI
{
    /// <summary>Number of slots that are always shown, empty or not.</summary>
    private const int c_minSlots = 6;

    [Child] private SkillTiles m_attacks, m_defences;

    protected override void ShowProgress()
    {
        m_attacks.ShowSkills(BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncATKType), c_minSlots);
        m_defences.ShowSkills(BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncDefType), c_minSlots);
    }
}
