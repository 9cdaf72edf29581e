namespace BattleCore;

/// <summary>What a buff state does to its actor on entry and on leaving.</summary>
public abstract class BuffState(ActorEntity actor, BuffStateID buffStateId)
{
    public BuffStateID m_buffStateId { get; } = buffStateId;

    public bool m_running { get; private set; }

    /// <summary>What the state was entered with.</summary>
    public FP m_param { get; private set; }

    protected ActorEntity m_actor { get; } = actor;

    protected BattleContext Context => m_actor.Context;

    /// <summary>A state that is on already keeps its parameter.</summary>
    public void Enter(FP param)
    {
        if (m_running)
            return;
        m_param = param;
        m_running = true;
        OnEnter(param);
        SendChange();
    }

    public void Leave()
    {
        if (!m_running)
            return;
        m_running = false;
        OnLeave();
        SendChange();
    }

    public virtual void OnDestroy()
    {
    }

    protected virtual void OnEnter(FP param)
    {
    }

    protected virtual void OnLeave()
    {
    }

    private void SendChange() =>
        m_actor.SendVisualEvent(EntityVisualEvent.ACTOR_BUFF_STATE_CHANGE, new EntityBuffStateChangeParam((int)m_buffStateId), canMerged: false);
}

/// <summary>Tells the view to ask for the state's parameter, or to learn that it is over.</summary>
public sealed record EntityBuffStateChangeParam(int buffStateId);
