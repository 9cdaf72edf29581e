using Engine;

namespace Q9Game;

/// <summary>Shows the terms or the privacy policy, and lets the player accept them.</summary>
public sealed class UserPrivacyUI : UIWindow
{
    private ZorText m_textTitle, m_textContent;
    private Button m_btnClose, m_btnAgree;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(string title, string content)
    {
        m_textTitle.Text = title;
        PageText.Show(m_textContent, content);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(() =>
        {
            DEventLogReport.CloseUseryinsiWindow();
            CloseAfterReading();
        });
        m_btnAgree.Clicked.Add(Agree);
    }

    private void Agree()
    {
        LoginSys.Instance.SetAgreeUserPrivacy(true);
        GameEvent.Get<ILoginUI>().SetAgreeUserPrivacy(true);
        CloseAfterReading();
    }

    /// <summary>Closes the window. After the first reading it also loads the announcements, which were held back until then.</summary>
    private void CloseAfterReading()
    {
        if (LoginSys.Instance.IsFirstOpenUserPrivacy())
            LoginSys.Instance.LoadNotify();

        LoginSys.Instance.SetFirstOpenUserPrivacy(false);
        Close();
    }
}
