namespace Q9Game;

/// <summary>The beginner's tasks.</summary>
public sealed class BeginnerGuideDataMgr : BaseLogicSys<BeginnerGuideDataMgr>;
