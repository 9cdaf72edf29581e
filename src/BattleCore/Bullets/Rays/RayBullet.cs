using BattleCore.Physics2D;
using ZorGame;

namespace BattleCore;

/// <summary>
/// A beam. Its tip moves until it reaches a wall; an area of the beam's length damages the actors in it. The view draws it from
/// SourcePosition to the position.
/// </summary>
public sealed class RayBullet : ShotBullet
{
    /// <summary>Distance at which a beam that rotates with its caster searches for a wall.</summary>
    private static readonly FP s_wallSearchDistance = 100;

    /// <summary>The element's shape with the beam's length.</summary>
    private readonly SkillShootTestParam m_shootTestParam = new();
    private SkillShootTestParam? m_shapeSource;

    /// <summary>The position from which the beam was fired; walls are searched from here.</summary>
    private TSVector m_firePos;

    /// <summary>Units per second.</summary>
    private TSVector m_currFlyVel;
    private bool m_reachDest;
    private bool m_isFlying;
    private FP m_startFlyTime;

    public override string name => "RayBullet";

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityRayBullet;

    public override void SelfDestroy() => Context.pools.Free(this);

    /// <summary>Starts the flight. False without a caster.</summary>
    public bool Create(in CreateBulletBaseParam baseParam, in CreatFlyBulletParam param)
    {
        if (!BaseCreate(baseParam, param.elemData))
            return false;

        m_reachDest = false;
        m_firePos = param.initPos;
        CopyShape(m_elemData.m_bulletTestParam.m_shootTestParam);
        StartArea(m_shootTestParam, FP.One, FP.One);
        SetBeam(m_firePos, m_firePos);

        m_currFlyVel = EnhanceVelocity(TSVecterNormalizeUtil.TSVectorNormalized(param.initForward) * m_bulletData.m_initMoveSpeed);
        m_isFlying = m_bulletData.m_delayMove <= FP.EN2;
        m_startFlyTime = Context.time + m_bulletData.m_delayMove;
        CreateVisual();
        return true;
    }

    public override bool Update(FP nowTime, FP deltaTime)
    {
        if (m_waitFree)
            return false;

        if (!m_isFlying)
        {
            if (nowTime < m_startFlyTime)
                return true;

            m_isFlying = true;
        }
        else if (m_startFlyTime + BattleCoreConfig.MaxBulletLife < nowTime)
        {
            BLogger.EditorWarning("bullet is fly too long, SKillID[{0}]", m_skillId);
            return false;
        }

        var tip = transform.position;
        var source = transform.SourcePosition;
        if (ActorEntityHelper.Exists(m_caster))
            FollowCaster(m_caster, ref source, ref tip);

        if (!m_reachDest)
            ExtendBeam(ref tip, deltaTime);

        SetBeam(source, tip);
        FireArea(nowTime);
        return true;
    }

    /// <summary>Copies the element's shape. A pooled beam that is reused for the same element keeps its copy.</summary>
    private void CopyShape(SkillShootTestParam source)
    {
        if (m_shapeSource == source)
            return;

        m_shapeSource = source;
        m_shootTestParam.Clone(source);
        if (source.m_type == SkillShootTestType.SHOOTTEST_DYNAMIC_RAY)
            m_shootTestParam.m_rect.m_width = source.m_dynamicRay.m_width;
    }

    private void FollowCaster(ActorEntity caster, ref TSVector source, ref TSVector tip)
    {
        switch (m_bulletData.m_rayBulletSourcePosMoveType)
        {
            case RayBulletSourcePosMoveType.MoveTypeFollowActor:
                source = caster.Position;
                break;
            case RayBulletSourcePosMoveType.MoveTypeFollowActorRotate
                when m_reachDest && Raycast(m_firePos, caster.Forward, s_wallSearchDistance, out var hit):
                tip = GetPosBeforeWall(caster.Forward, hit);
                break;
        }
    }

    private void ExtendBeam(ref TSVector tip, FP deltaTime)
    {
        tip += m_currFlyVel * deltaTime;
        var dir = TSVecterNormalizeUtil.TSVectorNormalized(m_currFlyVel);
        if (!Raycast(m_firePos, dir, (tip - m_firePos).magnitude, out var hit))
            return;

        tip = GetPosBeforeWall(dir, hit);
        m_reachDest = true;
        m_repeatMgr.TriggerHitSceneEvent(m_skillId, m_shootId, m_currFlyVel, hit);
    }

    private TSVector GetPosBeforeWall(in TSVector dir, in PhyHitInfo hit) => m_firePos + dir * TSMath.Max(hit.distance - FP.EN2, FP.Zero);

    private void SetBeam(in TSVector source, in TSVector tip)
    {
        transform.SourcePosition = source;
        transform.position = tip;
        if (m_carriedArea is null)
            return;

        var beam = tip - source;
        m_shootTestParam.m_rect.m_length = beam.magnitude;
        m_carriedArea.SetPosition((tip + source) / 2);
        m_carriedArea.SetForward(beam);
    }
}
