using Engine;

namespace Q9Game;

/// <summary>What teammates see instead of the captain's button: urge him, or leave.</summary>
public sealed partial class MainLevelPage
{
    private SceneObject m_goTeammate;
    private Button m_btnUrge, m_btnLeave;

    private static TeamSys Team => TeamSys.Instance;

    private void BindTeam()
    {
        m_btnUrge.Clicked.Add(Team.Urge);
        m_btnLeave.Clicked.Add(static () => TeamParting.AskToLeave());
        WatchUIEvents(ShowTeamState, ITeamLogic_Event.OnTeamInfoChange);
        ShowTeamState();
    }

    /// <summary>Only the captain starts the fight.</summary>
    private void ShowTeamState()
    {
        m_btnEnter.SceneObject.SetActive(Team.IsLeading);
        m_goTeammate.SetActive(!Team.IsLeading);
    }
}
