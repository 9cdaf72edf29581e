namespace Q9Game;

/// <summary>Opens the window about the game's official chat account and the personal customer service.</summary>
public sealed class OfficialWelfareUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<OfficialWelfareUI, OfficialWelfareType>(
        IOfficialWelfareUI_Event.ShowOfficialWelfareUI, static (window, type) => window.Init(type));
}
