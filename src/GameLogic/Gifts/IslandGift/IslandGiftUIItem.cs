using net;

namespace Q9Game;

/// <summary>A row with the prizes of one rank.</summary>
public sealed class IslandGiftUIItem : UIWindowWidget
{
    private const uint c_highestTier = 1;

    [Child] private RowList<RewardTile> m_cells;
    private ZorText m_textName;

    /// <param name="tiles">The row adds its tiles here, by CellID.</param>
    public void SetValue(CSIslandGiftCellCfgEntry[] cells, Dictionary<uint, RewardTile> tiles)
    {
        m_textName.Text = cells[0].Title;
        m_cells.SetItems(cells, (tile, cell) =>
        {
            tile.ShowReward("", cell.BootyList, Tier.StateOf(WelfareDataMgr.Instance.IsIslandGiftWon(cell.CellID), isReached: false));
            tile.IsGrand = cell.DangWei == c_highestTier;
            tiles[cell.CellID] = tile;
        });
    }
}
