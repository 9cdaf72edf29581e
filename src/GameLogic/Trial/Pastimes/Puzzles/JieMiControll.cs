/*
 * Maps the events of both games to their windows: the show events open a window and load the
 * level, and the game over events share EndGame.
 */
namespace Q9Game;

/// <summary>Opens and closes the road puzzle and the tower game.</summary>
public sealed class JieMiControll : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<uint>(IJieMiUI_Event.ShowJieMiUI, static level => UISys.Mgr.ShowWindowAsync<JieMiUI>(window => window.InitLevelData(level)));
        GameEvent.AddListener<uint>(IJieMiUI_Event.ShowTowerUI, static level => UISys.Mgr.ShowWindowAsync<TowerUI>(window => window.InitLevel(level)));
        GameEvent.AddListener<bool, bool>(IJieMiUI_Event.JiMiGameOver, EndGame<JieMiUI>);
        GameEvent.AddListener<bool, bool>(IJieMiUI_Event.TowerGameOver, EndGame<TowerUI>);
    }

    private static void EndGame<T>(bool isSuccess, bool isRepeat) where T : MiniGameWindow
    {
        // Finish marks the result as reported, so the closing window doesn't count as a loss; this
        // has to precede another try.
        UISys.Mgr.GetWindow<T>()?.Finish();
        if (isRepeat)
            ChannelMiniGameEntrySys.Instance.RepeatEnterCurMiniGameLevel();
    }
}
