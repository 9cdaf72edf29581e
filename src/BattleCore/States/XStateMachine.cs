namespace BattleCore;

/// <summary>A state machine. While the actor lives, it is in exactly one state.</summary>
public abstract class XStateMachine : ActorEntityCmpt
{
    private readonly SMBaseState[] states = new SMBaseState[(int)ActorStateID.Count];

    public SMBaseState? CurrentState { get; private set; }

    public ActorStateID OldStateID { get; private set; }

    public override void Awake()
    {
        OnCreate();
        initializeStateMachine();
        CurrentState?.OnEnter(null);
    }

    public override void OnDestroy()
    {
        if (CurrentState is null)
            return;

        CurrentState.m_isDestroy = true;
        CurrentState.OnLeave();
        CurrentState = null;
    }

    /// <summary>Changes to the state to which the event leads from the current one, if there is any.</summary>
    public void PerformTransition(ActorStateEvent trans, object? data)
    {
        if (CurrentState is null)
            return;

        var id = CurrentState.GetOutputState(trans);
        if (id == ActorStateID.NullStateID)
            return;

        var next = states[(int)id];
        OldStateID = CurrentState.stateID;
        CurrentState.OnLeave();
        CurrentState = next;
        next.OnEnter(data);
        OnStateChange();
    }

    /// <summary>Adds a state. The first one is the initial state.</summary>
    protected void AddState(SMBaseState state)
    {
        state.StateMachine = this;
        states[(int)state.stateID] = state;
        CurrentState ??= state;
    }

    /// <summary>Called before the states are added.</summary>
    protected abstract void OnCreate();

    /// <summary>Adds the states.</summary>
    protected abstract void initializeStateMachine();

    protected abstract void OnStateChange();
}
