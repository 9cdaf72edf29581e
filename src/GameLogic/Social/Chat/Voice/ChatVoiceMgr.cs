namespace Q9Game;

/// <summary>Steps of a voice message that the player records.</summary>
public enum ChatVoiceState
{
    Close = 0,
    Record = 1,

    /// <summary>The recording has ended, and the service is converting it to text.</summary>
    Transform = 2,
}

/// <summary>Records voice messages while the player holds the button, sends them, and plays received ones.</summary>
public sealed class ChatVoiceMgr : Singleton<ChatVoiceMgr>
{
    /// <summary>Shortest recording that is sent, in seconds.</summary>
    private const float c_minDuration = 1;

    private Action<bool>? m_onPlayed;
    private ChatShowData m_to;
    private bool m_isInited, m_needSend;
    private float m_recordStartTime;

    /// <summary>A recording is being uploaded, perhaps behind a closed window. The next one waits, because there is only one <see cref="m_to"/>.</summary>
    private bool m_isUploading;

    public ChatVoiceState curState { get; private set; }

    /// <summary>The voice message that is being played.</summary>
    public ChatData? Playing { get; private set; }

    private static IChatUI Screens => GameEvent.Get<IChatUI>();

    public void OnRoleLogout()
    {
        CloseRecord();
        StopPlaying();
        if (m_isInited)
            DVoxIm.Logout();

        m_isInited = m_needSend = m_isUploading = false;
    }

    /// <summary>Starts a recording for this channel, unless one is running or still being uploaded.</summary>
    public void StartRecording(ChatShowData to)
    {
        CheckService();
        if (m_isUploading || curState != ChatVoiceState.Close || to is { IsPrivate: true, partner.roleId: 0 })
            return;

        StopPlaying();
        if (!DVoxIm.StartAudioSpeech(needTranslate: true))
            return;

        m_to = to;
        m_needSend = true;
        m_recordStartTime = GameTime.time;
        SetState(ChatVoiceState.Record);
    }

    /// <summary>Ends the recording and sends it. One that was cancelled or is too short is discarded.</summary>
    public void FinishRecording()
    {
        if (curState != ChatVoiceState.Record)
            return;

        var isShort = GameTime.time - m_recordStartTime < c_minDuration;
        if (isShort)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_TOO_SHORT);

        if (isShort || !m_needSend)
        {
            CloseRecord();
            return;
        }

        m_isUploading = DVoxIm.StopAudioSpeech();
        SetState(m_isUploading ? ChatVoiceState.Transform : ChatVoiceState.Close);
    }

    /// <summary>Marks the recording as cancelled, so that it isn't sent. Called when the player drags away from the button.</summary>
    public void Cancel()
    {
        if (!m_needSend || curState != ChatVoiceState.Record)
            return;

        m_needSend = false;
        Screens.CancelVoice();
    }

    /// <summary>Discards a running recording. One that is already being converted to text is still sent when that is done.</summary>
    public void CloseRecord()
    {
        if (curState == ChatVoiceState.Record)
        {
            m_needSend = false;
            DVoxIm.CancleAudioMessage();
        }

        SetState(ChatVoiceState.Close);
    }

    /// <param name="callback">Receives whether the message could be played. True also if another message interrupts it.</param>
    public void PlayChatVoice(ChatData data, Action<bool> callback)
    {
        CheckService();
        StopPlaying();
        Playing = data;
        m_onPlayed = callback;
        if (DVoxIm.IsDisableVoxIm())
            HandlePlayComplete(success: false);
        else
            DVoxIm.StartPlayAudio(data.voiceId, data.voiceUrl);
    }

    private void StopPlaying()
    {
        DVoxIm.StopPlayAudio();
        HandlePlayComplete(success: true);
    }

    /// <summary>Logs in to the voice service before its first use.</summary>
    private void CheckService()
    {
        if (m_isInited || DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        m_isInited = true;
        DVoxIm.Init($"{player.roleid}", LocalizationManager.GetVoxInitCfg(), HandlePlayComplete, HandleStopAudioSpeech);
        DVoxIm.Login();
    }

    private void HandlePlayComplete(bool success)
    {
        var onPlayed = m_onPlayed;
        m_onPlayed = null;
        Playing = null;
        onPlayed?.Invoke(success);
    }

    private void HandleStopAudioSpeech(VoxRecording recording)
    {
        m_isUploading = false;
        SetState(ChatVoiceState.Close);
        if (!m_needSend)
            return;

        var text = recording.Text.Length > 0 ? recording.Text : G.R(TextDefine.ID_LABEL_CHAT_UNKOWN_VOICE);
        if (recording.ErrorCode != 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_SPEECH_FAILD);
        else
            ChatSys.Instance.SendChatMsgReq(new(m_to, text, $"{recording.RequestId}", recording.DownloadUrl, recording.Duration));
    }

    /// <summary>Changes the state. Music and sounds are muted during a recording.</summary>
    private void SetState(ChatVoiceState state)
    {
        if (state == curState)
            return;

        curState = state;
        var isRecording = state == ChatVoiceState.Record;
        var settings = ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams;
        AudioSys.GameMgr.StopOrStartAllBgm(isRecording || settings[SystemSaveData.Music] < 1);
        AudioSys.GameMgr.StopOrStartAllUIEffect(isRecording || settings[SystemSaveData.Sound] < 1);
        if (isRecording)
            Screens.ShowChatVoiceUI();
        else if (state == ChatVoiceState.Transform)
            Screens.TransformVoice();
        else
            Screens.CloseChatVoiceUI();
    }
}
