namespace Q9Game;

/// <summary>The highest VIP rank.</summary>
public sealed class SVIPDataMgr : BaseLogicSys<SVIPDataMgr>;
