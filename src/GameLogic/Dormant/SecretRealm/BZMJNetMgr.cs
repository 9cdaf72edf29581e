namespace Q9Game;

/// <summary>Placeholder for the secret realm's messages.</summary>
public sealed class BZMJNetMgr : DataCenterModule<BZMJNetMgr>;
