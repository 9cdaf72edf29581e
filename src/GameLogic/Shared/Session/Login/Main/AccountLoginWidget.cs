using Engine;

namespace Q9Game;

/// <summary>Form for the account's name and password.</summary>
public sealed class AccountLoginWidget : UIWindowWidget
{
    [Child("m_inputUser")] private InputField m_user;
    [Child("m_inputPwd")] private InputField m_pwd;
    private Button m_btnLogin, m_btnClose;

    /// <summary>What was typed in, until the server has answered.</summary>
    private (string User, string Password)? m_typed;

    /// <summary>Whether the password was remembered or already sent with this name, and not typed since. Another name removes it.</summary>
    private bool m_belongsToName = true;

    private static QuickAuthSaveData Saved => ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();

    protected override void BindMemberProperty()
    {
        // Removes the launcher, because the title screen is visible now.
        DPlatform.OnGameAppLoaded();
        m_btnLogin.Clicked.Add(Login);
        m_user.Submitted.Add(Login);
        m_pwd.Submitted.Add(Login);
        m_btnClose.Clicked.Add(Hide);
        m_user.Text = Saved.m_uuid;
        m_user.Changed.Add(_ => FillPassword());
        m_pwd.Changed.Add(_ => m_belongsToName = false);
        FillPassword();
        Saved.FindPassword(ShowPassword);
        SensitiveWords.FilterInput(m_user);
    }

    protected override void OnVisible() => (m_user.Text.Length == 0 ? m_user : m_pwd).Activate();

    protected override void RegisterEvent()
    {
        AddUIEvent(ILoginUI_Event.OnAuthSuccess, OnAuthSuccess);
        AddUIEvent(ILoginUI_Event.OnAuthFailed, () => m_typed = null);
    }

    private void Hide() => Show(false);

    /// <summary>Enters the remembered password if the name is that of its account, and empties the field otherwise. What the player has typed stays.</summary>
    /// <returns>Whether the remembered password is entered.</returns>
    private bool FillPassword()
    {
        if (!m_belongsToName && m_pwd.Text.Length > 0)
            return false;

        // The server doesn't tell these spellings apart either.
        var isSaved = string.Equals(m_user.Text.Trim(), Saved.m_uuid.Trim(), StringComparison.OrdinalIgnoreCase);
        m_pwd.SetSilently(isSaved ? Saved.m_pwd : "");
        m_belongsToName = true;
        return isSaved;
    }

    /// <summary>Enters the remembered password, and goes on with the login if it waited for that.</summary>
    private void ShowPassword()
    {
        if (FillPassword() && Visible && m_typed is null)
            DataCenterSys.Instance.AuthMgr.RequestAuth(Saved.m_uuid, Saved.m_pwd);
    }

    private void Login()
    {
        var account = DataCenterSys.Instance.AuthMgr;
        m_typed = (m_user.Text, m_pwd.Text);
        m_belongsToName = true;
        account.NeedsForm = true;
        account.RequestAuth(m_user.Text, m_pwd.Text);
    }

    private void OnAuthSuccess()
    {
        if (m_typed is var (user, password))
        {
            (Saved.m_uuid, Saved.m_pwd, Saved.m_withoutPwd) = (user, password, password.Length == 0 ? 1 : 0);
            Saved.Save();
        }

        m_typed = null;
        Hide();
    }
}
