namespace Q9Game;

/// <summary>The feast of fruits.</summary>
public sealed class FruitsFeastDataMgr : BaseLogicSys<FruitsFeastDataMgr>;
