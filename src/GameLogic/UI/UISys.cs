namespace Q9Game;

/// <summary>Owns the windows.</summary>
public sealed class UISys : BaseLogicSys<UISys>;
