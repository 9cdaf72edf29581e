/*
 * Links login events to their windows: once RegUIMessage has run, raising one opens or closes
 * MainLoginUI, or opens ConsentAgreementUI and runs its Init.
 */
namespace Q9Game;

/// <summary>Opens and closes the screens of the login.</summary>
public sealed class LoginUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener(ILoginUI_Event.ShowMainLogin, static () => UISys.Mgr.ShowWindowAsync<MainLoginUI>());
        GameEvent.AddListener(ILoginUI_Event.CloseMainLogin, static () => UISys.Mgr.CloseWindow<MainLoginUI>());
        GameEvent.AddListener(ICommUI_Event.ShowConsentAgreementUI, static () => UISys.Mgr.ShowWindowAsync<ConsentAgreementUI>(static window => window.Init()));
    }
}
