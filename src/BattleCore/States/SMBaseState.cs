namespace BattleCore;

/// <summary>One state of an actor, with the events that lead out of it.</summary>
public abstract class SMBaseState
{
    public abstract ActorStateID stateID { get; }

    /// <summary>The machine is being taken down, so leaving the state means nothing.</summary>
    public bool m_isDestroy { get; internal set; }

    public XStateMachine StateMachine { get; internal set; } = null!;

    public ActorEntity OwnActor => StateMachine.OwnActor;

    public BattleContext Context => OwnActor.Context;

    /// <summary>The state that an event leads to, or <see cref="ActorStateID.NullStateID"/> for an event it ignores.</summary>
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
