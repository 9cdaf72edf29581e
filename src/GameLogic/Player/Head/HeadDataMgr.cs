namespace Q9Game;

/// <summary>Portraits, frames and titles.</summary>
public sealed class HeadDataMgr : BaseLogicSys<HeadDataMgr>;
