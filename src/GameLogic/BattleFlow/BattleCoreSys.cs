namespace Q9Game;

/// <summary>Runs the simulation of the battle.</summary>
public sealed class BattleCoreSys : BaseLogicSys<BattleCoreSys>;
