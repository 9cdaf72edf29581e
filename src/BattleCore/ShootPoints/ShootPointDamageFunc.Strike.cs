/*
 * Carries out a single strike in two phases. TriggerFire searches the area, filters the actors
 * found and lets AddHit calculate the damage of each target into m_listDamage and m_shootData.
 * ApplyHits then raises the skill event and only afterwards sends the damage, so that the effects
 * of one hit can't change the calculation of another. After the caster's death, the attributes
 * come from its snapshot if one was requested.
 */
namespace BattleCore;

/// <summary>One strike of an area: its targets and their damage.</summary>
public sealed partial class ShootPointDamageFunc
{
    private void TriggerFire(FP nowTime, int shootId, ActorEntitySideFilter side)
    {
        m_shootData.Reset(shootId);
        // FindSource stands first because it must fill the snapshot in every case. Without damage,
        // the strike still collects targets and raises the event.
        var hurts = FindSource(out var snapshot) && m_impactData.m_ImpactType != SkillImpactType.IMPACT_NONE;
        Context.shootUtil.CheckShootPointTarget(m_center, m_forward, m_testParam, side, m_listHit, GetRangeGain(snapshot));
        foreach (var found in m_listHit)
        {
            // The limits are checked for the actor that was found, not for the one SelectTarget
            // puts in its place. The shared limit is asked only about actors that the area's own
            // limit lets through.
            if (!found.IsDied && found.ColliderEnable && m_limit.CheckHitRecord(nowTime, found)
                && (m_shareLimit is null || m_shareLimit.CheckHitRecord(nowTime, found)) && SelectTarget(found) is { } target)
            {
                AddHit(target, snapshot, hurts);
            }
        }

        m_listHit.Clear();
        // A strike that reaches nobody raises no event.
        if (m_shootData.IsHaveTargetData)
            ApplyHits();
    }

    /// <summary>Finds the attributes for the strike: the caster's, or their snapshot after its death. False when there are none.</summary>
    private bool FindSource(out ActorSnapshot? snapshot)
    {
        snapshot = null;
        // While the caster lives, the snapshot stays null and the callers read the live
        // attributes.
        if (!ActorEntityHelper.IsDied(Caster))
            return true;

        // The id is zero unless the impact data lets the damage outlast the caster.
        if (m_casterSnapshotId == 0)
            return false;

        snapshot = Context.actorSnapshotMgr.GetActorSnapshot(m_casterSnapshotId);
        return true;
    }

    private FP GetRangeGain(ActorSnapshot? snapshot)
    {
        var attr = snapshot?.attrData ?? Caster.ActorData.AttrData;
        // A skill that ignores the caster's attributes loses only this part; the area's growth
        // below still counts. A gain of 0.2 and a growth of 0.5 that stays unmodified give 0.7.
        var gain = m_curSkillNotEffectByAttr ? FP.Zero : attr.SkillAttckRangeEnhance;
        return gain + Caster.ProcessSkillAttr(m_skillId, ActorAttrDataType.SkillAttckRangeEnhance, m_scaleNum);
    }

    /// <summary>Returns the actor that is affected when this one is found; null if it is of the wrong kind.</summary>
    private ActorEntity? SelectTarget(ActorEntity found) => m_targetType switch
    {
        SkillDispTargetType.SkillTargetMate => IsOtherPlayer(found) ? found : null,
        SkillDispTargetType.SkillTargetPetOwner => found.GetOwnerEntity() is { IsDestroyed: false } owner ? owner : null,
        SkillDispTargetType.SkillTargetSelf => ActorEntityHelper.Exists(Caster) ? Caster : null,
        SkillDispTargetType.SkillTargetMonsterMate => IsOtherMonster(found) ? found : null,
        _ => found,
    };

    /// <summary>
    /// The role ids are compared so that the caster doesn't count as its own mate.
    /// </summary>
    private bool IsOtherPlayer(ActorEntity found) =>
        found is PlayerEntity mate && Caster is PlayerEntity { IsDestroyed: false } player && mate.m_roleId != player.m_roleId;

    /// <summary>Excludes fences and destructible items.</summary>
    private bool IsOtherMonster(ActorEntity found) =>
        found is MonsterEntity mate
        && Caster is MonsterEntity { IsDestroyed: false } monster
        && mate.ActorID != monster.ActorID
        && (MonsterType)mate.Cfg.Type is not (MonsterType.MonsterFenceType or MonsterType.MonsterDestructibleType);

    /// <summary>Calculates the damage to one target and adds it to the list; <see cref="ApplyHits"/> applies it.</summary>
    private void AddHit(ActorEntity target, ActorSnapshot? snapshot, bool hurts)
    {
        // With HIT_BACK_IMPACT_POINT, or for friendly targets, the direction leads from the centre
        // to the target. Otherwise it leads from the caster to the centre and is the same for all
        // targets: a caster at x = 2 and a centre at x = 5 give 3 along x.
        var isEnemy = m_targetType == SkillDispTargetType.SkillTargetEnemy;
        var dir = !isEnemy || m_impactData.m_backDir == HitBackDir.HIT_BACK_IMPACT_POINT
            ? target.Position - m_center
            : m_center - (snapshot?.currPos ?? Caster.Position);
        dir.y = FP.Zero;
        // A target right at the centre gives no usable direction, so a fixed one takes its place.
        if (dir.sqrMagnitude <= FP.EN6)
            dir = TSVector.forward;

        // The snapshot is passed on only for enemies; the calculation for friendly targets gets
        // null.
        var damage = hurts ? CalDamage(target, isEnemy ? snapshot : null) : null;
        if (damage is not null)
        {
            damage.impactDir = dir;
            // Zero must be written too, because the object still holds the values of an earlier
            // strike.
            damage.damageToCenterDist = isEnemy && m_impactData.m_ImpactType == SkillImpactType.HIT_MOVE_NO_IMPACT
                ? TSVector.Distance(target.Position, m_center)
                : FP.Zero;
        }

        m_shootData.AddTarget(target, damage?.isMiss ?? false, damage?.isDead ?? false, dir, m_damageRatio, m_fiveDamageRatio);
    }

    private DamageInfo CalDamage(ActorEntity target, ActorSnapshot? snapshot)
    {
        // The list grows only when its objects are used up. After a strike with three hits, one
        // with two reuses the first two entries and leaves the third idle.
        if (m_damageCount == m_listDamage.Count)
            m_listDamage.Add(new ShootPointTargetData());

        var data = m_listDamage[m_damageCount++];
        data.m_target = target;
        m_hitInfo.Set(target, Caster, snapshot, m_impactData.m_damageType, m_skillId);
        Context.damageHelper.CalWeaponDamage(m_hitInfo, data.m_damageInfo, m_damageRatio, m_damageAttr[m_impactData.m_damageIndex], m_fiveDamageRatio);
        return data.m_damageInfo;
    }

    /// <summary>Raises the hit event of the triggered skills, then applies the calculated damage to the targets.</summary>
    private void ApplyHits()
    {
        m_shootData.m_isFromFlyObjHit = true;
        m_shootData.m_bulletHitPos = m_center;
        // The damage is already calculated but not yet applied, so the receivers see the targets
        // as they were before the hit.
        m_repeatMgr.TriggerShootEvent(m_skillId, m_shootData);
        for (var i = 0; i < m_damageCount; i++)
        {
            var data = m_listDamage[i];
            // Counts each damaged target, misses included; Fire compares the sum with m_HitNum.
            m_curHitCount++;
            ActorEntityEventHelper.SendSkillImpacted(data.m_target!, Caster, data.m_damageInfo, m_impactData, m_source);
            // The entry stays in the list for reuse, so the reference is dropped to avoid holding
            // on to the actor.
            data.m_target = null;
        }

        m_damageCount = 0;
    }

    private sealed class ShootPointTargetData
    {
        public readonly DamageInfo m_damageInfo = new() { sourceType = DamageSourceType.SourceShootPoint };
        public ActorEntity? m_target;
    }
}
