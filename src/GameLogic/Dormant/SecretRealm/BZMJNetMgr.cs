namespace Q9Game;

/// <summary>Speaks for the secret realm once a server plays it. Until then it listens to nothing.</summary>
public sealed class BZMJNetMgr : DataCenterModule<BZMJNetMgr>;
