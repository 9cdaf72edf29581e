namespace Q9Game;

/// <summary>A service of the channel; its dot says that a reward waits.</summary>
public sealed class MiniGameActivityTabItem : SwitchTabItem;
