namespace Q9Game;

/// <summary>The tapping game of the JiangHu.</summary>
public sealed class DaLiJiangHuDataMgr : BaseLogicSys<DaLiJiangHuDataMgr>;
