namespace Q9Game;

/// <summary>Opens the tasks of the game's club.</summary>
public sealed class GameClubUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<GameClubMainUI>(IGameClubUI_Event.ShowGameClubMainUI);
}
