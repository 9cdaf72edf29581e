namespace Q9Game;

/// <summary>The tab of a kind of achievements.</summary>
public sealed class AchieveTabItem : SwitchTabItem;
