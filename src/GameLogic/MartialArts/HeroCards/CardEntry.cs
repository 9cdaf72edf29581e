/*
 * Joins a card's configuration with the owned number, which QunYingDataMgr sets from server
 * messages. The id lists are filtered once on construction, while bonds, their text and the sort
 * rank are computed from current data on each read.
 */
using ResDef;

namespace Q9Game;

/// <summary>A hero card, with the number that the player owns.</summary>
public sealed class CardEntry(CardConfig config) : IComparable<CardEntry>
{
    public CardConfig Config => config;

    public uint CardId => config.CardId;

    public int HadNum { get; set; }

    public bool isHave => HadNum > 0;

    /// <summary>
    /// Ids of 0 are dropped, so Count covers usable ids only.
    /// </summary>
    public List<uint> CardSkillList { get; } = [.. config.CardSkillIDList.Where(static id => id != 0)];

    public List<uint> CardYuanFenList { get; } = [.. config.YuanfenIDList.Where(static id => id != 0)];

    public IEnumerable<QunyingChapterEntry> Bonds => QunYingDataMgr.Instance.GetQunyingChapterList
        .SelectMany(static chapter => chapter.YuanfenDataList).Where(bond => CardYuanFenList.Contains(bond.Config.YuanfenID));

    /// <summary>Formats the numbers of the card's active and of all its bonds.</summary>
    public string BondText => G.R(TextDefine.ID_LABEL_QYL_YUANFEN, $"{ActiveYuanfen()}/{CardYuanFenList.Count}");

    /// <summary>
    /// Tuples compare from left to right, and false sorts before true. An owned card of quality 3
    /// thus precedes a missing one of quality 1; ties go on to owned number and id, ascending.
    /// </summary>
    private (bool, byte, int, uint) Rank => (!isHave, config.Quality, HadNum, CardId);

    public int ActiveYuanfen() => CardYuanFenList.Count(static bondId => QunYingDataMgr.Instance.GetQunyingId(bondId));

    public int CompareTo(CardEntry? other) => other is null ? 1 : Rank.CompareTo(other.Rank);
}
