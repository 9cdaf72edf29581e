using ResDef;

namespace Q9Game;

/// <summary>Announces a newly unlocked chapter. If there are several, the one with the lowest difficulty.</summary>
public sealed class UnlockChapterProgress : UnlockProgress
{
    private const int c_unknown = -1;

    private readonly Dictionary<LevelDifficultType, int> m_lastMaxUnlockChapterId = [];
    private bool m_shouldShowUnlockUI;
    private LevelDifficultType m_shouldShowDifficult;

    public UnlockChapterProgress() => OnRoleLogout();

    public override void Init()
    {
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerLevelDataChange, OnLevelDataChange);
        GameEvent.AddListener(ILevelUI_Event.OnUnlockNewChapterUIClose, EndProgress);
    }

    /// <summary>Forgets the chapters, so that those unlocked at the next login aren't announced.</summary>
    public override void OnRoleLogout()
    {
        m_shouldShowUnlockUI = false;
        m_shouldShowDifficult = LevelDifficultType.DifficultNormal;
        for (var difficult = LevelDifficultType.DifficultNormal; difficult <= LevelDifficultType.DifficultHell; difficult++)
            m_lastMaxUnlockChapterId[difficult] = c_unknown;
    }

    public override void StartProgress()
    {
        if (!m_shouldShowUnlockUI)
            return;

        m_shouldShowUnlockUI = false;
        var chapterId = m_lastMaxUnlockChapterId[m_shouldShowDifficult];
        var difficult = (int)m_shouldShowDifficult;
        UISys.Mgr.ShowWindowAsync<UnlockNewChapterUI>(window => window.InitUI(chapterId, difficult));
    }

    private static int GetCurrent(LevelDifficultType difficult) => ActorHelper.GetCurUnlockChapterID((int)difficult, (int)ChapterType.CHAPTER_TYPE_NORMAL);

    private void OnLevelDataChange()
    {
        // Only a new chapter of the normal story interrupts the player; those of higher difficulties are checked together with it.
        if (m_lastMaxUnlockChapterId[LevelDifficultType.DifficultNormal] == GetCurrent(LevelDifficultType.DifficultNormal))
            return;

        foreach (var difficult in m_lastMaxUnlockChapterId.Keys.Order().ToArray())
            CheckDifficulty(difficult);

        if (m_shouldShowUnlockUI)
            RequestReCheck();
    }

    /// <summary>Makes the announcement of a difficulty's new chapter due, unless another one of it or of a lower difficulty is.</summary>
    private void CheckDifficulty(LevelDifficultType difficult)
    {
        var last = m_lastMaxUnlockChapterId[difficult];
        var current = GetCurrent(difficult);
        if (last == current)
            return;

        var isOtherDue = m_shouldShowUnlockUI && m_shouldShowDifficult <= difficult;
        if (last != c_unknown && !isOtherDue)
        {
            // Without a row the chapter isn't noted, and is checked again next time.
            if (LevelCfgMgr.Instance.GetChapterCfg(current) is not { } chapter)
                return;

            if (chapter.IsLocked != 1)
            {
                m_shouldShowUnlockUI = true;
                m_shouldShowDifficult = difficult;
            }
        }

        m_lastMaxUnlockChapterId[difficult] = current;
    }
}
