using ResDef;

namespace Q9Game;

/// <summary>The selected level of each mode with chapters. In the story it follows the player's progress.</summary>
public sealed class SelectChapterDataMgr : DataCenterModule<SelectChapterDataMgr>
{
    /// <summary>Story levels: the first two, the last of chapter 1 and the first of chapter 2.</summary>
    private const uint c_firstLevel = 101, c_secondLevel = 102, c_chapterEnd = 103, c_nextChapter = 201;

    private bool m_bInit;

    /// <summary>The selected level of the story.</summary>
    public uint CurSelectLevelId { get; set; } = c_firstLevel;

    public int CurSelectDiffcult { get; set; } = (int)LevelDifficultType.DifficultNormal;

    /// <summary>The selected level of the underworld trial.</summary>
    public uint CurSelectHellLevelId { get; set; }

    public uint CurSelectGodTreeLevelId { get; set; }

    public int CurSelectGodTreeLevelDiffcult { get; set; }

    /// <summary>The mode in which a level was selected last: a <see cref="ChapterType"/>.</summary>
    public int CurChapterType { get; set; } = (int)ChapterType.CHAPTER_TYPE_NORMAL;

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public override void Init() => GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerLevelDataChange, OnMainPlayerLevelDataChange);

    public override void OnRoleLogout()
    {
        m_bInit = false;
        CurChapterType = (int)ChapterType.CHAPTER_TYPE_NORMAL;
        CurSelectLevelId = c_firstLevel;
        CurSelectDiffcult = (int)LevelDifficultType.DifficultNormal;
        CurSelectHellLevelId = 0;
        CurSelectGodTreeLevelId = 0;
        CurSelectGodTreeLevelDiffcult = 0;
    }

    /// <summary>Called when a mode's window closes: the story is selected again, unless the player's team waits to play the mode.</summary>
    public void LeaveMode(ChapterType mode)
    {
        if (CurChapterType == (int)mode && !TeamSys.Instance.IsInTeam())
            SetChapterType((int)ChapterType.CHAPTER_TYPE_NORMAL);
    }

    public void SetChapterType(int chapterType) => CurChapterType = chapterType;

    public void SetGodTreeLevelIdAndDiffcult(uint levelId, uint difficult)
    {
        CurSelectGodTreeLevelId = levelId;
        CurSelectGodTreeLevelDiffcult = (int)difficult;
    }

    public uint GetSelectLevel() => (ChapterType)CurChapterType switch
    {
        ChapterType.CHAPTER_TYPE_TEAM_BOSS => CurSelectHellLevelId,
        ChapterType.CHAPTER_TYPE_GODTREE => CurSelectGodTreeLevelId,
        _ => CurSelectLevelId,
    };

    /// <summary>Selects a level, and with it the mode that it belongs to. Those of the story and the team boss are also saved.</summary>
    /// <param name="parameter">The difficulty of a god tree's level.</param>
    public void ChangeSelectLevel(uint levelId, int parameter)
    {
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is not { } level)
            return;

        if (LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is { } chapter)
        {
            CurChapterType = chapter.ChapterType;
            if (CurChapterType == (int)ChapterType.CHAPTER_TYPE_GODTREE)
            {
                CurSelectGodTreeLevelId = levelId;
                CurSelectGodTreeLevelDiffcult = parameter;
                GameEvent.Get<ILevelUI>().OnSelectGodTreeChapter(levelId, (LevelDifficultType)CurSelectDiffcult, (ChapterType)CurChapterType, parameter);
                return;
            }

            if (CurChapterType == (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS)
            {
                CurSelectHellLevelId = levelId;
                Save.LastSelectHellLevelID = (int)levelId;
            }
            else
            {
                CurSelectLevelId = levelId;
                Save.LastSelectLevelID = (int)levelId;
            }

            Save.Save();
        }

        GameEvent.Get<ILevelUI>().OnSelectChapter(levelId, (LevelDifficultType)CurSelectDiffcult, (ChapterType)CurChapterType);
    }

    /// <summary>Selects the next unfinished level of a chapter.</summary>
    public void ChangeSelectDiffcultLevel(int chapterId)
    {
        if (GetNextLevelId(chapterId) is { } next)
            ChangeSelectLevel(next, parameter: 1);
    }

    private static uint? GetNextLevelId(int chapterId)
    {
        if (DataCenterSys.Instance.m_curPlayerData?.LevelData.GetNextLevelCfg(chapterId) is { } next)
            return next.LevelID;

        DLogger.Warning("Not find chapterId : {0}", chapterId);
        return null;
    }

    private static uint? GetNextStoryLevelId() =>
        GetNextLevelId(ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL));

    private void OnMainPlayerLevelDataChange()
    {
        if (m_bInit)
            RefreshData();
        else
            InitData();

        m_bInit = true;
    }

    /// <summary>
    /// After the login, restores the level that was selected last. If it isn't unlocked, or belongs to another mode, selects the next one of the story.
    /// </summary>
    private void InitData()
    {
        var (levelId, difficult) = ((uint)Save.LastSelectLevelID, Save.LastSelectDifficult);
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is not { } level
            || DataCenterSys.Instance.m_curPlayerData?.LevelData.GetChapterIsUnlock(level.ChapterID) != true
            || difficult == (int)LevelDifficultType.DifficultHell
            || LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID)?.ChapterType == (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS)
        {
            if (GetNextStoryLevelId() is not { } next)
                return;

            levelId = next;
            difficult = (int)LevelDifficultType.DifficultNormal;
        }

        CurSelectLevelId = levelId;
        CurSelectDiffcult = difficult;
        CurSelectHellLevelId = (uint)Save.LastSelectHellLevelID;
        CurChapterType = (int)ChapterType.CHAPTER_TYPE_NORMAL;
        TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(levelId, levelDiffcult: 1);
    }

    /// <summary>Selects the next level of the story after the player has made progress.</summary>
    private void RefreshData()
    {
        if (GetNextStoryLevelId() is not { } next)
            return;

        ReportFirstLevels(CurSelectLevelId, next);
        CurSelectLevelId = next;
        Save.LastSelectLevelID = (int)next;
        Save.Save();
    }

    /// <summary>Reports the first finished levels to the distribution channels of two regions.</summary>
    private static void ReportFirstLevels(uint from, uint to)
    {
        const string chapterWon = "Day1_Pass1_2";
        if ((from, to, BaseConfigInfo.LocalAreaType) is (c_firstLevel, c_secondLevel, LocalAreaType.KR))
            DealMessageUtil.Instance.DealMessageFuc("Q9KRPreReg");

        if ((from, to) is (c_chapterEnd, c_nextChapter))
            DealMessageUtil.Instance.DealMessageVnFunc(DZorLib.GetSdkCfg(chapterWon), chapterWon, isFirstDay: true);
    }
}
