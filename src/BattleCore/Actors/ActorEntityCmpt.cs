namespace BattleCore;

/// <summary>
/// A component of an actor. It can't move to another actor. An actor has at most one of each class; they are updated in the order
/// in which they were added.
/// </summary>
public abstract class ActorEntityCmpt
{
    private ActorEntity m_actor = null!;
    private bool m_callStart;

    public ActorEntity OwnActor => m_actor;

    public BattleContext Context => m_actor.Context;

    public bool IsDestroyed { get; private set; }

    /// <summary>Called once, before the component is added to the actor's list.</summary>
    public virtual void Awake()
    {
    }

    /// <summary>Called once, immediately before the first <see cref="FixedUpdate"/>.</summary>
    public virtual void Start()
    {
    }

    /// <summary>Called whenever the actor is updated. For most actors that isn't every frame; the time step is longer accordingly.</summary>
    public virtual void FixedUpdate(FP deltaTime)
    {
    }

    /// <summary>Called in the frame's job, possibly on another thread, if the actor was updated in that frame.</summary>
    public virtual void JobUpdate(FP deltaTime)
    {
    }

    public virtual void OnDestroy()
    {
    }

    /// <summary>Called once, when the actor's view has been created.</summary>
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
