namespace BattleCore;

/// <summary>The radius of a circling area. It can change to another one, once or back and forth.</summary>
internal sealed class ShootPointRadius
{
    private SkillShootPointRotateParam m_param = null!;
    private FP m_distance;
    private FP m_speed;

    /// <summary>Direction: 1 outwards, -1 inwards.</summary>
    private int m_dire;
    private uint m_reversals;
    private bool m_isMoving;

    /// <summary>The pause at this end has been started already.</summary>
    private bool m_hasPaused;
    private FP m_pauseStartTime;
    private bool m_isDone;

    private SkillShootPointRotateExParam ExParam => m_param.m_exParam;

    private int FirstDire => m_param.m_distance > ExParam.m_targetDis ? -1 : 1;

    public void Start(SkillShootPointRotateParam param)
    {
        m_param = param;
        m_distance = param.m_distance;
        m_speed = ExParam.m_initSpeed;
        m_dire = FirstDire;
        m_reversals = 0;
        m_isMoving = true;
        m_hasPaused = false;
        m_pauseStartTime = FP.Zero;
        m_isDone = false;
    }

    /// <summary>Returns the radius for this step, and begins or ends a pause. The radius takes effect when <see cref="ApplyStep"/> is called.</summary>
    public FP GetNextRadius(FP nowTime, FP deltaTime)
    {
        if (ExParam.m_isBacktrackLoop && !m_isDone && (m_reversals > 0 || !ExParam.m_backtrackParam.m_isFirstScaleNoKeep))
            CheckPause(nowTime);

        if (!m_isMoving)
            return m_distance;

        var target = ExParam.m_targetDis;
        return TSMath.Clamp(m_distance + m_speed * m_dire * deltaTime, TSMath.Min(m_param.m_distance, target), TSMath.Max(m_param.m_distance, target));
    }

    public void ApplyStep(FP distance, FP deltaTime)
    {
        if (!m_isMoving)
            return;

        m_distance = distance;
        m_speed += ExParam.m_acceleration * m_dire * deltaTime;
        if (IsAtGoal())
            TurnBack();
    }

    /// <summary>Begins the pause at a turning point, or ends it after its time.</summary>
    private void CheckPause(FP nowTime)
    {
        var param = ExParam.m_backtrackParam;
        var pauseTime = m_dire > 0 ? param.m_minValKeepTime : param.m_maxValKeepTime;
        if (!m_hasPaused && m_isMoving && pauseTime > FP.Zero)
        {
            m_hasPaused = true;
            m_isMoving = false;
            m_pauseStartTime = nowTime;
        }

        if (m_pauseStartTime + pauseTime <= nowTime)
            m_isMoving = true;
    }

    private bool IsAtGoal()
    {
        var isLeaving = m_dire == FirstDire;
        var start = isLeaving ? m_param.m_distance : ExParam.m_targetDis;
        var goal = isLeaving ? ExParam.m_targetDis : m_param.m_distance;
        return (start < goal && m_distance >= goal) || (start > goal && m_distance <= goal);
    }

    private void TurnBack()
    {
        if (!ExParam.m_isBacktrackLoop)
        {
            m_isMoving = false;
            return;
        }

        m_hasPaused = false;
        m_dire = -m_dire;
        var limit = ExParam.m_backtrackParam.m_backtrackCnt;
        m_isDone = limit != 0 && m_reversals >= 2 * limit;
        m_reversals++;
        if (m_isDone)
            m_isMoving = false;
    }
}
