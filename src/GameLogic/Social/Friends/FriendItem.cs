/*
 * Shows one player and the buttons that suit the list he is in. BindMemberProperty connects the
 * buttons, and Init sets the player and the list, possibly several times for the same row. The
 * handlers therefore read m_data at the time of the click instead of capturing a player. They only
 * send requests through FriendNetMsgMgr; the row itself changes when Init is called again.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A player in the friends' window, with the buttons of the current list.</summary>
public sealed class FriendItem : UILoopItemWidget
{
    [Child] private RoleLine m_role;
    private Button m_btnMySend, m_btnMyGet, m_btnDelete, m_btnadd, m_btnjujue, m_btnApply;
    private ZorText m_textGift;
    private ContactsData? m_data;
    private FriendUITabType? m_tabType;

    private static FriendNetMsgMgr Net => FriendNetMsgMgr.Instance;

    /// <param name="tabType">The current list; null for players who can be added as friends.</param>
    public void Init(ContactsData data, FriendUITabType? tabType, bool showDelete = false)
    {
        m_data = data;
        // Kept for RemovePlayer, because the delete button serves two lists.
        m_tabType = tabType;
        m_role.ShowContact(data);
        var isFriend = tabType == FriendUITabType.MyFriend;
        m_btnMySend.SceneObject.SetActive(isFriend && !showDelete);
        m_btnDelete.SceneObject.SetActive((isFriend && showDelete) || tabType == FriendUITabType.BlankFriend);
        m_btnMyGet.SceneObject.SetActive(tabType == FriendUITabType.GetTili);
        m_btnjujue.SceneObject.SetActive(tabType == FriendUITabType.ApplyList);
        m_btnApply.SceneObject.SetActive(tabType == FriendUITabType.ApplyList);
        m_btnadd.SceneObject.SetActive(tabType is null);
        // Gray once this friend has had his gifts for the day: with a limit of 1, after the first.
        // If the limits are missing they are 0, and it is gray from the start.
        UISpriteHelper.Instance.SetGray(m_btnMySend.SceneObject, data.sendCnt >= FriendCfgMgr.Instance.GetMaxSendTiLiCnt());
        // In the list of received gifts, sendCnt is the number that can be claimed: 3 gifts of 5
        // stamina show "X15".
        m_textGift.Text = $"X{FriendCfgMgr.Instance.GetSendTiLiVal() * data.sendCnt}";
    }

    protected override void BindMemberProperty()
    {
        m_role.OpenDetailsOnTap();
        BindButton(m_btnMySend, static data => Net.FriendSendTiliReq(data.roleId, yijian: 0, data.worldID));
        BindButton(m_btnjujue, static data => Net.HandleFriendAddReq(data.roleId, ApplyProcEnum.APPLY_PROC_REFUSE, data.worldID));
        BindButton(m_btnApply, static data => Net.HandleFriendAddReq(data.roleId, ApplyProcEnum.APPLY_PROC_PASS, data.worldID));
        BindButton(m_btnDelete, RemovePlayer);
        BindButton(m_btnadd, static data =>
        {
            Net.FriendAddReq(data.roleId, data.worldID);
            if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
                DealMessageUtil.Instance.DealMessageFuc("add_friend"); // for that region's statistics
        });

        // One gift after the other may be claimed at the same place.
        m_btnMyGet.Clicked.Add(() => Net.FriendGetTiliReq(m_data!.roleId, onekey: 0, m_data.worldID));
    }

    /// <summary>
    /// Before the first Init there is no player, and a click does nothing.
    /// </summary>
    private void BindButton(Button button, Action<ContactsData> action) => button.AddSingleClick(() =>
    {
        if (m_data is not null)
            action(m_data);
    });

    private void RemovePlayer(ContactsData data)
    {
        // The delete button is otherwise visible only for blocked players, who are unblocked
        // without a question. Removing a friend has to be confirmed.
        if (m_tabType != FriendUITabType.MyFriend)
            Net.FriendDelBlackReq(data.roleId, data.worldID);
        else
            Question.Ask(TextDefine.ID_LABEL_FRIEND_BTN_DELETE, TextDefine.ID_LABEL_FRIEND_CONFIRM_DELETE, () => Net.FriendDelReq(data.roleId, data.worldID));
    }
}
