namespace Q9Game;

/// <summary>Matched battles between players.</summary>
public sealed class PvpSys : BaseLogicSys<PvpSys>;
