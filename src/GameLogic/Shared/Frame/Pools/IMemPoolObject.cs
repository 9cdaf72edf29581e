namespace Q9Game;

/// <summary>An object that is pooled and reused.</summary>
public interface IMemPoolObject
{
    /// <summary>Called each time it is taken from the pool.</summary>
    void InitFromPool();

    /// <summary>Called each time it is returned to the pool. Must release all references.</summary>
    void Destroy();
}
