using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Menu for a player whose head was tapped in the chat.</summary>
public sealed class PlayerSelectPage : UIWindow
{
    /// <summary>From the middle of the head to that of the menu, which leaves the player's name in view.</summary>
    private static readonly Vector2 s_offset = new(104, 198);

    private Transform m_tfContent;
    private RectTransform m_rectMenu;
    private Button m_btnPersonInfo, m_btnInviteTeam;
    private ChatBaseData m_data;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    /// <param name="place">World position of the tapped head.</param>
    public void Init(Vector3 place, ChatBaseData data)
    {
        (m_tfContent.Position, m_data) = (place with { Z = m_tfContent.Position.Z }, data);
        var isBelow = m_tfContent.LocalPosition.Y > 0;
        m_rectMenu.AnchoredPosition = s_offset with { Y = isBelow ? -s_offset.Y : s_offset.Y };
    }

    protected override void BindMemberProperty()
    {
        m_btnInviteTeam.Clicked.Add(InviteToTeam);
        m_btnPersonInfo.Clicked.Add(() =>
        {
            GameEvent.Get<IChatUI>().ShowPlayerDetail(m_data.roleId, m_data.roleName, m_data.worldID);
            GameEvent.Get<IHeadSettingUI>().ClosePlayerSelectPage();
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IHeadSettingUI_Event.ClosePlayerSelectPage, Close);

    private void InviteToTeam()
    {
        if (TeamSys.Instance.GetInviteCoolTime(m_data.roleId) - TimeUtil.GetServerSeconds() is > 0 and var left)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TEAM_INVITED_WAIT, left);
            return;
        }

        TeamNetMsgMgr.Instance.InviteToSelectedLevel(m_data.roleId, m_data.worldID);
        GameEvent.Get<IHeadSettingUI>().ClosePlayerSelectPage();
    }
}
