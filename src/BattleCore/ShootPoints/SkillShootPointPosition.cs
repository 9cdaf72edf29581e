using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Position, movement and scale of an area. Angles are in degrees, times in seconds.</summary>
public sealed class SkillShootPointPosition : DDataPropertyBase
{
    public SkillElemPositionType m_type;
    public DummyPoint m_shootPoint = DummyPoint.DM_ACTOR_S_ROOT;
    public TSVector m_posOffset;
    public SkillShootPointPosMoveType m_moveType;

    /// <summary>Angle between the direction of an area that doesn't move and its caster's direction.</summary>
    public FP m_trunDegree;

    /// <summary>Direction from which the angle of a circling area is measured.</summary>
    public SkillShootPointRotateType m_rotateType;

    /// <summary>A circling area keeps rotating with the direction to its target.</summary>
    public bool m_isFollowTraget;

    /// <summary>The offset is in world axes.</summary>
    public bool m_isGlobalPos;
    public SkillShootPointRotateParam m_rotateParma = new();
    public SkillShootPointScaleParam m_ScaleParam = new();

    /// <summary>Copies everything except <see cref="m_isFollowTraget"/>: skills put together from parts keep the default.</summary>
    public override void Clone(DDataPropertyBase src)
    {
        var isFollowTarget = m_isFollowTraget;
        base.Clone(src);
        m_isFollowTraget = isFollowTarget;
    }
}

/// <summary>A circle around an actor.</summary>
public sealed class SkillShootPointRotateParam : DDataPropertyBase
{
    public FP m_initRotate;
    public FP m_distance = 1;

    /// <summary>Degrees per second, clockwise.</summary>
    public FP m_moveRotateSpeed = 180;

    /// <summary>The area always faces world forward.</summary>
    public bool m_ignoreSlefRotate;

    /// <summary>Angle between the area's direction and the direction from the centre.</summary>
    public FP m_rotateExtParam;
    public SkillShootPointRotateExParam m_exParam = new();
}

/// <summary>A circle with a changing radius.</summary>
public sealed class SkillShootPointRotateExParam : DDataPropertyBase
{
    public SkillShootPointDistType m_distType;

    /// <summary>The other radius; the first one is the distance of the circle.</summary>
    public FP m_targetDis;
    public FP m_initSpeed;
    public FP m_acceleration;

    /// <summary>Moves back and forth between the two radii.</summary>
    public bool m_isBacktrackLoop;
    public SkillShootPointBacktrackParam m_backtrackParam = new();
}

public sealed class SkillShootPointBacktrackParam : DDataPropertyBase
{
    /// <summary>0: unlimited.</summary>
    public uint m_backtrackCnt;

    /// <summary>The first movement starts without a pause.</summary>
    public bool m_isFirstScaleNoKeep;

    // The pauses at the largest and at the smallest radius.
    public FP m_maxValKeepTime;
    public FP m_minValKeepTime;
}

/// <summary>Scaling of an area.</summary>
public sealed class SkillShootPointScaleParam : DDataPropertyBase
{
    public SkillScaleType m_ScaleRotateType;

    /// <summary>Pause before a grown area shrinks again.</summary>
    public FP m_reentryDelayTime;
    public FP m_scaleDs; // nothing reads it: speed and duration decide how far the area grows

    /// <summary>Per second.</summary>
    public FP m_movescaleSpeed;
    public FP m_delayTimeScale;

    /// <summary>0: unlimited.</summary>
    public FP m_durationTimeScale;

    /// <summary>Starts again with the original size when the duration is over.</summary>
    public bool m_LoopScale;

    /// <summary>The view is scaled with the area.</summary>
    public bool m_effectfollowScale;
}

public enum SkillShootPointPosMoveType
{
    WorldStatic,
    FollowActor,
    FollowActorRotate,
}

public enum SkillShootPointRotateType
{
    DontFollowCaster, // from world forward
    FollowCaster, // from the caster's direction
    FollowTarget, // from the direction to the target; the circle is then around the caster
}

public enum SkillShootPointDistType
{
    FixedDist,
    MoveOnce, // changes to m_targetDis
}

public enum SkillScaleType
{
    NO_SCALE,

    /// <summary>Shrinks.</summary>
    SCALE_IN_WARD,

    /// <summary>Grows.</summary>
    SCALE_OUT_WARD,

    /// <summary>Grows, pauses and shrinks again.</summary>
    SCALE_OUT_INT_WARD,
}
