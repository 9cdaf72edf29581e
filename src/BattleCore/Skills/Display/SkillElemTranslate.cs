using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that moves the caster by a dash or a jump.</summary>
public sealed class SkillElemTranslate : SkillElemData
{
    public SkillTranslateParam m_transParam = new();
}

public sealed class SkillTranslateParam : DDataPropertyBase
{
    public SkillMoveActorType m_actorType = SkillMoveActorType.SKILL_MOVE_CASTER;
    public SkillMoveDestType m_destType;
    public FP m_gravity = 100;

    /// <summary>Maximum random deviation of a jump from its destination.</summary>
    public FP m_range;
    public FP m_selfMinrRange;
    public FP m_selfMaxrRange;
    public FP m_initSpeed;
    public FP m_accelSpeed;
    public FP m_maxDis;

    /// <summary>A dash that is blocked ends the whole skill.</summary>
    public bool m_triggerSkillFinish = true;
    public bool m_colliderStopWithActor = true;
    public int m_translateId;
    public bool m_colliderWallReflect;
}

public enum SkillMoveActorType
{
    SKILL_MOVE_CASTER = 1,
    SKILL_MOVE_TARGET,
}

public enum SkillMoveDestType
{
    SKILL_MOVE_DEST_FORWARD,
    SKILL_JUMP_TO_POS,
    SKILL_MOVE_AWAY,
    SKILL_MOVE_SELF_RANDE,
    SKILL_MOVE_TO_CASTER,
}
