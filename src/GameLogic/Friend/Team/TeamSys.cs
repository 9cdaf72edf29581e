using net;

namespace Q9Game;

/// <summary>The team that the player battles with, and how he wants to be invited.</summary>
public sealed partial class TeamSys : DataCenterModule<TeamSys>
{
    /// <summary>The server turns all invitations down.</summary>
    public bool NotAcceptInvite { get; private set; }

    public bool CloseInviteVibrate { get; set; }

    public bool CloseHurtVibrate { get; set; }

    public override void Init()
    {
        GameClient.Instance.Listen<CSSetNotAcceptInviteRes>(res => NotAcceptInvite = res.IsNotAccept != 0);
        GameClient.Instance.Listen<CSNotifyTeamPlayerData>(UpdateRoster);
        var settings = ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams;
        (CloseInviteVibrate, CloseHurtVibrate) = (settings[SystemSaveData.NoInviteVibrate] > 0, settings[SystemSaveData.NoHurtVibrate] > 0);
    }

    public override void OnRoleLogout()
    {
        NotAcceptInvite = m_isSelfCaptain = false;
        m_teammateDatas.Clear();
    }
}
