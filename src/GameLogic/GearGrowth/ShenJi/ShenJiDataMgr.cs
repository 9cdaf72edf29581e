namespace Q9Game;

/// <summary>Divine machines.</summary>
public sealed class ShenJiDataMgr : BaseLogicSys<ShenJiDataMgr>;
