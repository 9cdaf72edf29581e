namespace BattleCore;

/// <summary>Knows what each player sees, which is part of the simulation.</summary>
public sealed class BattleCameraMgr : BattleSystem;
