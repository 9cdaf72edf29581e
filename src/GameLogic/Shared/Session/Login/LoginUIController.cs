/*
 * Turns login events into window calls, so whoever raises an event needs no reference to the
 * window class. RegUIMessage must run before the first of these events, because a listener hears
 * only what is raised after it was added.
 */
namespace Q9Game;

/// <summary>Opens and closes the windows of the login.</summary>
public sealed class LoginUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<MainLoginUI>(ILoginUI_Event.ShowMainLogin);
        GameEvent.AddListener(ILoginUI_Event.CloseMainLogin, static () => UISys.Mgr.CloseWindow<MainLoginUI>());
        GameEvent.AddListener(ILoginUI_Event.ShowCreateRoleUI, static () =>
        {
            UISys.Mgr.CloseWindow<MainLoginUI>();
            UISys.Mgr.ShowWindowAsync<InputRoleNameUI>();
        });
        GameEvent.AddListener(ILoginUI_Event.CloseCreateRoleUI, static () => UISys.Mgr.CloseWindow<InputRoleNameUI>());
        GameEvent.AddListener(ICommUI_Event.ShowConsentAgreementUI, static () => UISys.Mgr.ShowWindowAsync<ConsentAgreementUI>(static window => window.Init()));
    }
}
