using net;

namespace Q9Game;

/// <summary>The lost hoard: a board of treasures, and which of them the player has found.</summary>
public sealed class MysticalTreasureDataMgr : BaseLogicSys<MysticalTreasureDataMgr>
{
    private bool m_redFirstViewed, m_redViewed;

    public CSNotifyJiangHuActCfg Config { get; set; } = new();

    public CSNotifyJiangHuActData State { get; private set; } = new();

    public CSJiangHuActCellEntry[] ConfigList => Config.CellList[..(int)Config.CellCnt];

    /// <summary>Numbered from 1, the last find last.</summary>
    public uint[] FoundCells => [.. State.BootyList.Take((int)State.PurchasedCnt).Select(static found => found.CellID)];

    /// <summary>Of the next find; empty after the last.</summary>
    public Cost[] Costs => Config.ConsumeList.Take((int)Config.ConsumeCnt).FirstOrDefault(step => step.FindCnt == State.PurchasedCnt + 1) is { } next
        ? [Cost.Item(next.ItemID, next.ItemCnt), Cost.Money(next.MoneyType, next.MoneyCnt)]
        : [];

    public override void OnRoleLogout() => (Config, State, m_redFirstViewed, m_redViewed) = (new(), new(), false, false);

    public bool EntranceRedPointCheck() => !m_redFirstViewed || !m_redViewed;

    public void See() => m_redFirstViewed = m_redViewed = true;

    /// <summary>What comes while the board is open lights the dot again, when there is something to spend.</summary>
    public void UpdateTreasureData(CSNotifyJiangHuActData push)
    {
        State = push;
        var hasNews = push.TreasureScore != 0 || (Costs is [_, ..] costs && costs.All(static cost => cost.IsMet));
        if (m_redFirstViewed && (!hasNews || UISys.Mgr.CheckWindowValid<MysticalTreasureMainUI>())) m_redViewed = !hasNews;
    }
}
