/*
 * The home screen's handling of teams. GoAlone changes the level at once for a player without a
 * team; otherwise it asks first, and goes on only through the callback of the leave or kick
 * request. BindTeam connects the buttons and keeps the display in step with the team.
 */
using Engine;
using ResDef;

namespace Q9Game;

public sealed partial class MainLevelPage
{
    private SceneObject m_goTeammate;
    private Button m_btnUrge, m_btnLeave;

    private static TeamSys Team => TeamSys.Instance;

    private static void Ask(TextDefine question, Action onYes) => Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, onYes);

    /// <summary>A team doesn't outlast a change of the difficulty.</summary>
    private static void GoAlone(uint levelId, LevelDifficultType difficulty)
    {
        // Read now, because the team may be gone by the time Go runs and passes this on.
        var wasInTeam = Team.IsInTeam();
        if (!wasInTeam) Go();
        else if (!Team.IsLeading) Ask(TextDefine.ID_TIPS_TEAM_CANT_CHANGE_CHAPTER_LEAVE, () => TeamNetMsgMgr.Instance.LeaveBattleTeamReq(Go));
        else Ask(difficulty == LevelDifficultType.DifficultNormal ? TextDefine.ID_TIPS_TEAM_DIFFICULT_KICK_TEAMMATE : TextDefine.LabelId21180107, Kick);

        void Kick()
        {
            // Only the first teammate is kicked. With none there is no request to wait for, so Go
            // runs directly.
            if (Team.GetTeammateDatas() is [var mate, ..]) TeamNetMsgMgr.Instance.KickBattleTeamPlayerReq(mate.RoleId, Go);
            else Go();
        }

        void Go()
        {
            TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(levelId, 1);
            if (DataCenterSys.Instance.m_curPlayerData is { } player) TeamCardNetMgr.Instance.RecycleTeamCardReq(player.roleid, wasInTeam);
        }
    }

    private void BindTeam()
    {
        m_btnUrge.Clicked.Add(Team.Urge);
        m_btnLeave.Clicked.Add(static () => Ask(TextDefine.ID_TIPS_TEAM_LEAVE_TEAM, static () => TeamNetMsgMgr.Instance.LeaveBattleTeamReq()));
        WatchUIEvents(ShowTeamState, ITeamLogic_Event.OnTeamInfoChange);
        // The event only reports later changes, so the present state is shown here.
        ShowTeamState();
    }

    /// <summary>Only the captain starts the fight.</summary>
    private void ShowTeamState()
    {
        // Exactly one of the two nodes is visible.
        m_btnEnter.SceneObject.SetActive(Team.IsLeading);
        m_goTeammate.SetActive(!Team.IsLeading);
    }
}
