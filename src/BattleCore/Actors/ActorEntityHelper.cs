using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>Static helpers for actors.</summary>
public static class ActorEntityHelper
{
    /// <summary>Also true for null and for a destroyed actor.</summary>
    public static bool IsDied([NotNullWhen(false)] ActorEntity? actor) => !Exists(actor) || actor.IsDied;

    /// <summary>Not null and not destroyed. The actor may still be dead: it can be revived.</summary>
    public static bool Exists([NotNullWhen(true)] ActorEntity? actor) => actor is { IsDestroyed: false };

    /// <summary>Whether the actor isn't dead and is nearer than the range.</summary>
    public static bool IsLivingNear([NotNullWhen(true)] ActorEntity? actor, in TSVector2 center, FP range) =>
        !IsDied(actor) && TSVector2.DistanceSquared(actor.transform.position2d, center) < range * range;

    public static bool IsPlayerActor([NotNullWhen(true)] ActorEntity? actor) =>
        Exists(actor) && actor.ActorType == ActorEntityType.eGamePlayer;

    public static bool CanBeSelectAsTarget([NotNullWhen(true)] ActorEntity? entity)
    {
        if (IsDied(entity) || IsPlayersHelper(entity))
            return false;

        if (entity is MonsterEntity monster && (monster.Cfg.CantBeSelect == 1 || monster.IsAppear))
            return false;

        return entity.ColliderEnable;
    }

    public static bool CheckActorCreatedByPlayerActor([NotNullWhen(true)] ActorEntity? actor) =>
        Exists(actor) && IsPlayersHelper(actor) && IsPlayerActor(actor.GetOwnerEntity());

    public static ActorEntitySideFilter GetEnemySide(ActorEntity actor) => GetEnemySide(actor.ActorEntitySide);

    public static ActorEntitySideFilter GetEnemySide(ActorEntitySide side) => new(side, filterEnemy: true);

    /// <summary>Requests the move state. True when the actor is in it afterwards.</summary>
    public static bool TryMoveState(ActorEntity actor)
    {
        if (actor.CurrState != ActorStateID.Move)
            ActorEntityEventHelper.SendStateEvent(actor, ActorStateEvent.Actor_Move);

        return actor.CurrState == ActorStateID.Move;
    }

    /// <summary>Heals up to the maximum; a negative number causes damage. Handled like any other hit.</summary>
    public static void DirectAddHp(ActorEntity actor, int num)
    {
        var impactData = new SkillImpactData { m_ImpactType = num >= 1 ? SkillImpactType.ADD_HP : SkillImpactType.IMPACT_NONE };
        var damageInfo = new DamageInfo { damage = -Math.Min(num, actor.ActorData.AttrData.MaxHP - actor.ActorData.HP) };
        ActorEntityEventHelper.SendSkillImpacted(actor, actor, damageInfo, impactData, null);
    }

    internal static bool IsPlayersHelper(ActorEntity actor) =>
        actor.ActorType is ActorEntityType.ePet or ActorEntityType.eShenJi or ActorEntityType.eMenKe;
}
