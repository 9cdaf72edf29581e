namespace BattleCore;

/// <summary>A pool that belongs to a battle and is cleared with it.</summary>
public interface FMemPoolBase
{
    void ClearPool();
}
