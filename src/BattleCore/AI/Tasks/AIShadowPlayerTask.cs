namespace BattleCore;

/// <summary>Does nothing, for good: the figure of another player who isn't here.</summary>
public sealed class AIShadowPlayerTask : AIBaseTask;
