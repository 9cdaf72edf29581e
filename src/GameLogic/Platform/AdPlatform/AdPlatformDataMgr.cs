namespace Q9Game;

/// <summary>Rewards for watching videos.</summary>
public sealed class AdPlatformDataMgr : BaseLogicSys<AdPlatformDataMgr>;
