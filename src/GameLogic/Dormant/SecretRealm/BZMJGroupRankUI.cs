namespace Q9Game;

/// <summary>Window for the ranking of the player's group in the secret realm. It is still empty.</summary>
public sealed class BZMJGroupRankUI : BZMJDialog;
