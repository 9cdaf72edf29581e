using Engine;

namespace Q9Game;

/// <summary>Form for the account's name and password.</summary>
public sealed class AccountLoginWidget : UIWindowWidget
{
    [Child("m_inputUser")] private InputField m_user;
    [Child("m_inputPwd")] private InputField m_pwd;
    private Button m_btnLogin, m_btnClose;

    protected override void BindMemberProperty()
    {
        // Removes the launcher, because the title screen is visible now.
        DPlatform.OnGameAppLoaded();
        m_btnLogin.Clicked.Add(Login);
        m_user.Submitted.Add(Login);
        m_pwd.Submitted.Add(Login);
        m_btnClose.Clicked.Add(Hide);
        var saved = ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();
        m_user.Text = saved.m_uuid;
        m_pwd.Text = saved.m_pwd;
        SensitiveWords.FilterInput(m_user);
    }

    protected override void OnVisible() => (m_user.Text.Length == 0 ? m_user : m_pwd).Activate();

    protected override void RegisterEvent() => AddUIEvent(ILoginUI_Event.OnAuthSuccess, Hide);

    private void Hide() => Show(false);

    private void Login()
    {
        var saved = ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();
        saved.m_uuid = m_user.Text;
        saved.m_pwd = m_pwd.Text;
        saved.m_withoutPwd = m_pwd.Text.Length == 0 ? 1 : 0;
        saved.Save();
        DataCenterSys.Instance.AuthMgr.RequestAuth(m_user.Text, m_pwd.Text);
    }
}
