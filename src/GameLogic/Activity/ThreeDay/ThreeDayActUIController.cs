namespace Q9Game;

/// <summary>Opens the event with the board of lanterns.</summary>
public sealed class ThreeDayActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<ThreeDayActUI>(IThreeDayActUI_Event.ShowThreeDayActUI);
}
