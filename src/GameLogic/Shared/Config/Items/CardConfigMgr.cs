/*
 * Gives access to four config tables: cards, bonds and draws are keyed by an id from each row,
 * while chapters are a plain list. The lookups by a row's own id give null for an unknown one, so
 * callers must check.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of hero cards, their bonds, chapters and draws.</summary>
public sealed class CardConfigMgr : Singleton<CardConfigMgr>
{
    private readonly ResDictionary<uint, CardConfig> m_cards = new(static cfg => cfg.CardId);
    private readonly ResDictionary<uint, CardYuanfenConfig> m_bonds = new(static cfg => cfg.YuanfenID);
    private readonly ResList<CardCombineConfig> m_chapters = new();
    private readonly ResDictionary<int, TakeCardConfig> m_draws = new(static cfg => cfg.TakeCardType);

    public List<CardConfig> Cards => m_cards.RawList;

    public List<CardCombineConfig> Chapters => m_chapters.Data;

    public CardConfig? GetCardCfgById(uint cardId) => m_cards.Data.GetValueOrDefault(cardId);

    public CardYuanfenConfig? GetYuanFenCfgById(uint id) => m_bonds.Data.GetValueOrDefault(id);

    /// <summary>
    /// Scans the bonds on each call and builds a new list, which is empty when no CombineID
    /// matches.
    /// </summary>
    public List<CardYuanfenConfig> GetYuanFenCfgListByChapterId(uint chapterId) => m_bonds.RawList.FindAll(cfg => cfg.CombineID == chapterId);

    public TakeCardConfig? GetTakeCardCfgById(int takeCardType) => m_draws.Data.GetValueOrDefault(takeCardType);
}
