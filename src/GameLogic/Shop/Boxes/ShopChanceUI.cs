namespace Q9Game;

/// <summary>Shows the odds of each quality in the boxes.</summary>
public sealed class ShopChanceUI : UIWindow
{
}
