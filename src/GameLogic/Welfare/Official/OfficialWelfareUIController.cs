namespace Q9Game;

/// <summary>Opens what the game's makers offer themselves.</summary>
public sealed class OfficialWelfareUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<OfficialWelfareUI, OfficialWelfareType>(
        IOfficialWelfareUI_Event.ShowOfficialWelfareUI, static (window, type) => window.Init(type));
}
