namespace Q9Game;

/// <summary>Button that opens the received invitations, hidden without any. Belongs to an <c>InviteButton</c> element of the template.</summary>
public sealed class TeamInviteButton : UIEventItem<TeamInviteButton>
{
    private ZorText m_textTeamInviteNum;

    /// <summary>Called on a tap, before the invitations open.</summary>
    public Action? OnTouched { get; set; }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        OnTouched?.Invoke();
        if (!PvpSys.Instance.RefuseWhileMatching(TextDefine.ID_LABEL_PVP_MATCHING_TIP_BY_MULITY))
            GameEvent.Get<ITeamUI>().ShowTeamInviteInfoUI();
    });

    protected override void RegisterEvent() => AddUIEvent(ITeamLogic_Event.OnInviteInfoChange, Refresh);

    /// <summary>Shows the number of invitations. Vibrates while there are any, unless the player has turned that off.</summary>
    public void Refresh()
    {
        var count = TeamSys.Instance.GetAllInviteList().Count;
        Show(count > 0);
        m_textTeamInviteNum.Text = G.R(TextDefine.ID_LABEL_TEAM_INVITATIONS, count);
        if (count > 0 && !TeamSys.Instance.CloseInviteVibrate)
            DPlatform.Vibrate();
    }
}
