namespace Q9Game;

/// <summary>The season's pass.</summary>
public sealed class BZMJZhanLingMainUI : BZMJDialog;
