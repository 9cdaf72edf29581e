namespace BattleCore;

/// <summary>Base of buff states that affect the actor when they begin and end.</summary>
public abstract class BuffState(ActorEntity actor, BuffStateID buffStateId)
{
    public BuffStateID m_buffStateId { get; } = buffStateId;

    public bool m_running { get; private set; }

    /// <summary>The parameter with which the state was entered.</summary>
    public FP m_param { get; private set; }

    protected ActorEntity m_actor { get; } = actor;

    protected BattleContext Context => m_actor.Context;

    /// <summary>Enters the state. If it is active already, it keeps its parameter.</summary>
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

/// <summary>Notifies the view that a state has begun or ended. The view then reads the parameter itself.</summary>
public sealed record EntityBuffStateChangeParam(int buffStateId);
