namespace BattleCore;

/// <summary>
/// The elements of a skill by type: what it does and shows over time. Loaded once, shared by all battles and never changed. Only
/// the copies into which sub-skills are merged belong to one actor.
/// </summary>
public sealed class SkillDispData
{
    public SkillElemAnimation[]? m_allElemAnimation;
    public SkillElemRuleEvent[]? m_allRuleEvent;
    public SkillElemEffect[]? m_allElemEffect;
    public SkillElemShootPoint[]? m_allElemShootPoint;
    public SkillElemBullet[]? m_allElemBullet;
    public SkillElemTranslate[]? m_allElemTranslate;
    public SkillElemBuff[]? m_allElemBuff;
    public SkillElemShakeCamera[]? m_allElemShakeCamera;
    public SkillElemSound[]? m_allElemSound;
    public SkillElemRotate[]? m_allElemRotate;
    public SkillElemSummonNpc[]? m_allElemSummonNpc;
    public SkillElemSummonDropItem[]? m_allElemSummonDropItem;
    public SkillElemLineEffect[]? m_allElemLineEffect;
    public SkillElemLightChain[]? m_allElemLightChain;
    public SkillElemClear[]? m_allElemClear;
    public SkillSubElemBullet[]? m_allSubElemBullet;
    public SkillElemHideObj[]? m_AllElemHideObj;
}
