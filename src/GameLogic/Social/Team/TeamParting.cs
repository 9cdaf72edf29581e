using ResDef;

namespace Q9Game;

/// <summary>Going where the team can't follow: the player is asked, the team parts, and the card that he has posted in the chat is taken back.</summary>
public static class TeamParting
{
    private static TeamSys Team => TeamSys.Instance;

    private static TeamNetMsgMgr Net => TeamNetMsgMgr.Instance;

    /// <param name="then">Runs once he has left.</param>
    public static void AskToLeave(Action? then = null) => Ask(TextDefine.ID_TIPS_TEAM_LEAVE_TEAM, () => Net.LeaveBattleTeamReq(then));

    /// <summary>The captain chooses the level; a member must leave the team first.</summary>
    public static void ChooseLevel(Action choose)
    {
        if (Team.IsLeading) choose();
        else Ask(TextDefine.ID_TIPS_TEAM_CANT_CHANGE_CHAPTER_LEAVE, () => Net.LeaveBattleTeamReq(choose));
    }

    /// <summary>To another level of the story, for which a captain sends his teammate away.</summary>
    /// <param name="then">Runs once the level is asked for.</param>
    public static void GoAlone(uint levelId, LevelDifficultType difficulty, Action? then = null)
    {
        var question = difficulty == LevelDifficultType.DifficultNormal
            ? TextDefine.ID_TIPS_TEAM_DIFFICULT_KICK_TEAMMATE
            : TextDefine.ID_LABEL_TEAM_DIFFICULTY_ENDS_IT;
        var wasInTeam = Team.IsInTeam();
        if (wasInTeam && Team.IsLeading) Ask(question, Kick);
        else ChooseLevel(Go);

        void Kick()
        {
            if (Team.GetTeammateDatas() is [var mate, ..]) Net.KickBattleTeamPlayerReq(mate.RoleId, Go);
            else Go();
        }

        void Go()
        {
            Net.TeamChangeSelectLevelReq(levelId, 1);
            TakeCardBack(wasInTeam);
            then?.Invoke();
        }
    }

    /// <summary>From a mode for teams back to the story.</summary>
    public static void LeaveMode(Action close)
    {
        if (Team.IsInTeam()) AskToLeave(() => Leave(wasInTeam: true));
        else Leave(wasInTeam: false);

        void Leave(bool wasInTeam)
        {
            SelectChapterDataMgr.Instance.SetChapterType((int)ChapterType.CHAPTER_TYPE_NORMAL);
            TakeCardBack(wasInTeam);
            close();
        }
    }

    /// <summary>It names a level that he no longer goes to.</summary>
    public static void TakeCardBack(bool wasInTeam)
    {
        // Who is no captain any more can only take back a card that is known.
        if (DataCenterSys.Instance.m_curPlayerData is { } player) TeamCardNetMgr.Instance.RecycleTeamCardReq(player.roleid, wasInTeam && Team.m_isSelfCaptain);
    }

    private static void Ask(TextDefine question, Action onYes) => Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, onYes);
}
