namespace Q9Game;

/// <summary>What the welfare centre asks the server.</summary>
public sealed partial class WelfareNetMgr : DataCenterModule<WelfareNetMgr>;
