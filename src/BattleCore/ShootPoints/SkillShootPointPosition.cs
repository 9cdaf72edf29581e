using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Where an area lies and how it moves and grows. Angles are degrees, times seconds.</summary>
public sealed class SkillShootPointPosition : DDataPropertyBase
{
    public SkillElemPositionType m_type;
    public DummyPoint m_shootPoint = DummyPoint.DM_ACTOR_S_ROOT;
    public TSVector m_posOffset;
    public SkillShootPointPosMoveType m_moveType;

    /// <summary>How far a resting area is turned away from its caster's direction.</summary>
    public FP m_trunDegree;

    /// <summary>From where the angle of a circling area counts.</summary>
    public SkillShootPointRotateType m_rotateType;

    /// <summary>Such an area keeps turning with the direction to its target.</summary>
    public bool m_isFollowTraget;

    /// <summary>The offset is in world axes.</summary>
    public bool m_isGlobalPos;
    public SkillShootPointRotateParam m_rotateParma = new();
    public SkillShootPointScaleParam m_ScaleParam = new();

    /// <summary>Copies everything except <see cref="m_isFollowTraget"/>.</summary>
    public override void Clone(DDataPropertyBase src)
    {
        bool isFollowTarget = m_isFollowTraget;
        base.Clone(src);
        m_isFollowTraget = isFollowTarget;
    }
}

/// <summary>A circle around an actor.</summary>
public sealed class SkillShootPointRotateParam : DDataPropertyBase
{
    public FP m_initRotate;
    public FP m_distance = 1;

    /// <summary>Degrees a second, clockwise.</summary>
    public FP m_moveRotateSpeed = 180;

    /// <summary>The area keeps facing world forward.</summary>
    public bool m_ignoreSlefRotate;

    /// <summary>How far the area's direction is turned away from the middle.</summary>
    public FP m_rotateExtParam;
    public SkillShootPointRotateExParam m_exParam = new();
}

/// <summary>A circle that gets wider or narrower.</summary>
public sealed class SkillShootPointRotateExParam : DDataPropertyBase
{
    public SkillShootPointDistType m_distType;
    public FP m_targetDis;
    public FP m_initSpeed;
    public FP m_acceleration;

    /// <summary>Swings between the two distances.</summary>
    public bool m_isBacktrackLoop;
    public SkillShootPointBacktrackParam m_backtrackParam = new();
}

public sealed class SkillShootPointBacktrackParam : DDataPropertyBase
{
    /// <summary>0: without end.</summary>
    public uint m_backtrackCnt;

    /// <summary>The first way out starts without a rest.</summary>
    public bool m_isFirstScaleNoKeep;

    // The rests at the far and at the near end.
    public FP m_maxValKeepTime;
    public FP m_minValKeepTime;
}

/// <summary>How an area grows or shrinks.</summary>
public sealed class SkillShootPointScaleParam : DDataPropertyBase
{
    public SkillScaleType m_ScaleRotateType;

    /// <summary>The rest before a grown area shrinks back.</summary>
    public FP m_reentryDelayTime;
    public FP m_scaleDs;

    /// <summary>A second.</summary>
    public FP m_movescaleSpeed;
    public FP m_delayTimeScale;

    /// <summary>0: without end.</summary>
    public FP m_durationTimeScale;
    public bool m_LoopScale;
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
    DontFollowCaster,
    FollowCaster,
    FollowTarget,
}

public enum SkillShootPointDistType
{
    FixedDist,
    MoveOnce,
}

public enum SkillScaleType
{
    NO_SCALE,

    /// <summary>Shrinks.</summary>
    SCALE_IN_WARD,

    /// <summary>Grows.</summary>
    SCALE_OUT_WARD,

    /// <summary>Grows, rests and shrinks back.</summary>
    SCALE_OUT_INT_WARD,
}
