namespace BattleCore;

/// <summary>An object that a pool hands out again and again.</summary>
public interface FMemPoolObject
{
    /// <summary>Makes the object ready for its next use.</summary>
    void InitFromPool();

    /// <summary>Lets go of what the object holds, before it goes back.</summary>
    void Destroy();
}
