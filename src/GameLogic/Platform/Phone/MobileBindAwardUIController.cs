namespace Q9Game;

/// <summary>Opens the reward for binding a phone number, and its form.</summary>
public sealed class MobileBindAwardUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<MobileBindAwardUI>(IMobileBindAwardUI_Event.OnShowMobileBindAwardUI);
        UISys.OpenOn<MobileBindUI>(IMobileBindAwardUI_Event.OnShowMobileBindUI);
    }
}
