namespace BattleCore;

/// <summary>Empty: reserves the level's place in the order of systems. The rules are in <see cref="BattleLevelLogic"/>.</summary>
public sealed class BattleLevel : BattleSystem;
