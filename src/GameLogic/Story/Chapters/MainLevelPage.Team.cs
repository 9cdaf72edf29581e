using Engine;

namespace Q9Game;

/// <summary>Buttons of a teammate in place of the captain's start button: urge the captain, or leave the team.</summary>
public sealed partial class MainLevelPage
{
    private SceneObject m_goTeammate;
    private Button m_btnUrge, m_btnLeave;

    private static TeamSys Team => TeamSys.Instance;

    private void BindTeam()
    {
        m_btnUrge.Clicked.Add(Team.UrgeCaptain);
        m_btnLeave.Clicked.Add(static () => TeamLeaving.AskToLeave());
        WatchUIEvents(ShowTeamState, ITeamLogic_Event.OnTeamInfoChange);
        ShowTeamState();
    }

    /// <summary>Shows the start button to the captain and the other buttons to his teammates.</summary>
    private void ShowTeamState()
    {
        m_btnEnter.SceneObject.SetActive(Team.IsLeading);
        m_goTeammate.SetActive(!Team.IsLeading);
    }
}
