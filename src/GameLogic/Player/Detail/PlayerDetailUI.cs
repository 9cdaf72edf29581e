/*
 * Hosts the two pages about another player and the buttons that act on him. Init stores his ids
 * and a chat contact, which the button handlers read later, then fills both pages. Which buttons
 * are visible depends on the team, so RefreshButtons runs at the end of Init and again whenever
 * the team changes. Opening and closing the window are announced through IChatUI.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Another player's profile and equipment, with buttons to befriend, block, kick and message him.</summary>
public sealed class PlayerDetailUI : UIWindow
{
    private Button m_btnAddFriend, m_btnAddblack, m_btnTeamKick, m_btnChat;
    [Child] private PlayerBaseInfoPage m_itemBaseInfoPage;
    [Child] private PlayerEquipInfoPage m_itemEquipInfoPage;
    private ulong m_roleID;
    private uint m_worldID;
    private ChatBaseData m_contact;

    private static TeamSys Team => TeamSys.Instance;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    public void Init(OtherPlayerData playerData)
    {
        m_roleID = playerData.roleid;
        m_worldID = playerData.worldID;
        // Set together with the role id, on which OpenPrivateChat relies.
        m_contact = new(m_roleID, playerData.roleName, m_worldID, playerData.BodyType, playerData.HeadInfo);
        m_itemBaseInfoPage.Init(playerData);
        m_itemEquipInfoPage.Init(playerData);
        RefreshButtons();
    }

    protected override void BindMemberProperty()
    {
        m_btnAddFriend.Clicked.Add(AddFriend);
        m_btnAddblack.Clicked.Add(AddToBlacklist);
        m_btnTeamKick.Clicked.Add(KickFromTeam);
        m_btnChat.Clicked.Add(OpenPrivateChat);
    }

    protected override void RegisterEvent() => WatchUIEvents(RefreshButtons, ITeamLogic_Event.OnTeamInfoChange);

    protected override void OnCreate() => GameEvent.Get<IChatUI>().OnShowPlayerDetail();

    protected override void OnDestroy() => GameEvent.Get<IChatUI>().OnClosePlayerDetail();

    /// <summary>Teammates can't be blocked, but kicked, except for the captain.</summary>
    private void RefreshButtons()
    {
        // A stranger gets only the block button, an ordinary teammate only the kick button, and
        // the team's captain neither.
        var isTeammate = Team.IsTeammate(m_roleID);
        m_btnAddblack.SceneObject.SetActive(!isTeammate);
        m_btnTeamKick.SceneObject.SetActive(isTeammate && !Team.IsTeammateCaptain(m_roleID));
    }

    /// <summary>Whether the player can use the friends list. If not, tells him when it opens.</summary>
    private bool CheckFriendsOpen() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FIREND, showTips: true) && m_roleID != 0;

    private void AddFriend()
    {
        if (CheckFriendsOpen())
            FriendNetMsgMgr.Instance.FriendAddReq(m_roleID, m_worldID);
    }

    private void AddToBlacklist()
    {
        if (CheckFriendsOpen())
            FriendNetMsgMgr.Instance.SetFriendBlackReq(m_roleID, m_worldID);
    }

    private void KickFromTeam()
    {
        // Checked again on the click, as the request only makes sense for someone who is in the
        // team at that moment.
        if (!Team.IsTeammate(m_roleID))
            return;

        // The kick button is visible to members who aren't captain, too; they get this tip instead
        // of a request.
        if (!Team.m_isSelfCaptain)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TEAM_ONLY_TEAMER_CAN_KICK);
        else
            TeamNetMsgMgr.Instance.KickBattleTeamPlayerReq(m_roleID, Close);
    }

    private void OpenPrivateChat()
    {
        // The id is tested first: before Init it is 0, and the contact, not yet set then, isn't
        // touched.
        if (m_roleID != 0 && m_contact.roleName.Length > 0)
            GameEvent.Get<IChatUI>().CreatePrivateChatChannal(m_contact);
    }
}
