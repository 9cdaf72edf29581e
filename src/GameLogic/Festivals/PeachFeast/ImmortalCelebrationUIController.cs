/*
 * Connects the feast's two opening events to their windows, so that callers raise an event and
 * needn't know the window classes.
 */
namespace Q9Game;

/// <summary>Opens the windows of the Peach Feast.</summary>
public sealed class ImmortalCelebrationUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<ImmortalCelebrationMainUI>(IImmortalCelebrationUI_Event.ShowImmortalCelebrationMainUI);
        GameEvent.AddListener<uint>(IImmortalCelebrationUI_Event.ShowSignRetroActiveUI, ShowSignRetroactiveUI);
    }

    /// <summary>
    /// The window opens asynchronously, so the day is handed over in the callback, once there is a
    /// window to fill.
    /// </summary>
    private static void ShowSignRetroactiveUI(uint day) => UISys.Mgr.ShowWindowAsync<SevenSignRetroActiveUI>(window => window.Display(day));
}
