namespace Q9Game;

/// <summary>Season pass of the secret realm.</summary>
public sealed class BZMJZhanLingMainUI : BZMJDialog;
