/*
 * Fills one chat line, opens its chat on a click and marks the message as read.
 */
using Engine;

namespace Q9Game;

/// <summary>A line of the chat on the world map.</summary>
public sealed class JiangHuChatItem : UILoopItemWidget
{
    private Image m_dimgType;
    private SceneObject m_goRedBag;
    private ZorText m_textType;
    private RichTextItem m_richitemText;

    public void UpdateUI(ChatData message)
    {
        HomeChatInfoBlock.ShowLine(message, m_dimgType, m_textType, m_richitemText);
        // Depends on whether any red packet can be received, not on this message.
        m_goRedBag.SetActive(RedBagDataMgr.Instance.GetFirstCanReceiveRedBagGid() != 0);
        BindClickEvent(_ => ChatUI.Open(message.Place));
        // Lines filled while the player isn't looking at the map stay unread.
        if (!JiangHuSys.Instance.IsInJiangHu || message.isPrivateRead) return;
        if (message.Place.IsPrivate && !message.isSelfSend) ChatSys.Instance.RequestSetReadChat(message.roleID);
        ChatSys.Instance.MarkRead(message);
    }
}
