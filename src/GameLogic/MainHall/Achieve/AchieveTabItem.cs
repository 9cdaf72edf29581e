namespace Q9Game;

/// <summary>The tab of a kind of feats.</summary>
public sealed class AchieveTabItem : SwitchTabItem;
