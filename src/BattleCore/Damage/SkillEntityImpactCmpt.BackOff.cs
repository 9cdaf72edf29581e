namespace BattleCore;

/// <summary>Knock-back, and pulls to the centre of an area.</summary>
public sealed partial class SkillEntityImpactCmpt
{
    private bool m_enableBackoff = true;

    /// <summary>Minimum seconds from the start of the last knock-back to the next one.</summary>
    private FP m_backOffInternalTime;

    /// <summary>Battle time at which the last knock-back began.</summary>
    private FP m_backOffStartTime;

    /// <summary>When the actor was last pushed or pulled, for whatever reason.</summary>
    private FP m_lastBackoffTime;
    private FTimer? m_backoffTimer;
    private Action m_displayBackOff = null!;
    private TSVector m_backDir;
    private FP m_backOffEndTime;

    // The actor accelerates until this time, then decelerates; both rates are 0 for a constant speed.
    private FP m_backOffSpeed;
    private FP m_accelerate;
    private FP m_deAccelerate;
    private FP m_accelEndTime;

    private void ProcessImpactEffect(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (damage.isDead)
        {
            OnHitBackOffEffect(damage, impactData, caster, source);
        }
        else if (damage.damage < 1)
        {
            if (impactData.m_ImpactType == SkillImpactType.HIT_MOVE_NO_IMPACT && m_enableBackoff)
                OnImpactHitMove(damage, impactData);
        }
        else if (impactData.m_ImpactType == SkillImpactType.HIT_MOVE)
        {
            OnImpactHitMove(damage, impactData); // also those who can't be knocked back
        }
        else if (impactData.m_ImpactType == SkillImpactType.HIT_BACKOFF)
        {
            OnHitBackOffEffect(damage, impactData, caster, source);
        }
    }

    private void OnHitBackOffEffect(DamageInfo damage, SkillImpactData impactData, ActorEntity? caster, SkillImpactSource? source)
    {
        if (!m_enableBackoff)
            return;

        var distance = impactData.m_backOffDist;
        var duration = impactData.m_backOffTime;
        var casterRepel = FP.Zero;
        if (ActorEntityHelper.Exists(caster))
        {
            casterRepel = caster.ActorData.AttrData.RepelRatio;
            if (source is not null)
            {
                distance = caster.ProcessSkillAttr(source.m_skillId, ActorAttrDataType.RepelRatio, distance);
                duration = caster.ProcessSkillAttr(source.m_skillId, ActorAttrDataType.RepelRatio, duration);
            }
        }

        if (Context.time - m_backOffStartTime < m_backOffInternalTime)
            return;

        distance = distance * (FP.One + casterRepel) * (FP.One - OwnActor.ActorData.AttrData.RepelRatio);
        m_backOffStartTime = Context.time;
        m_backOffInternalTime = impactData.m_backInternalTime;
        StartDisplayBackOffEffect(damage.impactDir, distance, duration, impactData.m_backOffInterval, impactData.m_backAccTime, forceMove: false);
    }

    private void OnImpactHitMove(DamageInfo damage, SkillImpactData impactData)
    {
        var move = impactData.m_moveData;
        var minInterval = impactData.m_backOffInterval;
        var toCenter = TSVector.zero - damage.impactDir;
        if (move.m_moveType == SkillImpactMoveType.MOVE_BACK_TO_CENTER)
            StartDisplayBackOffEffect(damage.impactDir, move.m_moveDist, move.m_moveTime, minInterval, move.m_moveAccTime, forceMove: true);
        else if (move.m_moveType == SkillImpactMoveType.MOVE_TO_CENTER)
            StartDisplayBackOffEffect(toCenter, damage.damageToCenterDist, move.m_moveTime, minInterval, move.m_moveAccTime, forceMove: true);
    }

    /// <summary>Starts to push the actor, unless it is being pushed already.</summary>
    /// <param name="minInterval">Seconds that must have passed since the actor was last moved.</param>
    /// <param name="forceMove">Also pushes an actor that a skill is moving at the moment.</param>
    private void StartDisplayBackOffEffect(in TSVector backDir, FP dist, FP durTime, FP minInterval, FP accelTime, bool forceMove)
    {
        var now = Context.time;
        if (m_lastBackoffTime + minInterval > now || !FTimer.IsNull(m_backoffTimer) || (!forceMove && OwnActor.BuffMgr?.CanBeBackOff() == false))
            return;

        m_lastBackoffTime = now;
        m_backDir = TSVecterNormalizeUtil.TSVectorNormalized(backDir);
        m_backOffEndTime = now + durTime;
        if (accelTime > FP.Zero)
        {
            SetAcceleration(dist, durTime, TSMath.Min(accelTime, durTime));
        }
        else
        {
            m_backOffSpeed = durTime > FP.EN4 ? dist / durTime : FP.Zero;
            m_accelerate = m_deAccelerate = m_accelEndTime = FP.Zero;
        }

        Context.timerMgr.CreateLoopFrameTimer(ref m_backoffTimer, "BackOff", m_displayBackOff);
    }

    /// <summary>Sets both rates so that the phases last whole frames and together cover the distance.</summary>
    private void SetAcceleration(FP dist, FP durTime, FP accelTime)
    {
        var frame = Context.deltaTime;
        var accelFrames = TSMath.Round(accelTime / frame);
        var accel = accelFrames * frame;
        var brake = (TSMath.Round(durTime / frame) - accelFrames) * frame;
        var area = accel * accel + accel * brake;
        m_accelEndTime = Context.time + accel;
        m_accelerate = area > FP.Zero ? 2 * dist / area : FP.Zero;
        m_deAccelerate = brake == FP.Zero ? FP.Zero : -(m_accelerate * accel / brake);
        m_backOffSpeed = FP.Zero;
    }

    private void DisplayBackOff()
    {
        var frame = Context.deltaTime;

        // The first step follows in the frame after the hit, so the last accelerating step is at the end of the phase.
        if (m_accelerate > FP.Zero)
            m_backOffSpeed += (Context.time <= m_accelEndTime ? m_accelerate : m_deAccelerate) * frame;

        var moved = m_backOffSpeed > FP.Zero && OwnActor.MoveCmpt?.OnBackOff(m_backDir, m_backOffSpeed * frame) == true;
        if (!moved || Context.time >= m_backOffEndTime)
            DestoryBackOffTimer();
    }

    private void DestoryBackOffTimer() => Context.timerMgr.DestroyTimer(ref m_backoffTimer);
}
