/*
 * Runs the chain as a state machine over battle time. Create fixes the start position and waits in
 * WaitFly; Update then starts the first link, and UpdateFlying moves its tip to the target,
 * handles the hit and starts the next link from there. Without a next target, the finished chain
 * stays in FlyReached for its life time, then goes to FlyDestroy, where Update returns false. A
 * missing target leads straight to FlyDestroy, and a missing caster ends the chain in any status.
 * StartNewNode replaces the m_node fields together, since they describe one link.
 */
namespace BattleCore;

/// <summary>A lightning chain that hits one enemy after the other. Each link grows until it reaches the next enemy.</summary>
public sealed class LightChainBullet : Bullet
{
    /// <summary>
    /// Actors that already belong to the chain. NextTargetSearch receives the list to choose the
    /// next target.
    /// </summary>
    private readonly List<ActorEntity> m_reflectedList = [];
    /// <summary>
    /// Refilled by each search, so its content has a meaning only inside FindNextNearEnemyActor.
    /// </summary>
    private readonly FMultiList<ActorEntity> m_listResult = new();
    /// <summary>
    /// This object and the next two are reused for all hits; their values last until the next call
    /// of ProcessHitActor.
    /// </summary>
    private readonly HitInfo m_hitInfo = new();
    private readonly DamageInfo m_damageInfo = new() { sourceType = DamageSourceType.SourceLightChain };
    private readonly SkillTriggleShootData m_shootData = new();
    private SkillLightChainData m_bulletData = null!;
    private ActorEntity? m_firstSelectActor;

    /// <summary>The actor to which the start of the chain is attached.</summary>
    private ActorEntity? m_bindActor;
    private TSVector m_startPos;
    private ActorEntity? m_lastHitActor;
    private FP m_lastHitActorTime;
    private FP m_damageRatio;
    private ChainBulletStatus m_status;

    /// <summary>Battle time at which the current status ends.</summary>
    private FP m_statusEndTime;

    // The current link; the earlier ones are complete.
    private uint m_nodeId;
    private FP m_nodeCreateTime;
    /// <summary>
    /// Fixed while the link grows, even if the actor at this end moves on.
    /// </summary>
    private TSVector m_nodeStartPos;
    private ActorEntity? m_nodeTarget;

    private enum ChainBulletStatus
    {
        WaitFly,
        Flying,
        FlyReached,
        FlyDestroy,
    }

    public override string name => "LightChainBullet";

    public LightChainVisualInterface VisualInter { get; } = new();

    public SkillElemLightChain m_elemData { get; private set; } = null!;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityLightChainBullet;

    public override void SelfDestroy() => Context.pools.Free(this);

    /// <summary>Starts the chain. False without a caster, or without the actor that it starts from.</summary>
    public bool Create(in CreateBulletBaseParam baseParam, in CreatLightChainBulletParam param)
    {
        m_elemData = param.elemData;
        m_bulletData = m_elemData.m_chainData;
        if (!BaseCreate(baseParam, m_elemData.m_impactData.m_shootId, scene: null))
            return false;

        // Must be set before BindPosition, which reads it when the chain starts from the target.
        m_lockTarget = param.target;
        m_firstSelectActor = param.firstSelectActor;
        m_lastHitActor = null;
        m_damageRatio = m_elemData.m_impactData.m_damageRatio;
        // StartNewNode increments before use, so the first link has the id 1 and the id is also
        // the number of links so far.
        m_nodeId = 0;
        if (!BindPosition(param.initPos))
            return false;

        m_status = ChainBulletStatus.WaitFly;
        // Update compares with >=, so a delay of zero starts the chain in the first update.
        m_statusEndTime = Context.time + m_bulletData.m_delayMove;
        CreateVisual();
        NotifyView("CreateStartEffect. skillId", static (bullet, _) => bullet.VisualInter.CreateStartEffect?.Invoke(), default);
        return true;
    }

    public override bool Update(FP nowTime, FP deltaTime)
    {
        if (!ActorEntityHelper.Exists(m_caster))
            return false;

        // A status whose time has not come matches no case, and the chain simply lives on. At most
        // one step is taken per update, so FlyDestroy takes effect in the update after the one
        // that set it.
        switch (m_status)
        {
            case ChainBulletStatus.WaitFly when nowTime >= m_statusEndTime:
                StartChain();
                break;
            case ChainBulletStatus.Flying:
                UpdateFlying(nowTime);
                break;
            case ChainBulletStatus.FlyReached when nowTime > m_statusEndTime:
                m_status = ChainBulletStatus.FlyDestroy;
                break;
            case ChainBulletStatus.FlyDestroy:
                return false;
        }

        return true;
    }

    protected override void OnDestroy()
    {
        // Create doesn't clear this list. Entries left here would count as part of the next chain
        // that uses this pooled instance.
        m_reflectedList.Clear();
        VisualInter.Clear();
        m_firstSelectActor = m_bindActor = m_lastHitActor = m_nodeTarget = null;
    }

    /// <summary>Sets the start position. False when the actor that the chain starts from is missing.</summary>
    private bool BindPosition(in TSVector initPos)
    {
        var position = m_bulletData.m_position;
        m_startPos = initPos;
        m_bindActor = null;
        // Other position types use initPos as it is and need no actor.
        if (position.m_type is not (SkillElemPositionType.FromCaster or SkillElemPositionType.FromTarget))
            return true;

        var actor = position.m_type == SkillElemPositionType.FromCaster ? m_caster : m_lockTarget;
        if (!ActorEntityHelper.Exists(actor))
            return false;

        // The chain starts in this actor's body, so he is entered as part of it before the first
        // search.
        if (position.m_type == SkillElemPositionType.FromTarget)
            m_reflectedList.Add(actor);

        if (position.m_moveType == SkillLightChainPosMoveType.FollowActor)
            m_bindActor = actor;

        SetStartPos(actor);
        return true;
    }

    private void SetStartPos(ActorEntity actor)
    {
        var position = m_bulletData.m_position;
        m_startPos = position.m_type == SkillElemPositionType.FromTarget
            ? GetBodyPosition(actor)
            : actor.DmPoint!.GetDummyPosition(position.m_shootPoint, position.m_posOffset, position.m_isWorldAxis);
    }

    private static TSVector GetBodyPosition(ActorEntity actor) => actor.DmPoint!.GetDummyPosition(DummyPoint.DM_ACTOR_S_ROOT);

    /// <summary>
    /// Picks the first target in this order: the actor given to Create, then, for a random or
    /// nearest target, a search around the start position, otherwise the target of the cast.
    /// Without a living target, the chain ends before any link is shown.
    /// </summary>
    private void StartChain()
    {
        var target = m_firstSelectActor;
        m_firstSelectActor = null;
        if (target is null)
        {
            var position = m_bulletData.m_position;
            target = position.m_targetType is SkillLightChainFireTarget.RandomTarget or SkillLightChainFireTarget.NearestTarget
                ? FindNextNearEnemyActor(m_startPos, null, position.m_chainFirstSelectDist, FP.Zero)
                : m_lockTarget;
        }

        if (ActorEntityHelper.IsDied(target))
            m_status = ChainBulletStatus.FlyDestroy;
        else
            StartNewNode(m_startPos, target);
    }

    private void StartNewNode(in TSVector startPos, ActorEntity target)
    {
        // The list may already hold the target, for example when the chain starts from the same
        // actor that it is to hit first.
        if (!m_reflectedList.Contains(target))
            m_reflectedList.Add(target);

        m_status = ChainBulletStatus.Flying;
        m_nodeId++;
        m_nodeCreateTime = Context.time;
        m_nodeStartPos = startPos;
        m_nodeTarget = target;
        NotifyView("CreateLightNode. buffId", static (bullet, pos) => bullet.VisualInter.CreateLightNode?.Invoke(bullet.m_nodeId, pos), startPos);
    }

    private void UpdateFlying(FP nowTime)
    {
        if (m_bindActor is not null)
            SetStartPos(m_bindActor);

        // Checks only that the target exists. One that died on the way is still reached:
        // ProcessHitActor deals no damage to him, but the chain can go on from his position.
        if (!ActorEntityHelper.Exists(m_nodeTarget))
        {
            m_status = ChainBulletStatus.FlyDestroy;
            return;
        }

        var growTime = m_bulletData.m_moveNodeTime;
        // With a grow time of 0.2, the link is at 0.25 after 0.05 seconds. A grow time near zero
        // would be a useless divisor, so such a link is complete in its first update.
        var percent = growTime > FP.EN4 ? TSMath.Min((nowTime - m_nodeCreateTime) / growTime, FP.One) : FP.One;
        // Read again in each update, so the tip follows a moving target and arrives at him when
        // percent is 1.
        var aim = GetBodyPosition(m_nodeTarget);
        var tip = TSVector.Lerp(m_nodeStartPos, aim, percent);
        NotifyView("UpdateNodePos. buffId", static (bullet, pos) => bullet.VisualInter.UpdateNodePos?.Invoke(bullet.m_nodeId, pos), tip);
        if (percent < FP.One)
            return;

        var hitActor = m_nodeTarget;
        // The direction is the whole vector of the link, not normalized.
        ProcessHitActor(nowTime, hitActor, aim - m_nodeStartPos);
        if (FindNextTarget(hitActor) is { } next)
        {
            StartNewNode(tip, next);
            return;
        }

        m_status = ChainBulletStatus.FlyReached;
        m_statusEndTime = nowTime + m_bulletData.m_lifeTime;
    }

    private ActorEntity? FindNextTarget(ActorEntity hitActor)
    {
        // The first link counts too: with a reflect count of 3, the chain stops after link 3. A
        // count of 0 or 1 gives a single link.
        if ((int)m_nodeId >= m_bulletData.m_reflectCount)
            return null;

        var position = m_bulletData.m_position;
        // The second search drops the minimum distance, so a close enemy is taken when the first
        // search finds nobody.
        return FindNextNearEnemyActor(hitActor.Position, hitActor, position.m_chainReflectDistance, position.m_chainReflectMinDistance)
            ?? FindNextNearEnemyActor(hitActor.Position, hitActor, position.m_chainReflectDistance, FP.Zero);
    }

    private ActorEntity? FindNextNearEnemyActor(in TSVector centerPos, ActorEntity? ignoreActor, FP maxDist, FP minDist)
    {
        var search = new NextTargetSearch(centerPos, m_reflectedList, maxDist, minDist);
        Context.actorMgr.GetAllActorsBySide(m_battleSide, m_listResult);
        while (m_listResult.MoveNext())
        {
            var actor = m_listResult.Current;
            // Leaving out the actor just hit keeps a link from leading back to its own start. The
            // first search passes null and leaves out nobody this way.
            if (actor != ignoreActor && ActorEntityHelper.CanBeSelectAsTarget(actor))
                search.AddCandidate(actor);
        }

        return search.Result;
    }

    private void ProcessHitActor(FP nowTime, ActorEntity actor, in TSVector dir)
    {
        var impact = m_elemData.m_impactData;
        if (actor == m_lastHitActor && m_lastHitActorTime + impact.m_impcatMinInteravl > nowTime)
            return;

        m_lastHitActor = actor;
        m_lastHitActorTime = nowTime;
        if (actor.IsDied)
            return;

        // Stays null for IMPACT_NONE: the shoot event is still triggered, but no damage is
        // calculated and no impact is sent.
        DamageInfo? info = null;
        if (impact.m_ImpactType != SkillImpactType.IMPACT_NONE)
        {
            info = m_damageInfo;
            m_hitInfo.Set(actor, m_caster, null, impact.m_damageType, m_skillId);
            Context.damageHelper.CalWeaponDamage(m_hitInfo, info, m_damageRatio, m_damageAttr[impact.m_damageIndex], FP.One);
        }

        m_shootData.Set(actor, m_shootId, dir, info);
        m_repeatMgr.TriggerShootEvent(m_skillId, m_shootData);
        if (info is null)
            return;

        info.impactDir = dir;
        ActorEntityEventHelper.SendSkillImpacted(actor, m_caster, info, impact, m_source);
    }

    /// <summary>Calls the view and reports any exception, so that the chain continues.</summary>
    private void NotifyView(string callbackName, Action<LightChainBullet, TSVector> callback, in TSVector position)
    {
        try
        {
            // The callbacks are static lambdas that get the bullet and position as arguments, so
            // calls in each update need no new closure.
            callback(this, position);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]LightChainVisualInterface.{callbackName}:{m_skillId}.", error);
        }
    }
}
