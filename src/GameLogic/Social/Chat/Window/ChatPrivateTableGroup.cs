/*
 * Lists the conversations, marks the selected one and lets the player delete it. RefreshData
 * stores the partner's id, which the delete button uses later.
 */
using Engine;

namespace Q9Game;

/// <summary>The list of the player's conversations, newest first.</summary>
public sealed class ChatPrivateTableGroup : UIWindowWidget
{
    [Child] private UILoopListViewWidget<ChatPrivateItem> m_list;
    private Button m_btnPrivateDelet;
    private ZorText m_textPrivateHint;
    private ulong m_roleID;

    public void RefreshData(ChatBaseData selected)
    {
        m_roleID = selected.roleId;
        // An id of 0 means that no conversation is selected, so there is nothing to delete and no
        // hint to show.
        m_btnPrivateDelet.SceneObject.SetActive(m_roleID != 0);
        m_textPrivateHint.Text = m_roleID == 0 ? "" : G.R(TextDefine.ID_LABEL_CHAT_WHISPERING_WITH, selected.roleName, selected.worldID);
        var talks = ChatSys.Instance.GetPrivateChannalListData();
        m_list.SetItems(talks.Count, (item, index) => item.Refresh(talks[index].Channel, talks[index].roleID == m_roleID));
    }

    protected override void BindMemberProperty() => m_btnPrivateDelet.Clicked.Add(() =>
    {
        // Copied before the question, so that the answer removes the conversation it was asked
        // about, even if another is selected meanwhile.
        var roleId = m_roleID;
        Question.Ask(TextDefine.ID_LABEL_CHAT_DELETE_PRICHAT_TITLE, TextDefine.ID_LABEL_CHAT_DELETE_PRICHAT_CONTEXT, () =>
        {
            ChatSys.Instance.RemovePrivateChatChannal(roleId);
            GameEvent.Get<IChatUI>().DelePrivateChannal(roleId);
        });
    });
}
