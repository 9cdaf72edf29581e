namespace Q9Game;

/// <summary>Opens the windows of the welfare centre.</summary>
public sealed class WelfareUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<AdVideoStageUI>(IWelfareUI_Event.ShowADVideoMainUI);
}
