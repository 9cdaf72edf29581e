namespace BattleCore;

/// <summary>The level's place in the order of systems; the level's own rules are the level logic's.</summary>
public sealed class BattleLevel : BattleSystem;
