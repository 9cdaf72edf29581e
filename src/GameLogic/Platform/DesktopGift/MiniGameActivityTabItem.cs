namespace Q9Game;

/// <summary>Tab of a service, with a red dot when its reward can be claimed.</summary>
public sealed class MiniGameActivityTabItem : SwitchTabItem;
