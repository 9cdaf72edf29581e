/*
 * Moves the caster by a frame timer, as a dash or as a jump, depending on m_destType. A dash asks
 * the move component for a step each frame until it reports a block. A jump has a fixed duration,
 * computes its position from the elapsed time and ends at a destination chosen at the start. Both
 * end in StopTranslate, which is also reached through OnStop and OnDestroy and does its work once
 * per started move.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Moves the caster: a dash in its direction until something blocks it, or a jump in an arc.</summary>
public sealed class SkillTranslateHandle(SkillElemTranslate elemData) : SkillTemplateHandle<SkillElemTranslate>(elemData)
{
    private static readonly FP s_minJumpTime = FP.EN3;

    private readonly SkillTranslateParam m_param = elemData.m_transParam;
    private ActorMoveCmpt? m_moveCmpt;
    private FTimer? m_transTimer;
    private FP m_moveSpeed;
    private FP m_startTransTime;
    private FP m_totalTime;
    private FP m_upInitSpeed;
    private TSVector m_startPos;
    private TSVector m_targetPos;
    /// <summary>
    /// True only while the running jump must test each position on its way.
    /// </summary>
    private bool m_jumpNeedCheckCollider;

    private bool IsJump => m_param.m_destType is SkillMoveDestType.SKILL_JUMP_TO_POS or SkillMoveDestType.SKILL_MOVE_SELF_RANDE;

    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        // Only a forward dash is checked. A start speed of 0 is valid if the acceleration is
        // positive.
        if (m_param.m_destType != SkillMoveDestType.SKILL_MOVE_DEST_FORWARD || m_param.m_initSpeed > FP.Zero || m_param.m_accelSpeed > FP.Zero)
            return null;

        errField = "m_transParam.m_initSpeed";
        return "should set trans speed or accel speed when move forward";
    }

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        // A caster without a move component can't be moved, so the element then runs without
        // effect.
        m_moveCmpt = CasterActor.MoveCmpt;
        if (m_moveCmpt is null)
            return;

        switch (m_param.m_destType)
        {
            case SkillMoveDestType.SKILL_MOVE_DEST_FORWARD:
            case SkillMoveDestType.SKILL_MOVE_AWAY:
                StartDash(UpdateForwardTranslate);
                break;
            case SkillMoveDestType.SKILL_MOVE_TO_CASTER:
                StartDash(UpdateBackTranslate);
                break;
            case SkillMoveDestType.SKILL_JUMP_TO_POS:
                if (playData.TryGetDestPosition(out var destPos))
                    StartJump(() => Scatter(destPos));
                else
                    BLogger.Info("skill[{0}] has no dest position, cancel jump", m_skillId);

                break;
            case SkillMoveDestType.SKILL_MOVE_SELF_RANDE:
                StartJump(RandomPosNearSelf);
                break;
        }
    }

    public override void OnStop() => StopTranslate();

    public override void OnDestroy()
    {
        // The move must stop first, because StopTranslate still uses the component to bring the
        // caster to the ground.
        StopTranslate();
        m_moveCmpt = null;
    }

    private void StartDash(Action update)
    {
        m_moveSpeed = m_param.m_initSpeed;
        Context.timerMgr.CreateLoopFrameTimer(ref m_transTimer, "TranslateForward", update);
    }

    /// <summary>Starts a jump. Its duration is the time between the element's start and stop; without them there is no jump.</summary>
    private void StartJump(Func<TSVector> chooseEnd)
    {
        // The end is passed as a function so that a refused jump draws no random numbers from the
        // battle.
        var start = ElemData.m_triggleStart;
        var stop = ElemData.m_triggleStop;
        var time = stop.m_eventTime - start.m_eventTime;
        if (start.m_eventType != SkillTriggleEvent.TimeEvent || stop.m_eventType != SkillTriggleEvent.TimeEvent || time <= s_minJumpTime)
            return;

        m_totalTime = time;
        // This upward speed brings the arc back to the ground exactly at the end. With 0.6 s and
        // gravity 100 it is 30, and the top after 0.3 s is 30 * 0.3 - 100 * 0.09 / 2 = 4.5.
        m_upInitSpeed = time * m_param.m_gravity / 2;
        m_startTransTime = Context.time;
        m_startPos = ToGround(CasterActor.Position);
        m_targetPos = ToGround(chooseEnd());
        CasterActor.TranslatePos = m_targetPos;
        GetRepeatTrigger()?.TriggerTranslateStartEvent(m_skillId, m_param.m_translateId);
        // If the destination is walkable, the way there isn't tested, so the jump can pass over
        // obstacles. Otherwise the jump ends at the first unwalkable position.
        m_jumpNeedCheckCollider = NeedCheckColliderWhenJump() && !CheckPosCanWalk(m_targetPos);
        Context.timerMgr.CreateLoopFrameTimer(ref m_transTimer, "TranslateJump", UpdateJumpTranslate);
        // StopTranslate takes this state back, for jumps only.
        CasterActor.BuffMgr?.SetTranslateState(true);
    }

    private TSVector Scatter(in TSVector destPos)
    {
        if (m_param.m_range <= FP.Zero)
            return destPos;

        var offset = Context.random.RandomInsideCircle(m_param.m_range);
        return new TSVector(destPos.x + offset.x, destPos.y, destPos.z + offset.y);
    }

    /// <summary>A random position with equal distance on both axes, in positive or negative direction.</summary>
    private TSVector RandomPosNearSelf()
    {
        var pos = CasterActor.Position;
        if (m_param.m_selfMaxrRange <= FP.Zero)
            return pos;

        var random = Context.random;
        // The distance is drawn once and the sign per axis: with 3 the result is one of the four
        // corners at plus or minus 3 in x and z.
        var distance = random.Next(m_param.m_selfMinrRange, m_param.m_selfMaxrRange);
        pos.x += random.Next01() >= FP.Half ? distance : -distance;
        pos.z += random.Next01() >= FP.Half ? distance : -distance;
        return pos;
    }

    /// <summary>Whether a jump stops at unwalkable places, also for actors that can cross water.</summary>
    private bool NeedCheckColliderWhenJump() => !CasterActor.CanIgnoreBox() || CasterActor.CanIgnoreWater();

    /// <summary>
    /// Without battle logic every place counts as walkable.
    /// </summary>
    private bool CheckPosCanWalk(in TSVector pos) => Context.logic?.CheckPosIsValid(pos.x, pos.z) ?? true;

    private void UpdateJumpTranslate()
    {
        var time = Context.time - m_startTransTime;
        var progress = time / m_totalTime;
        if (progress >= FP.One)
        {
            // Frames rarely hit the end time exactly, so the last step sets the destination
            // itself.
            CasterActor.Position = m_targetPos;
            StopTranslate();
            return;
        }

        var pos = TSVector.Lerp(m_startPos, m_targetPos, progress);
        // The caster stays at the previous step's position, since the new one isn't assigned.
        if (m_jumpNeedCheckCollider && !CheckPosCanWalk(pos))
        {
            StopTranslate();
            return;
        }

        // The height is measured from the ground, not from the caster's height before the jump.
        var height = m_upInitSpeed * time - m_param.m_gravity * time * time / 2;
        pos.y = MoveUtil.GroundHeight + TSMath.Max(height, FP.Zero);
        CasterActor.Position = pos;
    }

    private void UpdateForwardTranslate() => UpdateDash(CasterActor.Forward);

    private void UpdateBackTranslate() => UpdateDash(TSVector.zero - CasterActor.Forward);

    private void UpdateDash(in TSVector direction)
    {
        // The speed grows after the step: from 10 with acceleration 20 and steps of 0.05 s, the
        // first step covers 0.5 and the second, at speed 11, 0.55.
        var distance = m_moveSpeed * Context.deltaTime;
        if (m_moveCmpt!.StartTranslateDir(direction, distance, m_param.m_colliderStopWithActor, m_param.m_colliderWallReflect))
        {
            m_moveSpeed += m_param.m_accelSpeed * Context.deltaTime;
            return;
        }

        // A blocked dash ends here, before the element's stop time. The flag only requests the end
        // of the cast.
        StopTranslate();
        if (m_param.m_triggerSkillFinish)
            m_playData.m_requestStop = true;
    }

    private void StopTranslate()
    {
        // The timer marks a running move. Without this test a later OnStop or OnDestroy would
        // report the end of the same move again, or of one that never started.
        if (FTimer.IsNull(m_transTimer))
            return;

        Context.timerMgr.DestroyTimer(ref m_transTimer);
        m_moveCmpt?.MoveToGround();
        if (IsJump)
            CasterActor.BuffMgr?.SetTranslateState(false);

        GetRepeatTrigger()?.TriggerTranslateFinEvent(m_skillId, m_param.m_translateId);
    }

    private static TSVector ToGround(TSVector pos)
    {
        pos.y = MoveUtil.GroundHeight;
        return pos;
    }
}
