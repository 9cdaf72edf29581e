/*
 * Connects the ITeamUI events with their windows, so the accept button and the roster update can
 * close them by raising an event, without a reference to the window.
 */
namespace Q9Game;

/// <summary>Opens and closes the windows for invitations.</summary>
public sealed class TeamUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<InviteTeammateUI>(ITeamUI_Event.ShowInviteTeammateUI);
        UISys.OpenOn<TeamInviteInfoUI>(ITeamUI_Event.ShowTeamInviteInfoUI);
        GameEvent.AddListener(ITeamUI_Event.CloseInviteTeammateUI, static () => UISys.Mgr.CloseWindow<InviteTeammateUI>());
        GameEvent.AddListener(ITeamUI_Event.CloseTeamInviteInfoUI, static () => UISys.Mgr.CloseWindow<TeamInviteInfoUI>());
    }
}
