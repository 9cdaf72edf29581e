/*
 * Sends a verification code to the entered number, then submits number and code through DZorLib.
 * The countdown between codes is kept in MobileBindAwardDataMgr, which this window only displays
 * and starts. The result arrives separately through SDKCallback as JSON text, and OnBindResult
 * closes the window or shows a message.
 */
using Engine;

namespace Q9Game;

/// <summary>Form for binding a phone number with a verification code.</summary>
public sealed class MobileBindUI : UIWindow
{
    private InputField m_inputNumber, m_inputCode;
    private Button m_btnSendCode, m_btnBind;
    private ZorText m_textSendCode;

    private static MobileBindAwardDataMgr Data => MobileBindAwardDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnSendCode.Clicked.Add(SendCode);
        m_btnBind.Clicked.Add(BindPhone);
        SDKCallback.IphoneSuccessAction += OnBindResult;
    }

    protected override void RegisterEvent() => AddUIEvent<int>(IMobileBindAwardUI_Event.UpdateCountDown, ShowCountDown);

    /// <summary>
    /// The remaining time is read from the data manager, so a reopened form shows a running
    /// countdown at once instead of waiting for the next event.
    /// </summary>
    protected override void OnCreate() => ShowCountDown(Data.RecoverTime);

    /// <summary>
    /// The callback is static and would otherwise keep calling into the destroyed window, and once
    /// more for each reopening.
    /// </summary>
    protected override void OnDestroy() => SDKCallback.IphoneSuccessAction -= OnBindResult;

    private void ShowCountDown(int recoverTime) => m_textSendCode.Text = recoverTime < 1
        ? G.R(TextDefine.ID_LABEL_MOBILE_BIND_GET_VERIFICATION_CODE)
        : G.R(TextDefine.ID_LABEL_MOBILE_BIND_WAIT_COUNTDOWN, recoverTime);

    private void SendCode()
    {
        if (Data.IsRecovering)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MOBILE_BIND_WAIT_TIP);
        }
        else if (HasNumber())
        {
            DZorLib.SendCode(m_inputNumber.Text);
            Data.StartTimer();
        }
    }

    private void BindPhone()
    {
        if (m_inputCode.Text.Length == 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MOBILE_BIND_INPUT_CODE);
            return;
        }

        // Without role data or the settings that hold the URL, nothing is sent and no tip appears;
        // only a missing number is reported.
        var center = DataCenterSys.Instance;
        if (!HasNumber() || center.m_curPlayerData is not { } player || Data.MobileBindCfg is not { } cfg)
            return;

        DZorLib.BindPhone(m_inputNumber.Text, m_inputCode.Text, $"{center.DirMgr.SelectWorldId}", $"{player.roleid}", cfg.Url, $"{center.CurrAccount.m_uin}");
    }

    private bool HasNumber()
    {
        if (m_inputNumber.Text.Length > 0)
            return true;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MOBILE_BIND_INPUT_MOBILE_NUMBER);
        return false;
    }

    private void OnBindResult(string text)
    {
        if (DJson.Deserialize(text) is not { IsTableType: true } answer)
        {
            DLogger.Warning("parse json failed: {0}", text);
            return;
        }

        // An answer without ret counts as neither success nor failure, so the form stays open.
        if (!answer.ContainsKey("ret"))
            return;

        if (answer.GetIntDataByKey("ret") == 0)
            Close();
        else if (answer.GetStringDataByKey("info") is { Length: > 0 } info)
            UISys.Mgr.ShowTipMsg(info);
    }
}
