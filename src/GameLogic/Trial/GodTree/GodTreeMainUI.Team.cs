using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The difficulty is the whole team's: its captain chooses, and each member must be strong enough.</summary>
public sealed partial class GodTreeMainUI
{
    private Button m_btnLeave, m_btnUrge, m_btnTeamInvite;

    private static TeamSys Team => TeamSys.Instance;

    private static SelectChapterDataMgr Selection => SelectChapterDataMgr.Instance;

    protected override void OnClickBack()
    {
        if (Team.IsInTeam()) AskToLeave(TextDefine.ID_TIPS_TEAM_LEAVE_TEAM, LeaveMode);
        else LeaveMode();
    }

    protected override void OnDestroy() => Selection.LeaveMode(ChapterType.CHAPTER_TYPE_GODTREE);

    /// <returns>What to tell the player; null when all are strong enough.</returns>
    private static string? TooWeakFor(GodTreeMapBaseConfig row) =>
        Team.GetTeammateDatas().Find(mate => mate.Role.FightVal < row.NeedFightVal) is { } weak ? G.R(TextDefine.LabelId21180417, weak.RoleName, row.NeedFightVal)
        : OwnFightVal < row.NeedFightVal ? G.R(TextDefine.LabelId21180418, row.NeedFightVal) : null;

    private static void AskToLeave(TextDefine question, Action? then) => Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, () => TeamNetMsgMgr.Instance.LeaveBattleTeamReq(then));

    /// <summary>What the player has posted in the chat names a level that he no longer goes to.</summary>
    private static void WithdrawCard()
    {
        if (DataCenterSys.Instance.m_curPlayerData is { } player) TeamCardNetMgr.Instance.RecycleTeamCardReq(player.roleid, Team.IsInTeam());
    }

    private void BindTeam()
    {
        m_btnLeave.Clicked.Add(static () => AskToLeave(TextDefine.ID_TIPS_TEAM_LEAVE_TEAM, null));
        m_btnUrge.Clicked.Add(static () => Team.Urge());
        m_btnTeamInvite.Clicked.Add(static () =>
        {
            if (!PvpSys.Instance.RefuseWhileMatching(TextDefine.ID_LABEL_PVP_MATCHING_TIP_BY_MULITY)) GameEvent.Get<ITeamUI>().ShowTeamInviteInfoUI();
        });
    }

    private void RefreshTeam()
    {
        m_btnFight.SceneObject.SetActive(Team.IsLeading);
        m_btnLeave.SceneObject.SetActive(!Team.IsLeading);
        m_btnUrge.SceneObject.SetActive(!Team.IsLeading);
        m_btnTeamInvite.SceneObject.SetActive(Team.GetAllInviteList().Count > 0);
    }

    private void LeaveMode()
    {
        WithdrawCard();
        Selection.SetChapterType((int)ChapterType.CHAPTER_TYPE_NORMAL);
        Close();
    }

    private void InitDifficulty()
    {
        var isFollowing = Team.IsInTeam() && Selection.CurChapterType == (int)ChapterType.CHAPTER_TYPE_GODTREE;
        var difficult = isFollowing ? (uint)Selection.CurSelectGodTreeLevelDiffcult : Data.AutoSelectDifficult(OwnFightVal);
        Selection.SetChapterType((int)ChapterType.CHAPTER_TYPE_GODTREE);
        Select(Data.Difficulties.Find(row => row.Difficult == difficult) ?? Data.Difficulties.FirstOrDefault());
    }

    private void FollowSelection()
    {
        if (Selection.CurChapterType != (int)ChapterType.CHAPTER_TYPE_GODTREE) Close();
        else Select(Data.Difficulties.Find(static row => row.Difficult == Selection.CurSelectGodTreeLevelDiffcult) ?? m_selected);
    }

    private void Select(GodTreeMapBaseConfig? row)
    {
        if ((m_selected = row) is not null)
        {
            Selection.SetGodTreeLevelIdAndDiffcult(row!.LevelID, row.Difficult);
            Data.CurSelectLevelMinFightVal = row.NeedFightVal;
        }

        Refresh();
    }

    private void OnClickDifficulty(GodTreeMapBaseConfig row)
    {
        if (row == m_selected) return;
        if (!Data.GodTreeIsStart()) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180484);
        else if (TooWeakFor(row) is { } why) UISys.Mgr.ShowTipMsg(why);
        else if (Team.IsLeading) Choose(row);
        else AskToLeave(TextDefine.ID_TIPS_TEAM_CANT_CHANGE_CHAPTER_LEAVE, () => Choose(row));
    }

    private void Choose(GodTreeMapBaseConfig row)
    {
        GodTreeDataMgr.SaveSelectDifficult(row.Difficult);
        WithdrawCard();
        if (Team.IsInTeam()) TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(row.LevelID, (int)row.Difficult);
        else if (IsCreated) Select(row);
    }
}
