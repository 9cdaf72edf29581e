namespace BattleCore;

/// <summary>Base of an actor's states, with the events that end them.</summary>
public abstract class SMBaseState
{
    public abstract ActorStateID stateID { get; }

    /// <summary>The state machine is being destroyed, so leaving the state must have no effects.</summary>
    public bool m_isDestroy { get; internal set; }

    public XStateMachine StateMachine { get; internal set; } = null!;

    public ActorEntity OwnActor => StateMachine.OwnActor;

    public BattleContext Context => OwnActor.Context;

    /// <summary>Returns the next state for an event; <see cref="ActorStateID.NullStateID"/> if the event is ignored.</summary>
    public abstract ActorStateID GetOutputState(ActorStateEvent trans);

    public virtual void OnEnter(object? data)
    {
    }

    public virtual void OnLeave()
    {
    }

    public virtual void OnReason(ActorStateEvent transID, object? data) => StateMachine.PerformTransition(transID, data);

    public virtual void OnUpdate(object? data)
    {
    }
}
