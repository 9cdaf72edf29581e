namespace Q9Game;

/// <summary>Ranking of the player's group.</summary>
public sealed class BZMJGroupRankUI : BZMJDialog;
