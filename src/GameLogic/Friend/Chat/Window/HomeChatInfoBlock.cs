/*
 * Renders the last message of the home-page chat list as one line with an icon and a channel name.
 * UpdateInfo runs on creation and again on a chat or red packet event: it stores m_newest and
 * hands it to ShowLine. The chat button and the blinking in OnUpdate read m_newest later, so they
 * follow whatever was stored last.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The newest message, in a line of the home screen; and a red packet while one can be opened.</summary>
public sealed class HomeChatInfoBlock : UIWindowWidget
{
    private const float c_blinkTime = 0.5f, c_faint = 0.2f;

    private Button m_btnChat, m_btnRedBag;
    private Image m_dimgType;
    private ZorText m_textType;
    private RichTextItem m_richitemText;
    private ChatData? m_newest;

    /// <summary>Without a message it invites the player to write one.</summary>
    public static void ShowLine(ChatData? message, Image icon, Label channel, RichTextItem words)
    {
        words.UpdateLabel(message is null ? G.R(TextDefine.ID_LABEL_INPUT_TIP) : Line(message));
        UICommonCfg.SetSprite(icon, message is { Place: { IsPrivate: true } talk } ? UICommonCfg.GetSexIcon(talk.partner.bodyType) : "icon_chat");
        // No message yields null here and shares the world channel's name, which matches the chat
        // button: it opens the world channel when m_newest is null.
        channel.Text = G.R(message?.chatType switch
        {
            null or CS_CHAT_TYPE.CS_CHAT_WORLD => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_WORLD,
            CS_CHAT_TYPE.CS_CHAT_PRIATE => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_PRIATE,
            CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_GLOBAL_PRIATE,
            CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE => TextDefine.LabelId21180536,
            _ => TextDefine.ID_LABLE_CHAT_CHANNAL_NAME_GLOBAL,
        });
    }

    protected override void BindMemberProperty()
    {
        CreateWidget<JiangHuAnswerBtn>("m_quiz");
        m_btnChat.Clicked.Add(() => ChatUI.Open(m_newest?.Place ?? new(CS_CHAT_TYPE.CS_CHAT_WORLD)));
        // The packet is claimed in the callback handed to ChatUI.Open, not directly by the click.
        m_btnRedBag.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD), static _ => RedBagDataMgr.Instance.ReceiveLatestValidRedBag()));
    }

    protected override void RegisterEvent() => WatchUIEvents(UpdateInfo, IChatUI_Event.AddChatDetailMsg, IHolidayActUI_Event.OnRedBagDataChange);

    protected override void OnCreate() => UpdateInfo();

    /// <summary>An unread whisper blinks.</summary>
    protected override void OnUpdate()
    {
        // Time is cut into half-second steps and the even ones are faint: at 1.2 s the step is 2,
        // so faint; at 1.7 s it is 3, so full.
        var isFaint = m_newest is { Place.IsPrivate: true, isSelfSend: false, isPrivateRead: false } && (int)(GameTime.time / c_blinkTime) % 2 == 0;
        m_dimgType.Color = Color.White with { A = isFaint ? c_faint : 1 };
    }

    private static string Line(ChatData message)
    {
        var name = message.Place.partner.roleName;
        if (message.redBagId > 0) return $"{name}：{UICommonCfg.GetRichIconName("lt_icon_hb_")}";
        // Line breaks become spaces so that the text stays on one line. Red packets were handled
        // above, and messages with a known team card fall through to the line below.
        if (TeamCardDataMgr.Instance.GetTeamCardData(message.teamCardID)?.m_teamCardData is not { } card) return $"{name}：{message.chatText.ReplaceLineEndings(" ")}";
        return G.R(TextDefine.LabelId21180431, name, TeamLevel.NameOf(card.LevelID, card.LevelDiffcult));
    }

    private void UpdateInfo()
    {
        m_newest = ChatSys.Instance.GetHomePageChatData().LastOrDefault();
        m_btnRedBag.SceneObject.SetActive(RedBagDataMgr.Instance.GetFirstCanReceiveRedBagGid() != 0);
        ShowLine(m_newest, m_dimgType, m_textType, m_richitemText);
    }
}
