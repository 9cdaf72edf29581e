namespace Q9Game;

/// <summary>Tab of a type of feats.</summary>
public sealed class AchieveTabItem : SwitchTabItem;
