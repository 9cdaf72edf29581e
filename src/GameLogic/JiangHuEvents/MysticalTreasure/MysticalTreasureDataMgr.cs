using net;

namespace Q9Game;

/// <summary>The board of treasures, and which of them the player has found.</summary>
public sealed class MysticalTreasureDataMgr : BaseLogicSys<MysticalTreasureDataMgr>
{
    public CSNotifyJiangHuActCfg Config { get; set; } = new();

    public CSNotifyJiangHuActData State { get; set; } = new();

    public bool IsViewed { get; set; }

    public CSJiangHuActCellEntry[] ConfigList => Config.CellList[..(int)Config.CellCnt];

    /// <summary>Numbered from 1, the last find last.</summary>
    public uint[] FoundCells => [.. State.BootyList.Take((int)State.PurchasedCnt).Select(static found => found.CellID)];

    /// <summary>Of the next find; empty after the last.</summary>
    public Cost[] Costs => Config.ConsumeList.Take((int)Config.ConsumeCnt).FirstOrDefault(step => step.FindCnt == State.PurchasedCnt + 1) is { } next
        ? [Cost.Item(next.ItemID, next.ItemCnt), Cost.Money(next.MoneyType, next.MoneyCnt)]
        : [];

    public override void OnRoleLogout() => (Config, State, IsViewed) = (new(), new(), false);
}
