using ResDef;

namespace Q9Game;

/// <summary>Stops the battle. Shows what the hero has learned in it, and the way home.</summary>
public sealed class PauseUI : BattlePauseUI
{
    /// <summary>Fewer skills leave empty slots.</summary>
    private const int c_leastSlots = 6;

    [Child] private SkillTiles m_attacks, m_defences;

    protected override void ShowProgress()
    {
        m_attacks.ShowSkills(BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncATKType), c_leastSlots);
        m_defences.ShowSkills(BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncDefType), c_leastSlots);
    }
}
