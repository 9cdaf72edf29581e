/*
 * Creates a number of monsters at random places around a centre, which is the caster's position
 * when the timeline starts the element. SummonNpc chooses one common target and the places;
 * SummonOne looks up the configuration, creates the actor and then sets its scale and target.
 * KeepOutOfWalls corrects each place before the creation.
 */
namespace BattleCore;

/// <summary>Summons monsters on the caster's side. They remain when the skill ends.</summary>
public sealed class SkillSummonNpcHandle(SkillElemSummonNpc elemData) : SkillShootBaseHandle<SkillElemSummonNpc>(elemData)
{
    private static readonly FP s_minDistance = FP.EN4;
    private static readonly FP s_wallDistance = 3 * FP.EN1; // how far from a wall the NPC appears

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) =>
        SummonNpc(Context, ElemData, CasterActor.Position, CasterActor.ActorEntitySide);

    internal static void SummonNpc(BattleContext context, SkillElemSummonNpc elemData, in TSVector position, ActorEntitySide side)
    {
        // The players' allies choose their targets themselves.
        var target = side == ActorEntitySide.SideDef ? FindFirstEnemyPlayer(context, side) : null;
        for (var i = 0; i < elemData.m_summonNpcCount; i++)
        {
            var offset = context.random.RandomInsideCircle(elemData.m_range);
            var place = new TSVector(position.x + offset.x, position.y, position.z + offset.y);
            SummonOne(context, elemData.m_npcResID, position, place, side, target);
        }
    }

    private static void SummonOne(BattleContext context, uint npcResID, in TSVector position, in TSVector place, ActorEntitySide side, ActorEntity? target)
    {
        // An unknown monster or model skips this summon without an error. The model is needed
        // before the creation because its radius decides the place.
        if (MonsterCfgMgr.Instance.GetMonsterCfg(npcResID) is not { } config || ModelConfigMgr.Instance.GetModelConfig(config.ModelID) is not { } model)
            return;

        var createData = ActorEntityCreateData.CreateMonsterCreateData(npcResID, side);
        createData.SetBornPos(KeepOutOfWalls(context, position, place, model.WalkRadius), TSVector.forward);
        if (context.actorMgr.CreateActorEntity(createData, isStartActor: false) is not { } actor)
            return;

        actor.transform.SetScale(config.ModelScale);
        actor.Target = target;
    }

    /// <summary>
    /// Sweeps a circle of the actor's radius from the centre to the wanted place, so nobody appears
    /// behind a wall. If the place is 4 away and a wall is hit at 2, the actor appears at 1.7; if
    /// the wall is hit at 0.2, it appears at the centre.
    /// </summary>
    private static TSVector KeepOutOfWalls(BattleContext context, in TSVector position, in TSVector place, FP radius)
    {
        var toPlace = place - position;
        var distance = toPlace.magnitude;
        // Avoids the division by a length near zero below.
        if (distance < s_minDistance)
            return position;

        var direction = toPlace / distance;
        return CastActorPosition(context, position, radius, direction, out var hitDistance, distance, ActorEntityLayer.GetAllSceneColliderLayerMask())
            ? position + direction * TSMath.Max(FP.Zero, hitDistance - s_wallDistance)
            : place;
    }

    private static bool CastActorPosition(
        BattleContext context, in TSVector position, FP radius, in TSVector inDirNormal, out FP dist, FP maxDist, int layerMask) =>
        context.world.CircleCastQuick(position, radius, inDirNormal, out dist, maxDist, layerMask);

    private static ActorEntity? FindFirstEnemyPlayer(BattleContext context, ActorEntitySide side)
    {
        // Takes the first player in the manager's order, not the nearest one; null if the enemy
        // side has none.
        var enemies = new List<ActorEntity>();
        context.actorMgr.GetAllActorsBySide(ActorEntityHelper.GetEnemySide(side), enemies);
        return enemies.Find(static actor => actor.ActorType == ActorEntityType.eGamePlayer);
    }
}
