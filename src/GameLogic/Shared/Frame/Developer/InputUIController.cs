/*
 * Opens GMPanel when the ShowGmPannel event is raised, once RegUIMessage has added the listener.
 */
namespace Q9Game;

/// <summary>Opens the testers' command panel.</summary>
public sealed class InputUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener(ICommUI_Event.ShowGmPannel, OnShowGMUI);

    private static void OnShowGMUI() => UISys.Mgr.ShowWindowAsync<GMPanel>();
}
