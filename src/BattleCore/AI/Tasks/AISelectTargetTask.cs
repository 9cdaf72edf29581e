/*
 * Scans the enemy side once on entry and ends there, so a sequence moves its index past this task
 * in the same update.
 */
namespace BattleCore;

/// <summary>Sets the nearest enemy as the actor's target.</summary>
public sealed class AISelectTargetTask : AIBaseTask
{
    private readonly FMultiList<ActorEntity> m_enemies = new();

    protected override void OnEnter()
    {
        Context.actorMgr.GetAllActorsBySide(ActorEntityHelper.GetEnemySide(m_owner), m_enemies);
        ActorEntity? nearest = null;
        var least = FP.MaxValue;
        while (m_enemies.MoveNext())
        {
            var enemy = m_enemies.Current;
            if (!ActorEntityHelper.CanBeSelectAsTarget(enemy))
                continue;

            var distance = TSVector.DistanceSquare(m_owner.Position, enemy.Position);
            // At equal distances the enemy that was listed first stays chosen.
            if (distance >= least)
                continue;

            nearest = enemy;
            least = distance;
        }

        // If no enemy can be selected, the actor keeps its previous target.
        if (nearest is not null)
            m_owner.Target = nearest;

        End();
    }
}
