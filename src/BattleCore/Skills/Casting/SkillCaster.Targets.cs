namespace BattleCore;

/// <summary>Selection of a skill's target.</summary>
public sealed partial class SkillCaster
{
    private readonly List<ActorEntity> m_candidates = [];

    /// <summary>Returns the skill's target. A monster that hates somebody always aims at him; other actors choose as the skill's row says.</summary>
    private ActorEntity? SelectTarget(SkillBaseConfg config)
    {
        if (OwnActor.GetCmpt<ActorHatredCmpt>() is { CurHatredType: not HatredType.None })
            return ActorEntityHelper.Exists(OwnActor.Target) ? OwnActor.Target : null;

        // 1: the nearest enemy, 2: the one with the least HP, 3: any; other values: none.
        if (config.SelectTargetType is < 1 or > 3)
            return null;

        CollectEnemies();
        return config.SelectTargetType switch
        {
            1 => GetNearestTarget(),
            2 => GetMinHpTarget(),
            _ => GetRandomTarget(),
        };
    }

    private void CollectEnemies()
    {
        Context.actorMgr.GetAllActorsBySide(ActorEntityHelper.GetEnemySide(OwnActor), m_candidates);
        m_candidates.RemoveAll(static actor => !ActorEntityHelper.CanBeSelectAsTarget(actor));
    }

    /// <summary>Returns the nearest target; of equals the first.</summary>
    private ActorEntity? GetNearestTarget()
    {
        ActorEntity? nearest = null;
        var minDistance = FP.MaxValue;
        foreach (var actor in m_candidates)
        {
            var distance = TSVector.DistanceSquare(actor.Position, OwnActor.Position);
            if (distance < minDistance)
                (nearest, minDistance) = (actor, distance);
        }

        return nearest;
    }

    /// <summary>Returns the target with the least HP; of equals the first.</summary>
    private ActorEntity? GetMinHpTarget()
    {
        ActorEntity? weakest = null;
        var minHp = int.MaxValue;
        foreach (var actor in m_candidates)
        {
            if (actor.ActorData.HP < minHp)
                (weakest, minHp) = (actor, actor.ActorData.HP);
        }

        return weakest;
    }

    private ActorEntity? GetRandomTarget() =>
        m_candidates.Count > 0 ? m_candidates[Context.random.Next(0, m_candidates.Count)] : null;
}
