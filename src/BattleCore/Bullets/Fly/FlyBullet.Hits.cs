using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>Hit tests of a flying bullet and the effects of hits.</summary>
public sealed partial class FlyBullet
{
    /// <summary>Distance from the wall at which a reflected bullet continues.</summary>
    private static readonly FP s_wallOffset = FP.EN2;

    private readonly HitInfo m_hitInfo = new();
    private readonly DamageInfo m_damageInfo = new();
    private readonly SkillTriggleShootData m_shootData = new();

    /// <summary>The actors that the bullet has jumped away from.</summary>
    private readonly List<ActorEntity> m_reflectedList = [];
    private int m_hitSceneCount;
    private int m_hitActorCount;
    private int m_reflectActorCount;

    /// <summary>The actor that the bullet ignores at the first contact.</summary>
    private ActorEntity? m_firstIgnorActor;
    private ActorEntity? m_lastHitActor;
    private FP m_lastHitActorTime;

    /// <summary>The next target when the bullet touches it already: the next hit test takes it without a ray cast.</summary>
    private ActorEntity? m_nextReflectHitActor;

    /// <summary>True until the first hit test, which also checks for a wall between the start and the target.</summary>
    private bool m_needCheckSceneBeforeActor;
    private SkillShootPointNumLimit? m_shareLimit;
    private FP m_damageRatio;
    private FP m_fiveEleDamageRatio;

    private void StartHits(in CreatFlyBulletParam param)
    {
        var impact = m_elemData.m_impactData;
        m_damageRatio = impact.m_damageRatio * param.damageRatio;
        m_fiveEleDamageRatio = impact.m_fiveEleDamageRatio * param.fiveEleDamageRatio;
        m_hitSceneCount = 0;
        m_hitActorCount = 0;
        m_reflectActorCount = 0;
        m_firstIgnorActor = m_lastHitActor = param.firstIgnorActor;
        m_lastHitActorTime = Context.time;
        m_nextReflectHitActor = null;
        m_needCheckSceneBeforeActor = true;
        m_shareLimit = param.m_shardLimit;
        m_lockTarget = m_bulletData.m_lockTarget ? param.target : null;
        if (param.firstIgnorActor is not { } ignored)
            return;

        m_reflectedList.Add(ignored);
        m_reflectActorCount = 1;
    }

    /// <summary>Tests for hits along the last step. False ends the flight.</summary>
    private bool CheckBulletHit(FP nowTime, in TSVector prevPos, out bool hasReflect, ref TSVector currPos, ref TSVector currFlyDir)
    {
        hasReflect = false;
        var displacement = currPos - prevPos;

        // A bullet that no longer moves ends.
        if (displacement.sqrMagnitude < FP.EN8)
            return false;

        var dist = displacement.magnitude;
        var dir = displacement / dist;

        if (m_elemData.m_bulletTestParam.m_type != SkillBulletTestType.None && m_elemData.m_layerMask.m_maskActor)
        {
            if (!CheckActors(nowTime, prevPos, dir, dist, ref currPos, ref currFlyDir, out var changed))
                return false;

            if (changed)
            {
                displacement = currPos - prevPos;
                dist = displacement.magnitude;
                if (dist <= FP.Zero)
                    return true;

                dir = displacement / dist;
                hasReflect = true;
            }
        }

        if (m_isFlyBacking || !Raycast(prevPos, dir, dist, out var sceneHit))
            return true;

        hasReflect = ProcessHitScene(prevPos, dir, sceneHit, ref currFlyDir, ref currPos);
        return hasReflect;
    }

    /// <summary>Tests for a hit on an actor and handles it. False ends the flight.</summary>
    /// <inheritdoc cref="ProcessHitActor"/>
    private bool CheckActors(FP nowTime, in TSVector prevPos, in TSVector dir, FP dist, ref TSVector currPos, ref TSVector currFlyDir, out bool changed)
    {
        changed = false;
        if (m_nextReflectHitActor is { } next)
        {
            m_nextReflectHitActor = null;
            return ProcessHitActor(nowTime, next, ref currFlyDir, ref currPos, out changed);
        }

        var test = m_elemData.m_bulletTestParam;
        var actor = test.m_type == SkillBulletTestType.SphereRay
            ? SphereCastActor(prevPos, test.m_radius, dir, dist)
            : RaycastActor(prevPos, dir, dist);
        var isFirstTest = m_needCheckSceneBeforeActor;
        m_needCheckSceneBeforeActor = false;
        if (ActorEntityHelper.IsDied(actor) || (isFirstTest && IsBehindWall(actor, prevPos, dir, dist)))
            return true;

        return ProcessHitActor(nowTime, actor, ref currFlyDir, ref currPos, out changed);
    }

    private bool IsBehindWall(ActorEntity actor, in TSVector prevPos, in TSVector dir, FP dist) =>
        Raycast(prevPos, dir, dist, out var wall) && wall.distance * wall.distance < MoveUtil.Flat(actor.Position - prevPos).sqrMagnitude;

    /// <summary>Handles a hit on an actor. False when it ends the flight.</summary>
    /// <param name="changed">Whether the flight direction has changed.</param>
    private bool ProcessHitActor(FP nowTime, ActorEntity actor, ref TSVector flyDir, ref TSVector currPos, out bool changed)
    {
        changed = false;
        if (actor == m_firstIgnorActor)
        {
            m_firstIgnorActor = null;
            return true;
        }

        if (actor == m_lastHitActor && m_lastHitActorTime + m_elemData.m_impactData.m_impcatMinInteravl > nowTime)
            return true;

        m_lastHitActor = actor;
        m_lastHitActorTime = nowTime;
        // Records the hit, so that the carried area doesn't hit the actor at the same time.
        m_carriedArea?.m_limit.CheckHitRecord(nowTime, actor);
        OnHitTarget(flyDir, actor);
        m_hitActorCount++;
        if (m_isFlyBacking)
            return true;

        var survives = m_bulletData.m_hitActorType switch
        {
            SkillBulletHitActorType.HitThrough => CanFlyThrough(),
            SkillBulletHitActorType.HitReflect => JumpToNext(actor, ref flyDir, ref currPos),
            SkillBulletHitActorType.HitRebound => Rebound(actor, ref flyDir),
            _ => false,
        };
        if (!survives)
            return false;

        changed = m_bulletData.m_hitActorType != SkillBulletHitActorType.HitThrough;
        m_damageRatio *= m_bulletData.m_hitActorDamageRatio;
        m_fiveEleDamageRatio *= m_bulletData.m_hitActorDamageRatio;
        return true;
    }

    private bool CanFlyThrough()
    {
        if (m_bulletData.m_hitThroughCount == -1)
            return true;

        var count = ProcessSkillAttr(ActorAttrDataType.BulletThrough, m_bulletData.m_hitThroughCount) + CasterAttr.BulletThrough;
        return count.AsInt() >= m_hitActorCount;
    }

    /// <summary>Turns the flight towards the next target. False when there is none, or no jumps are left.</summary>
    private bool JumpToNext(ActorEntity actor, ref TSVector flyDir, ref TSVector currPos)
    {
        if (m_reflectActorCount >= m_bulletData.m_reflectEnemyCount)
            return false;

        m_reflectActorCount++;
        if (FindNextNearEnemyActor(actor) is not { } next)
            return false;

        currPos = new TSVector(actor.Position.x, currPos.y, actor.Position.z);
        var toNext = MoveUtil.Flat(next.Position - currPos);
        var test = m_elemData.m_bulletTestParam;
        var reach = next.ConfigData.RuntimeCapusRadius + (test.m_type == SkillBulletTestType.SphereRay ? test.m_radius : FP.Zero);
        if (toNext.sqrMagnitude > reach * reach)
            flyDir = TSVecterNormalizeUtil.TSVectorNormalized(toNext);
        else
            m_nextReflectHitActor = next;

        if (m_bulletData.m_lockTarget)
            m_lockTarget = next;

        if (!m_reflectedList.Contains(actor))
            m_reflectedList.Add(actor);

        return true;
    }

    private ActorEntity? FindNextNearEnemyActor(ActorEntity centerActor)
    {
        var search = new NextTargetSearch(centerActor.Position, m_reflectedList, m_bulletData.m_reflectEnemyDistance, FP.Zero);
        foreach (var actor in Context.actorMgr.GetAllActorsBySide(centerActor.ActorEntitySide))
        {
            if (actor != centerActor && !actor.IsDied)
                search.AddCandidate(actor);
        }

        return search.Result;
    }

    /// <summary>Reflects the flight direction off the actor's round collider. False when no rebounds are left.</summary>
    private bool Rebound(ActorEntity actor, ref TSVector flyDir)
    {
        if (m_hitActorCount > m_bulletData.m_randomReboundCount)
            return false;

        var center = actor.Position;
        var radius = actor.ConfigData.RuntimeCapusRadius;
        // The arctangent gives the contact or the point opposite to it. Both reflect the bullet alike. The detour through degrees rounds the angle:
        // without it, bullets would fly on slightly differently.
        var degree = TSMath.Atan((m_lastCheckPos.z - center.z) / (m_lastCheckPos.x - center.x)) * TSMath.Rad2Deg;
        var angle = degree * TSMath.Pi / 180;
        var contact = new TSVector(center.x + radius * TSMath.Cos(angle), FP.Zero, center.z + radius * TSMath.Sin(angle));
        var normal = TSVecterNormalizeUtil.TSVectorNormalized(center - contact);
        flyDir = TSVecterNormalizeUtil.TSVectorNormalized(TSVector.Reflect(flyDir, normal));
        m_isFlyDirChanged = true;
        return true;
    }

    /// <summary>Handles a hit on the scenery. False when no reflections are left: the triggered skills are then notified of the hit.</summary>
    private bool ProcessHitScene(in TSVector startPos, in TSVector checkDir, in PhyHitInfo sceneHit, ref TSVector currFlyDir, ref TSVector currPos)
    {
        if (++m_hitSceneCount > m_bulletData.m_sceneReflectCount)
        {
            m_repeatMgr.TriggerHitSceneEvent(m_skillId, m_shootId, currFlyDir, sceneHit);
            return false;
        }

        currFlyDir = TSVecterNormalizeUtil.TSVectorNormalized(TSVector.Reflect(checkDir, sceneHit.normal));
        if (!m_hasGravity)
            currFlyDir.y = FP.Zero;

        currPos = startPos + checkDir * TSMath.Max(sceneHit.distance - s_wallOffset, FP.Zero);
        m_damageRatio *= m_bulletData.m_hitSceneDamageRatio;
        m_fiveEleDamageRatio *= m_bulletData.m_hitSceneDamageRatio;
        return true;
    }

    /// <summary>Calculates the damage, raises the hit event of the triggered skills, then applies the damage.</summary>
    private void OnHitTarget(in TSVector flyDir, ActorEntity actor)
    {
        if (actor.IsDied || m_shareLimit?.CheckHitRecord(Context.time, actor) == false)
            return;

        var impact = m_elemData.m_impactData;
        var info = m_damageInfo;
        if (impact.m_ImpactType == SkillImpactType.IMPACT_NONE)
        {
            info.Reset();
            info.sourceType = DamageSourceType.SourceNone;
        }
        else
        {
            info.sourceType = DamageSourceType.SourceBullet;
            m_hitInfo.Set(actor, m_caster, null, impact.m_damageType, m_skillId);
            Context.damageHelper.CalWeaponDamage(m_hitInfo, info, m_damageRatio, m_damageAttr[impact.m_damageIndex], m_fiveEleDamageRatio);
        }

        info.m_damageRatio = m_damageRatio;
        m_shootData.Set(actor, m_shootId, flyDir, info);
        m_shootData.m_isFromFlyObjHit = true;
        m_shootData.m_bulletHitPos = transform.position;
        m_repeatMgr.TriggerShootEvent(m_skillId, m_shootData);
        info.impactDir = impact.m_backDir == HitBackDir.HIT_BACK_IMPACT_POINT ? flyDir : actor.Position - m_caster!.Position;
        ActorEntityEventHelper.SendSkillImpacted(actor, m_caster, info, impact, m_source);
    }
}
