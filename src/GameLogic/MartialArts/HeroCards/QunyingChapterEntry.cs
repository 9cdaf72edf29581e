/*
 * Tells whether a bond is active or ready, asking QunYingDataMgr each time, and ranks bonds for
 * sorting.
 */
using ResDef;

namespace Q9Game;

/// <summary>A bond: a set of cards that gives a bonus.</summary>
public sealed class QunyingChapterEntry(CardYuanfenConfig config) : IComparable<QunyingChapterEntry>
{
    public CardYuanfenConfig Config => config;

    public List<YuanFenNeedCardEntry> NeedCards { get; } = [.. config.YuanFenNeedCardList.Where(static need => need.CardID != 0)];

    public bool isActive => QunYingDataMgr.Instance.GetQunyingId(config.YuanfenID);

    /// <summary>
    /// Tuples compare from left to right, with false before true. Ready bonds (false, false) come
    /// first, then those lacking cards (false, true), then active ones (true, false); SortIndex
    /// decides within each group.
    /// </summary>
    private (bool, bool, uint) Rank => (isActive, !isActive && !isAllHaveNeedCard(), config.SortIndex);

    public static bool IsMet(YuanFenNeedCardEntry need) => QunYingDataMgr.Instance.GetCardEntryById(need.CardID)?.HadNum >= need.NeedCnt;

    public bool isAllHaveNeedCard() => NeedCards.TrueForAll(IsMet);

    public int CompareTo(QunyingChapterEntry? other) => other is null ? 1 : Rank.CompareTo(other.Rank);
}
