using Engine;
using net;

namespace Q9Game;

/// <summary>A line of the chat on the world map.</summary>
public sealed class JiangHuChatItem : UILoopItemWidget
{
    [Child] private ChatLine m_line;
    private SceneObject m_goRedBag;

    /// <summary>Shows a message, and marks it as read while the player is on the world map.</summary>
    public void UpdateUI(ChatData message)
    {
        m_line.ShowLine(message, GetChannelTag(message.Channel));
        m_goRedBag.SetActive(RedBagDataMgr.Instance.GetFirstCanReceiveRedBagGid() != 0);
        BindClickEvent(_ => ChatUI.Open(message.Channel));
        if (!JiangHuSys.Instance.IsInJiangHu)
            return;

        ChatSys.Instance.MarkRead(message);

        // The server then takes all whispers of this player for read, which mustn't happen to one that is still out of view.
        if (message.roleID != 0 && ChatSys.Instance.UnReadCount(message.roleID) == 0)
            ChatSys.Instance.RequestSetReadChat(message.roleID);
    }

    protected override void BindMemberProperty() => m_line.ReadsAtOnce = true;

    private static TextDefine GetChannelTag(ChatShowData place) => place switch
    {
        { IsConversation: true } => TextDefine.ID_LABLE_CHAT_CHANNAL_JIANGHU_PRIATE,
        { chatType: CS_CHAT_TYPE.CS_CHAT_WORLD } => TextDefine.ID_LABLE_CHAT_CHANNAL_JIANGHU_WORLD,
        { chatType: CS_CHAT_TYPE.CS_CHAT_GLOBAL_NOTICE } => TextDefine.ID_LABEL_CHAT_TEAMS_MARK,
        _ => TextDefine.ID_LABLE_CHAT_CHANNAL_JIANGHU_GLOBAL,
    };
}
