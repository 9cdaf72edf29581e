/*
 * Shows one private conversation with its partner's head, name and unread count, and opens it
 * through SeletChatTbale when clicked.
 */
using Engine;

namespace Q9Game;

/// <summary>A conversation in the list.</summary>
public sealed class ChatPrivateItem : UILoopItemWidget
{
    /// <summary>A name of more letters than the first number is cut to the second.</summary>
    private const int c_longestName = 7, c_shortName = 4;

    [Child] private PlayerHeadItem m_itemHead;
    [Child] private CountBadge m_itemBadge;
    private SceneObject m_goSelect;
    private ZorText m_textPartner;

    public void Refresh(ChatShowData talk, bool isSelected)
    {
        talk.partner.ShowOn(m_itemHead);
        var name = UITextFormatHelper.SetChatPlayerNameFormat(talk.partner.roleName, talk.partner.worldID, (int)talk.chatType);
        // The length is that of the formatted name. Seven letters stay whole, while "Alexander"
        // with nine becomes "Alex...".
        m_textPartner.Text = name.Length > c_longestName ? $"{name[..c_shortName]}..." : name;
        m_goSelect.SetActive(isSelected);
        m_itemBadge.SetCount(isSelected ? 0 : ChatSys.Instance.UnReadCount(talk.UnreadKey));
        // The head has its own click action, so it is bound to the same method as the rest of the
        // row.
        m_itemHead.BinkAction(Select);
        BindClickEvent(_ => Select());

        void Select() => GameEvent.Get<IChatUI>().SeletChatTbale(talk);
    }
}
