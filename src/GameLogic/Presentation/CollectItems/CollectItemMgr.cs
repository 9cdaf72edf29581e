namespace Q9Game;

/// <summary>What lies on the ground to be picked up.</summary>
public sealed class CollectItemMgr : BaseLogicSys<CollectItemMgr>;
