/*
 * Connects the transition events to their windows: the two show events open a window and hand it
 * the caller's action, and OnLoadFinish tells both windows that the loading is done.
 */
namespace Q9Game;

/// <summary>Opens and closes the loading screen and the other transitions between scenes.</summary>
public sealed class LoadingUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<LoadingUI, Action?>(ICommUI_Event.ShowLoadingUI, static (window, action) => window.Init(action), waits: true);
        // Bypasses FinishLoad, so neither its delay nor its check for an already scheduled loading
        // action applies.
        GameEvent.AddListener(ICommUI_Event.CloseLoadingUI, static () => UISys.Mgr.CloseWindow<LoadingUI>());
        UISys.OpenOn<LevelTransitionUI, Action?>(ICommUI_Event.ShowFadeUI, static (window, action) => window.Init(action));
        GameEvent.AddListener(ICommUI_Event.OnLoadFinish, static () =>
        {
            UISys.Mgr.GetWindowAsync<LoadingUI>(static window => window.FinishLoad());
            UISys.Mgr.GetWindowAsync<LevelTransitionUI>(static window => window.FinishLoad());
        });
    }
}
