namespace Q9Game;

/// <summary>Opens what the game's makers offer themselves.</summary>
public sealed class OfficialWelfareUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener<OfficialWelfareType>(
        IOfficialWelfareUI_Event.ShowOfficialWelfareUI, static type => UISys.Mgr.ShowWindowAsync<OfficialWelfareUI>(window => window.Init(type)));
}
