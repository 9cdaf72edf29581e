using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Selection of a story chapter; unlocked chapters can be opened.</summary>
public sealed class SelectChapterUI : UIWindow
{
    private List<ChapterConfig> m_listChapterConfig = [];
    [Child] private ChapterCarousel m_carousel;
    private Button m_btnSelect;
    private SceneObject m_goLock, m_goReward;
    private ZorText m_textLock;
    [Child] private RewardRow m_rewards;
    [Child] private LevelDifficultToggleItem m_itemNormal, m_itemElite;
    private int m_curSelectIdx;
    private uint m_fromLevelId;
    private LevelDifficultType m_difficulty;

    /// <summary>The centered chapter; null for the "coming soon" card.</summary>
    private ChapterConfig? Current => m_curSelectIdx < m_listChapterConfig.Count ? m_listChapterConfig[m_curSelectIdx] : null;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void InitUI(uint levelId, int difficulty)
    {
        m_fromLevelId = levelId;
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is { } level)
            ShowChapters((LevelDifficultType)difficulty, level.ChapterID);
    }

    protected override void BindMemberProperty()
    {
        m_itemNormal.Difficulty = LevelDifficultType.DifficultNormal;
        m_itemElite.Difficulty = LevelDifficultType.DifficultElite;
        m_itemNormal.BindClickEvent(OnClickDiffcultBtn);
        m_itemElite.BindClickEvent(OnClickDiffcultBtn);
        m_btnSelect.Clicked.Add(OnClickSelectBtn);
        m_carousel.Turned = ShowChapter;
        m_rewards.ShowsCounts = false;
    }

    /// <param name="chapterIds">The earliest of them is centered.</param>
    private void ShowChapters(LevelDifficultType difficulty, params int[] chapterIds)
    {
        var chapters = LevelCfgMgr.Instance.GetDiffcultAllChapterCfgs((int)difficulty, (int)ChapterType.CHAPTER_TYPE_NORMAL) ?? [];
        if (!chapters.Exists(IsShown))
            return;

        m_difficulty = difficulty;
        m_listChapterConfig = [.. chapters.Where(IsShown).OrderBy(static cfg => cfg.ChapterNum)];
        m_carousel.ShowChapters(m_listChapterConfig, Math.Max(0, m_listChapterConfig.FindIndex(cfg => chapterIds.Contains(cfg.ChapterID))), withSound: true);

        static bool IsShown(ChapterConfig cfg) => cfg.ChapterID != 0 && cfg.IsLocked != 1;
    }

    /// <summary>
    /// Shows the chapters of another difficulty, centered on the one with the same number, or on the furthest unlocked one if that comes earlier.
    /// </summary>
    private void OnClickDiffcultBtn(LevelDifficultToggleItem tab)
    {
        if (tab.GetLockState(isTip: true) || Current is not { } chapter)
            return;

        const int story = (int)ChapterType.CHAPTER_TYPE_NORMAL;
        var counterpart = LevelCfgMgr.Instance.GetChaptersByChapterNum(story, chapter.ChapterNum).Find(other => other.Difficult == (int)tab.Difficulty);
        ShowChapters(tab.Difficulty, counterpart?.ChapterID ?? 0, ActorHelper.GetCurUnlockChapterID((int)tab.Difficulty, story));
    }

    private void ShowChapter(int index)
    {
        m_curSelectIdx = index;
        var isOpen = Current is { } chapter && !SelectChapterUIItem.IsLocked(chapter);
        m_btnSelect.SceneObject.SetActive(isOpen);
        m_goReward.SetActive(isOpen);
        m_goLock.SetActive(Current is not null && !isOpen);
        m_textLock.Text = Current?.UnlockDesc ?? "";
        if (isOpen)
            m_rewards.ShowRewards(LevelRewards.Of(Current!));

        foreach (var tab in new[] { m_itemNormal, m_itemElite })
        {
            tab.Show(Current is not null);
            tab.RefreshDifficult(m_difficulty);
        }
    }

    /// <summary>Selects the furthest unlocked level of the chapter.</summary>
    private void OnClickSelectBtn()
    {
        if (Current is not { ChapterID: var chapterId } || LevelCfgMgr.Instance.GetLevelCfgs(chapterId) is not { Count: > 0 } levels)
            return;

        if (DataCenterSys.Instance.m_curPlayerData?.LevelData.GetChapterGroupInfo(chapterId) is not { } info)
        {
            DLogger.Warning("Not find chapterId : {0}", chapterId);
            return;
        }

        SelectLevel(levels[Math.Clamp(info.GetUnlockMaxLevelCount() - 1, 0, levels.Count - 1)].LevelID);
    }

    /// <summary>
    /// Selects a level and closes the window. A team only comes along with its captain, and not to levels of normal difficulty; else the player parts from it
    /// first.
    /// </summary>
    private void SelectLevel(uint levelId)
    {
        var team = TeamSys.Instance;
        if (team.IsInTeam() && (!team.IsLeading || m_difficulty == LevelDifficultType.DifficultNormal))
        {
            TeamLeaving.GoToLevelAlone(levelId, m_difficulty, Close);
            return;
        }

        if (levelId != m_fromLevelId)
            TeamLeaving.WithdrawTeamCard(wasInTeam: false);

        TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(levelId, levelDiffcult: 1);
        Close();
    }
}
