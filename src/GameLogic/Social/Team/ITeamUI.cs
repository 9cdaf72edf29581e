namespace Q9Game;

/// <summary>Events that open and close the windows for invitations, and those of calls for teammates.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ITeamUI
{
    void ShowInviteTeammateUI();

    void CloseInviteTeammateUI();

    void ShowTeamInviteInfoUI();

    void CloseTeamInviteInfoUI();

    void OnTeamCardDataChange();
}
