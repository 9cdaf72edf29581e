namespace Q9Game;

/// <summary>Opens the feats' window.</summary>
public sealed class AchieveUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<AchieveUI>(IAchieveUI_Event.ShowAchieveUI);
}
