namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ITeamUI
{
    void ShowInviteTeammateUI();

    void CloseInviteTeammateUI();

    void ShowTeamInviteInfoUI();

    void CloseTeamInviteInfoUI();

    void OnTeamCardDataChange();
}
