namespace Q9Game;

/// <summary>A logic system that overrides only what it needs. It is called once <see cref="GameApp"/> lists it.</summary>
public abstract class BaseLogicSys<T> : Singleton<T>, ILogicSys where T : class, new()
{
    public virtual bool OnInit() => true;

    public virtual void OnDestroy()
    {
    }

    public virtual void OnStart()
    {
    }

    public virtual void OnUpdate()
    {
    }

    public virtual void OnLateUpdate()
    {
    }

    public virtual void OnFixedUpdate()
    {
    }

    public virtual void OnRoleLogout()
    {
    }

    public virtual void OnApplicationPause(bool pause)
    {
    }
}
