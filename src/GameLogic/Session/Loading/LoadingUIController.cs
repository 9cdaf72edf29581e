/*
 * Ties UI events to the two windows that cover a change of place, LoadingUI and LevelTransitionUI,
 * once RegUIMessage has registered the listeners.
 */
namespace Q9Game;

/// <summary>Opens and closes what covers the screen between two places.</summary>
public sealed class LoadingUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<PlotUI>(ICommUI_Event.ShowAsyncPlotUI);
        // The caller's action, which may be null, goes to the window's Init.
        GameEvent.AddListener<Action?>(ICommUI_Event.ShowLoadingUI, static action => UISys.Mgr.ShowWindowAsync<LoadingUI>(window => window.Init(action), true));
        GameEvent.AddListener(ICommUI_Event.CloseLoadingUI, static () => UISys.Mgr.CloseWindow<LoadingUI>());
        GameEvent.AddListener<Action?>(ICommUI_Event.ShowFadeUI, static action => UISys.Mgr.ShowWindowAsync<LevelTransitionUI>(window => window.Init(action)));
        // The event doesn't say which cover is up, so both windows are asked for.
        GameEvent.AddListener(ICommUI_Event.OnLoadFinish, static () =>
        {
            UISys.Mgr.GetWindowAsync<LoadingUI>(static window => window.FinishLoad());
            UISys.Mgr.GetWindowAsync<LevelTransitionUI>(static window => window.FinishLoad());
        });
    }
}
