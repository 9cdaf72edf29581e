using System.Collections;

namespace Engine;

/// <summary>A part of a scene object. Only overridden callbacks are called.</summary>
public abstract class Component : EngineObject
{
    [Transient] private SceneObject m_object = null!;
    [Transient] private Transform m_transform = null!;
    [Transient] private bool m_awake, m_live;
    private bool m_enabled = true;

    public SceneObject SceneObject => m_object;

    public Transform Transform => m_transform;

    public override string Name
    {
        get => m_object is null ? "" : m_object.Name;
        set => m_object.Name = value;
    }

    public bool Enabled
    {
        get => m_enabled;
        set
        {
            if (m_enabled != value)
            {
                m_enabled = value;
                UpdateLifecycle();
            }
        }
    }

    /// <summary>Whether the component is enabled, and its object is active with all its parents.</summary>
    public bool IsLive => m_live;

    [field: Transient]
    internal bool IsStarted { get; set; }

    /// <summary>Starts a routine that ends with this scene object.</summary>
    public Routine StartRoutine(IEnumerator steps, string name = "") => Routine.Start(steps, this, name);

    public void StopRoutine(string name) => Routine.StopAll(m_object, name);

    public void StopAllRoutines() => Routine.StopAll(m_object);

    /// <summary>Calls a method of this component by name after some seconds of game time, also while the object is switched off.</summary>
    public void CallLater(string method, float seconds) => DelayedCalls.Add(this, method, seconds);

    public T? Get<T>() where T : class => m_object.Get<T>();

    /// <summary>Called once, when the object first becomes active. All fields that its template sets have their values then.</summary>
    protected internal virtual void Awake()
    {
    }

    protected internal virtual void OnEnable()
    {
    }

    /// <summary>Called once, before the first frame that updates this component.</summary>
    protected internal virtual void Start()
    {
    }

    protected internal virtual void FixedUpdate()
    {
    }

    protected internal virtual void Update()
    {
    }

    /// <summary>Called in each frame between the tweens and the late updates, for animated components.</summary>
    protected internal virtual void Animate()
    {
    }

    protected internal virtual void LateUpdate()
    {
    }

    /// <summary>Shows the <see cref="Gui"/> panel's controls; called after the late updates.</summary>
    protected internal virtual void OnGui()
    {
    }

    protected internal virtual void OnDisable()
    {
    }

    /// <summary>Called once, when the component is destroyed, if <see cref="Awake"/> was called.</summary>
    protected internal virtual void OnDestroy()
    {
    }

    /// <summary>Called when the application goes to the background or comes back.</summary>
    protected internal virtual void OnPause(bool paused)
    {
    }

    /// <summary>
    /// Called when the component is switched on or off. The engine's components use it instead of OnEnable and OnDisable, which a derived class could
    /// override without calling the base.
    /// </summary>
    private protected virtual void OnLiveChanged()
    {
    }

    internal void Attach(SceneObject owner)
    {
        m_object = owner;
        m_transform = this as Transform ?? owner.Transform;
    }

    /// <summary>Calls Awake, OnEnable or OnDisable when the active state or the enabled flag has changed.</summary>
    internal void UpdateLifecycle()
    {
        var active = m_object.ActiveInHierarchy && !IsDestroyed;
        if (active && !m_awake)
        {
            m_awake = true;
            Guard.Run(this, static c => c.Awake());
            active = m_object.ActiveInHierarchy && !IsDestroyed;
        }

        var live = active && m_enabled;
        if (live == m_live)
            return;

        m_live = live;
        OnLiveChanged();
        if (live)
        {
            Behaviours.Add(this);
            Guard.Run(this, static c => c.OnEnable());
        }
        else
        {
            Behaviours.Remove(this);
            Guard.Run(this, static c => c.OnDisable());
        }
    }

    protected internal override void Release()
    {
        if (IsDestroyed)
            return;

        if (m_live)
        {
            m_live = false;
            OnLiveChanged();
            Behaviours.Remove(this);
            Guard.Run(this, static c => c.OnDisable());
        }

        if (m_awake)
            Guard.Run(this, static c => c.OnDestroy());

        DelayedCalls.Cancel(this);
        base.Release();
        m_object.Remove(this);
    }
}
