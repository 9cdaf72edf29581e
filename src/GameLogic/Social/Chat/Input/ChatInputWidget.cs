using System.Text;
using System.Text.RegularExpressions;
using Engine;
using net;

namespace Q9Game;

/// <summary>The chat's input field with its buttons. It shows the text as it will look in the chat, with emoticons and links.</summary>
public sealed partial class ChatInputWidget : UIWindowWidget
{
    private readonly ChatInputMgr m_chatInputMgr = new();

    /// <summary>
    /// The messages at the start of the field that have been sent, with their text as the field shows it. Each stays there until the server has accepted it.
    /// </summary>
    private readonly List<(ChatMsgParam Message, string Shown)> m_sent = [];

    [Child] private ChatVoicePresser m_itemVoicePress;
    private InputField m_inputChat;
    private RichTextItem m_richTextInput;
    private Button m_btnLink, m_btnSend;
    private SceneObject m_goKuaFuHorn;
    private ZorText m_textSend;
    private ChatShowData m_to = new(CS_CHAT_TYPE.CS_CHAT_WORLD);

    private static ChatSys Chat => ChatSys.Instance;

    private bool IsNoticeChannel => m_to.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE;

    private bool IsGlobal => m_to.chatType == CS_CHAT_TYPE.CS_CHAT_GLOBAL;

    /// <summary>Index in the field's text at which the next message begins.</summary>
    private int NextStart => m_sent.Sum(static sent => sent.Shown.Length);

    public void SetChannel(ChatShowData to)
    {
        m_itemVoicePress.To = m_to = to;
        m_inputChat.Interactable = !IsNoticeChannel;
        ((Label)m_inputChat.Placeholder!).Text = G.R(IsNoticeChannel ? TextDefine.ID_TIPS_CHAT_NO_WRITING_HERE : TextDefine.ID_LABEL_INPUT_TIP);
        foreach (var button in new[] { m_btnSend.SceneObject, m_btnLink.SceneObject, m_itemVoicePress.gameObject })
            UISpriteHelper.Instance.SetGray(button, IsNoticeChannel);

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
        AddUIEvent<string, string>(IChatUI_Event.AddInput, (link, shown) =>
            m_inputChat.Text = m_inputChat.Text[..NextStart] + m_chatInputMgr.AddInput(m_inputChat.Text[NextStart..], link, shown));
        AddUIEvent<ChatMsgParam>(IChatUI_Event.ClearContentInput, RemoveSent);
        WatchUIEvents(SetHorn, IChatUI_Event.UpdateGlobalChatData, IActorLogicEvent_Event.OnMainPlayerEquipChange); // raised for the bag, too
    }

    /// <summary>Matches formatting tags, and characters that the fonts don't contain.</summary>
    [GeneratedRegex(@"</?(b|i|size|color)(=[^<>]*)?>|\p{Cs}", RegexOptions.IgnoreCase)]
    private static partial Regex Unwritable();

    /// <summary>Returns a text of the field as it is sent.</summary>
    private string Encode(string text) => UICommonCfg.RemoveColorFormat(m_chatInputMgr.Encode(text));

    /// <summary>Removes a message that the server has accepted. What the player has written behind it stays.</summary>
    private void RemoveSent(ChatMsgParam message)
    {
        var index = m_sent.FindIndex(sent => sent.Message == message);
        if (index < 0)
            return;

        var start = m_sent.Take(index).Sum(static sent => sent.Shown.Length);
        var length = m_sent[index].Shown.Length;
        m_sent.RemoveAt(index);
        m_inputChat.Text = m_inputChat.Text.Remove(start, length);
    }

    /// <summary>
    /// Forgets the sent messages once the server has answered them all, or when the player has changed their text. What is left in the field belongs to the
    /// next message then. That one has as much room behind them as in an empty field.
    /// </summary>
    private void UpdateSent()
    {
        var text = m_inputChat.Text;
        if (!Chat.IsSending(m_to) || !text.StartsWith(string.Concat(m_sent.Select(static sent => sent.Shown)), StringComparison.Ordinal))
            m_sent.Clear();

        m_inputChat.CharacterLimit = Math.Max(NextStart + ChatInputMgr.MostLetters, text.Length);
    }

    private void OnInputChange(string text)
    {
        if (Unwritable().IsMatch(text))
            m_inputChat.SetSilently(Unwritable().Replace(text, ""));

        if (text.Any(char.IsSurrogate))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHAT_NO_EMOJI);

        m_chatInputMgr.ForgetUnusedLinks(m_inputChat.Text);
        UpdateSent();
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

    /// <summary>Sends what the player has written since the last message. Returns false when it can't be sent.</summary>
    private bool TrySend()
    {
        UpdateSent();
        var shown = m_inputChat.Text[NextStart..];
        var text = Encode(shown);
        if (!CheckCanWrite() || text.Length == 0 || m_to is { IsPrivate: true, partner.roleId: 0 })
            return false;

        // To all servers the next one may cost a horn, which the button tells once the last one is accepted.
        if (IsGlobal && Chat.IsSending(m_to))
            return true;

        if (IsGlobal && Chat.FreeGlobalChats == 0 && !Cost.Item(Chat.GlobalChatCfg.GlobalChatCostItemID, 1).Check())
            return false;

        if (shown.Length > ChatInputMgr.MostLetters || Encoding.UTF8.GetByteCount(text) > ChatInputMgr.MostBytes)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_CHAT_MSG_TOO_LONG);
            return false;
        }

        var message = new ChatMsgParam(m_to, text);
        m_sent.Add((message, shown));

        // The next one is written behind it, also after a correction within the text.
        m_inputChat.MoveCaretToEnd();
        Chat.SendChatMsgReq(message, onFailed: UpdateSent);
        UpdateSent();
        return true;
    }
}
