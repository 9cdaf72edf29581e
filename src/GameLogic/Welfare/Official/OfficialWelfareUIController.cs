namespace Q9Game;

/// <summary>Opens the official account and the personal service.</summary>
public sealed class OfficialWelfareUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<OfficialWelfareUI, OfficialWelfareType>(
        IOfficialWelfareUI_Event.ShowOfficialWelfareUI, static (window, type) => window.Init(type));
}
