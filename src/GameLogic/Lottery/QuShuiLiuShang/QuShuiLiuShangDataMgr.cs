namespace Q9Game;

/// <summary>The river feast.</summary>
public sealed class QuShuiLiuShangDataMgr : BaseLogicSys<QuShuiLiuShangDataMgr>;
