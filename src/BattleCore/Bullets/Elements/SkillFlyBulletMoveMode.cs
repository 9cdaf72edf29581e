using DEditorUIRuntime;

namespace BattleCore;

/// <summary>How a bullet moves. Angles are in degrees, times in seconds.</summary>
public sealed class SkillFlyBulletMoveMode : DDataPropertyBase
{
    public FlyBulletMoveType m_flyBulletMoveType;

    // Control point and end of a Bezier curve, relative to the caster: sideways and forward.
    public MoveBezierGetPosType m_bezierGetPosType;
    public FP m_firstX;
    public FP m_firstY;
    public FP m_secondX;
    public FP m_secondY;

    // The same as random ranges: from x to y.
    public TSVector2 m_firstXRange;
    public TSVector2 m_firstYRange;
    public TSVector2 m_secondXRange;
    public TSVector2 m_secondYRange;

    // For MoveDiagonal: start, and direction of the flight.
    public InitPosType m_initPosType;
    public FP m_Angle;

    /// <summary>Duration of the flight along a curve.</summary>
    public FP m_runTime;
    public FlyBulletAxisLockType m_axisLockType;

    // For MoveRandomChangeDir: deviation from the first direction, and time between two turns.
    public FP m_minDegree;
    public FP m_maxDegree;
    public FP m_selectMinTime = 1;
    public FP m_selectMaxTime = 1;

    /// <summary>Speed of a turn. 57.3 stands for one degree per second, because the value is converted to radians.</summary>
    public FP m_degreeChangeSpeed = 180;
}

public enum FlyBulletMoveType
{
    MoveDirect,

    /// <summary>Changes its direction at random intervals.</summary>
    MoveRandomChangeDir,

    /// <summary>Follows a Bezier curve.</summary>
    MoveBezier,

    /// <summary>Starts below the caster, as far away as the level says, and flies at a fixed angle.</summary>
    MoveDiagonal,
}

/// <summary>Whether the points of a Bezier curve are fixed or random.</summary>
public enum MoveBezierGetPosType
{
    FixedValue,
    RangeOfRandom,
}

/// <summary>Where a bullet of the type MoveDiagonal starts.</summary>
public enum InitPosType
{
    InitBottomLeft,
    InitBottomMiddle,
    InitBottomRight,
}

/// <summary>What the points of a Bezier curve are relative to.</summary>
public enum FlyBulletAxisLockType
{
    /// <summary>The curve is in world axes.</summary>
    AxisLockDir,
    FollowPlayerMoveDir,
}
