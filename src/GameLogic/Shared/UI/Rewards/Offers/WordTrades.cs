namespace Q9Game;

/// <summary>A festival's exchanges of collected words for rewards, and how often the player has made each.</summary>
public sealed class WordTrades
{
    private readonly Dictionary<uint, uint> m_made = [];
    private Trade[] m_offers = [];

    /// <summary>All exchanges, with the number that is left.</summary>
    public IEnumerable<Trade> All =>
        m_offers.Select(offer => offer with { Left = Math.Max(0, offer.Limit - GetGiftExchangeCountByDangwei(offer.Key)) });

    public bool HasRedDot => All.Any(static trade => trade.HasRedDot);

    /// <summary>How often the player has made the exchange with this key.</summary>
    public uint GetGiftExchangeCountByDangwei(uint dangwei) => m_made.GetValueOrDefault(dangwei);

    public void SetOffers(IEnumerable<Trade> offers) => m_offers = [.. offers];

    public void SetMade(IEnumerable<(uint Dangwei, uint Times)> made)
    {
        m_made.Clear();
        foreach (var (dangwei, times) in made)
            m_made[dangwei] = times;
    }

    public void Clear()
    {
        m_offers = [];
        m_made.Clear();
    }
}
