namespace Q9Game;

/// <summary>Opens the windows of heads, frames and titles.</summary>
public sealed class HeadSettingUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<HeadSettingUI>(IHeadSettingUI_Event.ShowHeadSettingUI);
        UISys.OpenOn<PlayerChooseLocalPhotoUI>(IHeadSettingUI_Event.ShowPlayerChooseLocalPhotoUI);
    }
}
