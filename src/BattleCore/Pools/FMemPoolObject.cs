namespace BattleCore;

/// <summary>An object that can be pooled.</summary>
public interface FMemPoolObject
{
    /// <summary>Prepares the object for its next use.</summary>
    void InitFromPool();

    /// <summary>Releases the object's references before it returns to the pool.</summary>
    void Destroy();
}
