/*
 * Lays out sections of treasures as rows of a loop list. A derived page reads Filter in its
 * RefreshUI and passes its entries to ShowSections, and a change of the drop-down runs RefreshUI
 * again. An override of BindMemberProperty must call the base method, or the drop-down gets
 * neither options nor handler.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Base class of pages that list treasures in sections, filtered by type. A touch opens the treasure's window.</summary>
public abstract class FaBaoShelfPage : FaBaoPage
{
    private static readonly TextDefine[] s_filterNames =
        [TextDefine.ID_LABEL_FABAO_SHARDS_ALL, TextDefine.ID_LABEL_FABAO_ACTIVE, TextDefine.ID_LABEL_FABAO_PASSIVE];

    [Child] private UILoopListViewWidget<FaBaoNewItemGroup> m_list;
    private DropDown m_dropDown;
    private SceneObject m_goNoHaveText;

    protected FaBaoNewFilterType Filter => (FaBaoNewFilterType)m_dropDown.Value;

    /// <summary>
    /// Uses the same index as Filter, so the names must follow the order of FaBaoNewFilterType.
    /// </summary>
    protected string FilterName => G.R(s_filterNames[m_dropDown.Value]);

    protected override void BindMemberProperty()
    {
        m_dropDown.SetOptions(s_filterNames.Select(static name => G.R(name)));
        m_dropDown.Changed.Add(_ => RefreshUI());
    }

    protected void ShowSections(params (string Heading, List<CSFaBaoNewEntry> Entries)[] sections)
    {
        // Cuts each section into rows of at most Cells ids and gives the heading to the first:
        // Cells + 1 entries make two rows, the second with one id and no heading.
        var rows = sections.SelectMany(static section => section.Entries.Select(static entry => entry.FaBaoID).Chunk(FaBaoNewItemGroup.Cells)
            .Select((ids, row) => (Ids: ids, Heading: row == 0 ? section.Heading : null))).ToList();
        m_goNoHaveText.SetActive(rows.Count == 0);
        m_list.SetItems(rows.Count, (group, index) => group.Init(rows[index].Ids, rows[index].Heading, (item, id) => item.Init(id, OpenTreasure)));

        void OpenTreasure(uint faBaoId)
        {
            // Stores the ids of all sections in the order shown, before the event that opens the
            // window, so that the list is ready by then.
            Data.FaBaoNewDevelopUiList = [.. rows.SelectMany(static row => row.Ids)];
            UI.ShowFaBaoNewDevelopUI(faBaoId);
        }
    }
}
