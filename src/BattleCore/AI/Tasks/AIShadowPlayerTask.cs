namespace BattleCore;

/// <summary>Does nothing and never ends: for the hero of a player who isn't connected.</summary>
public sealed class AIShadowPlayerTask : AIBaseTask;
