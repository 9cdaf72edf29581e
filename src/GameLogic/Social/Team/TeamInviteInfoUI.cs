/*
 * Lists the pending invitations held by TeamSys and redraws them on each OnInviteInfoChange, so an
 * open window follows arrivals, answers and timeouts. Rows draw themselves through UpdateUI.
 */
using Engine;

namespace Q9Game;

/// <summary>The list of received invitations.</summary>
public sealed class TeamInviteInfoUI : UIWindow
{
    [Child] private UILoopListViewWidget<TeamInviteInfoUIItem> m_list;
    private Toggle m_toggleNotAccepInvite;
    private ZorText m_textExtraAwardTips;
    private SceneObject m_goEmpty, m_goHills;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        // The stored setting goes in silently and before the handler is attached, so opening the
        // window sends no request.
        m_toggleNotAccepInvite.SetSilently(TeamSys.Instance.NotAcceptInvite);
        m_toggleNotAccepInvite.Changed.Add(FriendNetMsgMgr.Instance.SetNotAcceptInviteReq);
    }

    protected override void RegisterEvent() => AddUIEvent(ITeamLogic_Event.OnInviteInfoChange, RefreshList);

    protected override void OnCreate()
    {
        m_textExtraAwardTips.Text = TeamLevel.DescribeExtraAward();
        RefreshList();
    }

    private void RefreshList()
    {
        var invitations = TeamSys.Instance.GetAllInviteList();
        // The callback indexes a list built for this refresh, so later changes to the stored
        // invitations can't shift its rows.
        m_list.SetItems(invitations.Count, (item, index) => item.UpdateUI(invitations[index]));
        m_goEmpty.SetActive(invitations.Count == 0);
        m_goHills.SetActive(invitations.Count > 0);
    }
}
