namespace Q9Game;

/// <summary>Opens and closes the window for choosing a language.</summary>
public sealed class LanguageUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<LanguageUI>(ILanguageUI_Event.ShowLanguageUI);
        GameEvent.AddListener(ILanguageUI_Event.CloseLanguageUI, static () => UISys.Mgr.CloseWindow<LanguageUI>());
    }
}
