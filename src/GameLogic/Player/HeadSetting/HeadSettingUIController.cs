/*
 * Subscribes to two UI events, so that raising either one opens its window asynchronously; no
 * window opens until RegUIMessage has run.
 */
namespace Q9Game;

/// <summary>Opens the windows of heads, frames and titles.</summary>
public sealed class HeadSettingUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener(IHeadSettingUI_Event.ShowHeadSettingUI, static () => UISys.Mgr.ShowWindowAsync<HeadSettingUI>());
        GameEvent.AddListener(IHeadSettingUI_Event.ShowPlayerChooseLocalPhotoUI, static () => UISys.Mgr.ShowWindowAsync<PlayerChooseLocalPhotoUI>());
    }
}
