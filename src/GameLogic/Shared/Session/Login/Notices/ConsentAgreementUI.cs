/*
 * Lets a player read the terms and then either leave the app or accept, which stores the answer
 * and starts the login through events.
 */
using Engine;

namespace Q9Game;

/// <summary>Asks for consent to the terms before the first login, in builds that require it.</summary>
public sealed class ConsentAgreementUI : UIWindow
{
    private Toggle m_toggleUserPrivacy;
    private Button m_btnYonghu, m_btnYinsi, m_btnCancel, m_btnConsent;

    public void Init() => m_toggleUserPrivacy.IsOn = LoginSys.Instance.IsAgreeUserPrivacy();

    protected override void BindMemberProperty()
    {
        m_btnYonghu.Clicked.Add(static () => LoginSys.Instance.LoadUserPrivacy("user"));
        m_btnYinsi.Clicked.Add(static () => LoginSys.Instance.LoadUserPrivacy("yinsi"));
        m_btnCancel.Clicked.Add(MiniGameNested.Instance.ExitAppGame);
        m_btnConsent.Clicked.Add(Consent);
    }

    private void Consent()
    {
        Close();
        LoginSys.Instance.SetAgreeUserPrivacy(true);
        LoginSys.Instance.SetIsConsentAgreement(true);
        // Must come before ConsentAgreement, because the title screen checks its agreement when
        // that event arrives and would otherwise only show a tip.
        GameEvent.Get<ILoginUI>().SetAgreeUserPrivacy(true);
        GameEvent.Get<ICommUI>().ConsentAgreement();
    }
}
