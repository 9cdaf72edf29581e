namespace Q9Game;

/// <summary>Opens the New Year's festival.</summary>
public sealed class SpringActivityUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<SpringActivityUI>(ISpringActivityUI_Event.ShowSpringActivityUI);
}
