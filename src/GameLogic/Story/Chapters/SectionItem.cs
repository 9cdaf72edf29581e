/*
 * Draws one level marker and turns a click on it into a selection. SetData fills the marker and
 * draws it. A click changes nothing here directly: it sends OnChangeSelectStage, and the markers
 * listening to that event redraw themselves, which moves the highlight.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Marker of a level on its chapter's path: finished, next, or locked. A click selects the level.</summary>
public sealed class SectionItem : UIWindowWidget
{
    private SceneObject m_goOpen, m_goClose, m_goLock, m_goSelect;
    private ZorText m_textOpen, m_textClose;
    private Button m_btnSelect;
    /// <summary>
    /// Null until SetData runs, which must come before the first selection event or click, as both
    /// read its LevelID.
    /// </summary>
    private LevelBaseConfig m_baseConfig = null!;
    private uint m_selectChapterStage;
    private int m_index, m_unlockLevelCount;

    /// <param name="unlockLevelCount">Number of levels before the first unfinished one.</param>
    public void SetData(int index, LevelBaseConfig baseConfig, uint selectChapterStage, int unlockLevelCount)
    {
        m_index = index;
        m_baseConfig = baseConfig;
        m_unlockLevelCount = unlockLevelCount;
        m_textOpen.Text = m_textClose.Text = $"{baseConfig.Sort}";
        // Comes last because it redraws from the fields set above.
        ChangeSelectStage(selectChapterStage);
    }

    protected override void BindMemberProperty() => m_btnSelect.Clicked.Add(OnClickBtn);

    protected override void RegisterEvent() => AddUIEvent<uint>(ILevelUI_Event.OnChangeSelectStage, ChangeSelectStage);

    private void ChangeSelectStage(uint selectChapterStage)
    {
        m_selectChapterStage = selectChapterStage;
        m_goOpen.SetActive(m_index < m_unlockLevelCount);
        m_goClose.SetActive(m_index >= m_unlockLevelCount);
        // With 2 levels finished, indexes 0 and 1 are open, 2 is closed but numbered, and from 3
        // on a lock replaces the number.
        m_textClose.SetActive(m_index <= m_unlockLevelCount);
        m_goLock.SetActive(m_index > m_unlockLevelCount);
        m_goSelect.SetActive(selectChapterStage == m_baseConfig.LevelID);
    }

    private void OnClickBtn()
    {
        if (m_selectChapterStage == m_baseConfig.LevelID)
            return;

        if (m_index > m_unlockLevelCount)
            UISys.Mgr.ShowTipMsg(G.R(TextDefine.ID_TIPS_CHAPTER_EARLIER_FIRST));
        else
            GameEvent.Get<ILevelUI>().OnChangeSelectStage(m_baseConfig.LevelID);
    }
}
