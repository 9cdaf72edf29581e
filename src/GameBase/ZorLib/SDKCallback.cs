namespace Q9Game;

/// <summary>What the device and the channel's SDK tell the game. Whoever wants to hear it sets an action.</summary>
public static class SDKCallback
{
    /// <summary>Takes the channel's account as JSON, or why there is none.</summary>
    public static Action<string>? LoginSuccessAction { get; set; }

    /// <inheritdoc cref="LoginSuccessAction"/>
    public static Action<string>? LoginCancelAction { get; set; }

    /// <summary>The channel has logged the account out.</summary>
    public static Action? GameLogoutAction { get; set; }

    /// <summary>The channel wants the game to end; true lets the game ask the player.</summary>
    public static Action<bool>? ExitAction { get; set; }

    /// <summary>The player asked to go back, with the key or the gesture for it.</summary>
    public static Action? BackBtnClickAction { get; set; }

    /// <summary>The player has agreed to fetch a new version of the program, and it has come.</summary>
    public static Action? UpgradeAction { get; set; }

    /// <inheritdoc cref="UpgradeAction"/>
    public static Action? UpgradeSucAction { get; set; }

    public static void OnBackBtnClick() => BackBtnClickAction?.Invoke();

    public static void OnUpgrade() => UpgradeAction?.Invoke();

    public static void OnUpgradeSuc() => UpgradeSucAction?.Invoke();
}
