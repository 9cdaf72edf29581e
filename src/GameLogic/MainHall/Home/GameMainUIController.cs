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
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.BattleMainDiff, static (_, _) => UncoverHome());
    }

    /// <summary>The way into the next level is on the home screen itself.</summary>
    private static void UncoverHome()
    {
        if (!UISys.Mgr.CheckWindowValid<GameMainUI>()) return;
        foreach (var window in UISys.Mgr.GetAllWindowList())
        {
            if (!window.IsFixedUI()) UISys.Mgr.CloseWindow(window);
        }
    }
}
