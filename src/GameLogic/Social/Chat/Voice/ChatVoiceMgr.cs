namespace Q9Game;

public enum ChatVoiceState
{
    Close = 0,
    Record = 1,

    /// <summary>The recording is over, and the service writes it down.</summary>
    Transform = 2,
}

/// <summary>Records what the player says while he holds the button, sends it as a message, and plays those of others.</summary>
public sealed class ChatVoiceMgr : Singleton<ChatVoiceMgr>
{
    private const float c_shortest = 1;

    private Action<bool>? m_onPlayed;
    private ChatShowData m_to;
    private bool m_isInited, m_needSend;
    private float m_recordStartTime;

    public ChatVoiceState curState { get; private set; }

    /// <summary>The message that is heard right now.</summary>
    public ChatData? Playing { get; private set; }

    private static IChatUI Screens => GameEvent.Get<IChatUI>();

    public void OnRoleLogout()
    {
        CloseRecord();
        StopPlaying();
        if (m_isInited) DVoxIm.Logout();
        m_isInited = m_needSend = false;
    }

    public void Press(ChatShowData to)
    {
        CheckService();
        if (curState != ChatVoiceState.Close || to is { IsPrivate: true, partner.roleId: 0 }) return;
        StopPlaying();
        if (!DVoxIm.StartAudioSpeech(true)) return;
        m_to = to;
        m_needSend = true;
        m_recordStartTime = GameTime.time;
        SetState(ChatVoiceState.Record);
    }

    public void Release()
    {
        if (curState != ChatVoiceState.Record) return;
        var isShort = GameTime.time - m_recordStartTime < c_shortest;
        if (isShort) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_TOO_SHORT);
        if (isShort || !m_needSend) CloseRecord();
        else SetState(DVoxIm.StopAudioSpeech() ? ChatVoiceState.Transform : ChatVoiceState.Close);
    }

    /// <summary>The player has dragged away: what he says won't be sent.</summary>
    public void Cancel()
    {
        if (!m_needSend || curState != ChatVoiceState.Record) return;
        m_needSend = false;
        Screens.CancelVoice();
    }

    /// <summary>Throws a running recording away. One that is being written down is still sent, should it come.</summary>
    public void CloseRecord()
    {
        if (curState == ChatVoiceState.Record)
        {
            m_needSend = false;
            DVoxIm.CancleAudioMessage();
        }

        SetState(ChatVoiceState.Close);
    }

    /// <param name="callback">Told whether it could be played; one that gives way to another counts as played.</param>
    public void PlayChatVoice(ChatData data, Action<bool> callback)
    {
        CheckService();
        StopPlaying();
        (Playing, m_onPlayed) = (data, callback);
        if (DVoxIm.IsDisableVoxIm()) HandlePlayComplete(false);
        else DVoxIm.StartPlayAudio(data.voiceId, data.voiceUrl);
    }

    private void StopPlaying()
    {
        DVoxIm.StopPlayAudio();
        HandlePlayComplete(true);
    }

    private void CheckService()
    {
        if (m_isInited || DataCenterSys.Instance.m_curPlayerData is not { } player) return;
        m_isInited = true;
        DVoxIm.Init($"{player.roleid}", LocalizationManager.GetVoxInitCfg(), HandlePlayComplete, HandleStopAudioSpeech);
        DVoxIm.Login();
    }

    private void HandlePlayComplete(bool success)
    {
        (var waiting, m_onPlayed, Playing) = (m_onPlayed, null, null);
        waiting?.Invoke(success);
    }

    private void HandleStopAudioSpeech(VoxRecording recording)
    {
        SetState(ChatVoiceState.Close);
        if (!m_needSend) return;
        var text = recording.Text.Length > 0 ? recording.Text : G.R(TextDefine.ID_LABEL_CHAT_UNKOWN_VOICE);
        if (recording.ErrorCode != 0) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_SPEECH_FAILD);
        else ChatSys.Instance.SendChatMsgReq(new(m_to, text, $"{recording.RequestId}", recording.DownloadUrl, recording.Duration));
    }

    /// <summary>The game is silent while it listens.</summary>
    private void SetState(ChatVoiceState state)
    {
        if (state == curState) return;
        curState = state;
        var (isRecording, settings) = (state == ChatVoiceState.Record, ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams);
        AudioSys.GameMgr.StopOrStartAllBgm(isRecording || settings[SystemSaveData.Music] < 1);
        AudioSys.GameMgr.StopOrStartAllUIEffect(isRecording || settings[SystemSaveData.Sound] < 1);
        if (isRecording) Screens.ShowChatVoiceUI();
        else if (state == ChatVoiceState.Transform) Screens.TransformVoice();
        else Screens.CloseChatVoiceUI();
    }
}
