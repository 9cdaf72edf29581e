namespace Q9Game;

/// <summary>Base class of singletons that are updated every frame by <see cref="BehaviourSingleSystem"/>, without being logic systems.</summary>
public abstract class BaseBehaviourSingleton
{
    public bool m_isStart;

    public virtual void Awake()
    {
    }

    /// <summary>Whether <see cref="LateUpdate"/> is called. Read once, after the start.</summary>
    public virtual bool IsHaveLateUpdate() => false;

    public virtual void Start()
    {
    }

    public virtual void Update()
    {
    }

    public virtual void LateUpdate()
    {
    }
}
