using ResDef;

namespace Q9Game;

/// <summary>A bond: a set of cards that gives a bonus.</summary>
public sealed class QunyingChapterEntry(CardYuanfenConfig config) : IComparable<QunyingChapterEntry>
{
    public CardYuanfenConfig Config => config;

    public List<YuanFenNeedCardEntry> NeedCards { get; } = [.. config.YuanFenNeedCardList.Where(static need => need.CardID != 0)];

    public bool isActive => QunYingDataMgr.Instance.GetQunyingId(config.YuanfenID);

    /// <summary>The name with the bonus, and the cards that are missing.</summary>
    public string Summary
    {
        get
        {
            var bonus = $"({AttrWords.Join(config.YuanfenAttrList, ", ")})";
            if (isActive)
                return $"<color=#258952>{config.Name}</color> {bonus}";

            var title = $"{config.Name} {bonus}";
            var names = G.List(NeedCards.Where(static need => !IsMet(need)).Select(FormatMissing));
            if (names.Length > 0)
                return G.R(TextDefine.ID_LABEL_QYL_BOND_LACKS, title, names);

            return IsGroupOpen ? G.R(TextDefine.ID_LABEL_QYL_BOND_READY, title) : title;
        }
    }

    private bool IsGroupOpen => QunYingDataMgr.Instance.GetQunyingChapterDataById(config.CombineID) is { UnLock: true };

    private (bool, bool, uint) Rank => (isActive, !isActive && !isAllHaveNeedCard(), config.SortIndex);

    public static bool IsMet(YuanFenNeedCardEntry need) => QunYingDataMgr.Instance.GetCardEntryById(need.CardID)?.HadNum >= need.NeedCnt;

    public bool isAllHaveNeedCard() => NeedCards.TrueForAll(IsMet);

    public int CompareTo(QunyingChapterEntry? other) => other is null ? 1 : Rank.CompareTo(other.Rank);

    /// <summary>Formats a missing card, with the lacking amount if more than one is needed.</summary>
    private static string? FormatMissing(YuanFenNeedCardEntry need)
    {
        if (QunYingDataMgr.Instance.GetCardEntryById(need.CardID) is not { } card)
            return null;

        var name = card.Config.CardName;
        return need.NeedCnt > 1 ? G.R(TextDefine.ID_LABEL_QYL_CARDS_MORE, need.NeedCnt - card.HadNum, name) : name;
    }
}
