namespace BattleCore;

/// <summary>Changes of direction: random turns and Bezier curves.</summary>
public sealed partial class FlyBullet
{
    /// <summary>Cosine of the remaining angle at which a turn is complete.</summary>
    private static readonly FP s_turnedDot = 95 * FP.EN2;

    private readonly Action m_changeRandomDir;
    private FTimer? m_randomChangeDirTimer;
    private bool m_isRotateToRandomTarget;
    private TSVector m_randomTargetFlyVel;

    /// <summary>The direction from which random turns are measured.</summary>
    private TSVector m_randBaseVelDir;

    // The curve starts at the first point in the direction of the second and ends at the third.
    private TSVector m_bezierPos;
    private TSVector m_firstPoint;
    private TSVector m_secondPoint;
    private FP m_bezierTime; // duration in seconds
    private FP m_bezierRunTime; // battle time of its start

    public FlyBullet() => m_changeRandomDir = ChangeRandomDir;

    private SkillFlyBulletMoveMode MoveMode => m_bulletData.m_flyBulletMoveMode;

    private void OnStartFly()
    {
        if (MoveMode.m_flyBulletMoveType == FlyBulletMoveType.MoveRandomChangeDir)
            StartRandomChangeDir();
    }

    private void StartRandomChangeDir()
    {
        StopRandomChangeDir();
        var wait = TSMath.Max(Context.random.Next(MoveMode.m_selectMinTime, MoveMode.m_selectMaxTime), FP.Zero);
        m_randomChangeDirTimer = Context.timerMgr.CreateOnceTimer("StartRandomChangeDir", wait, m_changeRandomDir);
    }

    private void StopRandomChangeDir() => Context.timerMgr.DestroyTimer(ref m_randomChangeDirTimer);

    private void ChangeRandomDir()
    {
        var degree = Context.random.Next(MoveMode.m_minDegree, MoveMode.m_maxDegree);
        m_isRotateToRandomTarget = m_currFlyVel.magnitude > FP.EN5;
        if (!m_isRotateToRandomTarget)
            return;

        m_randomTargetFlyVel = TSQuaternionUtil.RotateYAxis(m_randBaseVelDir, degree);
        StartRandomChangeDir();
    }

    private TSVector RotateToRandomDir(in TSVector dir, FP deltaTime)
    {
        // The speed is configured in degrees but has always been applied as radians. Skills are balanced for that.
        var step = deltaTime * (MoveMode.m_degreeChangeSpeed * TSMath.Deg2Rad);
        var turned = TSVector.RotateTowards(dir, m_randomTargetFlyVel, step);
        if (TSVector.Dot(turned, m_randomTargetFlyVel) < s_turnedDot)
            return turned;

        m_isRotateToRandomTarget = false;
        return m_randomTargetFlyVel;
    }

    private void StartBezier()
    {
        m_bezierPos = m_caster!.Position;
        (m_firstPoint, m_secondPoint) = ControlPoints();
        if (MoveMode.m_axisLockType == FlyBulletAxisLockType.FollowPlayerMoveDir)
        {
            var look = TSQuaternion.LookRotation(m_caster.Forward, TSVector.up);
            m_firstPoint = look * m_firstPoint;
            m_secondPoint = look * m_secondPoint;
        }

        m_firstPoint += m_bezierPos;
        m_secondPoint += m_bezierPos;
        m_bezierTime = ProcessSkillAttr(ActorAttrDataType.BallisticVelocityEnhance, MoveMode.m_runTime)
            * (FP.One - GetAttrUpdateVal(CasterAttr.BallisticVelocityEnhance));
        m_bezierRunTime = Context.time;
    }

    private (TSVector First, TSVector Second) ControlPoints()
    {
        var mode = MoveMode;
        if (mode.m_bezierGetPosType == MoveBezierGetPosType.FixedValue)
            return (new TSVector(mode.m_firstX, FP.Zero, mode.m_firstY), new TSVector(mode.m_secondX, FP.Zero, mode.m_secondY));

        var first = new TSVector(Draw(mode.m_firstXRange), FP.Zero, Draw(mode.m_firstYRange));
        return (first, new TSVector(Draw(mode.m_secondXRange), FP.Zero, Draw(mode.m_secondYRange)));
    }

    private FP Draw(in TSVector2 range) => Context.random.Next(range.x, range.y);

    /// <summary>Moves the bullet along the curve. Hits don't stop it here; they are tested up to its position before this step.</summary>
    private bool MoveOnBezier(FP nowTime, ref TSVector pos, ref TSVector dir)
    {
        var percent = (nowTime - m_bezierRunTime) / m_bezierTime;
        if (percent >= FP.One)
            return false;

        CheckBulletHit(nowTime, m_lastCheckPos, out _, ref pos, ref dir);
        m_lastCheckPos = pos;

        var first = TSVector.Lerp(m_bezierPos, m_firstPoint, percent);
        var second = TSVector.Lerp(m_firstPoint, m_secondPoint, percent);
        SetPosition(TSVector.Lerp(first, second, percent));
        m_isFlyDirChanged = true;
        ChangeFlyForward(second - first);
        return true;
    }
}
