namespace Q9Game;

/// <summary>Character models in the windows behind the top one.</summary>
public static class FigureCover
{
    /// <summary>Hides the models behind this window until it closes.</summary>
    public static void HideFigures(this UIWindow window)
    {
        Show(false);
        window.RunOnClose(static () => Show(true));
    }

    private static void Show(bool isShown)
    {
        GameEvent.Get<IFashionUI>().ShowFashionUIModel(isShown);
        GameEvent.Get<ICommUI>().ShowEquipPageModel(isShown);
    }
}
