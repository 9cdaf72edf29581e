/*
 * Sets the cards that a bond needs against those the player has. Only the list of needed cards is
 * stored, without its empty places; counts and activation are asked of QunYingDataMgr at each
 * read, so nothing here has to be refreshed. The sorting order builds on the same checks.
 */
using ResDef;

namespace Q9Game;

/// <summary>A bond: cards that make the hero stronger together.</summary>
public sealed class QunyingChapterEntry(CardYuanfenConfig config) : IComparable<QunyingChapterEntry>
{
    public CardYuanfenConfig Config => config;

    public List<YuanFenNeedCardEntry> NeedCards { get; } = [.. config.YuanFenNeedCardList.Where(static need => need.CardID != 0)];

    public bool isActive => QunYingDataMgr.Instance.GetQunyingId(config.YuanfenID);

    /// <summary>Which cards it still takes.</summary>
    public string WhatIsMissing
    {
        get
        {
            var names = G.List(NeedCards.Where(static need => !IsMet(need)).Select(Missing));
            return names.Length > 0 ? G.R(TextDefine.ID_LABEL_QYL_BOND_LACKS, config.Name, names) : G.R(TextDefine.ID_LABEL_QYL_BOND_READY, config.Name);
        }
    }

    /// <summary>
    /// With false before true, bonds ready to be activated (false, false) come first, then those
    /// lacking cards (false, true), then the active ones (true, false); SortIndex decides within
    /// each.
    /// </summary>
    private (bool, bool, uint) Rank => (isActive, !isActive && !isAllHaveNeedCard(), config.SortIndex);

    /// <summary>
    /// A card without an entry gives null, and a comparison with null is false, so the need counts
    /// as unmet.
    /// </summary>
    public static bool IsMet(YuanFenNeedCardEntry need) => QunYingDataMgr.Instance.GetCardEntryById(need.CardID)?.HadNum >= need.NeedCnt;

    public bool isAllHaveNeedCard() => NeedCards.TrueForAll(IsMet);

    public int CompareTo(QunyingChapterEntry? other) => other is null ? 1 : Rank.CompareTo(other.Rank);

    /// <summary>Of a card that it takes more than once also how many there are.</summary>
    private static string? Missing(YuanFenNeedCardEntry need)
    {
        var card = QunYingDataMgr.Instance.GetCardEntryById(need.CardID);
        return need.NeedCnt > 1 ? $"{card?.Config.CardName} {card?.HadNum}/{need.NeedCnt}" : card?.Config.CardName;
    }
}
