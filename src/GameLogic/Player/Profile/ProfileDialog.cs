namespace Q9Game;

/// <summary>A dialog over the player's profile.</summary>
public abstract class ProfileDialog : UIWindow
{
    protected override void OnCreate() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(false);

    protected override void OnDestroy() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(true);
}
