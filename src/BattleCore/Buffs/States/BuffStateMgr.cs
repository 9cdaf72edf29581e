namespace BattleCore;

/// <summary>The active buff states that do more than forbid or allow something.</summary>
public sealed class BuffStateMgr
{
    private readonly BuffState?[] m_allState = new BuffState?[(int)BuffStateID.BUFF_STATE_MAX];

    public void Init(ActorEntity actor)
    {
        Add(new BuffStateStun(actor));
        Add(new BuffStateInvisible(actor));
        Add(new BuffStateBigger(actor));
        Add(new BuffStateConfusion(actor));
    }

    public void SetState(BuffStateID stateId, FP param) => m_allState[(int)stateId]?.Enter(param);

    public void ClrState(BuffStateID stateId) => m_allState[(int)stateId]?.Leave();

    public void Destroy()
    {
        foreach (var state in m_allState)
        {
            state?.Leave();
            state?.OnDestroy();
        }
    }

    /// <summary>For the view: whether the state is active, and its parameter.</summary>
    public bool GetStateParamFromVisual(int stateId, out float param)
    {
        var state = m_allState.ElementAtOrDefault(stateId);
        var running = state is { m_running: true };
        param = running ? state!.m_param.AsFloat() : 0;
        return running;
    }

    private void Add(BuffState state) => m_allState[(int)state.m_buffStateId] = state;
}
