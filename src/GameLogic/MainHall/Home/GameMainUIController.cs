namespace Q9Game;

/// <summary>Opens and closes the home screen.</summary>
public sealed class GameMainUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<Action?>(ICommUI_Event.ShowGameMainUI, static onLoaded => UISys.Mgr.ShowWindowAsync<GameMainUI>(_ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            onLoaded?.Invoke();
        }));
        GameEvent.AddListener(ICommUI_Event.CloseGameMainUI, static () => UISys.Mgr.CloseWindow<GameMainUI>());
    }
}
