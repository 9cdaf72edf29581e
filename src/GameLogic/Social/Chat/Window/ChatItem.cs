namespace Q9Game;

/// <summary>A message in the list: the player's own on the right, others' on the left, notices in the centre.</summary>
public sealed class ChatItem : UILoopItemWidget
{
    private const float c_noticeHeight = 40;

    [Child] private ChatPlayerItem m_itemPlayer;
    private ZorText m_textNotice;

    /// <summary>Shows a message and marks it as read.</summary>
    public void UpdateInfo(ChatData message, float width)
    {
        var isNotice = message.centerContent.Length > 0;
        m_textNotice.Text = message.centerContent;
        m_itemPlayer.Show(!isNotice);
        transform.Size = new(width, isNotice ? c_noticeHeight : m_itemPlayer.UpdateInfo(message, width));
        ChatSys.Instance.MarkRead(message);
    }
}
