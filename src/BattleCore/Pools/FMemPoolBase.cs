namespace BattleCore;

/// <summary>A pool that belongs to a battle and is emptied with it.</summary>
public interface FMemPoolBase
{
    void ClearPool();
}
