/*
 * Shows the messages of one place, m_shown, which is a channel or a conversation with a partner.
 * Open creates the window and hands the place to ChannalChg, which sets m_shown before anything
 * else is refreshed, because title, input, messages, unread count and tabs depend on it. Later
 * events lead to UpdateChatMsg, which fetches the messages of m_shown again and fills the list.
 * OnUpdate resizes the list when the room taken by the quiz or the link panel changes. The unread
 * counts are kept by ChatSys and are looked up by m_shown.UnreadKey.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The chat window. It shows one channel or conversation at a time.</summary>
public sealed class ChatUI : UIWindow
{
    /// <summary>Settings for lists of messages. A row is only created once 10 units of it are visible, because creating it marks its message as read.</summary>
    public static readonly LoopListSettings MessageList = new(MakeAfter: -10);

    private const float c_privateWidth = 146, c_hintHeight = 40;

    /// <summary>
    /// The order matters: UpdateReadCount pairs the tabs with these entries by position.
    /// </summary>
    private static readonly CS_CHAT_TYPE[] s_channels =
        [CS_CHAT_TYPE.CS_CHAT_WORLD, CS_CHAT_TYPE.CS_CHAT_GLOBAL, CS_CHAT_TYPE.CS_CHAT_PRIATE, CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE];

    private readonly List<ChatChannlItemNew> m_tables = [];
    [Child] private UILoopListViewWidget<ChatItem> m_itemChatWidget;
    [Child] private ChatInputWidget m_itemInput;
    [Child] private ChatLinkUI m_itemChatLinkUI;
    [Child] private ChatPrivateTableGroup m_itemPrivate;
    [Child] private ChatJiangHuAnswer m_quiz;
    private Transform m_tfChatTableContent;
    private RectTransform m_rectMessages;
    private SceneObject m_itemChatTable, m_goNull;
    private ZorText m_textTitle, m_textUnread, m_textUnreadCnt;

    /// <summary>Buttons for unread messages: one scrolls to the newest, the other only marks them as read.</summary>
    private Button m_btnDownUnread, m_btngounread;
    private ChatShowData m_shown = new(CS_CHAT_TYPE.CS_CHAT_WORLD);
    private List<ChatData> m_messages = [];
    /// <summary>
    /// State of the link panel at the last resize, which OnUpdate compares with the present one.
    /// </summary>
    private bool m_hadLinks;

    private static ChatSys Chat => ChatSys.Instance;

    /// <summary>
    /// An empty list counts as being at the end. Otherwise the last message must have a row at the
    /// moment.
    /// </summary>
    private bool IsAtEnd => m_messages.Count == 0 || m_itemChatWidget.LoopRectView.GetShownByIndex(m_messages.Count - 1) is not null;

    private float TopRoom => m_shown.IsPrivate ? c_hintHeight : m_quiz.Height;

    public static void Open(ChatShowData place, Action<ChatUI>? then = null) => UISys.Mgr.ShowWindowAsync<ChatUI>(window =>
    {
        // The switch comes first because ChannalChg hides the link panel. A callback that opens
        // the panel, such as one calling ShowChatRedBagLinkUI, would otherwise have no effect.
        window.ChannalChg(place);
        then?.Invoke(window);
    });

    public override bool IsSpecialAlphaUI() => true;

    public void ShowChatRedBagLinkUI() => ShowChatLinkUI(EChatLinkTabType.RedBag);

    protected override void BindMemberProperty()
    {
        m_itemChatWidget.Settings = MessageList;
        m_btnDownUnread.Clicked.Add(ScrollToNewest);
        m_btngounread.Clicked.Add(() =>
        {
            Chat.RemoveUnRead(m_shown.UnreadKey);
            UpdateReadCount();
        });
        AdjustIconNum(m_tables, s_channels.Length, m_tfChatTableContent, m_itemChatTable);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IChatUI_Event.AddChatDetailMsg, OnMessagesChanged);
        WatchUIEvents(UpdateChatInfo, IChatUI_Event.OnPrivateDataChange, IHolidayActUI_Event.OnRedBagDataChange, ITeamUI_Event.OnTeamCardDataChange);
        AddUIEvent(IChatUI_Event.FreshUnRrad, UpdateReadCount);
        AddUIEvent(IChatUI_Event.CloseChatUI, Close);
        AddUIEvent<EChatLinkTabType>(IChatUI_Event.ShowChatLinkUI, ShowChatLinkUI);
        AddUIEvent<ChatShowData>(IChatUI_Event.SeletChatTbale, ChannalChg);
        AddUIEvent<ulong>(IChatUI_Event.DelePrivateChannal, _ => ChannalChg(Chat.GetCurrPrivateShowData()));
    }

    protected override void OnCreate()
    {
        m_itemChatLinkUI.Show(false);
        m_quiz.Init(isInChannel: false);
        m_itemInput.SetChannel(m_shown);
    }

    protected override void OnUpdate()
    {
        // OffsetMax.Y is the negative of the room at the top, so the sum is 0 while the layout
        // fits. If the quiz grows from 0 to 60, the sum becomes 60 and the list is resized;
        // differences up to 1 are ignored.
        if (m_hadLinks == m_itemChatLinkUI.Visible && Math.Abs(m_rectMessages.OffsetMax.Y + TopRoom) <= 1)
            return;

        // Must be read before the resize, which can push the last row out of view and change the
        // answer.
        var wasAtEnd = IsAtEnd;
        ResizeMessageList();
        if (wasAtEnd)
            ScrollToNewest();
    }

    private void ChannalChg(ChatShowData place)
    {
        // A roleId of 0 means that the private page has no partner yet, so there is no
        // conversation to report as read.
        if (place is { IsConversation: true, partner.roleId: not 0 })
            Chat.RequestSetReadChat(place.partner.roleId);

        m_shown = place;
        m_textTitle.Text = place is { IsConversation: true, partner: { roleId: not 0 } partner }
            ? UITextFormatHelper.SetChatPlayerNameFormat(partner.roleName, partner.worldID, (int)place.chatType)
            : place.ChannelName;
        m_itemInput.SetChannel(place);
        // Hidden before ResizeMessageList, so that the list takes back the panel's room in the
        // same call.
        m_itemChatLinkUI.Show(false);
        m_quiz.Init(place.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL);
        m_itemPrivate.Show(place.IsPrivate);
        UpdateChatMsg();
        ResizeMessageList();
        ScrollToNewest();
    }

    private void ShowChatLinkUI(EChatLinkTabType tabType)
    {
        m_quiz.Fold(true);
        // The list isn't resized here. OnUpdate notices that Visible differs from m_hadLinks and
        // makes room at the bottom.
        m_itemChatLinkUI.Show(true);
        m_itemChatLinkUI.Init(m_shown.chatType, tabType);
    }

    /// <summary>Resizes the list of messages to make room for the conversations and the link panel.</summary>
    private void ResizeMessageList()
    {
        m_hadLinks = m_itemChatLinkUI.Visible;
        m_rectMessages.OffsetMax = new(0, -TopRoom);
        m_rectMessages.OffsetMin = new(m_shown.IsPrivate ? c_privateWidth : 0, m_hadLinks ? m_itemChatLinkUI.transform.Size.Y : 0);
    }

    /// <summary>Updates the messages. If the private page has no conversation yet, opens the first one.</summary>
    private void OnMessagesChanged()
    {
        // ChannalChg calls UpdateChatMsg and not this method, so there is no endless loop if the
        // current conversation still has no partner.
        if (m_shown is { IsConversation: true, partner.roleId: 0 })
            ChannalChg(Chat.GetCurrPrivateShowData());
        else
            UpdateChatMsg();
    }

    /// <summary>Updates the messages and scrolls to the end. For private messages, red packets and calls for teammates.</summary>
    private void UpdateChatInfo()
    {
        OnMessagesChanged();
        // ScrollToNewest would clear the unread count, and the button below could then never
        // appear.
        ScrollToEnd();
        UpdateReadCount();
        m_btngounread.SceneObject.SetActive(Chat.UnReadCount(m_shown.UnreadKey) > 0);
    }

    /// <summary>Updates the messages. It only scrolls to the end for the player's own message; others are counted as unread.</summary>
    private void UpdateChatMsg()
    {
        // Remembered before the list is replaced. Without the comparison, each refresh would jump
        // to the end as long as the player's own message is the last one.
        var before = m_messages.LastOrDefault();
        m_messages = Chat.GetChatData(m_shown);
        if (m_messages.Exists(static message => message.IsUnreadWhisper))
            Chat.RequestSetReadChat(m_shown.partner.roleId);

        // The callback reads the field m_messages when a row is filled, so the field and the count
        // passed here must change together.
        m_itemChatWidget.SetItems(m_messages.Count, (item, index) => item.UpdateInfo(m_messages[index], m_rectMessages.Size.X));
        if (m_messages.LastOrDefault() is { } newest && newest != before && newest.isSelfSend)
            ScrollToNewest();

        if (m_shown.IsPrivate)
            m_itemPrivate.RefreshData(m_shown.partner);

        m_goNull.SetActive(m_shown.IsPrivate && m_messages.Count == 0);
        UpdateReadCount();
    }

    private void ScrollToNewest()
    {
        Chat.RemoveUnRead(m_shown.UnreadKey);
        ScrollToEnd();
        UpdateReadCount();
    }

    private void ScrollToEnd()
    {
        // An empty list would give the index -1.
        if (m_messages.Count > 0)
            m_itemChatWidget.LoopRectView.MoveTo(m_messages.Count - 1);
    }

    private void UpdateReadCount()
    {
        var unread = Chat.UnReadCount(m_shown.UnreadKey);
        m_btnDownUnread.SceneObject.SetActive(unread > 0);
        // This button is only hidden here. UpdateChatInfo is what shows it, so ordinary channel
        // messages bring up just the other button.
        if (unread == 0)
            m_btngounread.SceneObject.SetActive(false);

        m_textUnread.Text = m_textUnreadCnt.Text = G.R(TextDefine.ID_LABEL_CHAT_UNREAD_COUNT, unread);
        foreach (var (tab, channel) in m_tables.Zip(s_channels))
            tab.Init(new(channel), m_shown);
    }
}
