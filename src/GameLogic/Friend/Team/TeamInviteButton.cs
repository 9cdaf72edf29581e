namespace Q9Game;

/// <summary>Shows while invitations wait, and leads to them. Lives on a button of the template.</summary>
public sealed class TeamInviteButton : UIEventItem<TeamInviteButton>
{
    private ZorText m_textTeamInviteNum;

    protected override void BindMemberProperty() => BindClickEvent(static _ => GameEvent.Get<ITeamUI>().ShowTeamInviteInfoUI());

    protected override void RegisterEvent() => AddUIEvent(ITeamLogic_Event.OnInviteInfoChange, Refresh);

    public void Refresh()
    {
        var count = TeamSys.Instance.GetAllInviteList().Count;
        Show(count > 0);
        m_textTeamInviteNum.Text = $"{G.R(TextDefine.ID_LABEL_TEAM_INVITE)}（{count}）";
        if (count > 0 && !TeamSys.Instance.CloseInviteVibrate) DPlatform.Vibrate();
    }
}
