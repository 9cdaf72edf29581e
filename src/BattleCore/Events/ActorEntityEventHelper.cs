/*
 * Wraps SendEvent so that each event is raised with a fixed set of argument types. These types are
 * the contract with the listeners: the dispatcher compares them only when it delivers, so a
 * changed parameter here still compiles while the old listeners are no longer called. The methods
 * keep no state and return after the listeners have run.
 */
namespace BattleCore;

/// <summary>Raises an actor's events with typed parameters.</summary>
public static class ActorEntityEventHelper
{
    /// <summary>
    /// The target is passed on by value, so listeners register for TSVector and FP without a
    /// modifier.
    /// </summary>
    public static void SendCtrlMoveToPos(ActorEntity actor, in TSVector target, FP distance) =>
        actor.Event.SendEvent(ActorEntityEventType.CtrlMoveToPos, target, distance);

    public static void SendCtrlMove(ActorEntity actor, bool move, in TSVector2 moveDir) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorCtrlMoveDir, move, moveDir);

    /// <summary>
    /// The data travels as object, so a listener must take an object and cast it according to the
    /// event id; it is null if the sender gives none.
    /// </summary>
    public static void SendStateEvent(ActorEntity actor, ActorStateEvent eventId, object? data = null) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorStateEvent, eventId, data);

    public static void SendBuffStateChanged(ActorEntity actor, BuffStateID stateId, bool set) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorBuffStateChange, stateId, set);

    /// <summary>
    /// Carries no value; listeners have to read the new speed themselves.
    /// </summary>
    public static void SendMoveSpeedChanged(ActorEntity actor) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorMoveSpeedChanged);

    public static void SendCanMoveChanged(ActorEntity actor) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorCanMoveChanged);

    public static void SendMoveColliderChanged(ActorEntity actor) =>
        actor.Event.SendEvent(ActorEntityEventType.MoveColliderMaskChanged);

    public static void SendActorColliderEnableChange(ActorEntity actor) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorColliderEnableChange);

    public static void SendHpChg(ActorEntity actor, FP hpPercent, bool isDecrease) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorHpChg, hpPercent, isDecrease);

    public static void SendMpChg(ActorEntity actor) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorMpChg);

    public static void SendStateChanged(ActorEntity actor, ActorStateID old, ActorStateID newVal) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorStateChanged, old, newVal);

    /// <summary>
    /// Old value first, then new. Both are int, so the type check can't notice a listener that
    /// takes them in the wrong order.
    /// </summary>
    public static void SendShieldChg(ActorEntity actor, int oldVal, int newVal) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorShiledChanged, oldVal, newVal);

    public static void SendNoDeathChg(ActorEntity actor, int oldVal, int newVal) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorNoDeathCountChange, oldVal, newVal);

    public static void SendInvincibleDeathChg(ActorEntity actor, int oldVal, int newVal) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorInvincibleDeathChanged, oldVal, newVal);

    /// <summary>
    /// Only a request: BianShenCmpt listens with a uint and decides whether the transformation
    /// starts. Without a listener nothing happens.
    /// </summary>
    public static void SetActorBianShenStart(ActorEntity actor, uint bianShenType) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorBianShenStart, bianShenType);

    /// <summary>Raises the event, after a reset of what shields and other effects have absorbed of the hit.</summary>
    public static void SendSkillImpacted(ActorEntity actor, ActorEntity? caster, DamageInfo damageInfo, SkillImpactData impactData, SkillImpactSource? source)
    {
        // Must precede the send, because listeners would otherwise add to amounts left from an
        // earlier send of the same DamageInfo.
        damageInfo.m_runtimeOption.Reset();
        actor.Event.SendEvent(ActorEntityEventType.SkillImpacted, caster, damageInfo, impactData, source);
    }

    /// <inheritdoc cref="SendSkillImpacted"/>
    public static void SendProcessDamage(ActorEntity actor, ActorEntity? caster, DamageInfo damageInfo, SkillImpactData impactData, SkillImpactSource? source)
    {
        // This clears the amounts again if the same object already went through SendSkillImpacted,
        // so they have to be read before this call. ActorHatredCmpt counts its damage from this
        // event.
        damageInfo.m_runtimeOption.Reset();
        actor.Event.SendEvent(ActorEntityEventType.ProcessDamage, caster, damageInfo, impactData, source);
    }

    /// <summary>
    /// Changes no HP itself, but hands the current value and the count, in this order, to the
    /// listeners.
    /// </summary>
    public static void SetWorldBossHp(ActorEntity actor, int currHp, int curHpCount) =>
        actor.Event.SendEvent(ActorEntityEventType.UpdateWorldBossHP, currHp, curHpCount);

    public static void SendActorBuffAdd(ActorEntity actor, BufferItem buffItem) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorBuffAdd, buffItem);

    /// <summary>
    /// Gives only the id, whereas the event for an added buff hands over the item itself.
    /// </summary>
    public static void SendActorBuffRmv(ActorEntity actor, int buffId) =>
        actor.Event.SendEvent(ActorEntityEventType.ActorBuffRmv, buffId);

    public static void SendEnterBuffInvisible(ActorEntity actor, bool enter) =>
        actor.Event.SendEvent(ActorEntityEventType.BuffImpactInvsible, enter);

    public static void SendUseActiveSkill(ActorEntity actor, uint skillId, UseActiveSkillEventParam param) =>
        actor.Event.SendEvent(ActorEntityEventType.UseActiveSkill, skillId, param);
}
