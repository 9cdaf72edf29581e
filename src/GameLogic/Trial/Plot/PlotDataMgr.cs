namespace Q9Game;

/// <summary>The story.</summary>
public sealed class PlotDataMgr : BaseLogicSys<PlotDataMgr>;
