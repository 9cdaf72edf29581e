/*
 * Shows one player in the invitation list with what can be done about him. UpdataItem assigns the
 * player and draws the row; the window then calls UpdataState each second, so the countdown and
 * the state stay current. Sending an invitation is left to TeamNetMsgMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A player in the list, with a button to invite him or the reason why he can't be invited.</summary>
public sealed class InviteTeammateUIItem : UILoopItemWidget
{
    [Child] private RoleLine m_role;
    private Button m_btnOperation;
    private ZorText m_textOperation, m_textLimit;
    private ContactsData? m_player;

    /// <summary>
    /// Worked out anew at each read, so a tap is judged by the state at that moment and not by the
    /// one last drawn.
    /// </summary>
    private InviteTeammateUIState State => TeamSys.Instance.CalcState(m_player);

    public void UpdataItem(ContactsData data)
    {
        m_player = data;
        m_role.ShowContact(data);
        UpdataState();
    }

    public void UpdataState()
    {
        var state = State;
        var isWaiting = state == InviteTeammateUIState.eWaiting;
        m_btnOperation.SceneObject.SetActive(isWaiting || state == InviteTeammateUIState.eInvite);
        UISpriteHelper.Instance.SetGray(m_btnOperation.SceneObject, isWaiting);
        // The cool time is an end point in server seconds: an end of 1030 at 1018 shows "(12S)".
        m_textOperation.Text = isWaiting
            ? $"({TeamSys.Instance.GetInviteCoolTime(m_player!.roleId) - TimeUtil.GetServerSeconds()}S)"
            : G.R(TextDefine.ID_LABEL_TEAM_INVITE);
        // Inviting and waiting give an empty text, as the button is visible in those states.
        m_textLimit.Text = state switch
        {
            InviteTeammateUIState.eLevelLimit =>
                G.R(TextDefine.ID_LABEL_TEAM_LV_LIMIT, ParamConfigMgr.Instance.GetIntParam(FuncIdDef.FriendBattleLevelMaxDiff)),
            InviteTeammateUIState.eSTMALimit => G.R(TextDefine.ID_LABEL_TEAM_STMA_LIMIT),
            InviteTeammateUIState.eInBattle => G.R(TextDefine.ID_TEAM_ALREADY_IN_BATTLE),
            InviteTeammateUIState.eGodTreeErro => G.R(TextDefine.ID_LABEL_TEAM_GOD_TREE_ERROR_1),
            _ => "",
        };
    }

    protected override void BindMemberProperty() => m_btnOperation.Clicked.Add(() =>
    {
        // The button stays visible but grey while an invitation is pending; this check makes such
        // a tap do nothing.
        if (State == InviteTeammateUIState.eInvite)
            TeamNetMsgMgr.Instance.InviteToSelectedLevel(m_player!.roleId, m_player.worldID);
    });
}
