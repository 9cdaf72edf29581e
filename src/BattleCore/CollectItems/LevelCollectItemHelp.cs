namespace BattleCore;

public static class LevelCollectItemHelp
{
    /// <summary>Draws from a pool of items. The rows that are sure to drop count too.</summary>
    public static List<CollectItemPoolConfig> GetRandomItemParam(BattleLevelLogic logic, uint poolID, uint count, Func<CollectItemPoolConfig, uint> getWeight) => [];
}
