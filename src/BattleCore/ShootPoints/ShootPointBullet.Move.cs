/*
 * Places an area, moves it step by step and scales it. After ResetMove has run and m_func is set,
 * one of the BindPosition overloads sets the start position and chooses the delegate in
 * m_updateMove, which Update then calls before the area fires. The moving delegates finish in
 * UpdateWorldStatic, which applies growth first and the view's scale second. SetCenter and
 * SetForward pass each position and direction to both the area's function and the transform, so
 * that the effect and the view stay together.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Position, movement and scale of an area.</summary>
public sealed partial class ShootPointBullet
{
    /// <summary>
    /// These delegates are created once in the constructor, so choosing a movement for a reused
    /// object allocates nothing.
    /// </summary>
    private readonly Func<FP, bool> m_worldStatic;
    private readonly Func<FP, bool> m_followActor;
    private readonly Func<FP, bool> m_followRotateActor;
    private readonly Func<FP, bool> m_followRotateActorEx;
    private readonly ShootPointRadius m_radius = new();

    /// <summary>Moves the area by one step; false ends it. Null for an area that doesn't move.</summary>
    private Func<FP, bool>? m_updateMove;

    /// <summary>Angle of the area on its circle.</summary>
    private FP m_rotateDegree;

    /// <summary>Direction from the caster to the target, once it is known.</summary>
    private TSVector? m_rotParam;

    /// <summary>Fraction by which the area has grown so far.</summary>
    private FP m_scaleCurNum;
    /// <summary>
    /// Time since the current scale cycle began, including its start delay; a loop sets it back to
    /// zero.
    /// </summary>
    private FP m_scaleRunTime;

    public ShootPointBullet()
    {
        m_worldStatic = UpdateWorldStatic;
        m_followActor = UpdateFollowActor;
        m_followRotateActor = UpdateFollowRotateActor;
        m_followRotateActorEx = UpdateFollowRotateActorEx;
    }

    private SkillShootPointPosition PositionData => m_elemData.m_position;

    /// <summary>
    /// Clears what the previous use of this pooled object left behind. A stale m_rotParam, for
    /// example, would send a new area around by the old target's direction, because
    /// GetOffsetToTarget can keep a value that is already known.
    /// </summary>
    private void ResetMove()
    {
        m_updateMove = null;
        m_bindActor = null;
        m_rotateDegree = FP.Zero;
        m_rotParam = null;
        m_scaleCurNum = FP.Zero;
        m_scaleRunTime = FP.Zero;
        transform.SetScale(FP.One);
    }

    /// <summary>
    /// Places an area that no actor carries. m_bindActor stays null and the move type isn't read,
    /// so scaling is the only change per step.
    /// </summary>
    private void BindPosition(in TSVector initPos, in TSVector forward)
    {
        SetCenter(initPos);
        SetForward(forward);
        if (PositionData.m_ScaleParam.m_ScaleRotateType != SkillScaleType.NO_SCALE)
            m_updateMove = m_worldStatic;
    }

    /// <summary>Sets the position. False when the actor to which the area should be attached is missing.</summary>
    private bool BindPosition(ActorEntity? target)
    {
        var position = PositionData;
        ActorEntity? bindActor = null;
        if (position.m_type == SkillElemPositionType.FromCaster)
        {
            bindActor = m_caster;
            SetForward(m_caster!.Forward);
        }
        else if (position.m_type == SkillElemPositionType.FromTarget)
        {
            bindActor = target;
            SetForward(TSVector.forward);
        }
        else
        {
            // bindActor stays null here, so the check below makes the creation fail.
            BLogger.EditorFatal("invalid pos type: {0}", (int)position.m_type);
        }

        if (!ActorEntityHelper.Exists(bindActor))
            return false;

        m_bindActor = bindActor;
        // With FollowTarget the circle runs around the caster, whichever actor the area is bound
        // to, so the start position comes from the caster.
        SetCenter(GetDummyPosition(position.m_rotateType == SkillShootPointRotateType.FollowTarget ? m_caster! : bindActor));
        StartMove(position);
        return true;
    }

    /// <summary>
    /// Chooses the delegate for the move type. A world-static area without scaling keeps the null
    /// from ResetMove and needs no work per step.
    /// </summary>
    private void StartMove(SkillShootPointPosition position)
    {
        switch (position.m_moveType)
        {
            case SkillShootPointPosMoveType.FollowActorRotate:
                m_rotateDegree = position.m_rotateParma.m_initRotate;
                m_updateMove = m_followRotateActor;
                // Only MoveOnce takes its radius from m_radius; the other types circle at the
                // fixed m_distance.
                if (position.m_rotateParma.m_exParam.m_distType != SkillShootPointDistType.MoveOnce)
                    break;

                m_radius.Start(position.m_rotateParma);
                m_updateMove = m_followRotateActorEx;
                break;
            case SkillShootPointPosMoveType.FollowActor:
                m_updateMove = m_followActor;
                break;
            case SkillShootPointPosMoveType.WorldStatic:
                // The turn is measured from the caster's direction, even for an area bound to the
                // target. Zero keeps the direction that BindPosition has set.
                if (position.m_trunDegree != FP.Zero)
                    SetForward(TSQuaternionUtil.RotateYAxis(m_caster!.Forward, position.m_trunDegree));

                if (position.m_ScaleParam.m_ScaleRotateType != SkillScaleType.NO_SCALE)
                    m_updateMove = m_worldStatic;

                break;
        }
    }

    private TSVector GetDummyPosition(ActorEntity actor) =>
        actor.DmPoint!.GetDummyPosition(PositionData.m_shootPoint, PositionData.m_posOffset, PositionData.m_isGlobalPos);

    private void SetCenter(in TSVector center)
    {
        m_func!.SetPosition(center);
        transform.position = center;
    }

    private void SetForward(TSVector forward)
    {
        // Replaces the direction here, so that callers needn't check the setting themselves.
        if (PositionData.m_rotateParma.m_ignoreSlefRotate)
            forward = TSVector.forward;

        m_func!.SetForward(forward);
        transform.SetForwardNormal(TSVecterNormalizeUtil.TSVectorNormalized(forward));
    }

    // Each of these returns whether the area goes on, as m_updateMove must.
    private bool UpdateWorldStatic(FP deltaTime)
    {
        // The growth must come first, because SetEffectScale reads the m_scaleCurNum that it
        // changes.
        SetScale(deltaTime);
        SetEffectScale();
        return true;
    }

    private bool UpdateFollowActor(FP deltaTime)
    {
        if (!ActorEntityHelper.Exists(m_bindActor))
            return false;

        SetCenter(GetDummyPosition(m_bindActor));
        SetForward(m_bindActor.Forward);
        return UpdateWorldStatic(deltaTime);
    }

    private bool UpdateFollowRotateActor(FP deltaTime) => UpdateRotate(deltaTime, PositionData.m_rotateParma.m_distance);

    private bool UpdateFollowRotateActorEx(FP deltaTime)
    {
        // The new radius goes back to m_radius only after the area has been placed with it; if the
        // actor in the middle is gone, the step is dropped.
        var distance = m_radius.GetNextRadius(Context.time, deltaTime);
        if (!UpdateRotate(deltaTime, distance))
            return false;

        m_radius.ApplyStep(distance, deltaTime);
        return true;
    }

    /// <summary>Moves the area along its circle. False when the actor in the middle is gone.</summary>
    private bool UpdateRotate(FP deltaTime, FP distance)
    {
        var position = PositionData;
        // Around the caster, a missing target doesn't end the area: GetOffsetToTarget goes on with
        // the last known offset.
        var aroundCaster = position.m_rotateType == SkillShootPointRotateType.FollowTarget;
        if (!aroundCaster && !ActorEntityHelper.Exists(m_bindActor))
            return false;

        var rotate = position.m_rotateParma;
        // A positive speed lowers the angle: a speed of 90 and a step of 0.1 take it from 0 to -9.
        m_rotateDegree -= rotate.m_moveRotateSpeed * deltaTime;
        var toArea = CalculateForward(position, m_rotateDegree);
        // With FollowTarget, toArea is as long as the way to the target, so distance acts as a
        // factor: a target 6 away and a distance of 0.5 put the area 3 from the caster's point.
        SetCenter(GetDummyPosition(aroundCaster ? m_caster! : m_bindActor!) + toArea * distance);
        if (!rotate.m_ignoreSlefRotate)
            SetForward(rotate.m_rotateExtParam == FP.Zero ? toArea : CalculateForward(position, m_rotateDegree + rotate.m_rotateExtParam));

        return UpdateWorldStatic(deltaTime);
    }

    /// <summary>Returns the offset from the circle's centre to the area. Around a target, its length is the distance to the target.</summary>
    private TSVector CalculateForward(SkillShootPointPosition position, FP degree)
    {
        var forward = position.m_rotateType switch
        {
            SkillShootPointRotateType.FollowCaster => m_caster!.Forward,
            SkillShootPointRotateType.FollowTarget => GetOffsetToTarget(position),
            _ => TSVector.forward,
        };
        return TSQuaternionUtil.RotateYAxis(forward, degree);
    }

    private TSVector GetOffsetToTarget(SkillShootPointPosition position)
    {
        // Unless the area follows the target, the offset is taken once and kept while the target
        // moves on. If no target was ever found, the zero offset leaves the area on the caster's
        // point.
        if ((position.m_isFollowTraget || m_rotParam == null) && ActorEntityHelper.Exists(m_bindActor))
            m_rotParam = m_bindActor.Position - m_caster!.Position;

        return m_rotParam ?? TSVector.zero;
    }

    /// <summary>Grows or shrinks the area by one step, as its settings say.</summary>
    private void SetScale(FP deltaTime)
    {
        var param = PositionData.m_ScaleParam;
        if (param.m_ScaleRotateType == SkillScaleType.NO_SCALE)
            return;

        m_scaleRunTime += deltaTime;
        if (m_scaleRunTime < param.m_delayTimeScale)
            return;

        var duration = param.m_durationTimeScale;
        var step = param.m_movescaleSpeed * deltaTime;
        // The delay and the duration both count from the start of the cycle: with a delay of 1 and
        // a duration of 3, the size changes between 1 and 3. With a duration of zero the change
        // has no end.
        if (duration == FP.Zero || m_scaleRunTime < duration)
        {
            ChangeScale(param.m_ScaleRotateType == SkillScaleType.SCALE_IN_WARD ? -step : step);
            return;
        }

        // Growth is followed by a pause and then by shrinking. With a duration of 2 and a reentry
        // delay of 1, the area grows until 2, rests until 3 and shrinks until 5.
        if (param.m_ScaleRotateType == SkillScaleType.SCALE_OUT_INT_WARD)
        {
            if (m_scaleRunTime < duration + param.m_reentryDelayTime)
                return;

            if (m_scaleRunTime < duration * 2 + param.m_reentryDelayTime)
            {
                ChangeScale(-step);
                return;
            }
        }

        // Without a loop the area keeps the size it has reached; with one, the next cycle waits
        // for the start delay again.
        if (!param.m_LoopScale)
            return;

        m_scaleRunTime = FP.Zero;
        m_scaleCurNum = FP.Zero;
    }

    /// <summary>
    /// The function receives the accumulated fraction, not the change: steps of 0.1 give it 0.1,
    /// then 0.2.
    /// </summary>
    private void ChangeScale(FP change)
    {
        m_scaleCurNum += change;
        m_func!.SetScale(m_scaleCurNum);
    }

    /// <summary>Scales the view with the caster's range and, if the settings say so, with the area.</summary>
    private void SetEffectScale()
    {
        var param = PositionData.m_ScaleParam;
        // The gains are added up, not multiplied: a range gain of 0.2 and a growth of 0.5 make
        // 1.7, so a scale of 2 that Enhance leaves unchanged becomes 3.4.
        var factor = FP.One;
        if (ActorEntityHelper.Exists(m_caster))
            factor += GetAttrUpdateVal(m_caster.ActorData.AttrData.SkillAttckRangeEnhance);

        if (param.m_effectfollowScale && param.m_ScaleRotateType != SkillScaleType.NO_SCALE)
            factor += m_scaleCurNum;

        var effect = m_elemData.m_effectInfo;
        if (effect.m_scaleType == ScaleType.SCALE_WHOLE)
            transform.SetScale(Enhance(effect.m_scale) * factor);
        else
            transform.SetScale(Enhance(effect.m_scaleX) * factor, Enhance(effect.m_scaleY) * factor, Enhance(effect.m_scaleZ) * factor);
    }

    private FP Enhance(FP scale) => ProcessSkillAttr(ActorAttrDataType.SkillAttckRangeEnhance, scale);
}
