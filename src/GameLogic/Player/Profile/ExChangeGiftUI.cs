/*
 * Sends a typed gift code to the server through SettingNetMgr once its length passes the checks.
 * The dialog isn't closed here after sending.
 */
using Engine;

namespace Q9Game;

/// <summary>Dialog to enter a gift code.</summary>
public sealed class ExChangeGiftUI : ProfileDialog
{
    private const int c_maxLength = 29;

    private InputField m_inputField;
    private Button m_btnOK;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_inputField.CharacterLimit = c_maxLength;
        m_inputField.ContentType = ContentType.LettersAndDigits;
        m_btnOK.Clicked.Add(ExchangeCode);
        m_inputField.FocusAndSubmitWith(m_btnOK);
    }

    private void ExchangeCode()
    {
        var code = m_inputField.Text;
        // Nothing is sent at 0 characters or at 30 and more; each case has its own tip. Codes of 1
        // to 29 characters go out.
        if (code.Length == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SETTING_EXCODE_EMPTY);
        else if (code.Length > c_maxLength)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SETTING_EXCHANGE_GIFT_TOO_LONG);
        else
            SettingNetMgr.Instance.ExchangeGiftReq(code);
    }
}
