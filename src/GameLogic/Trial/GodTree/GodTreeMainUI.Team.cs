using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Choice of the difficulty. In a team the captain chooses for all, and each member needs enough power.</summary>
public sealed partial class GodTreeMainUI
{
    private Button m_btnLeave, m_btnUrge;

    private static TeamSys Team => TeamSys.Instance;

    private static SelectChapterDataMgr Selection => SelectChapterDataMgr.Instance;

    protected override void OnClickClose() => TeamLeaving.LeaveMode(Close);

    protected override void OnDestroy() => Selection.LeaveMode(ChapterType.CHAPTER_TYPE_GODTREE);

    /// <summary>Messages about the team's members, and the player himself, whose power is too low for a difficulty.</summary>
    private static IEnumerable<string> GetPowerRefusals(GodTreeMapBaseConfig row)
    {
        foreach (var mate in Team.GetTeammateDatas().Where(mate => mate.Role.FightVal < row.NeedFightVal))
            yield return G.R(TextDefine.ID_TIPS_GODTREE_MATE_NEEDS_POWER, mate.RoleName, row.NeedFightVal);

        if (OwnFightVal >= row.NeedFightVal)
            yield break;

        yield return Team.IsInTeam()
            ? G.R(TextDefine.ID_TIPS_GODTREE_MATE_NEEDS_POWER, ActorHelper.GetSelfName(), row.NeedFightVal)
            : G.R(TextDefine.ID_TIPS_GODTREE_NEEDS_POWER, row.NeedFightVal);
    }

    private void BindTeam()
    {
        m_btnLeave.Clicked.Add(static () => TeamLeaving.AskToLeave());
        m_btnUrge.Clicked.Add(static () => Team.UrgeCaptain());
        CreateWidget<TeamInviteButton>("m_btnTeamInvite").Refresh();

        // Unlike a tap, a drag also selects difficulties that the player can't start yet, to look at them. The fight button checks again.
        m_scrollDifficulty.Dragged = index => ChangeDifficulty(Data.Difficulties[index]);
    }

    private void RefreshTeam()
    {
        m_btnFight.SceneObject.SetActive(Team.IsLeading);
        m_btnLeave.SceneObject.SetActive(!Team.IsLeading);
        m_btnUrge.SceneObject.SetActive(!Team.IsLeading);
        m_scrollDifficulty.CanDrag = Team.IsLeading;
    }

    private void InitDifficulty()
    {
        var isFollowing = Team.IsInTeam() && Selection.CurChapterType == (int)ChapterType.CHAPTER_TYPE_GODTREE;
        var difficult = isFollowing ? (uint)Selection.CurSelectGodTreeLevelDiffcult : Data.AutoSelectDifficult(OwnFightVal);
        Selection.SetChapterType((int)ChapterType.CHAPTER_TYPE_GODTREE);
        SelectDifficulty(Data.Difficulties.Find(row => row.Difficult == difficult) ?? Data.Difficulties.FirstOrDefault());
    }

    private void FollowTeamSelection()
    {
        if (Selection.CurChapterType != (int)ChapterType.CHAPTER_TYPE_GODTREE)
        {
            GameEvent.Get<ILevelUI>().OnClosePlayUI();
            Close();
            return;
        }

        SelectDifficulty(Data.Difficulties.Find(static row => row.Difficult == Selection.CurSelectGodTreeLevelDiffcult) ?? m_selected);
    }

    private void SelectDifficulty(GodTreeMapBaseConfig? row)
    {
        m_selected = row;
        if (row is not null)
        {
            GodTreeDataMgr.SaveSelectDifficult(row.Difficult);
            Selection.SetGodTreeLevelIdAndDiffcult(row.LevelID, row.Difficult);
            Data.CurSelectLevelMinFightVal = row.NeedFightVal;
        }

        Refresh();
    }

    private void OnClickDifficulty(GodTreeMapBaseConfig row)
    {
        if (!Data.GodTreeIsStart())
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MODE_NOT_OPEN);
            return;
        }

        string[] refusals = [.. GetPowerRefusals(row)];
        foreach (var refusal in refusals)
            UISys.Mgr.ShowTipMsg(refusal);

        if (refusals.Length == 0 && row != m_selected)
            ChangeDifficulty(row);
    }

    private void ChangeDifficulty(GodTreeMapBaseConfig row)
    {
        // A member has left his team when the action runs. The request then selects the level for him alone.
        var wasInTeam = Team.IsInTeam();
        TeamLeaving.ChooseLevel(() =>
        {
            TeamLeaving.WithdrawTeamCard(wasInTeam);
            if (wasInTeam)
                TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(row.LevelID, (int)row.Difficult);
            else
                SelectDifficulty(row);
        });
    }
}
