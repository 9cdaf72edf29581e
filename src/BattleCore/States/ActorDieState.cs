/*
 * Sets a destroy time on entry and reports the death to the actor manager; a revival clears that
 * time on the way to Idle. Other events are ignored, so a second death can't restart the delay.
 */
namespace BattleCore;

/// <summary>The state of a dead actor. Only a revival ends it.</summary>
public sealed class ActorDieState : SMBaseState
{
    public override ActorStateID stateID => ActorStateID.Die;

    public override ActorStateID GetOutputState(ActorStateEvent trans) =>
        trans == ActorStateEvent.Actor_Relive ? ActorStateID.Idle : ActorStateID.NullStateID;

    public override void OnEnter(object? data)
    {
        if (OwnActor.IsDestroyed)
            return;

        var delay = OwnActor.ConfigData.m_diedDestroyTime;
        if (delay > FP.Zero)
            OwnActor.m_waitDestroyTime = Context.time + delay;

        Context.actorMgr.OnActorDied(OwnActor);
    }

    public override void OnReason(ActorStateEvent transID, object? data)
    {
        // Runs before the transition, so the manager is called while this is still the current
        // state.
        if (transID == ActorStateEvent.Actor_Relive)
            Context.actorMgr.OnActorRelive(OwnActor);

        base.OnReason(transID, data);
    }

    public override void OnLeave()
    {
        if (!m_isDestroy && !OwnActor.IsDestroyed)
            OwnActor.m_waitDestroyTime = FP.Zero;
    }
}
