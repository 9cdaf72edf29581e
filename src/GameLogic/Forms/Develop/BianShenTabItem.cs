namespace Q9Game;

/// <summary>A tab that only shows its name.</summary>
public sealed class BianShenTabItem : SwitchTabItem;
