/*
 * Finds the table row of a hero card by its CardId, and gives null when the table has none.
 */
using ResDef;

namespace Q9Game;

/// <summary>The hero cards.</summary>
public sealed class CardConfigMgr : Singleton<CardConfigMgr>
{
    private readonly ResDictionary<uint, CardConfig> m_dictCardConfig = new(static cfg => cfg.CardId);

    public CardConfig? GetCardCfgById(uint cardId) => m_dictCardConfig.TryGetValue(cardId, out var row) ? row : null;
}
