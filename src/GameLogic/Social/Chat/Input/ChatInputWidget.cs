using System.Text;
using System.Text.RegularExpressions;
using Engine;
using net;

namespace Q9Game;

/// <summary>The chat's input field with its buttons. It shows the text as it will look in the chat, with emoticons and links.</summary>
public sealed partial class ChatInputWidget : UIWindowWidget
{
    private readonly ChatInputMgr m_chatInputMgr = new();

    [Child] private ChatVoicePresser m_itemVoicePress;
    private InputField m_inputChat;
    private RichTextItem m_richTextInput;
    private Button m_btnLink, m_btnSend;
    private SceneObject m_goKuaFuHorn;
    private ZorText m_textSend;
    private ChatShowData m_to = new(CS_CHAT_TYPE.CS_CHAT_WORLD);

    /// <summary>The last message that was sent from here, and its text as the field shows it.</summary>
    private (ChatMsgParam Message, string Shown) m_sent;

    private static ChatSys Chat => ChatSys.Instance;

    private bool IsNoticeChannel => m_to.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE;

    private bool IsGlobal => m_to.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL;

    public void SetChannel(ChatShowData to)
    {
        m_itemVoicePress.To = m_to = to;
        m_inputChat.Interactable = !IsNoticeChannel;
        ((Label)m_inputChat.Placeholder!).Text = G.R(IsNoticeChannel ? TextDefine.ID_TIPS_CHAT_NO_WRITING_HERE : TextDefine.ID_LABEL_INPUT_TIP);
        foreach (var button in new[] { m_btnSend.SceneObject, m_btnLink.SceneObject, m_itemVoicePress.gameObject })
            UISpriteHelper.Instance.SetGray(button, IsNoticeChannel);

        m_sent = default;
        m_inputChat.Text = "";
        SetHorn();
    }

    protected override void BindMemberProperty()
    {
        m_itemVoicePress.Show(!DVoxIm.IsDisableVoxIm() && BaseConfigInfo.LocalAreaType != LocalAreaType.KR); // no voice in Korea
        m_inputChat.CharacterLimit = ChatInputMgr.MostLetters;
        m_inputChat.GetCaretPositions = DrawText;
        m_inputChat.Label!.Enabled = false;
        m_inputChat.Changed.Add(OnInputChange);
        SensitiveWords.FilterInput(m_inputChat);
        m_btnSend.Clicked.Add(() => TrySend());
        m_inputChat.Submitted.Add(() =>
        {
            if (TrySend())
                Focus.Set(m_inputChat);
        });
        m_btnLink.Clicked.Add(() =>
        {
            if (CheckCanWrite())
                GameEvent.Get<IChatUI>().ShowChatLinkUI(EChatLinkTabType.Emoji);
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<string, string>(IChatUI_Event.AddInput, (link, shown) => m_inputChat.Text = m_chatInputMgr.AddInput(m_inputChat.Text, link, shown));
        AddUIEvent<ChatMsgParam>(IChatUI_Event.ClearContentInput, RemoveSent);
        WatchUIEvents(SetHorn, IChatUI_Event.UpdateGlobalChatData, IActorLogicEvent_Event.OnMainPlayerEquipChange); // raised for the bag, too
    }

    /// <summary>Matches formatting tags, and characters that the fonts don't contain.</summary>
    [GeneratedRegex(@"</?(b|i|size|color)(=[^<>]*)?>|\p{Cs}", RegexOptions.IgnoreCase)]
    private static partial Regex Unwritable();

    /// <summary>Removes the message that the server has accepted. What has been written behind it meanwhile stays.</summary>
    private void RemoveSent(ChatMsgParam message)
    {
        if (m_sent.Message == message && m_inputChat.Text.StartsWith(m_sent.Shown, StringComparison.Ordinal))
            m_inputChat.Text = m_inputChat.Text[m_sent.Shown.Length..];
    }

    private void OnInputChange(string text)
    {
        if (Unwritable().IsMatch(text))
            m_inputChat.SetSilently(Unwritable().Replace(text, ""));

        m_chatInputMgr.ForgetUnusedLinks(m_inputChat.Text);
    }

    /// <inheritdoc cref="InputField.GetCaretPositions"/>
    private float[] DrawText(string text)
    {
        m_richTextInput.UpdateLabel(m_chatInputMgr.Encode(text));
        var places = new float[text.Length + 1];
        Array.Fill(places, float.NaN);
        var at = 0;
        var end = 0f;
        AddCaret(0);

        // The caret can stand after each letter of a text, but only behind a whole emoticon or link.
        foreach (var (run, runEnd) in m_richTextInput.Runs)
        {
            if (run.type == TextFormatType.None)
            {
                foreach (var letterEnd in m_richTextInput.GetLetterEnds(run.text).SkipLast(1))
                    AddCaret(1, letterEnd);
            }

            AddCaret(run.type == TextFormatType.None ? 1 : m_chatInputMgr.GetShownLength(run), runEnd - end);
            end = runEnd;
        }

        // The text may contain formatting tags that are about to be removed. Their characters aren't drawn.
        places[^1] = end;
        return places;

        void AddCaret(int letters, float offset = 0) => places[at = Math.Min(at + letters, text.Length)] = end + offset;
    }

    /// <summary>Shows the cost of a message on the send button: the number of free ones left, or of horn items.</summary>
    private void SetHorn()
    {
        var costsHorn = IsGlobal && Chat.FreeGlobalChats == 0;
        m_goKuaFuHorn.SetActive(costsHorn);
        if (costsHorn)
            m_textSend.Text = G.R(TextDefine.ID_BTN_CHAT_SEND_WAIT, ActorHelper.GetItemNum((uint)Chat.GlobalChatCfg.GlobalChatCostItemID));
        else if (IsGlobal)
            m_textSend.Text = G.R(TextDefine.ID_LABLE_CHAT_CHANNAL_GLOBAL_CHAT_FREE_COUNT, Chat.FreeGlobalChats);
        else
            m_textSend.Text = G.R(TextDefine.ID_LABLE_CHAT_CHANNAL_SEND);
    }

    /// <summary>Returns whether players can write in the channel, and otherwise tells the player.</summary>
    private bool CheckCanWrite()
    {
        if (IsNoticeChannel)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHAT_NO_SPEAKING_HERE);

        return !IsNoticeChannel;
    }

    /// <summary>Sends the field's text, which stays until the server has accepted it. Returns false when it can't be sent.</summary>
    private bool TrySend()
    {
        if (Chat.IsSending)
            return true;

        var text = UICommonCfg.RemoveColorFormat(m_chatInputMgr.Encode(m_inputChat.Text));
        if (!CheckCanWrite() || text.Length == 0 || m_to is { IsPrivate: true, partner.roleId: 0 })
            return false;

        if (IsGlobal && Chat.FreeGlobalChats == 0 && !Cost.Item(Chat.GlobalChatCfg.GlobalChatCostItemID, 1).Check())
            return false;

        if (Encoding.UTF8.GetByteCount(text) > ChatInputMgr.MostBytes)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_CHAT_MSG_TOO_LONG);
            return false;
        }

        m_sent = (new(m_to, text), m_inputChat.Text);
        Chat.SendChatMsgReq(m_sent.Message);
        return true;
    }
}
