namespace Q9Game;

/// <inheritdoc/>
public sealed class HeadTabItem : SwitchTabItem;
