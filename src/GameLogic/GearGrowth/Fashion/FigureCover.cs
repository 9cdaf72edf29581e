namespace Q9Game;

/// <summary>For windows that lie over a wardrobe or a stage.</summary>
public static class FigureCover
{
    /// <summary>The figure that is tried on there steps aside until the window ends.</summary>
    public static void HideFigures(this UIWindow window)
    {
        GameEvent.Get<IFashionUI>().ShowFashionUIModel(false);
        window.Hold(static () => GameEvent.Get<IFashionUI>().ShowFashionUIModel(true));
    }
}
