/*
 * Describes a camera shake as plain data: its kind, the actors concerned and a distance. Both
 * enums start at 0, so an element without settings means YAXES_SMALL_LOOP for
 * SKILL_SHAKE_ACTOR_CASTER.
 */
namespace BattleCore;

/// <summary>Nothing runs it: skills don't shake the camera.</summary>
public sealed class SkillElemShakeCamera : SkillElemData
{
    public SkillCameraShakeType m_shakeType;
    public SkillCameraShakeActor m_shakeActor;
    public FP m_shakeDist;
}

public enum SkillCameraShakeType
{
    YAXES_SMALL_LOOP,
    YAXES_BIG_LOOP,
    ZOOM_SMALL_LOOP,
    ZOOM_BIG_LOOP,
    ZOOM_ONCE,
    STEP_SHAKE,
    BORN_SHAKE,
    ROUND_SHAKE,
    LEFT_RIGHT_SLOW_SHAKE,
    LEFT_RIGHT_QUICK_SHAKE,
    TRANSLATE_CRASH_SHAKE,
}

public enum SkillCameraShakeActor
{
    SKILL_SHAKE_ACTOR_CASTER,
    SKILL_SHAKE_ACTOR_ALL,
}
