/*
 * Lays out one row of the chat, with the sender's head and name beside one of three content
 * blocks. UpdateInfo stores the message, then calls the method for its kind, and the block that
 * method returns decides what is visible, where it is placed and how high the row is. The helpers
 * read m_chatData instead of taking the message, so it must be set before they run. Rows are
 * reused: click handlers act on the message shown at that moment, while callbacks that finish
 * later work with a copy of the reference or id.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A message with its sender: a text, a voice message, a red packet or a call for teammates.</summary>
public sealed class ChatPlayerItem : UIWindowWidget
{
    /// <summary>The message's place and the room below it, the lowest row, and the height of the bar that plays a voice.</summary>
    private const float c_contentX = 126, c_contentY = 46, c_bottomMargin = 14, c_minHeight = 130, c_voiceHeight = 44;

    /// <summary>Room that a text leaves free at the other side of the row.</summary>
    private const float c_farMargin = 60;

    /// <summary>Places of the sender's head and name.</summary>
    private const float c_headX = 22, c_headY = 20, c_nameX = c_contentX + 8, c_nameY = 4;

    private static readonly Vector2 s_padding = new(64, 44), s_smallest = new(110, 76), s_smallestVoice = new(260, 76);

    [Child] private PlayerHeadItem m_itemHead;
    [Child] private PlayerTitleItem m_itemTitle;
    [Child] private XUISpriteSwitchLoop m_itemVoice;
    private RectTransform m_rectName, m_rectContent, m_rectInviteInfo;
    private Image m_dimgSex, m_dimgContent, m_imgRedBag, m_imgBanner;
    private ZorText m_textSender, m_textVoiceTime, m_textBless, m_textRedBagState, m_textMission, m_textFighting;
    private RichTextItem m_richTextContent;
    private Button m_btnPlayVoice, m_btnRedBag, m_btnJoin;
    private SceneObject m_goVoiceRed, m_goCardOver;
    private ChatData m_chatData = null!;

    /// <returns>The height of the row.</returns>
    public float UpdateInfo(ChatData message, float width)
    {
        // The mark of a failed playback belongs to the message, so it is cleared only when the row
        // changes to another one and survives a refresh.
        if (m_chatData != message)
            m_goVoiceRed.SetActive(false);

        m_chatData = message;
        ShowSender(message.senderData);
        // A red packet takes precedence over a team call, and what is neither is shown as text,
        // with or without a voice.
        var content = message.redBagId > 0 ? UpdateRedBag() : message.teamCardID != 0 ? UpdateInviteInfo() : UpdateContent(width);
        m_rectContent.SceneObject.SetActive(content == m_rectContent);
        m_rectInviteInfo.SceneObject.SetActive(content == m_rectInviteInfo);
        m_btnRedBag.SceneObject.SetActive(content == m_btnRedBag.Transform);
        PositionPart(content, c_contentX, c_contentY);
        // The smallest text block, 76 high, gives 46 + 76 + 14 = 136. A block 60 high would give
        // 120 and is raised to 130.
        return Math.Max(c_minHeight, c_contentY + content.Size.Y + c_bottomMargin);
    }

    protected override void BindMemberProperty()
    {
        m_btnRedBag.Clicked.Add(() =>
        {
            // The packet may have expired since it was shown.
            UpdateRedBag();
            RedBagDataMgr.Instance.OpenPacket(m_chatData.redBagGid);
        });
        m_btnJoin.Clicked.Add(AcceptTeamCall);
        m_btnPlayVoice.Clicked.Add(PlayVoice);
        m_itemHead.BinkAction(() =>
        {
            if (m_chatData.isSelfSend)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABLE_CHAT_CLICK_SELF_TIPS);
            else
                GameEvent.Get<IChatUI>().ShowPlayerSelectPageUI(m_itemHead.transform.Position, m_chatData.senderData);
        });
    }

    /// <summary>
    /// Compared on each update, so the animation stops when playback ends, moves to another message
    /// or the row is reused, without an event.
    /// </summary>
    protected override void OnUpdate() => m_itemVoice.state = ChatVoiceMgr.Instance.Playing == m_chatData;

    /// <summary>Positions a part relative to the upper corner on the sender's side.</summary>
    private void PositionPart(RectTransform part, float x, float y)
    {
        var isOwn = m_chatData.isSelfSend;
        // Anchor and pivot share one upper corner, so the offset is the distance from that corner.
        // For the player's own messages x is negated to lead inwards from the right: 126 becomes
        // -126.
        part.AnchorMin = part.AnchorMax = part.Pivot = new(isOwn ? 1 : 0, 1);
        part.AnchoredPosition = new(isOwn ? -x : x, -y);
    }

    private void ShowSender(ChatBaseData sender)
    {
        sender.ShowOn(m_itemHead);
        PositionPart(m_itemHead.transform, c_headX, c_headY);
        PositionPart(m_rectName, c_nameX, c_nameY);
        m_rectName.Get<LayoutGroup>()!.Align = m_chatData.isSelfSend ? TextAlign.MiddleRight : TextAlign.MiddleLeft;
        UICommonCfg.SetSprite(m_dimgSex, UICommonCfg.GetSexIcon(sender.bodyType));
        m_textSender.Text = UITextFormatHelper.SetChatPlayerNameFormat(sender.roleName, sender.worldID, (int)m_chatData.chatType);
        m_itemTitle.SetTitleFrame(HeadConfigMgr.Instance.GetTitleFrameCfg(sender.titleID));
    }

    private RectTransform UpdateContent(float width)
    {
        var frames = HeadConfigMgr.Instance;
        var worn = frames.GetChatFrameCfg(m_chatData.senderData.Head?.ChatFrameID ?? 0);
        // A frame that has no config, or whose ActiveType is 0, gives way to the default for own
        // or others' messages.
        var frame = worn is { ActiveType: not 0 } ? worn : frames.GetChatSelfDefaultFrameCfg(m_chatData.isSelfSend);
        if (frame is not null)
            ShowFrame(frame);

        // Set before UpdateLabel, because the size of the text is read right after it. A row 700
        // wide leaves 700 - 126 - 64 - 60 = 450 for a line.
        m_richTextContent.m_oneLineWidth = (int)(width - c_contentX - s_padding.X - c_farMargin);
        var isVoice = m_chatData.voiceTime > 0;
        m_richTextContent.UpdateLabel(m_chatData.chatText);
        m_btnPlayVoice.SceneObject.SetActive(isVoice);
        m_textVoiceTime.Text = $"{m_chatData.voiceTime}{G.R(TextDefine.ID_LABEL_COMM_SECOND)}";
        // A text of 100 x 30 becomes 164 x 74 with padding and is raised to 164 x 76. With a voice
        // it becomes 164 x 118, and the width is raised to 260.
        var size = m_richTextContent.Size + s_padding + new Vector2(0, isVoice ? c_voiceHeight : 0);
        m_rectContent.Size = Vector2.Max(size, isVoice ? s_smallestVoice : s_smallest);
        return m_rectContent;
    }

    private void ShowFrame(ChatFrameConfig frame)
    {
        UICommonCfg.SetSprite(m_dimgContent, frame.Icon);
        // Mirrors the frame for own messages, so that one sprite serves both sides.
        m_dimgContent.Transform.LocalScale = new(m_chatData.isSelfSend ? -1 : 1, 1, 1);
        m_richTextContent.m_fontColor = UICommonCfg.ParseColor(frame.TextColor);
        m_richTextContent.m_outlineEffect = !string.IsNullOrEmpty(frame.TextOutlineColor);
        // An empty outline colour means no outline, and then there is nothing to parse.
        if (m_richTextContent.m_outlineEffect)
            m_richTextContent.m_effColor = UICommonCfg.ParseColor(frame.TextOutlineColor);
    }

    private RectTransform UpdateRedBag()
    {
        var packets = RedBagDataMgr.Instance;
        var state = packets.GetRedBagReceivedState(m_chatData.redBagGid);
        UICommonCfg.SetSprite(m_imgRedBag, packets.GetRedBagItemConfig(m_chatData.redBagId)?.IconName);
        // A packet that can't be received is only faded. Its button still works and passes the
        // click on to OpenPacket.
        m_btnRedBag.SceneObject.Get<Image>()!.Color = Color.White with { A = state == RedBagReceivedState.CanReceive ? 1 : 0.7f };
        m_textBless.Text = packets.GetRedBagBless(m_chatData.redBagId);
        m_textRedBagState.Text = G.R(state switch
        {
            RedBagReceivedState.HasReceived => TextDefine.ID_LABEL_RED_PACKET_OPENED,
            RedBagReceivedState.NoHaveCount => TextDefine.ID_LABEL_RED_PACKET_ALL_TAKEN,
            RedBagReceivedState.OutTime => TextDefine.ID_LABEL_RED_PACKET_EXPIRED,
            _ => TextDefine.ID_LABEL_REDBAG_OPEN,
        });
        return (RectTransform)m_btnRedBag.Transform;
    }

    private RectTransform UpdateInviteInfo()
    {
        // Decides between the join button and the mark of an ended call before the card is looked
        // up, so this part is right even if the card's data is gone.
        var isValid = TeamCardDataMgr.Instance.IsCheckValidity(m_chatData.teamCardID);
        m_btnJoin.SceneObject.SetActive(isValid);
        m_goCardOver.SetActive(!isValid);
        if (TeamCardDataMgr.Instance.GetTeamCardData(m_chatData.teamCardID) is not { } card)
            return m_rectInviteInfo;

        m_textFighting.Text = $"{card.m_RoleBaseData.FightVal}";
        TeamLevel.ShowBanner(m_imgBanner, m_textMission, card.m_teamCardData.LevelID, card.m_teamCardData.LevelDiffcult);
        return m_rectInviteInfo;
    }

    private void AcceptTeamCall()
    {
        var cards = TeamCardDataMgr.Instance;
        var id = m_chatData.teamCardID;
        // Only a captain who answers someone else's call is asked to leave first. A player without
        // a team, an ordinary member, or the owner of the card goes straight to AcceptTeamCard.
        // The id is held in a local because the row may show another message by the time the
        // question is answered.
        if (!TeamSys.Instance.IsInTeam() || !TeamSys.Instance.m_isSelfCaptain || cards.IsMyTeamCard(id))
            cards.AcceptTeamCard(id);
        else
            TeamLeaving.AskToLeave(() => cards.AcceptTeamCard(id));
    }

    /// <summary>Plays the voice message. By the time it ends, the pooled row may show another message.</summary>
    private void PlayVoice()
    {
        // Kept for the callback, which compares it with the row's message at the end of playback.
        var played = m_chatData;
        ChatVoiceMgr.Instance.PlayChatVoice(played, isPlayed =>
        {
            if (!isPlayed)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHAT_VOICE_PLAY_FAIL);

            // The tip above concerns the player and appears in any case, but the mark may only be
            // set on a row that still exists and still shows this message.
            if (!IsDestroyed && m_chatData == played)
                m_goVoiceRed.SetActive(!isPlayed);
        });
    }
}
