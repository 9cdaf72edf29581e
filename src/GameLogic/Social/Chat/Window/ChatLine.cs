using Engine;
using net;

namespace Q9Game;

/// <summary>A message in one line, such as on the home screen. An unread private message blinks.</summary>
public sealed class ChatLine : UIWindowWidget
{
    private const float c_blinkTime = 0.5f, c_faint = 0.2f;

    private Image m_dimgType, m_dimgSex;
    private ZorText m_textType;
    private RichTextItem m_richitemText;

    private bool m_cameUnread;

    public ChatData? Message { get; private set; }

    /// <summary>Whether a shown message is marked as read immediately. It then blinks until the next message replaces it.</summary>
    public bool ReadsAtOnce { get; set; }

    /// <param name="message">Null shows an invitation to write.</param>
    /// <param name="tag">Shown instead of the channel's name.</param>
    public void ShowLine(ChatData? message, TextDefine? tag = null)
    {
        if (Message != message)
            m_cameUnread = message is { IsUnreadWhisper: true };

        Message = message;
        var sex = UICommonCfg.GetSexIcon(message?.Channel.partner.bodyType ?? default);
        var isWhisper = message is { Channel.IsConversation: true };
        if (message is null)
            ShowText(G.R(TextDefine.ID_LABEL_CHAT_INVITATION), 0);
        else
            ShowText(FormatLine(message), G.R(TextDefine.ID_LABEL_NAMED, GetSender(message), "").Length);

        UICommonCfg.SetSprite(m_dimgType, isWhisper ? sex : "icon_chat");
        m_dimgSex.SceneObject.SetActive(!isWhisper && sex.Length > 0);
        if (sex.Length > 0)
            UICommonCfg.SetSprite(m_dimgSex, sex);

        m_textType.Text = G.R(tag ?? message?.chatType switch
        {
            null or CS_CHAT_TYPE.CS_CHAT_WORLD => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_WORLD,
            CS_CHAT_TYPE.CS_CHAT_PRIATE => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_PRIATE,
            CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_GLOBAL_PRIATE,
            CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE => TextDefine.ID_LABEL_CHAT_TEAMS_MARK,
            _ => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_GLOBAL,
        });
    }

    protected override void OnUpdate()
    {
        var isFaint = (ReadsAtOnce ? m_cameUnread : Message is { IsUnreadWhisper: true }) && (int)(GameTime.time / c_blinkTime) % 2 == 0;
        m_dimgType.Color = Color.White with { A = isFaint ? c_faint : 1 };
    }

    /// <summary>Shows a text. If it is too long it is cut after a word of the message, but never inside an emoticon or link.</summary>
    /// <param name="messageStart">Where the message begins, behind its sender's name.</param>
    private void ShowText(string text, int messageStart)
    {
        var room = ((RectTransform)m_richitemText.Transform.Parent!).Size.X;
        m_richitemText.UpdateLabel(text);
        while (room > 0 && m_richitemText.Width > room && text.LastIndexOf(' ') is var end && end > messageStart && IsOutsideTags(text[..end]))
        {
            text = text[..end];
            m_richitemText.UpdateLabel(text + "…");
        }

        static bool IsOutsideTags(string start) => start.LastIndexOfAny(['[', '<', '{']) <= start.LastIndexOfAny([']', '>', '}']);
    }

    private static string GetSender(ChatData message) => message.isSelfSend && message.Channel.IsConversation
        ? G.R(TextDefine.ID_LABEL_CHAT_TO, message.Channel.partner.roleName)
        : message.senderData.roleName;

    private static string FormatLine(ChatData message)
    {
        var name = GetSender(message);
        if (message.redBagId > 0)
            return G.R(TextDefine.ID_LABEL_NAMED, name, UICommonCfg.GetRichIconName("lt_icon_hb_"));

        if (TeamCardDataMgr.Instance.GetTeamCardData(message.teamCardID)?.m_teamCardData is not { } card)
            return G.R(TextDefine.ID_LABEL_NAMED, name, message.chatText.ReplaceLineEndings(" "));

        return G.R(TextDefine.ID_LABEL_TEAM_CALL, name, TeamLevel.NameOf(card.LevelID, card.LevelDiffcult));
    }
}
