using net;

namespace Q9Game;

/// <summary>The lost hoard: a board of treasures, and which of them the player has found.</summary>
public sealed class MysticalTreasureDataMgr : BaseLogicSys<MysticalTreasureDataMgr>
{
    /// <summary>Whether the player has opened the entry since the login, and whether its red dot is cleared.</summary>
    private bool m_redFirstViewed, m_redViewed;

    public CSNotifyJiangHuActCfg Config { get; set; } = new();

    public CSNotifyJiangHuActData State { get; private set; } = new();

    public List<CSJiangHuActCellEntry> ConfigList => Config.CellList;

    /// <summary>Numbers of the found cells, counted from 1, in the order of the finds.</summary>
    public uint[] FoundCells => [.. State.BootyList.Select(static found => found.CellID)];

    /// <summary>Costs of the next find; empty after the last.</summary>
    public Cost[] Costs => Config.ConsumeList.FirstOrDefault(step => step.FindCnt == State.PurchasedCnt + 1) is { } next
        ? [Cost.Item(next.ItemID, next.ItemCnt), Cost.Money(next.MoneyType, next.MoneyCnt)]
        : [];

    public override void OnRoleLogout()
    {
        Config = new();
        State = new();
        m_redFirstViewed = false;
        m_redViewed = false;
    }

    /// <summary>Whether the entry has a red dot.</summary>
    public bool EntranceRedPointCheck() => !m_redFirstViewed || !m_redViewed;

    /// <summary>Clears the red dot of the entry.</summary>
    public void MarkViewed() => m_redFirstViewed = m_redViewed = true;

    /// <summary>Stores the player's data. A cleared red dot returns only if this happens while the window is open, and he has something to spend.</summary>
    public void UpdateTreasureData(CSNotifyJiangHuActData push)
    {
        State = push;
        var canSpend = push.TreasureScore != 0 || (Costs is [_, ..] costs && costs.All(static cost => cost.IsMet));
        if (m_redFirstViewed && (!canSpend || UISys.Mgr.CheckWindowValid<MysticalTreasureMainUI>()))
            m_redViewed = !canSpend;
    }
}
