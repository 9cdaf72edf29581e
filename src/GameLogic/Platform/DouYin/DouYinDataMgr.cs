namespace Q9Game;

/// <summary>Push cards of the video platform.</summary>
public sealed class DouYinDataMgr : BaseLogicSys<DouYinDataMgr>;
