/*
 * Ties the reward window and the binding window to their separate show events.
 */
namespace Q9Game;

public sealed class MobileBindAwardUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<MobileBindAwardUI>(IMobileBindAwardUI_Event.OnShowMobileBindAwardUI);
        UISys.OpenOn<MobileBindUI>(IMobileBindAwardUI_Event.OnShowMobileBindUI);
    }
}
