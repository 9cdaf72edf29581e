namespace Q9Game;

/// <summary>Pills.</summary>
public sealed class DanYaoDataMgr : BaseLogicSys<DanYaoDataMgr>;
