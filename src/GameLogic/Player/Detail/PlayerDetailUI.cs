using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Another player's card, and what he wears.</summary>
public sealed class PlayerDetailUI : UIWindow
{
    private Button m_btnClose, m_btnAddFriend, m_btnAddblack;
    [Child] private PlayerBaseInfoPage m_itemBaseInfoPage;
    [Child] private PlayerEquipInfoPage m_itemEquipInfoPage;
    private ulong m_roleID;
    private uint m_worldID;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    public void Init(OtherPlayerData playerData)
    {
        (m_roleID, m_worldID) = (playerData.roleid, playerData.worldID);
        m_itemBaseInfoPage.Init(playerData);
        m_itemEquipInfoPage.Init(playerData);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_btnAddFriend.Clicked.Add(AddFriend);
        m_btnAddblack.Clicked.Add(AddToBlacklist);
    }

    protected override void OnCreate() => GameEvent.Get<IChatUI>().OnShowPlayerDetail();

    protected override void OnDestroy() => GameEvent.Get<IChatUI>().OnClosePlayerDetail();

    private bool CanBefriend() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FIREND, true) && m_roleID != 0;

    private void AddFriend()
    {
        if (CanBefriend()) GameClient.Instance.Ask<CSFriendApplyReq, CSFriendApplyRes>(req => (req.ApplyRoleID, req.ApplyWorldID) = (m_roleID, m_worldID));
    }

    private void AddToBlacklist()
    {
        if (CanBefriend()) GameClient.Instance.Ask<CSAddBlackListReq, CSAddBlackListRes>(req => (req.RoleID, req.WorldID) = (m_roleID, m_worldID));
    }
}
