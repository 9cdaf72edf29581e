/*
 * Displays one seat of a team and handles taps on it. The owner calls ShowSelf for the local
 * player's seat and RefreshTeammate for the others; both record who sits there and pass the common
 * parts to ShowSeat. A later tap is decided from that record, so it leads to the player's details,
 * to the invitation window or to a tip.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A seat in the team: a player's model and name, or a button to invite somebody.</summary>
public sealed class InvitePlayerItem : UIEventItem<InvitePlayerItem>
{
    private const float c_figureScale = 72;

    /// <summary>Sorting order of the models, in front of the window's panel.</summary>
    private const int c_overPanel = 3;

    private SceneObject m_goAddImage, m_imgFriCaptain, m_rectInviteModel;
    private ZorText m_textFriName;
    private UIActorWidget m_inviteModel = null!;
    /// <summary>
    /// Null both for an empty seat and for the player's own; m_isSelf tells the two apart.
    /// </summary>
    private TeammateData? m_data;
    private bool m_isSelf;

    /// <summary>
    /// Only read on a tap, where it makes the seat refuse while the god tree is closed.
    /// </summary>
    public bool IsAtGodTree { get; set; }

    public void ShowSelf()
    {
        var team = TeamSys.Instance;
        m_data = null;
        m_isSelf = true;
        var player = DataCenterSys.Instance.m_curPlayerData;
        var name = player is null ? "" : UITextFormatHelper.SetPlayerNameFormat(player.roleName, player.WorldID);
        ShowSeat(name, isTaken: true, team.IsInTeam() && team.m_isSelfCaptain);
        // Without player data the seat still counts as taken, but has an empty name and its model
        // isn't updated.
        if (player is not null)
            m_inviteModel.UpdateMainPlayerModel(HomeHero.DefaultWeapon);
    }

    public void RefreshTeammate(TeamUIState state, TeammateData? data)
    {
        m_data = data;
        m_isSelf = false;
        // Only used as the caption of an empty seat; a taken one shows the player's name.
        var offer = state == TeamUIState.Waiting ? TextDefine.ID_LABEL_TEAM_WAITING_FRIEND : TextDefine.ID_LABEL_TEAM_INVITE_FRIEND;
        var caption = data is null ? G.R(offer) : UITextFormatHelper.SetPlayerNameFormat(data.RoleName, data.WorldID);
        ShowSeat(caption, data is not null, data is { IsCaptain: true });
        // Fails to match only if data is null, so an empty seat ends here with its model already
        // hidden by ShowSeat.
        if (data is not { Role: var role })
            return;

        // An id of 0 stands for no mount or no wings. The flags decide first: with IsWearHorse
        // false, a HorseID of 5 is still passed as 0.
        m_inviteModel.UpdatePlayerModel(role, data.IsWearHorse ? GetMountId(role) : 0, data.IsWearWing ? GetWingId(role) : 0);
    }

    protected override void BindMemberProperty()
    {
        // The model widget must exist before a seat is shown, since ShowSeat and both callers use
        // it.
        m_inviteModel = CreateWidget<UIActorWidget>(m_rectInviteModel);
        m_inviteModel.ChangeScale(c_figureScale);
        m_inviteModel.SetSortingOrder(c_overPanel);
        BindClickEvent(_ => OnClickInviteBtn());
    }

    /// <summary>The mount that he rides; the first one if the server names none.</summary>
    private static uint GetMountId(CSRoleBaseShowData role) =>
        role.HorseID != 0 ? role.HorseID : (uint)(HorseCfgMgr.Instance.GetHorseStageCfg(1)?.HorseFashionID ?? 0);

    /// <summary>The wings that he wears; the first ones if the server names none.</summary>
    private static uint GetWingId(CSRoleBaseShowData role) =>
        role.WingID != 0 ? role.WingID : (uint)(WingCfgMgr.Instance.GetWingStageCfgByStage(1)?.WingFashionID ?? 0);

    /// <summary>
    /// The invite picture and the model exclude each other: isTaken shows the one and hides the
    /// other.
    /// </summary>
    private void ShowSeat(string caption, bool isTaken, bool isCaptain)
    {
        m_textFriName.Text = caption;
        m_goAddImage.SetActive(!isTaken);
        m_inviteModel.Show(isTaken);
        m_imgFriCaptain.SetActive(isCaptain);
    }

    private void OnClickInviteBtn()
    {
        if (IsAtGodTree && !GodTreeDataMgr.Instance.GodTreeIsStart())
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_NOT_OPEN_NOW);
            return;
        }

        // The matching check stands first, so it also runs for a tap on the player's own seat,
        // which otherwise does nothing.
        if (PvpSys.Instance.RefuseWhileMatching(TextDefine.ID_LABEL_PVP_MATCHING_TIP_BY_MULITY) || m_isSelf)
            return;

        if (m_data is not null)
            GameEvent.Get<IChatUI>().ShowPlayerDetail(m_data.RoleId, m_data.RoleName, m_data.WorldID);
        else if (TeamSys.Instance.IsLeading)
            GameEvent.Get<ITeamUI>().ShowInviteTeammateUI();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TEAM_CAPTAIN_INVITES);
    }
}
