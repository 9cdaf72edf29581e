namespace Q9Game;

/// <summary>Placeholder for the secret realm's data.</summary>
public sealed class BZMJDataMgr : DataCenterModule<BZMJDataMgr>;
