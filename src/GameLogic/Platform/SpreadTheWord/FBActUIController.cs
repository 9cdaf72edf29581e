namespace Q9Game;

/// <summary>Opens the social activity ("Spread the word").</summary>
public sealed class FBActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<FBActUI>(IFBActUI_Event.ShowFBActUI);
}
