namespace BattleCore;

public sealed class SkillElemClear : SkillElemData
{
    public SkillElemClearType m_clearType;
}

public enum SkillElemClearType
{
    ClearBullet,
}
