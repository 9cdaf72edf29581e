using ResDef;

namespace Q9Game;

/// <summary>
/// Reconnects after a lost connection: a few times automatically, then by asking the player. Before each attempt it checks whether
/// this version of the game may still log in.
/// </summary>
public sealed class ClientConnectWatcher(GameClient client)
{
    /// <summary>Timeout of an attempt to reconnect, as a multiple of the reply timeout.</summary>
    private const float c_timeoutFactor = 1.2f;

    private Status m_status;
    private float m_statusTime;
    private int m_reconnetCnt;
    private bool m_enable;

    /// <summary>Whether the client reconnects by itself, or has asked the player.</summary>
    private enum Status
    {
        Init,
        ReconnectAuto,
        ReconnectConfirm,
    }

    public bool Enable
    {
        set
        {
            if (m_enable == value)
                return;

            m_enable = value;
            ResetAttempts();
        }
    }

    public void Update()
    {
        if (!m_enable)
            return;

        if (client.IsEntered)
        {
            if (m_status == Status.ReconnectAuto)
                ResetAttempts();
        }
        else if (m_status == Status.ReconnectAuto)
        {
            if (GameTime.unscaledTime > m_statusTime + (c_timeoutFactor * client.MsgTimeout))
                SetStatus(Status.Init);
        }
        else if (m_status == Status.Init)
        {
            StartNextAttempt();
        }
    }

    /// <summary>Called for each attempt to reconnect, automatic or not.</summary>
    public void OnReConnect()
    {
        if (m_status == Status.ReconnectConfirm)
            SetStatus(Status.ReconnectAuto);
    }

    /// <summary>Asks the player to restart the game if there is a mandatory update.</summary>
    public static void CheckClientVersion()
    {
        if (!DPlatform.IsUseAssetBundle() || BaseConfigInfo.VerCheckUrl.Length == 0)
            return;

        DHttpRequest.Request(DPlatform.GetCheckVersionUrl(repairClient: false), OnVersion);
    }

    private static void OnVersion(int result, string text)
    {
        if (result != 0 || DJson.Deserialize(text) is not { } answer || answer.GetIntDataByKey("update") == 0)
            return;

        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_ERR_VERSION_NEED_RELOGIN_GAME),
            m_pivotType = TextPivotType.Left,
        };
        question.SetClickAction(0, ZorPlatform.QuitGame);
        question.SetClickAction(1, DZorLib.RestartApp);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    /// <summary>Pauses a running battle and reconnects. After the last automatic attempt it asks the player.</summary>
    private void StartNextAttempt()
    {
        BattleSys.Instance.TryShowPauseUI();
        // The parameter counts the attempts after the first.
        if (m_reconnetCnt++ > ParamConfigMgr.Instance.GetIntParam(FuncIdDef.GameClientAutoReconnectCount))
        {
            SetStatus(Status.ReconnectConfirm);
            UISys.Mgr.ShowWindowAsync<Tip_NetDisconn>();
            return;
        }

        SetStatus(Status.ReconnectAuto);
        CheckClientVersion();
        client.Reconnect();
    }

    private void ResetAttempts()
    {
        SetStatus(Status.Init);
        m_reconnetCnt = 0;
    }

    private void SetStatus(Status status)
    {
        m_status = status;
        m_statusTime = GameTime.unscaledTime;
    }
}
