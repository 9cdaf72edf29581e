namespace Q9Game;

/// <summary>Tells how likely each quality is in the boxes.</summary>
public sealed class ShopChanceUI : UIWindow
{
}
