/*
 * Sends a signature of 1 to 25 characters through SettingNetMgr and closes without waiting for an
 * answer. Other input only brings up a tip, and the dialog stays open.
 */
using Engine;

namespace Q9Game;

/// <summary>Dialog to enter the player's signature.</summary>
public sealed class JiangHuSignUI : ProfileDialog
{
    /// <summary>
    /// Compared with the string's length in UTF-16 units, so most emoji count as two.
    /// </summary>
    private const int c_maxLength = 25;

    private InputField m_inputField;
    private Button m_btnOK;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        SensitiveWords.FilterInput(m_inputField);
        m_btnOK.Clicked.Add(SendSign);
        m_inputField.FocusAndSubmitWith(m_btnOK);
    }

    private void SendSign()
    {
        var sign = m_inputField.Text;
        if (sign.Length is > 0 and <= c_maxLength)
        {
            SettingNetMgr.Instance.SetPersonalSignReq(sign);
            Close();
        }
        else
        {
            UISys.Mgr.ShowTipMsg(sign.Length == 0 ? TextDefine.ID_LABEL_SETTING_SIGN_EMPTY : TextDefine.ID_LABEL_SETTING_HEAD_NOT_OPEN);
        }
    }
}
