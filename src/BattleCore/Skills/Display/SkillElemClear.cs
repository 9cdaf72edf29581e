namespace BattleCore;

public sealed partial class SkillElemClear : SkillElemData
{
    public SkillElemClearType m_clearType;
}

public enum SkillElemClearType
{
    ClearBullet,
}
