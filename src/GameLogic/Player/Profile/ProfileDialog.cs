namespace Q9Game;

/// <summary>Dialog over the player's profile. Hides the game circle's button, which the host would draw over it.</summary>
public abstract class ProfileDialog : UIWindow
{
    protected override void OnCreate() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(false);

    protected override void OnDestroy() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(true);
}
