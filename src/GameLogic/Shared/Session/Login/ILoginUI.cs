namespace Q9Game;

/// <summary>Events of the login, from the title screen to a role in the game. "Dir" is the list of servers.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILoginUI
{
    void ShowMainLogin();

    void CloseMainLogin();

    void OnLoadDirResult(CSMsgResult result);

    /// <param name="account">Null if there was no usable reply.</param>
    void OnAuthResult(CSMsgResult result, AuthAccountObject? account);

    void OnLoadDirSuccess();

    /// <summary>Raised when another server is selected.</summary>
    void OnCurrDirChanged();

    void OnAuthSuccess();

    void OnAuthFailed();

    void OnAuthLogout();

    /// <summary>Raised when the game server has accepted the account.</summary>
    void OnAccountLoginOK(bool haveRole, ulong roleID);

    void UpdateRandomName(string name);

    void ShowCreateRoleUI();

    void CloseCreateRoleUI();

    /// <param name="response">The complete reply of the notice service.</param>
    void ShowNotifyUI(string response);

    void ShowUserPrivacyUI(string title, string content);

    void SetAgreeUserPrivacy(bool agree);

    /// <summary>Raised when the region is known or another one is selected. Its list of servers is loaded then.</summary>
    void LoadGlobalRegionSuc();
}
