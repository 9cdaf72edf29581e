/*
 * Fills a scrolling list with tasks, packs, trades or other entries. The typed methods sort their
 * entries and pass them to ShowRows, which fits the number of rows and fills them in order.
 */
using Engine;

namespace Q9Game;

/// <summary>The rows of a festival's page, with what is over at the end. Lives on a <c>RowScroll</c> of the template.</summary>
public sealed class FestivalList : UIWindowWidget
{
    /// <summary>
    /// Maps each row type to its own List of that type, stored as object because the element types
    /// differ.
    /// </summary>
    private readonly Dictionary<Type, object> m_rows = [];
    private RectTransform m_tfRows;

    /// <summary>
    /// False sorts before true: claimable tasks (false, false) come first, then unfinished ones
    /// (false, true), then taken ones.
    /// </summary>
    public void ShowTasks(IEnumerable<FestivalTask> tasks) =>
        ShowRows(tasks.OrderBy(static task => (task.IsTaken, !task.IsDone)), static (FestivalTaskRow row, FestivalTask task) => row.ShowTask(task));

    public void ShowPacks(IEnumerable<FestivalPack> packs) => ShowRows<GiftPackRow, FestivalPack>(packs.OrderBy(static pack => pack.Left <= 0), ShowPack);

    public void ShowTrades(IEnumerable<FestivalTrade> trades, Action<FestivalTrade> exchange) =>
        ShowRows(trades.OrderBy(static trade => (trade.Left <= 0, trade.Key)), (FestivalTradeRow row, FestivalTrade trade) => row.ShowTrade(trade, exchange));

    public void ShowRows<TRow, T>(IEnumerable<T> entries, Action<TRow, T> fill) where TRow : UIWindowWidget, new()
    {
        m_rows.TryAdd(typeof(TRow), new List<TRow>());
        // The entries are listed once, so the count and the loop agree and a lazy query is not run
        // twice.
        var (rows, shown) = ((List<TRow>)m_rows[typeof(TRow)], entries.ToList());
        AdjustIconNum(rows, shown.Count, m_tfRows);
        for (var i = 0; i < shown.Count; i++) fill(rows[i], shown[i]);
    }

    /// <param name="depth">How much of the list lies above the view.</param>
    public void ScrollTo(float depth) => m_tfRows.AnchoredPosition = m_tfRows.AnchoredPosition with { Y = depth };

    /// <summary>
    /// A negative remainder is shown as 0.
    /// </summary>
    public static string LeftText(long left, long limit) => G.R(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT, Math.Max(0, left), limit);

    private static void ShowPack(GiftPackRow row, FestivalPack pack)
    {
        row.ShowPack(pack.Title, LeftText(pack.Left, pack.Limit), pack.Tag, pack.Rewards, () => Buy(pack), pack.Left <= 0);
        row.ShowRed(pack.IsFreeToTake);
        if (pack.Money is null) row.Price.ShowPrice(pack.Price);
        else row.Price.ShowPrice(pack.Money);
    }

    private static void Buy(FestivalPack pack)
    {
        // Packs for money or with a need of 0 skip the check of the player's means; others are
        // bought only if it succeeds.
        if (pack.Left <= 0) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);
        else if (pack.Money is not null || pack.Price.Need == 0 || pack.Price.Check()) pack.Buy();
    }
}
