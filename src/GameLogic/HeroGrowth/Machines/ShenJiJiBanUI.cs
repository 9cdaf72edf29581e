/*
 * Rebuilds the list, the bond count and the fight value when the window opens and at each update
 * of the machine data.
 */
namespace Q9Game;

/// <summary>List of the bonds between refits, with those first that can be upgraded.</summary>
public sealed class ShenJiJiBanUI : UIWindow
{
    [Child] private UILoopListViewWidget<ShenJiJiBanUIItem> m_goScrollRect;
    private ZorText m_textYuanFenCnt, m_textFightVal;

    protected override void RegisterEvent() => AddUIEvent(IShenJiUI_Event.UpdateShenJiData, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        var config = ShenJiCfgMgr.Instance;
        var data = ShenJiDataMgr.Instance;
        // False sorts before true, hence the negation. SortID comes next, and the ID settles ties.
        var ids = config.GetFetterIDList().OrderBy(id => (!data.CheckYuanFenElemRed(id), SortOf(id), id)).ToArray();
        m_goScrollRect.SetItems(ids.Length, (row, i) => row.InitItem(ids[i]));
        m_textYuanFenCnt.Text = G.R(TextDefine.ID_LABEL_FASHION_BOND_COUNT, data.GetYuanFenCount());
        m_textFightVal.Text = $"{data.GetYuanFenFightVal()}";

        // Reads the next level's row. A bond at its highest level has none and gets 255.
        int SortOf(uint id) => config.GetShenJiFetterConfig(id, data.GetShenJiFetterLv(id) + 1)?.SortID ?? byte.MaxValue;
    }
}
