namespace Q9Game;

/// <summary>A part of the session's data. The data centre calls its modules in a fixed order.</summary>
public interface IDataCenterModule
{
    void Init();

    /// <summary>Called when the role has logged out. Clears the role's data.</summary>
    void OnRoleLogout();

    /// <summary>Called every frame while a role is logged in.</summary>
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
