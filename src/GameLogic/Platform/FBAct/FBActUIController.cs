/*
 * Opens FBActUI on the event ShowFBActUI, once RegUIMessage has registered it.
 */
namespace Q9Game;

public sealed class FBActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<FBActUI>(IFBActUI_Event.ShowFBActUI);
}
