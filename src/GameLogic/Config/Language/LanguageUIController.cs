/*
 * Opens or closes the LanguageUI window when an event of ILanguageUI is raised, once RegUIMessage
 * has added the listeners.
 */
namespace Q9Game;

/// <summary>Opens and closes the choice of language.</summary>
public sealed class LanguageUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener(ILanguageUI_Event.ShowLanguageUI, static () => UISys.Mgr.ShowWindowAsync<LanguageUI>());
        GameEvent.AddListener(ILanguageUI_Event.CloseLanguageUI, static () => UISys.Mgr.CloseWindow<LanguageUI>());
    }
}
