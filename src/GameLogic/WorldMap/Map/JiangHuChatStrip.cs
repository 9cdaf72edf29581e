/*
 * Lists the chat messages of the home page and counts the unread ones. UpdateChat refills the list
 * if the window is on top; otherwise it records the request in m_waiting, and OnUpdate carries it
 * out once the window is uncovered. Filling the list comes before UpdateChatInfo, because a line
 * that is shown marks its message as read and so changes the counts.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Latest chat lines at the bottom of the world map. A line counts as read once it was in view.</summary>
public sealed class JiangHuChatStrip : UIWindowWidget
{
    [Child] private UILoopListViewWidget<JiangHuChatItem> m_scrollChat;
    [Child("m_btnChat/m_goRedPoint")] private SceneObject m_goWhisper;
    private Button m_btnChat, m_btnDownUnread;
    private ZorText m_textUnread;

    /// <summary>Whether the update that waits under another window scrolls to the end; null if none waits.</summary>
    private bool? m_waiting;

    private static ChatSys Chat => ChatSys.Instance;

    /// <summary>
    /// Several messages can share a channel's key. Without Distinct, three messages of a channel
    /// with 2 unread would add up to 6.
    /// </summary>
    private static IEnumerable<ulong> UnreadKeys => Chat.GetHomePageChatData().Select(static message => message.Channel.UnreadKey).Distinct();

    private bool IsCovered => UISys.Mgr.GetSeenTopWindow() != OwnerWindow;

    /// <summary>Shows the messages. Under another window the lines wait until it closes, because nobody sees them.</summary>
    public void UpdateChat(bool toEnd)
    {
        if (IsCovered)
        {
            // A request to scroll to the end survives later ones that don't ask for it. False
            // still means that an update waits, unlike null.
            m_waiting = toEnd || m_waiting is true;
            UpdateChatInfo();
            return;
        }

        m_waiting = null;
        ChatData[] lines = [.. Chat.GetHomePageChatData()];
        m_scrollChat.SetItems(lines.Length, (item, index) => item.UpdateUI(lines[index]));
        // An empty list has no last line, and the index would be -1.
        if (toEnd && lines.Length > 0)
            m_scrollChat.LoopRectView.MoveTo(lines.Length - 1);

        UpdateChatInfo();
    }

    protected override void BindMemberProperty()
    {
        m_scrollChat.Settings = ChatUI.MessageList;
        m_btnChat.Clicked.Add(static () =>
        {
            // Unread whispers take precedence over the channel of the latest message; without
            // messages the world channel opens.
            var latest = Chat.GetHomePageChatData().LastOrDefault()?.Channel ?? new(CS_CHAT_TYPE.CS_CHAT_WORLD);
            ChatUI.Open(Chat.UnAllPrivateReadCount() > 0 ? Chat.GetCurrPrivateShowData() : latest);
        });
        m_btnDownUnread.Clicked.Add(() =>
        {
            foreach (var key in UnreadKeys)
                MarkAllRead(key);

            UpdateChat(toEnd: true);
        });
    }

    protected override void RegisterEvent()
    {
        // Only a message of the player's own scrolls to the end. Others leave the list where he is
        // reading.
        AddUIEvent(IChatUI_Event.AddChatDetailMsg, () => UpdateChat(Chat.GetHomePageChatData() is [.., { isSelfSend: true }]));
        WatchUIEvents(() => UpdateChat(toEnd: false), IHolidayActUI_Event.OnRedBagDataChange);
        WatchUIEvents(UpdateChatInfo, IChatUI_Event.DelePrivateChannal, IChatUI_Event.FreshUnRrad);
    }

    protected override void OnUpdate()
    {
        if (m_waiting is { } toEnd && !IsCovered)
            UpdateChat(toEnd);
    }

    private static void MarkAllRead(ulong key)
    {
        // The server is told only of keys above NoticeKey, while the local count is cleared for
        // each key passed in.
        if (key > ChatSys.NoticeKey)
            Chat.RequestSetReadChat(key);

        Chat.RemoveUnRead(key);
    }

    private void UpdateChatInfo()
    {
        var unread = UnreadKeys.Sum(Chat.UnReadCount);
        m_btnDownUnread.SceneObject.SetActive(unread > 0);
        m_textUnread.Text = G.R(TextDefine.ID_LABEL_CHAT_UNREAD_COUNT, unread);
        m_goWhisper.SetActive(Chat.UnAllPrivateReadCount() > 0);
    }
}
