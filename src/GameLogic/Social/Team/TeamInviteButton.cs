namespace Q9Game;

/// <summary>Shows while invitations wait, and leads to them. Lives on an <c>InviteButton</c> of the template.</summary>
public sealed class TeamInviteButton : UIEventItem<TeamInviteButton>
{
    private ZorText m_textTeamInviteNum;

    /// <summary>Runs before the invitations open, or are refused.</summary>
    public Action? OnTouched { get; set; }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        OnTouched?.Invoke();
        if (!PvpSys.Instance.RefuseWhileMatching(TextDefine.ID_LABEL_PVP_MATCHING_TIP_BY_MULITY)) GameEvent.Get<ITeamUI>().ShowTeamInviteInfoUI();
    });

    protected override void RegisterEvent() => AddUIEvent(ITeamLogic_Event.OnInviteInfoChange, Refresh);

    public void Refresh()
    {
        var count = TeamSys.Instance.GetAllInviteList().Count;
        Show(count > 0);
        m_textTeamInviteNum.Text = $"{G.R(TextDefine.ID_LABEL_TEAM_INVITE)}（{count}）";
        if (count > 0 && !TeamSys.Instance.CloseInviteVibrate) DPlatform.Vibrate();
    }
}
