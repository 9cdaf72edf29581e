/*
 * Turns the launch parameters into the state that Update and Move work on. Create lets BaseCreate
 * check the caster, resets what the last flight of a pooled instance left behind, and sets limits,
 * position and a straight velocity. StartArc may then add a vertical speed, while the Bezier and
 * diagonal modes set up their own path, the diagonal one replacing position and velocity.
 * EnhanceVelocity and CreateVisual come last, when these values are settled.
 */
namespace BattleCore;

/// <summary>Start of the flight.</summary>
public sealed partial class FlyBullet
{
    /// <summary>Starts the flight. False without a caster.</summary>
    public bool Create(in CreateBulletBaseParam baseParam, CreatFlyBulletParam param)
    {
        if (!BaseCreate(baseParam, param.elemData))
            return false;

        m_casterQuaternion = m_caster!.transform.rotation;
        m_isFlyBacking = false;
        m_isFlyDirChanged = false;
        m_reachDest = false;
        m_flyDistance = FP.Zero;
        SetLimits(param.rangeRatio);
        StartHits(param);
        StartArea(m_elemData.m_bulletTestParam.m_shootTestParam, m_damageRatio, m_fiveEleDamageRatio);
        if (param.firstIgnorActor is { } ignored)
            m_carriedArea?.m_limit.CheckHitRecord(Context.time, ignored);

        var start = param.initPos;

        // A bullet that starts near the ground flies on it.
        m_lastCheckPos = start.y <= FP.EN1 ? MoveUtil.Flat(start) : start;
        if (start.y < FP.EN1)
            start.y = FP.Zero;

        SetPosition(start);
        var forward = TSVecterNormalizeUtil.TSVectorNormalized(param.initForward);
        SetForward(forward);
        // A Bezier flight doesn't move by this velocity but still needs it: Update ends a bullet
        // whose velocity is nearly zero before Move looks at the mode.
        m_currFlyVel = forward * m_bulletData.m_initMoveSpeed;
        m_isRotateToRandomTarget = false;
        m_randBaseVelDir = forward;
        StartArc(start, forward, param);
        m_isFlying = m_bulletData.m_delayMove <= FP.EN2;
        m_startFlyTime = Context.time + m_bulletData.m_delayMove;
        if (m_isFlying)
            OnStartFly();

        m_viewCount = 0;
        m_viewLastPos2D = MoveUtil.ToPlane(param.initPos);
        if (m_bulletData.m_flyBulletMoveMode.m_flyBulletMoveType == FlyBulletMoveType.MoveBezier)
            StartBezier();
        else if (m_bulletData.m_flyBulletMoveMode.m_flyBulletMoveType == FlyBulletMoveType.MoveDiagonal)
            StartDiagonal();

        // Has to follow StartArc and StartDiagonal, which assign m_currFlyVel anew and would
        // discard an earlier enhancement.
        m_currFlyVel = EnhanceVelocity(m_currFlyVel);
        CreateVisual();
        return true;
    }

    /// <summary>
    /// A zero range stays zero under these factors, and MoveAhead treats that as unlimited;
    /// likewise Update ignores a fly time of zero. A range of 10 with ratio 1 and an increase of
    /// 0.2 becomes 12.
    /// </summary>
    private void SetLimits(FP rangeRatio)
    {
        m_shootRange = m_bulletData.m_shootRange * rangeRatio * (FP.One + CasterAttr.SelectTargetRangeIncrease);
        m_shootFlyTime = ProcessSkillAttr(ActorAttrDataType.SkillKeepTime, m_bulletData.m_shootFlyTime);
        if (m_shootFlyTime != FP.Zero)
            m_shootFlyTime *= FP.One + GetAttrUpdateVal(CasterAttr.SkillKeepTime);
    }

    /// <summary>Sets the speed at which gravity makes the bullet land at its destination.</summary>
    private void StartArc(in TSVector start, in TSVector forward, in CreatFlyBulletParam param)
    {
        m_hasGravity = false;
        var hitDistance = m_bulletData.m_gravityHitDistance;
        if (!m_bulletData.m_hasGravity || m_bulletData.m_gravity <= FP.EN4 || (!param.hasDestPos && hitDistance <= FP.EN4))
            return;

        // A configured hit distance takes precedence over the destination, whose height is
        // ignored.
        var distance = hitDistance > FP.EN4 ? hitDistance : MoveUtil.Flat(start - param.destPos).magnitude;
        m_gravity = m_bulletData.m_gravity;
        if (distance <= FP.EN2 || m_gravity <= FP.EN2)
            return;

        var flyTime = GetFlyTime(distance);
        if (flyTime <= FP.EN1)
            return;

        m_hasGravity = true;
        m_currFlyVel = forward * m_bulletData.m_initMoveSpeed;
        // Bullets that can hit actors land at the height of their start, all others on the ground.
        if (m_elemData.m_layerMask.m_maskActor || start.y <= FP.EN3)
        {
            // Lowers gravity, not the flight time, so the landing point stays. With flyTime 2,
            // gravity 10 and a limit of 8, 20 is too much: gravity becomes 4 and the upward speed
            // 4.
            var maxHeight = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BulletMaxFlyHeight);
            if (m_gravity * flyTime * flyTime / 2 > maxHeight)
                m_gravity = maxHeight * 2 / (flyTime * flyTime);

            m_currFlyVel.y += flyTime * m_gravity * FP.Half;
        }
        else
        {
            // Solves start.y + v * t - g * t² / 2 = 0 for v. From height 5 with t = 2 and g = 10,
            // v is (20 - 5) / 2 = 7.5.
            m_currFlyVel.y += (m_gravity * FP.Half * flyTime * flyTime - start.y) / flyTime;
        }
    }

    /// <summary>
    /// Solves distance = speed * t + acceleration * t² / 2. Distance 12, speed 4 and acceleration 2
    /// give 24 / (4 + 8) = 2 seconds.
    /// </summary>
    private FP GetFlyTime(FP distance)
    {
        var speed = m_bulletData.m_initMoveSpeed;
        var acceleration = m_bulletData.m_acceSpeed;
        return acceleration > FP.EN2
            ? 2 * distance / (speed + FP.Sqrt(2 * acceleration * distance + speed * speed))
            : distance / speed;
    }

    /// <summary>Starts the bullet below its caster, in the middle or at one side, as far away as the level says.</summary>
    private void StartDiagonal()
    {
        var mode = m_bulletData.m_flyBulletMoveMode;
        var pos = m_caster!.Position;
        var dir = m_caster.Forward;
        var range = Context.logic?.GetRangeConfig() ?? TSVector2.zero;
        if (range != TSVector2.zero)
        {
            pos.z -= range.y;
            if (mode.m_initPosType == InitPosType.InitBottomRight)
                pos.x += range.x;
            else if (mode.m_initPosType == InitPosType.InitBottomLeft)
                pos.x -= range.x;

            // Measured from the world's z axis, not from the caster's view. 90 means straight
            // along that axis, without a rotation.
            dir = mode.m_Angle == 90 ? TSVector.forward : TSQuaternionUtil.RotateYAxis(TSVector.forward, mode.m_Angle);
        }

        SetForward(dir);
        m_currFlyVel = TSVecterNormalizeUtil.TSVectorNormalized(dir) * m_bulletData.m_initMoveSpeed;
        SetPosition(pos);
    }
}
