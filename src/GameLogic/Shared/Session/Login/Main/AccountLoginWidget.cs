using Engine;

namespace Q9Game;

/// <summary>Form for the account's name and password.</summary>
public sealed class AccountLoginWidget : UIWindowWidget
{
    [Child("m_inputUser")] private InputField m_user;
    [Child("m_inputPwd")] private InputField m_pwd;
    [Child("m_inputRepeat")] private InputField m_repeat;
    private ZorText m_textHint;
    private Button m_btnLogin, m_btnClose;

    /// <summary>Whether the player has typed in the password. The remembered one goes when he types another name.</summary>
    private bool m_isPasswordTyped;

    /// <summary>
    /// The names that the service didn't know. While one of them is in the form, the player is asked whether he wants a new account. They outlast the
    /// title screen, because the service remembers them, too.
    /// </summary>
    private static readonly HashSet<string> s_newNames = [];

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
        m_btnLogin.AddSingleClick(Login); // who still clicks on hasn't read whether it makes an account
        m_user.Submitted.Add(OnNameSubmitted);
        m_pwd.Submitted.Add(Login);
        m_repeat.Submitted.Add(Login);
        m_btnClose.Clicked.Add(Hide);
        m_user.Text = Saved.m_uuid;
        m_user.Changed.Add(_ =>
        {
            FillPassword();
            ShowQuestion();
        });
        m_pwd.Changed.Add(text =>
        {
            m_isPasswordTyped = text.Length > 0;
            ShowQuestion();
        });
        FillPassword();
        Saved.FindPassword(ShowPassword);
        SensitiveWords.FilterInput(m_user);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(ILoginUI_Event.OnAuthSuccess, Hide);
        AddUIEvent<CSMsgResult, AuthAccountObject?>(ILoginUI_Event.OnAuthResult, OnAuthResult);
    }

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

    private void OnAuthResult(CSMsgResult result, AuthAccountObject? account)
    {
        if (result != CSMsgResult.InternalError || DataCenterSys.Instance.AuthMgr.CurrAuthAccount is not { ret: AuthAccountObject.NotFound })
            return;

        s_newNames.Add(m_user.Text);
        m_repeat.Text = "";
        ShowQuestion();
        if (m_repeat.SceneObject.ActiveSelf)
            m_repeat.Activate();
    }

    /// <summary>Shows whether the next login makes an account. Its password must be repeated, because nobody sees a slip in it.</summary>
    private void ShowQuestion()
    {
        var isNew = s_newNames.Contains(m_user.Text);
        m_textHint.Text = G.R(isNew ? TextDefine.ID_LABEL_ACCOUNT_NEW : TextDefine.ID_LABEL_ACCOUNT_HINT);
        m_repeat.SceneObject.SetActive(isNew && m_pwd.Text.Length > 0);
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
        if (m_repeat.SceneObject.ActiveSelf && m_repeat.Text != m_pwd.Text)
        {
            AskForPassword();
            return;
        }

        var account = DataCenterSys.Instance.AuthMgr;
        var (user, password) = (m_user.Text, m_pwd.Text);
        account.NeedsForm = true;
        account.RequestAuth(user, password, () => Remember(user, password));
    }

    /// <summary>Lets the player repeat a new password, or type it anew if the two differ: nobody can see in which of them the slip is.</summary>
    private void AskForPassword()
    {
        if (m_repeat.Text.Length == 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_ACCOUNT_REPEAT);
            m_repeat.Activate();
            return;
        }

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PASSWORDS_DIFFER);
        m_repeat.Text = "";
        m_pwd.Activate();
    }

    private void Remember(string user, string password)
    {
        // The last server was another player's.
        if (user != Saved.m_uuid)
            ClientSaveData.Instance.GetSaveData<LoginSaveData>().ForgetServer();

        (Saved.m_uuid, Saved.m_pwd, Saved.m_withoutPwd) = (user, password, password.Length == 0 ? 1 : 0);
        Saved.Save();
        m_isPasswordTyped = false;
        s_newNames.Remove(user);
        ShowQuestion();
    }
}
