/*
 * Shows one channel's tab and switches the chat window to that channel when an unselected tab is
 * clicked.
 */
namespace Q9Game;

/// <summary>Tab of a channel, with the number of unread messages.</summary>
public sealed class ChatChannlItemNew : SwitchTabItem
{
    [Child] private CountBadge m_itemBadge;

    public void Init(ChatShowData channel, ChatShowData shown)
    {
        var chat = ChatSys.Instance;
        UpdateTabName(channel.ChannelName, setSizeDelta: false);
        // One tab stands for all private conversations, so any private chat selects it, whoever
        // the partner is. Other tabs compare the channel type.
        SetState(channel.IsPrivate ? shown.IsPrivate : channel.chatType == shown.chatType);
        m_itemBadge.SetCount(IsSelect ? 0 : channel.IsPrivate ? chat.UnAllPrivateReadCount() : chat.UnReadCount(channel.UnreadKey));
        BindClickEvent(_ =>
        {
            if (!IsSelect)
                GameEvent.Get<IChatUI>().SeletChatTbale(channel.IsPrivate ? chat.GetCurrPrivateShowData() : channel);
        });
    }
}
