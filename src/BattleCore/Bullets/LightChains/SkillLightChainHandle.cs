/*
 * Fires lightning chains for a skill element, once when the element starts and then on a loop
 * timer until the configured number of further shots is reached. OnStart calls Fire, and each
 * timer tick goes through FireForFullSeq to the same Fire, which picks CreateBullet or
 * CreateNearestBullet by target type. These two static methods need no handle: they take all they
 * use as arguments and share FindEnemies and GetCenter. Stopping the element ends only the timer,
 * as no reference to a fired chain is kept here.
 */
namespace BattleCore;

/// <summary>Fires one or several lightning chains from the caster at enemies.</summary>
public sealed class SkillLightChainHandle(SkillElemLightChain elemData) : SkillShootBaseHandle<SkillElemLightChain>(elemData)
{
    /// <summary>
    /// Counts the shots of the timer. The one that OnStart fires itself isn't included.
    /// </summary>
    private int m_seqFireIndex;
    private FTimer? m_fireSeqTimer;

    /// <summary>Creates one chain, or one to each enemy nearby.</summary>
    /// <param name="hitPosition">Start of a chain that isn't attached to an actor.</param>
    public static void CreateBullet(
        BattleContext context, uint skillId, SkillElemLightChain elemData, SkillAttrDamageData[] damageAttr, ActorEntity casterActor, ActorEntity? target,
        in TSVector hitPosition, ActorEntity? ignorActor)
    {
        var position = elemData.m_chainData.m_position;
        var baseParam = context.bulletMgr.CreateBaseParam(casterActor, skillId, damageAttr);
        // Only Parallel together with RandomTarget spreads out here. Any other combination makes
        // exactly one chain and passes null as the enemy, because none has been chosen yet.
        if (position.m_selectTargetMode != SkillLightChainSelectTargetMode.Parallel || position.m_targetType != SkillLightChainFireTarget.RandomTarget)
        {
            context.bulletMgr.CreateLightChainBullet(baseParam, new CreatLightChainBulletParam(elemData, hitPosition, target, null));
            return;
        }

        var center = GetCenter(position, casterActor, target, hitPosition);
        var radius = position.m_chainFirstSelectDist;
        // Counts down to 0, so a limit of 3 returns after the third chain. A limit of 0 or -1 has
        // already passed that test after the first decrement and so doesn't restrict the number.
        var left = position.m_maxSelectTargetCount;
        // Enemies come in list order, not by distance, so a limit keeps the first ones in range.
        foreach (var enemy in FindEnemies(context, casterActor, ignorActor))
        {
            // Squares are compared, which saves a root. An enemy exactly on the edge still counts:
            // with radius 5, one at the offset (3, 0, 4) gives 25, which isn't above 25.
            if (radius > FP.Zero && TSVector.DistanceSquare(enemy.Position, center) > radius * radius)
                continue;

            context.bulletMgr.CreateLightChainBullet(baseParam, new CreatLightChainBulletParam(elemData, hitPosition, target, enemy));
            if (--left == 0)
                return;
        }
    }

    /// <summary>Creates one chain, or one to each of the nearest enemies.</summary>
    /// <inheritdoc cref="CreateBullet"/>
    public static void CreateNearestBullet(
        BattleContext context, uint skillId, SkillElemLightChain elemData, SkillAttrDamageData[] damageAttr, ActorEntity casterActor, ActorEntity? target,
        in TSVector hitPosition, ActorEntity? ignorActor)
    {
        var position = elemData.m_chainData.m_position;
        var baseParam = context.bulletMgr.CreateBaseParam(casterActor, skillId, damageAttr);
        if (position.m_selectTargetMode != SkillLightChainSelectTargetMode.Parallel)
        {
            context.bulletMgr.CreateLightChainBullet(baseParam, new CreatLightChainBulletParam(elemData, hitPosition, target, null));
            return;
        }

        var enemies = FindEnemies(context, casterActor, ignorActor);
        // Has to run before the loop, which fires at everything left in the list.
        KeepNearest(enemies, position.m_maxSelectTargetCount, GetCenter(position, casterActor, target, hitPosition));
        foreach (var enemy in enemies)
            context.bulletMgr.CreateLightChainBullet(baseParam, new CreatLightChainBulletParam(elemData, hitPosition, target, enemy));
    }

    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        // Null means that the element is valid. Fire passes TSVector.zero as the hit position,
        // which GetCenter would take as the centre for FromHitPoint; with FromCaster it uses the
        // caster's position.
        return ElemData.m_chainData.m_position.m_type == SkillElemPositionType.FromCaster ? null : "只能caster类型的发射";
    }

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        // The first shot doesn't wait for the timer and isn't counted by it: with
        // m_seqTimeBulletNum = 2 there are three shots, this one and two ticks.
        Fire();
        var data = ElemData.m_chainData;
        if (data.m_seqTimeBulletNum > 0)
            Context.timerMgr.CreateLoopTimer(ref m_fireSeqTimer, "LightChainHandle", data.m_seqTimeBulletInterval, FireForFullSeq);
    }

    public override void OnStop() => OnDestroy();

    /// <summary>
    /// Also runs for an element that never created a timer because it has only one shot.
    /// </summary>
    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);

    /// <summary>
    /// The list is new for each call, so KeepNearest may change it in place, and chains can be
    /// created while it is walked. RemoveAll keeps the order of the enemies that stay.
    /// </summary>
    private static List<ActorEntity> FindEnemies(BattleContext context, ActorEntity casterActor, ActorEntity? ignorActor)
    {
        var enemies = new List<ActorEntity>();
        context.actorMgr.GetAllActorsBySide(ActorEntityHelper.GetEnemySide(casterActor), enemies);
        enemies.RemoveAll(enemy => enemy == ignorActor || !ActorEntityHelper.CanBeSelectAsTarget(enemy));
        return enemies;
    }

    /// <summary>
    /// Gives the point from which the distances to enemies are measured. Without a target,
    /// FromTarget falls back to the hit position.
    /// </summary>
    private static TSVector GetCenter(SkillLightChainPosition position, ActorEntity casterActor, ActorEntity? target, in TSVector hitPosition) =>
        MoveUtil.Flat(position.m_type switch
        {
            SkillElemPositionType.FromHitPoint => hitPosition,
            SkillElemPositionType.FromTarget => target?.Position ?? hitPosition,
            _ => casterActor.Position,
        });

    /// <summary>
    /// Keeps the nearest enemies. Begins with the first ones in the list; a nearer one replaces the farthest of them, but never
    /// the very first, whose distance is the reference.
    /// </summary>
    private static void KeepNearest(List<ActorEntity> enemies, int count, in TSVector center)
    {
        // Keeps the RemoveRange below within the list. A count above the list's size keeps all
        // enemies, and one of 0 or less leaves none.
        count = Math.Clamp(count, 0, enemies.Count);
        for (var i = count; i < enemies.Count && count > 0; i++)
        {
            // Searched afresh for each candidate, because the last replacement may have changed
            // which one is farthest. With count 2 and squared distances 9, 25, 16, 1, first 16
            // replaces 25, then 1 replaces 16, which leaves 9 and 1.
            var farthest = 0;
            var farthestSqr = TSVector.DistanceSquare(enemies[0].Position, center);
            for (var k = 1; k < count; k++)
            {
                var sqr = TSVector.DistanceSquare(enemies[k].Position, center);
                if (sqr <= farthestSqr)
                    continue;

                farthest = k;
                farthestSqr = sqr;
            }

            if (farthest > 0 && farthestSqr > TSVector.DistanceSquare(enemies[i].Position, center))
                enemies[farthest] = enemies[i];
        }

        enemies.RemoveRange(count, enemies.Count - count);
    }

    private void FireForFullSeq()
    {
        Fire();
        // Counted after the shot, so the tick that fires the last time also ends the timer.
        if (++m_seqFireIndex >= ElemData.m_chainData.m_seqTimeBulletNum)
            Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);
    }

    private void Fire()
    {
        // Read anew for each shot, so a later one uses the target set at that time. Only
        // SkillLockTarget gives up the shot when this actor is dead, and the timer counts that
        // shot all the same.
        var target = m_playData.m_targetActor;
        var targetType = ElemData.m_chainData.m_position.m_targetType;
        if (targetType == SkillLightChainFireTarget.NearestTarget)
            CreateNearestBullet(Context, m_skillId, ElemData, m_damageAttr, CasterActor, target, TSVector.zero, ignorActor: null);
        else if (targetType != SkillLightChainFireTarget.SkillLockTarget || !ActorEntityHelper.IsDied(target))
            CreateBullet(Context, m_skillId, ElemData, m_damageAttr, CasterActor, target, TSVector.zero, ignorActor: null);
    }
}
