namespace Q9Game;

/// <summary>The secret realm's place among the features. It keeps nothing yet.</summary>
public sealed class BZMJDataMgr : DataCenterModule<BZMJDataMgr>;
