namespace Q9Game;

/// <summary>The place that hell levels have on the screen.</summary>
public sealed class BattleHellLevelPage : UIWindowWidget;
