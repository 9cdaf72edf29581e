namespace Q9Game;

/// <summary>Tells how boxes draw skills.</summary>
public sealed class BattleTurnTableRuleUI : UIWindow
{
    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;
}
