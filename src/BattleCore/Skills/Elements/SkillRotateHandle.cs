/*
 * Turns the caster by a frame timer that sets its Forward at each step. In curve mode each
 * direction is computed from the start time and start direction, so steps don't add up errors; in
 * aim mode each step turns the current direction towards the target's present position. The timer
 * runs until OnStop or OnDestroy, so a curve that has run out holds its last value until then.
 */
namespace BattleCore;

/// <summary>Rotates the caster towards the target or around itself.</summary>
public sealed class SkillRotateHandle(SkillElemRotate elemData) : SkillTemplateHandle<SkillElemRotate>(elemData)
{
    /// <summary>
    /// Shorter curves (up to 0.01 s) aren't played, which also keeps the division in
    /// StepCurveRotate away from zero.
    /// </summary>
    private static readonly FP s_minCurveTime = FP.EN2;
    /// <summary>
    /// Compared with a squared length: 0.01 means a distance of 0.1, below which the direction to
    /// the target says little.
    /// </summary>
    private static readonly FP s_minSqrDistance = FP.EN2;

    private readonly BattleAnimationCurve m_cureve = new(elemData.m_curveData.m_curve);
    private FP m_startTime;
    private FTimer? m_timer;
    private TSVector m_startForward;

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        // Without an existing target no timer is created, so a target that appears later in the
        // cast isn't aimed at.
        if (ElemData.m_mode == SkillElemRotateMode.ModeCurve)
            StartCurveRotate(ElemData.m_curveData);
        else if (ActorEntityHelper.Exists(playData.m_targetActor))
            Context.timerMgr.CreateLoopFrameTimer(ref m_timer, nameof(StepAimRotate), StepAimRotate);
    }

    public override void OnStop() => Context.timerMgr.DestroyTimer(ref m_timer);

    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_timer);

    private void StartCurveRotate(SkillRotateCurveData curve)
    {
        if (curve.m_curve.Length == 0 || curve.m_curveDurTime <= s_minCurveTime)
            return;

        m_startTime = Context.time;
        m_startForward = CasterActor.Forward;
        Context.timerMgr.CreateLoopFrameTimer(ref m_timer, nameof(StepCurveRotate), StepCurveRotate);
    }

    private void StepAimRotate()
    {
        // A target that vanishes during the turn only pauses it: the timer goes on and the caster
        // keeps its direction.
        if (!ActorEntityHelper.Exists(m_playData.m_targetActor))
            return;

        var toTarget = m_playData.m_targetActor.Position - CasterActor.Position;
        if (toTarget.sqrMagnitude <= s_minSqrDistance)
            return;

        // RotateTowards takes degrees, but the skills are balanced for this slower turn. A negative speed turns at once.
        var maxTurn = ElemData.m_rotateAimSpeed * FP.Deg2Rad;
        // A speed of 5730 becomes about 100 degrees per second, so a step of 0.05 s turns by at
        // most 5 degrees.
        CasterActor.Forward = maxTurn < FP.Zero ? toTarget : TSVector.RotateTowards(CasterActor.Forward, toTarget, maxTurn * Context.deltaTime);
    }

    private void StepCurveRotate()
    {
        // With the curve "0:0 1:2" over 2 s, after 0.5 s the progress is 0.25 and the curve gives
        // 0.5 turns, so the caster faces 180 degrees away from its start direction.
        var progress = (Context.time - m_startTime) / ElemData.m_curveData.m_curveDurTime;
        CasterActor.Forward = TSQuaternionUtil.RotateYAxis(m_startForward, m_cureve.Evaluate(progress) * 360);
    }
}
