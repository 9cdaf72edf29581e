/*
 * Shows the cards of QunYingDataMgr as a grid, filtered by a quality tab and a toggle for owned
 * cards. The tabs are built once in BindMemberProperty. Tab clicks, the toggle and bag updates all
 * end in Refresh, which marks the chosen tab, filters, sorts and refills the cells.
 */
using Engine;
using ResDef;
using static ResDef.ColorQuality;

namespace Q9Game;

/// <summary>Page with all cards or those of one quality, the owned ones first.</summary>
public sealed class QunYingBagUI : ChildPageBase
{
    /// <summary>
    /// Equals the default of m_quality, so the page starts with all cards.
    /// </summary>
    private const ColorQuality c_all = 0;

    /// <summary>
    /// Tabs, qualities and marks are matched by position, so a change here needs the same change in
    /// s_marks.
    /// </summary>
    private static readonly ColorQuality[] s_qualities = [c_all, COLOR_HONG, COLOR_CHEN, COLOR_ZI, COLOR_LAN, COLOR_LV];

    /// <summary>Colours of the tabs' marks, in the same order.</summary>
    private static readonly string[] s_marks = ["ffffff", "cc4646", "ce9532", "875dc5", "4d6fb1", "4d9f67"];

    private readonly List<CommonFullUITabItem> m_tabs = [];
    private readonly List<CardItem> m_cards = [];
    private Transform m_tfBagTabNode, m_tfContent;
    private SceneObject m_itemTab;
    private Toggle m_toggleHadCard;
    private ColorQuality m_quality;

    protected override void BindMemberProperty()
    {
        m_toggleHadCard.Changed.Add(_ => Refresh());
        // The tabs must exist before the loop, since Zip stops at the shorter list.
        AdjustIconNum(m_tabs, s_qualities.Length, m_tfBagTabNode, m_itemTab);
        foreach (var (tab, quality) in m_tabs.Zip(s_qualities))
        {
            tab.UpdateTabName(quality == c_all ? G.R(TextDefine.ID_LABEL_XIALV_TAB_ALL) : UICommonCfg.GetColorName((int)quality), setSizeDelta: false);
            var mark = tab.FindChildComponent<Image>("mark")!;
            UICommonCfg.SetSprite(mark, quality == c_all ? "kp_icon_quanbu" : "kp_icon_yanse");
            mark.Color = UICommonCfg.ParseColor(s_marks[m_tabs.IndexOf(tab)]);
            // Each handler captures the quality of its own pass through the loop.
            tab.BindClickEvent(_ =>
            {
                m_quality = quality;
                Refresh();
            });
        }
    }

    protected override void RegisterEvent() => AddUIEvent(IQunYingLuUI_Event.UpdateQunYingBagUI, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        foreach (var (tab, quality) in m_tabs.Zip(s_qualities))
            tab.SetState(quality == m_quality);

        // FindAll returns a new list, so the shared CardList keeps its order and contents.
        var shown = QunYingDataMgr.Instance.CardList.FindAll(IsShown);
        AdjustIconNum(m_cards, shown.Count, m_tfContent);
        // Order sorts by CardEntry.CompareTo, which puts owned cards first.
        foreach (var (item, card) in m_cards.Zip(shown.Order()))
            item.SetValue(card);
    }

    /// <summary>
    /// Both filters must pass. With the toggle on, a missing card is hidden even if its quality
    /// matches.
    /// </summary>
    private bool IsShown(CardEntry card) =>
        (m_quality == c_all || card.Config.Quality == (int)m_quality) && (card.isHave || !m_toggleHadCard.IsOn);
}
