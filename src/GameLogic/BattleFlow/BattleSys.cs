namespace Q9Game;

/// <summary>Enters and leaves battles.</summary>
public sealed class BattleSys : BaseLogicSys<BattleSys>;
