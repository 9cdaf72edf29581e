/*
 * Opens the ThreeDayActUI window each time ShowThreeDayActUI is raised, once RegUIMessage has run.
 */
namespace Q9Game;

/// <summary>Opens the Lanterns event.</summary>
public sealed class ThreeDayActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<ThreeDayActUI>(IThreeDayActUI_Event.ShowThreeDayActUI);
}
