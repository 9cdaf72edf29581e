namespace Q9Game;

/// <summary>Character models in the windows behind the top one.</summary>
public static class BackgroundModels
{
    /// <summary>Hides the models behind this window until it closes.</summary>
    public static void HideBackgroundModels(this UIWindow window)
    {
        ShowBackgroundModels(false);
        window.RunOnClose(static () => ShowBackgroundModels(true));
    }

    private static void ShowBackgroundModels(bool isShown)
    {
        GameEvent.Get<IFashionUI>().ShowFashionUIModel(isShown);
        GameEvent.Get<ICommUI>().ShowEquipPageModel(isShown);
    }
}
