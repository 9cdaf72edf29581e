namespace Q9Game;

/// <summary>Mounts.</summary>
public sealed class HorseSys : BaseLogicSys<HorseSys>;
