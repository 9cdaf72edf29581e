namespace Q9Game;

/// <summary>Shows the odds of each quality in the boxes. They stand in its template.</summary>
public sealed class ShopChanceUI : UIWindow
{
}
