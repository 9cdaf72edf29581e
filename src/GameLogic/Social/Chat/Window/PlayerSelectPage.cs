using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Menu for a player whose head was tapped in the chat.</summary>
public sealed class PlayerSelectPage : UIWindow
{
    /// <summary>Height of a head, and how far its frame reaches beyond it. The menu leaves both in view.</summary>
    private const float c_head = 90, c_frame = 18;

    private Transform m_tfContent;
    private RectTransform m_rectMenu;
    private ZorText m_textName;
    private Button m_btnPersonInfo, m_btnInviteTeam;
    private ChatBaseData m_data;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    /// <param name="place">World position of the tapped head's upper left corner.</param>
    public void Init(Vector3 place, ChatBaseData data)
    {
        m_tfContent.Position = place with { Z = m_tfContent.Position.Z };
        m_data = data;
        m_textName.Text = data.roleName;
        var isBelow = m_tfContent.LocalPosition.Y > 0;
        m_rectMenu.Pivot = new(0, isBelow ? 1 : 0);
        m_rectMenu.AnchoredPosition = new(0, isBelow ? -c_head - c_frame : c_frame);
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
