namespace Q9Game;

/// <summary>The road from the login screen to a role in the game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILoginUI
{
    void ShowMainLogin();

    void CloseMainLogin();

    void OnLoadDirResult(CSMsgResult result);

    /// <param name="account">Null when there was no usable answer.</param>
    void OnAuthResult(CSMsgResult result, AuthAccountObject? account);

    void OnLoadDirSuccess();

    /// <summary>Another server is chosen.</summary>
    void OnCurrDirChanged();

    void OnAuthSuccess();

    void OnAuthFailed();

    void OnAuthLogout();

    /// <summary>The game server lets the account in.</summary>
    void OnAccountLoginOK(bool haveRole, ulong roleID);

    void UpdateRandomName(string name);

    void ShowCreateRoleUI();

    void CloseCreateRoleUI();

    /// <param name="response">The notice service's whole answer.</param>
    void ShowNotifyUI(string response);

    void ShowUserPrivacyUI(string title, string content);

    void SetAgreeUserPrivacy(bool agree);

    void LoadGlobalRegionSuc();
}
