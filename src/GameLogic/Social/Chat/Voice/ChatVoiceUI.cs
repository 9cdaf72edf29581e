/*
 * Follows the state of ChatVoiceMgr with a label, an animation and a timer that ticks once a
 * second. Events from the manager switch the label through ShowState, which also restarts the
 * count. CountSecond picks the limit by the manager's current state and closes the window when it
 * is reached.
 */
namespace Q9Game;

/// <summary>Shows that a recording is running, and ends it after the time limit.</summary>
public sealed class ChatVoiceUI : UIWindow
{
    /// <summary>Time limits in seconds, for a recording and for its conversion to text.</summary>
    private const int c_longestRecording = 30, c_longestWait = 15;

    [Child] private XUISpriteSwitchLoop m_itemVoice;
    private ZorText m_textVoiceTime, m_textState;
    private GameTimer? m_timer;
    private int m_seconds;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void RegisterEvent()
    {
        AddUIEvent(IChatUI_Event.TransformVoice, () => ShowState(TextDefine.ID_LABEL_VOICE_SENDING, isListening: false));
        AddUIEvent(IChatUI_Event.CancelVoice, () => ShowState(TextDefine.ID_LABEL_VOICE_CANCELLED, isListening: false));
    }

    protected override void OnCreate()
    {
        ShowState(TextDefine.ID_LABEL_VOICE_LISTENING, isListening: true);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(ChatVoiceUI), 1, CountSecond);
    }

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        // Discards a recording that still runs, but leaves one that is being converted to finish.
        // If the manager itself closed the window, its state is already Close and this call
        // changes nothing.
        ChatVoiceMgr.Instance.CloseRecord();
    }

    private void ShowState(TextDefine state, bool isListening)
    {
        m_textState.Text = G.R(state);
        m_itemVoice.state = isListening;
        // Restarting here gives the conversion its full 15 seconds, even after a recording of 29.
        m_seconds = 0;
        m_textVoiceTime.Text = isListening ? "0 s" : "";
    }

    private void CountSecond()
    {
        var isRecording = ChatVoiceMgr.Instance.curState == ChatVoiceState.Record;
        m_seconds++;
        if (m_itemVoice.state)
            m_textVoiceTime.Text = $"{m_seconds} s";

        if (m_seconds < (isRecording ? c_longestRecording : c_longestWait))
            return;

        UISys.Mgr.ShowTipMsg(isRecording ? TextDefine.ID_LABEL_CHAT_SPEECH_TIMEOUT : TextDefine.ID_LABEL_CHAT_TRANSFORM_TIMEOUT);
        Close();
    }
}
