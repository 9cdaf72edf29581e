namespace Q9Game;

/// <summary>The immortal's treasury.</summary>
public sealed class XianJunBaoKuDataMgr : BaseLogicSys<XianJunBaoKuDataMgr>;
