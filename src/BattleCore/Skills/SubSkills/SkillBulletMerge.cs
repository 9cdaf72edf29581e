/*
 * Edits the bullets of display data in place, by a list of changes and the counts and ratios of
 * the sub-skill's config. Merge makes two passes: ChangeBullet first alters the master bullets,
 * then each reflect change appends a bullet that is triggered by the hits of an existing one. In
 * this order the appended bullet inherits the altered values and isn't altered a second time.
 * Elements added here are marked as not master, which keeps the later steps from treating them as
 * the skill's own.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Applies a sub-skill's changes to the bullets in a copy of the main skill's display data.</summary>
public static class SkillBulletMerge
{
    /// <summary>First shot id of added bullets, higher than the ids that the skills themselves use.</summary>
    private const int c_firstAddedShootId = 101;

    public static void Merge(SkillDispData dest, SubSkillAttrConfig subSkillAttr, SkillSubElemBullet[]? listSubBullet)
    {
        // AddBulletForReflectActor relies on this check: its search for the highest shot id would
        // throw on an empty array.
        if (listSubBullet is not { Length: > 0 } || dest.m_allElemBullet is not { Length: > 0 } bullets)
            return;

        foreach (var bullet in bullets)
        {
            if (!bullet.m_isMasterElement)
                continue;

            foreach (var change in listSubBullet)
                ChangeBullet(bullet, subSkillAttr, change);
        }

        // Runs once per change and not per bullet, so a skill with several master bullets still
        // gets only one added bullet for each reflect change.
        foreach (var change in listSubBullet)
        {
            if (change.m_changeType == SkillBulletModifyType.AddReflectTargetCount)
                AddBulletForReflectActor(dest, subSkillAttr.AddCount, change.m_addBulletReflectTarget.m_reflectDistance);
        }
    }

    private static void ChangeBullet(SkillElemBullet bullet, SubSkillAttrConfig subAttr, SkillSubElemBullet change)
    {
        var data = bullet.m_bulletData;
        // The ratios below the switch scale the whole bullet, so only cases that break reach them.
        // A direction has ratios of its own, an effect changes no damage, and a reflect change
        // ends in default because Merge handles it.
        switch (change.m_changeType)
        {
            case SkillBulletModifyType.AddBulletDir:
                AddBulletDir(data.m_fireGroup, change.m_addBulletDir.m_bulletDir, subAttr);
                return;
            case SkillBulletModifyType.AddBulletEffect:
                AddBulletEffect(data, change.m_addBulletEffect, subAttr.SkillID);
                return;
            case SkillBulletModifyType.AddBulletHitScene:
                data.m_sceneReflectCount += subAttr.AddCount;
                break;
            case SkillBulletModifyType.HitThrough:
                data.m_hitActorType = SkillBulletHitActorType.HitThrough;
                break;
            case SkillBulletModifyType.AddSeqBulletCount:
                AddSeqBulletCount(bullet, subAttr.AddCount);
                break;
            default:
                return;
        }

        bullet.m_impactData.m_damageRatio *= subAttr.DamageRatio;
        bullet.m_impactData.m_fiveEleDamageRatio *= subAttr.FiveEleDamageRatio;
    }

    /// <summary>Adds bullets to a direction of the volley, or adds the direction if it is missing.</summary>
    private static void AddBulletDir(SkillBulletGroup group, SkillFixedBulletDir fixedDir, SubSkillAttrConfig subAttr)
    {
        // An automatic volley is first written out as one forward bullet, so that there is a list
        // to extend. With an AddCount of 2, adding another direction gives counts of 1 and 2,
        // while adding the forward one gives 3.
        if (group.m_groupType == SkillBulletFireGroupType.DirAuto)
        {
            group.m_groupType = SkillBulletFireGroupType.DirFixed;
            group.m_fixedDir = [SkillFixedBulletDir.DirForward];
            group.m_fixDirDamageRatio = group.m_fixDirFiveEleDamageRatio = null;
            group.m_fixDirParallelBulletNum = [1];
        }

        var dirs = group.m_fixedDir ?? [];
        var index = Array.IndexOf(dirs, fixedDir);
        if (index < 0)
        {
            index = dirs.Length;
            dirs = [.. dirs, fixedDir];
        }

        group.m_fixedDir = dirs;
        // The three arrays run parallel to the directions and must cover the new index before it
        // is used. A new direction starts with ratio 1 and no bullets, so the steps below leave it
        // with exactly the sub-skill's values.
        group.m_fixDirDamageRatio = SkillBulletGroup.Fill(group.m_fixDirDamageRatio, dirs.Length, FP.One);
        group.m_fixDirFiveEleDamageRatio = SkillBulletGroup.Fill(group.m_fixDirFiveEleDamageRatio, dirs.Length, FP.One);
        group.m_fixDirParallelBulletNum = SkillBulletGroup.Fill(group.m_fixDirParallelBulletNum, dirs.Length, missing: 0);
        // Scales the direction as a whole, including bullets that it had before.
        group.m_fixDirDamageRatio[index] *= subAttr.DamageRatio;
        group.m_fixDirFiveEleDamageRatio[index] *= subAttr.FiveEleDamageRatio;
        group.m_fixDirParallelBulletNum[index] += subAttr.AddCount;
    }

    private static void AddBulletEffect(SkillBulletData data, SkillModifyAddBulletEffect added, uint skillId)
    {
        SkillBulletEffect[] slots = [data.m_bulletEffect, data.m_bulletEffect2, data.m_bulletEffect3, data.m_bulletEffect4];
        // An empty path marks a free slot. When all four are taken, the effect is dropped with a
        // warning and the bullet stays as it was.
        if (Array.Find(slots, slot => slot.m_prefabPath.Length == 0) is not { } free)
        {
            BLogger.Warning("skillId[{0}] bullet effect is all used, cant add new effect", skillId);
            return;
        }

        free.m_prefabPath = added.m_prefabPath;
        free.m_scale = added.m_scale;
    }

    /// <summary>The element is extended until the last volley has been fired.</summary>
    private static void AddSeqBulletCount(SkillElemBullet bullet, int addCount)
    {
        var data = bullet.m_bulletData;
        data.m_seqTimeBulletNum += addCount;
        if (bullet.m_triggerType != SkillElemTriggerType.TriggerTypeRange)
            return;

        // A start that isn't set by time counts as 0.
        var start = bullet.m_triggleStart;
        var startTime = start.m_eventType == SkillTriggleEvent.TimeEvent ? start.m_eventTime : FP.Zero;
        // The stop is computed anew, whatever it was before. With a start at 0.2, 3 + 2 bullets
        // and an interval of 0.1 it is 0.2 + 0.5 + 0.05 = 0.75.
        bullet.m_triggleStop.m_eventType = SkillTriggleEvent.TimeEvent;
        // The additional 0.05 seconds let the last volley come before the end.
        bullet.m_triggleStop.m_eventTime = startTime + data.m_seqTimeBulletNum * data.m_seqTimeBulletInterval + 5 * FP.EN2;
    }

    /// <summary>Adds a bullet that starts from each actor hit by the skill's own bullet and flies to the nearest other enemy.</summary>
    private static void AddBulletForReflectActor(SkillDispData dest, int addReflectCount, FP reflectDistance)
    {
        var bullets = dest.m_allElemBullet!;
        // Bullets with a repeat trigger are passed over, since they may themselves depend on
        // another element's hits.
        if (Array.Find(bullets, elem => elem.m_isMasterElement && elem.m_triggerType != SkillElemTriggerType.TriggerTypeRepeat) is not { } source)
            return;

        var shootId = source.m_impactData.m_shootId;
        // Ids 1 and 2 give max(3, 101) = 101; a second reflect change then finds 101 and takes
        // 102.
        var newShootId = Math.Max(bullets.Max(elem => elem.m_impactData.m_shootId) + 1, c_firstAddedShootId);

        // The lines below write into nested objects, so the clone must have its own; otherwise the
        // source bullet would change too.
        var added = SkillDispMerge.CloneElement(source);
        added.m_isMasterElement = false;
        added.m_triggerType = SkillElemTriggerType.TriggerTypeRepeat;
        added.m_triggleRepeat.m_eventType = SkillRepeatTriggleEvent.ShootEvent;
        added.m_triggleRepeat.m_shootId = shootId;
        added.m_impactData.m_shootId = newShootId;
        var data = added.m_bulletData;
        data.m_flyBack = false;
        data.m_hitActorType = SkillBulletHitActorType.HitReflect;
        data.m_reflectEnemyCount = addReflectCount;
        data.m_reflectEnemyDistance = reflectDistance;
        data.m_position.m_type = SkillElemPositionType.FromTarget;
        data.m_position.m_shootPoint = DummyPoint.DM_ACTOR_S_ROOT;
        data.m_position.m_fireDir = SkillBulletFireDir.FireAsNearEnemy;
        data.m_position.m_distanceEnemy = reflectDistance;
        // The added bullet waits for hits with the old shot id, so it would match the copying step
        // that follows. Only its cleared master flag keeps it from being copied.
        dest.m_allElemBullet = [.. bullets, added];
        CloneHitReleateElement(dest, shootId, newShootId);
    }

    /// <summary>Copies the elements that are triggered by hits of the skill's own bullet, for hits of the added one.</summary>
    private static void CloneHitReleateElement(SkillDispData dest, int shootId, int newShootId)
    {
        CloneArrayElemnet(ref dest.m_allRuleEvent, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemEffect, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemShootPoint, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemBullet, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemTranslate, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemBuff, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemClear, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemShakeCamera, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemSound, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemLineEffect, shootId, newShootId);
        CloneArrayElemnet(ref dest.m_allElemLightChain, shootId, newShootId);
    }

    private static void CloneArrayElemnet<T>(ref T[]? array, int shootId, int newShootId) where T : SkillElemData, new()
    {
        if (array is not { Length: > 0 })
            return;

        // Additions go to a separate list, so the loop sees only the elements that were there
        // before and never a fresh copy.
        var all = new List<T>(array);
        foreach (var elem in array)
        {
            if (!elem.m_isMasterElement || !IsTriggeredByHit(elem, shootId))
                continue;

            var copy = SkillDispMerge.CloneElement(elem);
            copy.m_isMasterElement = false;
            // Only the id that it listens to changes. A copied bullet keeps its own shot id.
            copy.m_triggleRepeat.m_shootId = newShootId;
            all.Add(copy);
        }

        array = [.. all];
    }

    /// <summary>
    /// The pattern with "or" binds tighter than &amp;&amp;, so both events also require the repeat
    /// trigger and the matching shot id.
    /// </summary>
    private static bool IsTriggeredByHit(SkillElemData elem, int shootId) =>
        elem.m_triggerType == SkillElemTriggerType.TriggerTypeRepeat
        && elem.m_triggleRepeat.m_eventType is SkillRepeatTriggleEvent.ShootEvent or SkillRepeatTriggleEvent.KillTarget
        && elem.m_triggleRepeat.m_shootId == shootId;
}
