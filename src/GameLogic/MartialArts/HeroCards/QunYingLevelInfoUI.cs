/*
 * Fills a window with one chapter's bonds, its name and its bonus. Init does all the work and runs
 * again with the stored chapter id when chapter or bag data changes, so the order of the bonds
 * follows the player's cards.
 */
namespace Q9Game;

/// <summary>Lists the bonds of a chapter, with those first that can be activated.</summary>
public sealed class QunYingLevelInfoUI : UIWindow
{
    [Child] private UILoopListViewWidget<QunYingLevelInfoItem> m_list;
    private ZorText m_textTitle, m_textBonus;
    private uint m_chapterId;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint chapterId)
    {
        if (QunYingDataMgr.Instance.GetQunyingChapterDataById(chapterId) is not { YuanfenDataList.Count: > 0 } chapter)
        {
            Close();
            return;
        }

        var bonds = chapter.YuanfenDataList.Order().ToList();
        // The last argument is true only if another chapter is shown than before, so the new id
        // must be stored after this call.
        m_list.SetItems(bonds.Count, (item, index) => item.SetValue(bonds[index]), chapterId != m_chapterId);
        m_chapterId = chapterId;
        m_textTitle.Text = chapter.Config.CombineName;
        m_textBonus.Text = $"<b>{G.R(TextDefine.ID_CARD_BONUS)}</b>   {ImpactText.FormatLines(chapter.Config.ChapterAttrList, "   ")}";
    }

    protected override void RegisterEvent() =>
        WatchUIEvents(() => Init(m_chapterId), IQunYingLuUI_Event.UpdateQunYingChapeterData, IQunYingLuUI_Event.UpdateQunYingBagUI);
}
