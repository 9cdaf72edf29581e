namespace Q9Game;

/// <summary>The fortune tree.</summary>
public sealed class ZhaoCaiActDataMgr : BaseLogicSys<ZhaoCaiActDataMgr>;
