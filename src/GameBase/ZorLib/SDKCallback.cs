namespace Q9Game;

/// <summary>What the device and the channel's SDK tell the game. Each action has one owner, who sets it: a second one would put out the first.</summary>
public static class SDKCallback
{
    /// <summary>Called after the channel's login, with the account as JSON.</summary>
    public static Action<string>? LoginSuccessAction;

    /// <summary>Called when the channel's login failed or was cancelled, with the reason.</summary>
    public static Action<string>? LoginCancelAction;

    /// <summary>The channel has logged the account out.</summary>
    public static Action? GameLogoutAction;

    /// <summary>The channel wants the game to end; true lets the game ask the player.</summary>
    public static Action<bool>? ExitAction;

    /// <summary>The player asked to go back, with the key or the gesture for it.</summary>
    public static Action? BackBtnClickAction;

    /// <summary>Called when an update begins.</summary>
    public static Action? UpgradeAction;

    /// <summary>Called when the files of an update are installed.</summary>
    public static Action? UpgradeSucAction;

    /// <summary>The game's account now belongs to one of the channel's.</summary>
    public static Action? BindAccountSuccessAction;

    public static Action<string>? FBShareAndThumbUpAction;

    /// <summary>Shows or hides the entry to an activity of the channel.</summary>
    public static Action<bool>? IsShowActEntranceAction;

    /// <summary>How the binding of a phone ended: JSON with "ret" and maybe "info".</summary>
    public static Action<string>? IphoneSuccessAction;

    /// <summary>Customer service has answered: JSON with "counts".</summary>
    public static Action<string>? QiYuNewMessage;

    public static Action<string>? ShowWebPayUIAction;
    public static Action<string>? SaveAppToDesktopSuccessAction;

    public static void OnLoginSuccess(string msg) => LoginSuccessAction?.Invoke(msg);

    public static void OnLoginCancel(string msg)
    {
        LoginCancelAction?.Invoke(msg);
        DEventLogReport.SdkLoginFail();
    }

    public static void PlatformToGameLogout() => GameLogoutAction?.Invoke();

    public static void OnExit(bool showGameExit) => ExitAction?.Invoke(showGameExit);

    public static void OnBackBtnClick() => BackBtnClickAction?.Invoke();

    public static void OnUpgrade() => UpgradeAction?.Invoke();

    public static void OnUpgradeSuc() => UpgradeSucAction?.Invoke();

    public static void OnBindAccountSuccess() => BindAccountSuccessAction?.Invoke();

    public static void OnFBShareAndThumbUp(string msg) => FBShareAndThumbUpAction?.Invoke(msg);

    public static void OnIsShowActEntranceAction(bool showEntrance) => IsShowActEntranceAction?.Invoke(showEntrance);

    public static void GetUnReadMessage(string msg) => QiYuNewMessage?.Invoke(msg);

    public static void ShowWebPayUI(string msg) => ShowWebPayUIAction?.Invoke(msg);

    public static void SaveAppToDesktopSuccess(string msg) => SaveAppToDesktopSuccessAction?.Invoke(msg);
}
