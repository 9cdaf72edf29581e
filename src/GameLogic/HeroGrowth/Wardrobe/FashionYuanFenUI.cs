/*
 * Rebuilds the bond rows, the bond count and the fight value whenever outfits or bonds change,
 * since either can alter which bonds can be upgraded.
 */
namespace Q9Game;

/// <summary>List of the bonds between outfits, with those first that can be upgraded.</summary>
public sealed class FashionYuanFenUI : UIWindow
{
    [Child] private UILoopListViewWidget<FashionYuanFenUIItem> m_goScrollRect;
    private ZorText m_textYuanFenCnt, m_textFightVal;

    protected override void RegisterEvent()
    {
        AddUIEvent(IFashionUI_Event.UpdateFashionData, UpdateUI);
        AddUIEvent(IFashionUI_Event.UpdateFashionYuanFenData, UpdateUI);
    }

    protected override void OnCreate() => UpdateUI();

    private void UpdateUI()
    {
        if (DataCenterSys.Instance.m_curPlayerData?.FashionData is not { } fashions || ItemConfigMgr.Instance.GetYuanFenIDList() is not { } visible)
            return;

        // False sorts before true, so the negated check puts bonds that can be upgraded first.
        // Within each group the next level's SortID decides, a bond without a next level goes
        // last, and the id breaks ties.
        var ids = visible.OrderBy(id => (!fashions.CheckYuanFenElemRed(id), fashions.GetYuanFenCfg(id, ahead: 1)?.SortID ?? uint.MaxValue, id)).ToArray();
        m_goScrollRect.SetItems(ids.Length, (row, i) => row.InitItem(fashions, ids[i]), resetPos: true);
        m_textYuanFenCnt.Text = G.R(TextDefine.ID_LABEL_FASHION_BOND_COUNT, fashions.GetFashionYuanFenDicCnt());
        m_textFightVal.Text = $"{fashions.GetYuanFenFightVal()}";
    }
}
