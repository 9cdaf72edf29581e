/*
 * Turns skill events into new bullets. The event methods choose a start position and a direction
 * from the configured position type and fire direction, put them into a CreatFlyBulletParam, and
 * pass it to CreateBulletInst. That method either fires at once or starts a sequence, in which a
 * loop timer fires one direction per tick. The sequence keeps its parameters in fields, so a
 * handle can run only one at a time, and OnDestroy has to stop its timer.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Fires bullets when an event occurs: from the caster, from a hit actor, or from the position where a bullet ended.</summary>
public sealed class SkillRepeatBulletHandle(SkillElemBullet elemData) : SkillTemplateRepeatHandle<SkillElemBullet>(elemData)
{
    private readonly SkillBulletData m_bulletData = elemData.m_bulletData;
    private readonly SkillBulletPosition m_position = elemData.m_bulletData.m_position;
    /// <summary>
    /// Reused result list for the search in AimAtNearEnemy; its content has no meaning outside that
    /// method.
    /// </summary>
    private readonly List<ActorEntity> m_nearList = [];
    /// <summary>
    /// Index of the next direction to fire. It is used, like m_baseParam and m_flyParam, only while
    /// m_fireSeqTimer runs.
    /// </summary>
    private int m_seqFireIndex;
    private FTimer? m_fireSeqTimer;
    private CreateBulletBaseParam m_baseParam;
    private CreatFlyBulletParam m_flyParam;

    /// <summary>
    /// Gives the shoot ID of the new bullets and the listed events to the inherited check and
    /// returns its message. errField stays null.
    /// </summary>
    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        return CheckOwnShootId(
            ElemData.m_impactData.m_shootId, SkillRepeatTriggleEvent.ShootEvent, SkillRepeatTriggleEvent.HitSceneEvent, SkillRepeatTriggleEvent.KillTarget);
    }

    /// <summary>
    /// Without this, the timer would go on calling FireForDirSeq on a destroyed handle.
    /// </summary>
    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        // The targets don't matter for this direction, so one event fires once even if it hit
        // several actors, and CanTriggerTarget isn't asked.
        if (m_position.m_type == SkillElemPositionType.FromCaster && m_position.m_fireDir != SkillBulletFireDir.FireToTarget)
        {
            FireFromCaster(caster);
            return;
        }

        foreach (var target in shootData.m_listTarget)
        {
            if (!Context.shootUtil.CanTriggerTarget(GetRepeatTriggleParam(), target))
                continue;

            // Other position types fire nothing here.
            if (m_position.m_type == SkillElemPositionType.FromCaster)
                FireAtTarget(caster, target.m_target);
            else if (m_position.m_type == SkillElemPositionType.FromTarget)
                FireFromTarget(caster, target);
        }
    }

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData)
    {
        // Only the caster and the hit point make sense as a start when scenery was hit; another
        // type is reported as a config error.
        var fromCaster = m_position.m_type == SkillElemPositionType.FromCaster;
        if (!fromCaster && m_position.m_type != SkillElemPositionType.FromHitPoint)
        {
            BLogger.EditorFatal("Invalid skill fire type: {0}, SkillId[{1}]", m_position.m_type, m_skillId);
            return;
        }

        var fly = CreateFlyParam();
        // The offset along the normal moves the start away from the surface. The position must be
        // set before AimFromScene, which computes some directions from it.
        fly.initPos = fromCaster ? FirePosition(caster) : hitData.hitPos + hitData.hitNormal * m_position.m_posOffsetNormal;
        if (!AimFromScene(caster, hitData, ref fly))
            return;

        // Keep a thick bullet from starting inside the wall.
        var test = ElemData.m_bulletTestParam;
        // Moves the start forward by the bullet's diameter: with a radius of 0.5 it starts 1 unit
        // further along its direction. This needs the final direction, so it comes after aiming.
        if (!fromCaster && test.m_type == SkillBulletTestType.SphereRay)
            fly.initPos += TSVecterNormalizeUtil.TSVectorNormalized(fly.initForward) * (test.m_radius * 2);

        CreateBulletInst(caster, fly);
    }

    public override void OnSelfTrigger(ActorEntity caster) => FireFromCaster(caster);

    public override void OnTranslateFinish(ActorEntity caster, int transId) => FireFromCaster(caster);

    private void FireFromCaster(ActorEntity caster)
    {
        var fly = CreateFlyParam();
        fly.initPos = FirePosition(caster);
        fly.initForward = caster.Forward;
        CreateBulletInst(caster, fly);
    }

    private void FireAtTarget(ActorEntity caster, ActorEntity target)
    {
        var fly = CreateFlyParam();
        fly.initPos = FirePosition(caster);
        // The height difference is dropped, so the bullet flies level even if the target's
        // position is lower than the shoot point.
        fly.initForward = MoveUtil.Flat(target.Position - fly.initPos);

        // An actor at exactly this position gives no direction.
        if (fly.initForward.IsNearlyZero())
            fly.initForward = caster.Forward;

        fly.hasDestPos = true;
        fly.destPos = target.Position;
        fly.target = target;
        CreateBulletInst(caster, fly);
    }

    private void FireFromTarget(ActorEntity caster, SkillShootTargetData struck)
    {
        var fly = CreateFlyParam();
        fly.initPos = FirePosition(struck.m_target);
        fly.initForward = struck.m_inDir;
        // Without an enemy in range no bullet is fired; for other directions it goes on in the
        // direction of the hit.
        if (m_position.m_fireDir == SkillBulletFireDir.FireAsNearEnemy && !AimAtNearEnemy(caster, struck.m_target, ref fly))
            return;

        // Bullets that start from a hit actor have their own damage ratio, used for both kinds of
        // damage.
        fly.damageRatio = m_bulletData.m_hitActorDamageRatio;
        fly.fiveEleDamageRatio = m_bulletData.m_hitActorDamageRatio;
        // The bullet starts at this actor and would otherwise meet it first.
        fly.firstIgnorActor = struck.m_target;
        CreateBulletInst(caster, fly);
    }

    /// <summary>Aims from a hit on the scenery. False when there is no target.</summary>
    private bool AimFromScene(ActorEntity caster, HitWallTriggerData hitData, ref CreatFlyBulletParam fly)
    {
        switch (m_position.m_fireDir)
        {
            case SkillBulletFireDir.FireAsReflect:
                fly.initForward = TSVector.Reflect(hitData.hitInDir, hitData.hitNormal);
                break;
            case SkillBulletFireDir.FireAsInDir:
                fly.initForward = hitData.hitInDir;
                break;
            case SkillBulletFireDir.FireFromCasterToPoint:
                // The direction leads to the hit point itself, but the destination is put on the
                // ground below or above it.
                fly.initForward = hitData.hitPos - fly.initPos;
                fly.hasDestPos = true;
                fly.destPos = new TSVector(hitData.hitPos.x, MoveUtil.GroundHeight, hitData.hitPos.z);
                break;
            case SkillBulletFireDir.FireAsNearEnemy:
                if (!AimAtNearEnemy(caster, null, ref fly))
                    return false;

                // The enemy was needed only for the direction. Without target lock the bullet
                // flies straight on and doesn't keep the actor as its target.
                if (!m_bulletData.m_lockTarget)
                    fly.target = null;

                break;
            default:
                fly.initForward = hitData.hitNormal;
                break;
        }

        return true;
    }

    /// <summary>Aims the bullet at the nearest enemy. False when none is near enough.</summary>
    private bool AimAtNearEnemy(ActorEntity caster, ActorEntity? ignoreActor, ref CreatFlyBulletParam fly)
    {
        // Searches around the start position, so initPos must be set before. ignoreActor keeps a
        // bullet that starts from a hit actor from choosing the same actor again.
        Context.actorMgr.FindNearActor(
            fly.initPos, ActorEntityHelper.GetEnemySide(caster), m_position.m_distanceEnemy, targetNum: 1, ignoreActor, forSkillTarget: true, m_nearList);
        if (m_nearList is not [ActorEntity nearest, ..])
            return false;

        fly.target = nearest;
        fly.initForward = MoveUtil.Flat(nearest.Position - fly.initPos);
        return true;
    }

    private TSVector FirePosition(ActorEntity actor) =>
        actor.DmPoint!.GetDummyPosition(m_position.m_shootPoint, m_position.m_posOffset, m_position.m_isGlobalPos);

    /// <summary>
    /// The share limit comes from the play data of the skill; without play data the bullet gets
    /// null.
    /// </summary>
    private CreatFlyBulletParam CreateFlyParam() =>
        CreatFlyBulletParam.CreateParam(ElemData, m_ownPlayData?.TryGetOrCreateShareLimit(ElemData.m_impactData.m_shareFireInterval));

    private void CreateBulletInst(ActorEntity caster, in CreatFlyBulletParam fly)
    {
        var baseParam = Context.bulletMgr.CreateBaseParam(caster, m_skillId, m_damageAttr);
        var group = m_bulletData.m_fireGroup;
        // A sequence needs at least two directions and the flag. Otherwise a single call with
        // index 0 creates the bullets.
        if (group.m_autoDegreeCount <= 1 || !group.m_needSeqFire)
        {
            SkillBulletHandle.CreateBullet(baseParam, fly, rays: null, currBulletIndex: 0);
            return;
        }

        // A second sequence would overwrite the fields of the running one, so this event fires
        // nothing.
        if (!FTimer.IsNull(m_fireSeqTimer))
        {
            BLogger.Warning("CreateBulletInst failed, now is firing  skill : {0}", m_skillId);
            return;
        }

        m_baseParam = baseParam;
        m_flyParam = fly;
        // Index 0 is fired right below, so the timer goes on with 1.
        m_seqFireIndex = 1;
        // The timer starts only if the first call created a bullet.
        if (SkillBulletHandle.CreateBullet(baseParam, fly, rays: null, currBulletIndex: 0) >= 1)
            Context.timerMgr.CreateLoopTimer(ref m_fireSeqTimer, "Bullet", m_bulletData.m_seqTimeBulletInterval, FireForDirSeq);
    }

    /// <summary>Fires one direction after the other, each from the caster's current position.</summary>
    private void FireForDirSeq()
    {
        var caster = OwnActor;
        if (ActorEntityHelper.Exists(caster))
        {
            // Only position and direction are renewed; target, damage ratios and ignored actor
            // stay those of the event that started the sequence.
            m_flyParam.initPos = FirePosition(caster);
            m_flyParam.initForward = caster.Forward;
            // The indexes go 1, 2, 3 and so on until CreateBullet returns less than 1, which ends
            // the sequence.
            if (SkillBulletHandle.CreateBullet(m_baseParam, m_flyParam, rays: null, m_seqFireIndex++) >= 1)
                return;
        }

        // Reached when the caster is gone or nothing was created. The timer reference has to be
        // cleared, or CreateBulletInst would refuse the next sequence.
        Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);
    }
}
