namespace Q9Game;

/// <summary>Explains how boxes draw skills.</summary>
public sealed class BattleTurnTableRuleUI : UIWindow
{
    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;
}
