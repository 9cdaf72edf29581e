namespace Q9Game;

/// <summary>What takes part in the frame without being a logic system of its own; see <see cref="BehaviourSingleSystem"/>.</summary>
public abstract class BaseBehaviourSingleton
{
    public bool m_isStart;

    public virtual void Awake()
    {
    }

    /// <summary>Asked once, after the start.</summary>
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
