/*
 * Opens GameClubMainUI on its show event, once RegUIMessage has registered it.
 */
namespace Q9Game;

public sealed class GameClubUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<GameClubMainUI>(IGameClubUI_Event.ShowGameClubMainUI);
}
