/*
 * Shows a chapter's progress, lock and red dot, and opens it on click. SetValue sets each widget
 * either way, so a cell can be filled again with another chapter. Chapters opened by story and by
 * level differ in background, picture and lock message.
 */
using Engine;

namespace Q9Game;

/// <summary>List cell of a chapter, with the number of its active bonds.</summary>
public sealed class QunYingChapterItem : UILoopItemWidget
{
    private Image m_imgLevel;
    private Slider m_sliderProgress;
    private ZorText m_textItemName, m_textProgress;
    private SceneObject m_goPass, m_goLock, m_goRed, m_goByLevel;

    public void SetValue(QunyingChapterData chapter)
    {
        var (active, all) = (chapter.GetActivedCount(), chapter.YuanfenDataList.Count);
        m_textItemName.Text = chapter.Config.CombineName;
        m_textProgress.Text = $"{active}/{all}";
        UICommonCfg.SetSprite(m_imgLevel, chapter.Config.ChapterIcon);
        UISpriteHelper.Instance.SetGray(m_imgLevel, !chapter.UnLock);
        UISpriteHelper.Instance.SetGray(m_goByLevel, !chapter.UnLock);
        UICommonCfg.SetSprite(transform.Get<Image>(), chapter.OpensByStory ? "panel_row" : "panel_inset");
        m_imgLevel.SceneObject.SetActive(chapter.OpensByStory);
        m_goByLevel.SetActive(!chapter.OpensByStory);
        // The bar is for chapters in progress: 2 of 5 shows it, while 5 of 5 or a locked chapter
        // hides it.
        m_sliderProgress.SceneObject.SetActive(chapter.UnLock && active < all);
        // The cast prevents integer division, which would give 0 for 2 of 5 instead of 0.4; an
        // empty chapter gives 0 without dividing.
        m_sliderProgress.Value = all == 0 ? 0 : (float)active / all;
        m_goLock.SetActive(!chapter.UnLock);
        // An empty chapter has 0 of 0 active, which must not count as passed.
        m_goPass.SetActive(all > 0 && active == all);
        m_goRed.SetActive(chapter.GetIsCanAtive());
        BindClickEvent(_ => Open(chapter));
    }

    private static void Open(QunyingChapterData chapter)
    {
        // The lock is read at the click, so a chapter unlocked since SetValue opens.
        if (chapter.UnLock)
            GameEvent.Get<IQunYingLuUI>().ShowQunYingLevelInfoUI(chapter.Config.CombineID);
        else
            UISys.Mgr.ShowTipMsg(DescribeLock(chapter));
    }

    /// <summary>
    /// Story chapters are named in the message, others give the number from UnlockTypeParam.
    /// </summary>
    private static string DescribeLock(QunyingChapterData chapter) => chapter.OpensByStory
        ? G.R(TextDefine.ID_LABEL_QYL_LOCK_CHAPTER, chapter.Config.CombineName)
        : G.R(TextDefine.ID_TIPS_QUNYING_OPENS_AT_LEVEL, chapter.Config.UnlockTypeParam);
}
