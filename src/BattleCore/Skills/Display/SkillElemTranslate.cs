using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that moves the caster by a dash or a jump.</summary>
public sealed class SkillElemTranslate : SkillElemData
{
    public SkillTranslateParam m_transParam = new();
}

/// <summary>A dash, a jump, or a push of hit actors.</summary>
public sealed class SkillTranslateParam : DDataPropertyBase
{
    public SkillMoveActorType m_actorType = SkillMoveActorType.SKILL_MOVE_CASTER;
    public SkillMoveDestType m_destType;

    /// <summary>Determines how high a jump goes. It lasts from the element's start to its stop.</summary>
    public FP m_gravity = 100;

    /// <summary>Maximum random deviation of a jump from its destination.</summary>
    public FP m_range;
    // Distance of a jump to a random position, on each axis.
    public FP m_selfMinrRange;
    public FP m_selfMaxrRange;
    public FP m_initSpeed;
    public FP m_accelSpeed;

    /// <summary>Maximum distance of a push; 0 stands for 1.</summary>
    public FP m_maxDis;

    /// <summary>A dash that is blocked ends the whole skill.</summary>
    public bool m_triggerSkillFinish = true;

    /// <summary>An enemy in the way ends the dash.</summary>
    public bool m_colliderStopWithActor = true;

    /// <summary>Triggered elements with this id react to the start and the end of the move.</summary>
    public int m_translateId;

    /// <summary>A wall reflects the dash instead of ending it.</summary>
    public bool m_colliderWallReflect;
}

public enum SkillMoveActorType
{
    SKILL_MOVE_CASTER = 1,
    SKILL_MOVE_TARGET,
}

public enum SkillMoveDestType
{
    SKILL_MOVE_DEST_FORWARD, // a dash forward
    SKILL_JUMP_TO_POS, // a jump to the cast's destination
    SKILL_MOVE_AWAY, // a push away from the caster; for the caster a dash forward
    SKILL_MOVE_SELF_RANDE, // a jump to a random position nearby
    SKILL_MOVE_TO_CASTER, // a pull to the caster; for the caster a dash backward
}
