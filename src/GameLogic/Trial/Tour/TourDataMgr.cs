namespace Q9Game;

/// <summary>Touring while idle.</summary>
public sealed class TourDataMgr : BaseLogicSys<TourDataMgr>;
