namespace Q9Game;

/// <summary>Formations.</summary>
public sealed class ZhenFaDataMgr : BaseLogicSys<ZhenFaDataMgr>;
