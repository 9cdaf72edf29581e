namespace Q9Game;

/// <summary>Node of the HUD that is shown in hell levels.</summary>
public sealed class BattleHellLevelPage : UIWindowWidget;
