namespace Q9Game;

/// <summary>Tab for the feats (achievements) of one type.</summary>
public sealed class AchieveTabItem : SwitchTabItem;
