namespace Q9Game;

/// <summary>Window for the season pass of the secret realm. It is still empty.</summary>
public sealed class BZMJZhanLingMainUI : BZMJDialog;
