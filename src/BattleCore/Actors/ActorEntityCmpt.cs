namespace BattleCore;

/// <summary>
/// One part of an actor's behaviour. It belongs to its actor for good; an actor has at most one of each class, and they run
/// in the order in which they were added.
/// </summary>
public abstract class ActorEntityCmpt
{
    private ActorEntity m_actor = null!;
    private bool m_callStart;

    public ActorEntity OwnActor => m_actor;

    public BattleContext Context => m_actor.Context;

    public bool IsDestroyed { get; private set; }

    /// <summary>Once, before the actor knows the component.</summary>
    public virtual void Awake()
    {
    }

    /// <summary>Once, right before the first <see cref="FixedUpdate"/>.</summary>
    public virtual void Start()
    {
    }

    /// <summary>Whenever the actor is stepped; for most actors that isn't every frame, and the time step is longer.</summary>
    public virtual void FixedUpdate(FP deltaTime)
    {
    }

    /// <summary>In the job of a frame in which the actor was stepped, possibly on another thread.</summary>
    public virtual void JobUpdate(FP deltaTime)
    {
    }

    public virtual void OnDestroy()
    {
    }

    /// <summary>Once, when the actor's view exists.</summary>
    public virtual void OnVisualReady()
    {
    }

    internal void BeforeAddToActor(ActorEntity actor)
    {
        m_actor = actor;
        Awake();
    }

    internal void CallFixedUpdate(FP deltaTime)
    {
        if (!m_callStart)
        {
            m_callStart = true;
            Start();
        }

        FixedUpdate(deltaTime);
    }

    internal void CallJobUpdate(FP deltaTime)
    {
        if (m_callStart)
            JobUpdate(deltaTime);
    }

    internal void Destroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        OnDestroy();
    }

    protected void AddEventListener(ActorEntityEventType type, Action callback) =>
        m_actor.Event.AddEventListener(type, callback);

    protected void AddEventListener<T>(ActorEntityEventType type, Action<T> callback) =>
        m_actor.Event.AddEventListener(type, callback);

    protected void AddEventListener<T, U>(ActorEntityEventType type, Action<T, U> callback) =>
        m_actor.Event.AddEventListener(type, callback);

    protected void AddEventListener<T, U, V, S>(ActorEntityEventType type, Action<T, U, V, S> callback) =>
        m_actor.Event.AddEventListener(type, callback);
}
