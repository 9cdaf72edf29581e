/*
 * Shows the sorted transformations beside tabbed child pages that BindMemberProperty registers
 * with a SwitchPageMgr. A refresh passes the selected type to the child pages as shared parameter
 * 0, redraws the current child, sets the tabs' red dots and rebuilds the list. A click on a list
 * entry goes through SelectForm with that entry's type.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the transformations, four in view, with the pages for upgrading the selected one.</summary>
public sealed class BianShenDevelopPageUI : BianShenPage
{
    /// <summary>
    /// These ids both bind a child page and address its tab, so a red dot set under an id lands on
    /// the page bound under it.
    /// </summary>
    private const int c_level = 0, c_break = 1, c_skill = 2, c_smelt = 3;
    private const int c_perPage = 4;

    private readonly List<BianShenItem> m_bianShenItems = [];
    private SwitchPageMgr m_switchPageMgr = null!;
    private RectTransform m_tfTapRoot, m_rectStepRoot, m_vlayItem;
    [Child] private PagedStrip m_strip;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        base.OnPageShowed(oldShowType, newShowType);
        m_switchPageMgr.SwichPage(c_level);
    }

    protected override void BindMemberProperty()
    {
        m_switchPageMgr = new(m_tfTapRoot, m_rectStepRoot, this);
        m_switchPageMgr.BindChildPage<BianShenBasePageUI>(c_level, TextDefine.ID_BTN_LEVEL_UP);
        m_switchPageMgr.BindChildPage<BianShenBreakPageUI>(c_break, TextDefine.ID_BIANSHEN_RANK_UP);
        m_switchPageMgr.BindChildPage<BianShenSkillPageUI>(c_skill, TextDefine.ID_LABEL_BIANSHEN_SKILL);
        if (BianShenData.IsSmeltOpen)
            m_switchPageMgr.BindChildPage<BianShenSmeltPageUI>(c_smelt, TextDefine.ID_LABEL_BIANSHEN_SMELT);

        m_switchPageMgr.CreatTabByType<BianShenTabItem>(initChildID: SwitchPageMgr.NoPage, setSizeDelta: false);
    }

    protected override void Refresh(BianShenInfo info)
    {
        // Set before the redraw, so that a child reading the shared parameter finds the new
        // selection.
        m_switchPageMgr.SetShareParam(0, SelectedType);
        m_switchPageMgr.RefreshCurrentChildPage();
        m_switchPageMgr.SetTabRedNode(c_level, BianShenData.CheckBianShenCanActive(info) || BianShenData.CheckBianShenCanLvUp(info));
        m_switchPageMgr.SetTabRedNode(c_break, Data.CheckBianShenCanBreak(info));
        m_switchPageMgr.SetTabRedNode(c_skill, BianShenData.CheckSkillCanLvUp(info));
        m_switchPageMgr.SetTabRedNode(c_smelt, BianShenData.CheckBianShenCanSmelt(info, isFive: false));
        RefreshList(info);
    }

    private static bool IsRed(BianShenInfo info) => BianShenData.CheckBianShenCanActive(info) || Data.CheckCanDevelop(info);

    private void RefreshList(BianShenInfo selected)
    {
        var all = BianShenData.SortBianShenUI(Data.GetBianShenShowInfos());
        AdjustIconNum(m_bianShenItems, all.Count, m_vlayItem);
        foreach (var (item, info) in m_bianShenItems.Zip(all))
        {
            item.Init(info, info == selected, IsRed(info));
            // Bound again at each refresh, because after sorting the same row may stand for
            // another transformation.
            item.BindClickEvent(_ => SelectForm(info.BianShenType));
        }

        // The flags keep the order of the list: with four to a page, the fifth flag belongs to the
        // first entry of page two.
        m_strip.SetRedDots(all.Select(IsRed), c_perPage);
    }
}
