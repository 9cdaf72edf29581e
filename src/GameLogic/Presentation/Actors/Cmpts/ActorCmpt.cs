using BattleCore;

namespace Q9Game;

/// <summary>
/// Component of an actor's view. Awake runs when it is added, Start a frame later; Update and LateUpdate run only after they were requested.
/// </summary>
public abstract class ActorCmpt
{
    private GameTimer? m_updateTimer, m_lateUpdateTimer;
    private bool m_needLoopUpdate, m_needLoopLateUpdate, m_calledOnDestroy;

    public GameActor OwnActor => m_actor;

    public string ActorName => m_actor.GetActorName();

    protected GameActor m_actor { get; private set; } = null!;

    internal bool IsStarted { get; private set; }

    internal bool IsReleased { get; private set; }

    public void AddEventListener(ActorEventType eventType, Action callback) => m_actor.Event.AddEventListener((int)eventType, callback, this);

    public void AddEventListener<T>(ActorEventType eventType, Action<T> callback) => m_actor.Event.AddEventListener((int)eventType, callback, this);

    /// <summary>Listens to an event of the actor's entity. The event's data is in the entity's EventParam.</summary>
    public void AddEntityEventListener(EntityVisualEvent eventType, Action<EntityVisualEvent> callback) =>
        m_actor.EntityEvent.AddEventListener((int)eventType, callback, this);

    public void RequestLoopUpdate()
    {
        m_needLoopUpdate = true;
        if (IsStarted)
            StartTimers();
    }

    public void RequestLoopLateUpdate()
    {
        m_needLoopLateUpdate = true;
        if (IsStarted)
            StartTimers();
    }

    public void StopLoopUpdate()
    {
        m_needLoopUpdate = false;
        GameTimerMgr.Instance.DestroyTimer(ref m_updateTimer);
    }

    /// <summary>Called when the component is added. Components that are added later don't exist yet.</summary>
    protected virtual void Awake()
    {
    }

    protected virtual void Start()
    {
    }

    protected virtual void LateUpdate()
    {
    }

    protected virtual void Update()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    internal void BeforeAddToActor(GameActor actor)
    {
        m_actor = actor;
        Awake();
    }

    internal void CallStart()
    {
        Start();
        if (IsReleased)
            return;

        IsStarted = true;
        StartTimers();
    }

    /// <summary>Calls OnDestroy, at most once.</summary>
    internal void BeforeDestroy()
    {
        if (m_calledOnDestroy)
            return;

        m_calledOnDestroy = true;
        OnDestroy();
    }

    internal void Release()
    {
        IsReleased = true;
        GameTimerMgr.Instance.DestroyTimer(ref m_updateTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_lateUpdateTimer);
    }

    private void StartTimers()
    {
        if (IsReleased)
            return;

        if (m_needLoopUpdate && GameTimer.IsNull(m_updateTimer))
            GameTimerMgr.Instance.CreateLoopFrameTimer(ref m_updateTimer, GetType().FullName!, Update);

        if (m_needLoopLateUpdate && GameTimer.IsNull(m_lateUpdateTimer))
            GameTimerMgr.Instance.CreateLoopFrameLateTimer(ref m_lateUpdateTimer, GetType().FullName!, LateUpdate);
    }
}
