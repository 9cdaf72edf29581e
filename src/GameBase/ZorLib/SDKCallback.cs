namespace Q9Game;

/// <summary>Callbacks from the device and the channel's SDK. Each action has a single handler, which sets it.</summary>
public static class SDKCallback
{
    /// <summary>Called after the channel's login, with the account as JSON.</summary>
    public static Action<string>? LoginSuccessAction;

    /// <summary>Called when the channel's login failed or was cancelled, with the reason.</summary>
    public static Action<string>? LoginCancelAction;

    /// <summary>Called when the channel has logged out the account.</summary>
    public static Action? GameLogoutAction;

    /// <summary>Called when the channel requests the end of the game, with whether the game must ask the player.</summary>
    public static Action<bool>? ExitAction;

    /// <summary>Called for the back key or gesture.</summary>
    public static Action? BackBtnClickAction;

    /// <summary>Called when an update begins.</summary>
    public static Action? UpgradeAction;

    /// <summary>Called when the files of an update are installed.</summary>
    public static Action? UpgradeSucAction;

    /// <summary>Called when the game's account was bound to one of the channel's.</summary>
    public static Action? BindAccountSuccessAction;

    /// <summary>Called when the player has shared or liked the game's page.</summary>
    public static Action<string>? FBShareAndThumbUpAction;

    /// <summary>Called to show or hide the button for an activity of the channel.</summary>
    public static Action<bool>? IsShowActEntranceAction;

    /// <summary>Called with the result of binding a phone: JSON with "ret" and optionally "info".</summary>
    public static Action<string>? IphoneSuccessAction;

    /// <summary>Called when customer service has answered, with JSON that has "counts".</summary>
    public static Action<string>? QiYuNewMessage;

    /// <summary>Called to show a page for payments, with its URL.</summary>
    public static Action<string>? ShowWebPayUIAction;

    /// <summary>Called when the game was put on the device's home screen.</summary>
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
