namespace Q9Game;

/// <summary>Base class of logic systems, with an empty method for each phase. A system is only called once <see cref="GameApp"/> lists it.</summary>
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
