namespace Q9Game;

/// <summary>Bounties and escorts.</summary>
public sealed class BountyDataMgr : BaseLogicSys<BountyDataMgr>;
