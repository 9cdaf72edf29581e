using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The difficulty tabs, Normal and Elite, and the chapter that each opens.</summary>
public sealed partial class MainLevelPage
{
    [Child] private LevelDifficultToggleItem m_itemNormal, m_itemElite;
    private SceneObject m_goOverHead, m_goSectionScrollView;
    private LevelPageMakeTeamUI? m_levelPageMakeTeamUI;

    /// <summary>Selects the next unfinished level of the furthest Elite chapter.</summary>
    public void JumpBattleDiff() => SelectChapterDataMgr.Instance.ChangeSelectDiffcultLevel(FindChapter((int)LevelDifficultType.DifficultElite));

    private void BindDifficulties()
    {
        m_itemNormal.Difficulty = LevelDifficultType.DifficultNormal;
        m_itemElite.Difficulty = LevelDifficultType.DifficultElite;
        m_itemNormal.BindClickEvent(ChooseDifficulty);
        m_itemElite.BindClickEvent(ChooseDifficulty);
    }

    /// <summary>Updates the tabs. Normal shows the list of levels; Elite shows the team, as its levels can be played by a team.</summary>
    private void ShowDifficulty()
    {
        m_itemNormal.RefreshDifficult(m_selectDifficultType);
        m_itemElite.RefreshDifficult(m_selectDifficultType);
        m_goSectionScrollView.SetActive(m_selectDifficultType == LevelDifficultType.DifficultNormal);
        var isForTeams = m_selectDifficultType == LevelDifficultType.DifficultElite;
        if (isForTeams)
            m_levelPageMakeTeamUI ??= CreateWidget<LevelPageMakeTeamUI>("TopLayer/m_itemMakeTeam/LevelPageMakeTeamUI");

        m_levelPageMakeTeamUI?.Show(isForTeams);
        m_goHero.Show(!isForTeams);
        m_goOverHead.SetActive(!isForTeams);
    }

    /// <summary>Selects the next unfinished level in the furthest chapter of the tab's difficulty.</summary>
    private void ChooseDifficulty(LevelDifficultToggleItem tab)
    {
        if (tab.GetLockState(isTip: true))
            return;

        var chapterId = FindChapter((int)tab.Difficulty);
        if (Progress?.GetNextLevelCfg(chapterId) is not { } level)
            DLogger.Warning("Not find chapterId : {0}", chapterId);
        else
            TeamLeaving.GoToLevelAlone(level.LevelID, tab.Difficulty);
    }

    /// <summary>The furthest unlocked chapter of a difficulty; if that one can't be played, the chapter with the same number as the one shown.</summary>
    private int FindChapter(int difficulty)
    {
        const int story = (int)ChapterType.CHAPTER_TYPE_NORMAL;
        var levels = LevelCfgMgr.Instance;
        var furthest = ActorHelper.GetCurUnlockChapterID(difficulty, story);
        if (levels.GetChapterCfg(furthest) is { IsLocked: not 1 } chapter && chapter.Difficult == difficulty)
            return furthest;

        return levels.GetChaptersByChapterNum(story, m_curChapterCfg?.ChapterNum ?? 0).Find(twin => twin.Difficult == difficulty)?.ChapterID ?? 0;
    }
}
