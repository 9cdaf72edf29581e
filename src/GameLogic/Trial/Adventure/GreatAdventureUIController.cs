namespace Q9Game;

/// <summary>Opens the windows of the adventure on a dice board.</summary>
public sealed class GreatAdventureUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<GreatAdventureUI>(IGreatAdventureUI_Event.ShowGreatAdventureUI);
        UISys.OpenOn<GreatAdventureRoundUI>(IGreatAdventureUI_Event.ShowGreatAdventureRoundUI);
    }
}
