/*
 * Joins the table row of a card with the number the player holds, and derives its bonds and its
 * place in a sorted list from them. The skill and bond ids are copied once without their zeros,
 * while the state of the bonds is asked of QunYingDataMgr at each call.
 */
using ResDef;

namespace Q9Game;

/// <summary>A hero card, and how many of it the player has.</summary>
public sealed class CardEntry(CardConfig config) : IComparable<CardEntry>
{
    public CardConfig Config => config;

    public uint CardId => config.CardId;

    public int HadNum { get; set; }

    public bool isHave => HadNum > 0;

    public List<uint> CardSkillList { get; } = [.. config.CardSkillIDList.Where(static id => id != 0)];

    public List<uint> CardYuanFenList { get; } = [.. config.YuanfenIDList.Where(static id => id != 0)];

    public IEnumerable<QunyingChapterEntry> Bonds => QunYingDataMgr.Instance.GetQunyingChapterList
        .SelectMany(static chapter => chapter.YuanfenDataList).Where(bond => CardYuanFenList.Contains(bond.Config.YuanfenID));

    /// <summary>How many of its bonds are active, of how many.</summary>
    public string BondText => G.R(TextDefine.ID_LABEL_QYL_YUANFEN, $"{ActiveYuanfen()}/{CardYuanFenList.Count}");

    /// <summary>
    /// Compared from left to right, with false before true: cards in hand come first, then lower
    /// quality, fewer copies and the lower id.
    /// </summary>
    private (bool, byte, int, uint) Rank => (!isHave, config.Quality, HadNum, CardId);

    public int ActiveYuanfen() => CardYuanFenList.Count(QunYingDataMgr.Instance.GetQunyingId);

    public int CompareTo(CardEntry? other) => other is null ? 1 : Rank.CompareTo(other.Rank);
}
