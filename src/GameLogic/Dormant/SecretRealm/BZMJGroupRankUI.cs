namespace Q9Game;

/// <summary>The places of the player's group.</summary>
public sealed class BZMJGroupRankUI : BZMJDialog;
