namespace Q9Game;

/// <summary>Rewards for playing and charging.</summary>
public sealed class WelfareDataMgr : BaseLogicSys<WelfareDataMgr>;
