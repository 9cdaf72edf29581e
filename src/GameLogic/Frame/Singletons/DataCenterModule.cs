namespace Q9Game;

/// <summary>A part of the session's data. The data centre calls its modules in a fixed order.</summary>
public interface IDataCenterModule
{
    void Init();

    /// <summary>A player who was logged in leaves; the module forgets what belongs to him.</summary>
    void OnRoleLogout();

    /// <summary>Every frame while a player is logged in.</summary>
    void OnUpdate();
}

/// <inheritdoc cref="IDataCenterModule"/>
public abstract class DataCenterModule<T> : Singleton<T>, IDataCenterModule where T : class, new()
{
    public virtual void Init()
    {
    }

    public virtual void OnRoleLogout()
    {
    }

    public virtual void OnUpdate()
    {
    }
}
