namespace Q9Game;

/// <summary>Treasure hidden in the JiangHu.</summary>
public sealed class MysticalTreasureDataMgr : BaseLogicSys<MysticalTreasureDataMgr>;
