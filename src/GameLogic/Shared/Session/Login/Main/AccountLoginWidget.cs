using Engine;

namespace Q9Game;

/// <summary>Form for the account's name and password.</summary>
public sealed class AccountLoginWidget : UIWindowWidget
{
    [Child("m_inputUser")] private InputField m_user;
    [Child("m_inputPwd")] private InputField m_pwd;
    private Button m_btnLogin, m_btnClose;

    /// <summary>Whether the player has typed in the password. The remembered one goes when he types another name.</summary>
    private bool m_isPasswordTyped;

    private static QuickAuthSaveData Saved => ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();

    /// <summary>Shows the form with the focus in it. If it is open, it gets the focus back that a login has taken.</summary>
    public void Open()
    {
        Show(true);
        if (Focus.Current is null)
            (m_user.Text.Length == 0 ? m_user : m_pwd).Activate();
    }

    protected override void BindMemberProperty()
    {
        // Removes the launcher, because the title screen is visible now.
        DPlatform.OnGameAppLoaded();
        m_btnLogin.Clicked.Add(Login);
        m_user.Submitted.Add(OnNameSubmitted);
        m_pwd.Submitted.Add(Login);
        m_btnClose.Clicked.Add(Hide);
        m_user.Text = Saved.m_uuid;
        m_user.Changed.Add(_ => FillPassword());
        m_pwd.Changed.Add(text => m_isPasswordTyped = text.Length > 0);
        FillPassword();
        Saved.FindPassword(ShowPassword);
        SensitiveWords.FilterInput(m_user);
    }

    protected override void RegisterEvent() => AddUIEvent(ILoginUI_Event.OnAuthSuccess, Hide);

    private void Hide() => Show(false);

    /// <summary>Enters the remembered password if the name is that of its account, and empties the field otherwise. What the player has typed stays.</summary>
    /// <returns>Whether the remembered password is entered.</returns>
    private bool FillPassword()
    {
        if (m_isPasswordTyped)
            return false;

        // The server doesn't tell these spellings apart either.
        var isSaved = string.Equals(m_user.Text.Trim(), Saved.m_uuid.Trim(), StringComparison.OrdinalIgnoreCase);
        m_pwd.SetSilently(isSaved ? Saved.m_pwd : "");
        return isSaved;
    }

    /// <summary>Enters the remembered password, and goes on with the login if it waited for that.</summary>
    private void ShowPassword()
    {
        var account = DataCenterSys.Instance.AuthMgr;
        if (FillPassword() && Visible && !account.NeedsForm)
            account.RequestAuth(Saved.m_uuid, Saved.m_pwd);
    }

    /// <summary>Enter after the name leads to the password if there is none yet, because the player may be about to type it.</summary>
    private void OnNameSubmitted()
    {
        if (m_pwd.Text.Length == 0)
            m_pwd.Activate();
        else
            Login();
    }

    private void Login()
    {
        // Otherwise the message of a refused try would still be shown after this one, even in the game.
        UISys.Mgr.CloseWindow<TipUI>();
        var account = DataCenterSys.Instance.AuthMgr;
        var (user, password) = (m_user.Text, m_pwd.Text);
        account.NeedsForm = true;
        account.RequestAuth(user, password, () => Remember(user, password));
    }

    private void Remember(string user, string password)
    {
        // The last server was another player's.
        if (user != Saved.m_uuid)
            ClientSaveData.Instance.GetSaveData<LoginSaveData>().ForgetServer();

        (Saved.m_uuid, Saved.m_pwd, Saved.m_withoutPwd) = (user, password, password.Length == 0 ? 1 : 0);
        Saved.Save();
        m_isPasswordTyped = false;
    }
}
