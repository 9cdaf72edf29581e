namespace Q9Game;

/// <summary>A tab that is only its name.</summary>
public sealed class BianShenTabItem : SwitchTabItem;
