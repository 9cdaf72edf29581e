/*
 * Turns press, drag and release into calls to ChatVoiceMgr, which holds all state of the
 * recording.
 */
using System.Numerics;
using net;

namespace Q9Game;

/// <summary>Button that records a voice message while it is held.</summary>
public sealed class ChatVoicePresser : UIEventItem<ChatVoicePresser>
{
    /// <summary>Length of a drag that cancels the recording.</summary>
    private const float c_cancelDistance = 120;

    public ChatShowData To { get; set; }

    private static ChatVoiceMgr Voice => ChatVoiceMgr.Instance;

    protected override void BindMemberProperty()
    {
        BindPressEvent((_, isPressed) =>
        {
            // Needs no check of the channel, because FinishRecording returns at once if the press
            // started nothing.
            if (!isPressed)
                Voice.FinishRecording();
            else if (To.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHAT_NO_SPEAKING_HERE);
            else
                Voice.StartRecording(To);
        });
        BindDragEvent(static (_, drag) =>
        {
            // Measured from the point of the press, in any direction. Further drag events change
            // nothing, since Cancel acts once per recording.
            if (Vector2.Distance(drag.Position, drag.PressPosition) > c_cancelDistance)
                Voice.Cancel();
        });
    }
}
