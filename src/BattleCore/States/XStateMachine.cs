namespace BattleCore;

/// <summary>A state machine; the actor is always in exactly one state.</summary>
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
        if (CurrentState == null)
            return;
        CurrentState.m_isDestroy = true;
        CurrentState.OnLeave();
        CurrentState = null;
    }

    public void PerformTransition(ActorStateEvent trans, object? data)
    {
        if (CurrentState == null)
            return;
        ActorStateID id = CurrentState.GetOutputState(trans);
        if (id == ActorStateID.NullStateID)
            return;

        SMBaseState next = states[(int)id];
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

    protected abstract void OnCreate();

    protected abstract void initializeStateMachine();

    protected abstract void OnStateChange();
}
