namespace Q9Game;

/// <summary>The welfare centre's own offers.</summary>
public sealed class FuLiZhongXinDataMgr : BaseLogicSys<FuLiZhongXinDataMgr>;
