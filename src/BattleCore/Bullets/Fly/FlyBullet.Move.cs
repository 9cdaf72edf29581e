using ZorGame;

namespace BattleCore;

/// <summary>Movement of a flying bullet: ahead, back to its caster, and at the edge of the screen.</summary>
public sealed partial class FlyBullet
{
    private bool m_hasGravity;
    private FP m_gravity;

    // Reflections at the edge of the screen so far, and the position before the last step.
    private int m_viewCount;
    private TSVector2 m_viewLastPos2D;

    private enum Flight
    {
        GoesOn,

        /// <summary>The outward flight has ended, but the bullet stays: it returns to its caster or waits at its end point.</summary>
        Stays,
        IsOver,
    }

    /// <summary>Moves the bullet by one step. False ends the flight.</summary>
    private bool Move(FP nowTime, FP deltaTime)
    {
        var pos = transform.position;
        var dir = TSVecterNormalizeUtil.TSVectorNormalized(m_currFlyVel);
        var velocity = m_currFlyVel;
        if (m_bulletData.m_flyBulletMoveMode.m_flyBulletMoveType == FlyBulletMoveType.MoveBezier)
        {
            if (!MoveOnBezier(nowTime, ref pos, ref dir))
                return false;
        }
        else if (m_isFlyBacking)
        {
            if (!MoveBack(nowTime, deltaTime, ref pos, ref dir))
                return false;
        }
        else
        {
            var flight = MoveAhead(nowTime, deltaTime, ref pos, ref dir, ref velocity);
            if (flight != Flight.GoesOn)
                return flight == Flight.Stays;
        }

        FireArea(nowTime);
        return m_bulletData.m_bulletScopeType == BulletScopeType.TouchNone || StaysInView(pos, dir, velocity.magnitude, deltaTime);
    }

    /// <summary>Moves the bullet back towards its caster. False when it has reached him or he is dead.</summary>
    private bool MoveBack(FP nowTime, FP deltaTime, ref TSVector pos, ref TSVector dir)
    {
        if (ActorEntityHelper.IsDied(m_caster))
            return false;

        var step = m_bulletData.m_initMoveSpeed * deltaTime;
        var toCaster = MoveUtil.Flat(m_caster.Position - pos);
        var distance = toCaster.magnitude;
        if (distance <= m_caster.ConfigData.RuntimeCapusRadius + step)
            return false;

        dir = toCaster / distance;
        pos += dir * step;
        CheckBulletHit(nowTime, m_lastCheckPos, out _, ref pos, ref dir); // no hit ends the way back
        ApplyStep(pos, dir);
        return true;
    }

    /// <param name="velocity">The velocity of this step, before acceleration for the next one.</param>
    private Flight MoveAhead(FP nowTime, FP deltaTime, ref TSVector pos, ref TSVector dir, ref TSVector velocity)
    {
        var speed = m_currFlyVel.magnitude;
        if (m_isRotateToRandomTarget)
        {
            dir = RotateToRandomDir(dir, deltaTime);
            velocity = dir * speed;
            m_isFlyDirChanged = true;
        }

        if (IsHoming(nowTime))
        {
            // Here even a bullet that otherwise flies back ends at once.
            if (!TurnToTarget(pos, ref dir, deltaTime))
                return Flight.IsOver;

            velocity = dir * speed;
            m_isFlyDirChanged = true;
        }

        pos += velocity * deltaTime;
        if (!CheckBulletHit(nowTime, m_lastCheckPos, out var hasReflect, ref pos, ref dir))
            return EndFlight() ? Flight.Stays : Flight.IsOver;

        if (hasReflect)
            velocity = Bounce(dir);

        ApplyStep(pos, dir);
        Accelerate(velocity, dir, deltaTime);

        m_flyDistance += speed * deltaTime;
        var isUnlimited = m_shootRange <= FP.EN4;
        if (isUnlimited || m_flyDistance < m_shootRange)
            return Flight.GoesOn;

        // At the end of its range, it counts as having hit the ground.
        if (!m_bulletData.m_flyBack && m_bulletData.m_outRangeAction == SkillBulletOutRangeAction.ActionHitScene)
            m_repeatMgr.TriggerHitSceneEvent(m_skillId, m_shootId, dir, transform.position, TSVector.zero - dir, BattleLayer.WalkerLayer);

        return EndFlight() ? Flight.Stays : Flight.IsOver;
    }

    private bool IsHoming(FP nowTime) =>
        !ActorEntityHelper.IsDied(m_lockTarget)
        && (m_bulletData.m_lockTargetDuringTime == FP.Zero || nowTime - m_startFlyTime < m_bulletData.m_lockTargetDuringTime);

    /// <summary>Turns towards the target. False when the bullet has reached it or has no horizontal direction.</summary>
    private bool TurnToTarget(in TSVector pos, ref TSVector dir, FP deltaTime)
    {
        var flatDir = MoveUtil.Flat(dir);
        var toTarget = MoveUtil.Flat(m_lockTarget!.Position - pos);
        if (flatDir.sqrMagnitude < FP.EN8 || toTarget.sqrMagnitude < FP.EN8)
            return false;

        dir = TSVector.RotateTowards(flatDir, toTarget, m_bulletData.m_lockTargetDegreeSpeed * deltaTime);
        return true;
    }

    /// <summary>Returns the velocity after a reflection. The element's friction reduces its vertical part.</summary>
    private TSVector Bounce(in TSVector dir)
    {
        m_randBaseVelDir = dir;
        m_isRotateToRandomTarget = false;
        m_isFlyDirChanged = true;
        var velocity = dir * m_currFlyVel.magnitude;
        var friction = m_bulletData.m_gravityHitFriction;
        if (friction > FP.EN4)
            velocity.y = velocity.y > FP.Zero ? TSMath.Max(velocity.y - friction, FP.Zero) : TSMath.Min(velocity.y + friction, FP.Zero);

        return velocity;
    }

    private void ApplyStep(in TSVector pos, in TSVector dir)
    {
        m_viewLastPos2D = MoveUtil.ToPlane(m_lastCheckPos);
        m_lastCheckPos = pos;
        SetPosition(pos);
        ChangeFlyForward(dir);
    }

    private void Accelerate(in TSVector velocity, in TSVector dir, FP deltaTime)
    {
        var acceleration = dir * m_bulletData.m_acceSpeed;
        if (m_hasGravity)
        {
            acceleration.y = -m_gravity;
            m_isFlyDirChanged = true;
        }

        m_currFlyVel = velocity + acceleration * deltaTime;
    }

    /// <summary>Handles the edge of the screen: the bullet ends there (false) or is reflected.</summary>
    private bool StaysInView(TSVector pos, TSVector dir, FP speed, FP deltaTime)
    {
        var caster = m_caster!.transform.position2d;
        var place = MoveUtil.ToPlane(pos);
        if (Context.logic?.IsBulletInView(place, caster, m_casterActorId) == true)
            return true;

        if (m_bulletData.m_bulletScopeType == BulletScopeType.TouchDestroy || ++m_viewCount > m_bulletData.m_reboundCount)
            return false;

        dir = ReflectAtEdge(dir, place, caster);
        m_currFlyVel = dir * speed;
        pos += m_currFlyVel * deltaTime;
        m_isFlyDirChanged = true;
        ApplyStep(pos, dir);
        return true;
    }

    /// <summary>Returns the direction after a reflection at the edge. If the caster looks diagonally, the bullet flies straight back.</summary>
    private TSVector ReflectAtEdge(in TSVector dir, in TSVector2 place, in TSVector2 caster)
    {
        var casterForward = m_caster!.Forward;
        var isDiagonal = casterForward.x != FP.Zero && FP.Abs(FP.Abs(casterForward.z) - FP.Abs(casterForward.x)) <= FP.EN4;
        var normal = TSVector.zero;
        if (!isDiagonal)
            Context.logic?.GetIntersectionPoint(m_viewLastPos2D, place, caster, m_casterActorId, out normal);

        if (normal == TSVector.zero)
            return TSVector.zero - dir;

        var reflected = TSVector.Reflect(dir, TSVecterNormalizeUtil.TSVectorNormalized(normal));
        if (reflected == TSVector.zero)
            BLogger.Warning("reflect is zero. skillId:{0}", m_skillId);

        return TSVecterNormalizeUtil.TSVectorNormalized(reflected);
    }
}
