namespace BattleCore;

/// <summary>Element that destroys the flying bullets that can hit the caster's side.</summary>
public sealed class SkillElemClear : SkillElemData
{
    public SkillElemClearType m_clearType;
}

public enum SkillElemClearType
{
    ClearBullet,
}
