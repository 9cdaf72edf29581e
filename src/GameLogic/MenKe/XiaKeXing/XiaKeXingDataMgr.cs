namespace Q9Game;

/// <summary>The hero season pass.</summary>
public sealed class XiaKeXingDataMgr : BaseLogicSys<XiaKeXingDataMgr>;
