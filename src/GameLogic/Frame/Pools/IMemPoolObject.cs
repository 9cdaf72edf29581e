namespace Q9Game;

/// <summary>Something that is used again and again instead of being made anew.</summary>
public interface IMemPoolObject
{
    /// <summary>Makes it ready, every time it is handed out.</summary>
    void InitFromPool();

    /// <summary>Lets go of what it holds, every time it is given back.</summary>
    void Destroy();
}
