using ResDef;

namespace Q9Game;

/// <summary>Asks the player before he leaves or splits his team, and withdraws his call for teammates in the chat.</summary>
public static class TeamLeaving
{
    private static TeamSys Team => TeamSys.Instance;

    private static TeamNetMsgMgr Net => TeamNetMsgMgr.Instance;

    /// <param name="then">Called once he has left the team.</param>
    public static void AskToLeave(Action? then = null) => AskToConfirm(TextDefine.ID_TIPS_TEAM_LEAVE_TEAM, () => Net.LeaveBattleTeamReq(then));

    /// <summary>Runs an action that chooses a level. A member who isn't the captain must leave the team first.</summary>
    public static void ChooseLevel(Action choose)
    {
        if (Team.IsLeading)
            choose();
        else
            AskToConfirm(TextDefine.ID_TIPS_TEAM_CANT_CHANGE_CHAPTER_LEAVE, () => Net.LeaveBattleTeamReq(choose));
    }

    /// <summary>Goes to another level of the story, which can't be played in a team. A captain removes his teammate first.</summary>
    /// <param name="then">Called once the level has been requested.</param>
    public static void GoToLevelAlone(uint levelId, LevelDifficultType difficulty, Action? then = null)
    {
        var question = difficulty == LevelDifficultType.DifficultNormal
            ? TextDefine.ID_TIPS_TEAM_DIFFICULT_KICK_TEAMMATE
            : TextDefine.ID_LABEL_TEAM_DIFFICULTY_ENDS_IT;
        var wasInTeam = Team.IsInTeam();
        if (wasInTeam && Team.IsLeading)
            AskToConfirm(question, KickTeammate);
        else
            ChooseLevel(SelectLevel);

        void KickTeammate()
        {
            if (Team.GetTeammateDatas() is [var mate, ..])
                Net.KickBattleTeamPlayerReq(mate.RoleId, SelectLevel);
            else
                SelectLevel();
        }

        void SelectLevel()
        {
            Net.TeamChangeSelectLevelReq(levelId, levelDiffcult: 1);
            WithdrawTeamCard(wasInTeam);
            then?.Invoke();
        }
    }

    /// <summary>Leaves a team mode and returns to the story.</summary>
    public static void LeaveMode(Action close)
    {
        if (Team.IsInTeam())
            AskToLeave(() => ReturnToStory(wasInTeam: true));
        else
            ReturnToStory(wasInTeam: false);

        void ReturnToStory(bool wasInTeam)
        {
            SelectChapterDataMgr.Instance.SetChapterType((int)ChapterType.CHAPTER_TYPE_NORMAL);
            WithdrawTeamCard(wasInTeam);
            close();
        }
    }

    /// <summary>Withdraws the player's call for teammates, because its level is no longer the chosen one.</summary>
    public static void WithdrawTeamCard(bool wasInTeam)
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        var isCaptain = wasInTeam && Team.m_isSelfCaptain;
        TeamCardNetMgr.Instance.RecycleTeamCardReq(player.roleid, isCaptain);
    }

    private static void AskToConfirm(TextDefine question, Action onYes) => Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, onYes);
}
