using Engine;

namespace Q9Game;

/// <summary>The hand of retainers' cards in a battle. An empty hand gets a card after a while, and playing one starts a cooldown.</summary>
/// <param name="drawsEach">How often each card can be drawn. After that the last drawn one repeats.</param>
/// <param name="size">Most cards in the hand. A further one replaces the oldest.</param>
/// <param name="dealTime">Seconds until an empty hand gets a card.</param>
/// <param name="cooldown">Seconds from one played card to the next.</param>
public sealed class MenKeHand(IEnumerable<int> retainers, int drawsEach, int size, float dealTime, float cooldown)
{
    private readonly Dictionary<int, int> m_drawsLeft = retainers.ToDictionary(static id => id, _ => drawsEach);
    private readonly List<int> m_cards = [];
    private int m_lastDrawn;
    private bool m_isDealing, m_hasDealt;

    /// <summary>The last retainer whose card was played, and the last who came. They differ if an order is lost on its way.</summary>
    private (int Id, float Until) m_played, m_called;

    public event Action<int>? Dealt;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<int> Cards => m_cards;

    /// <summary>Time at which an empty hand gets a card, or at which the newest card can be played.</summary>
    public float WaitEnd { get; private set; }

    public bool CanPlay(float now) => m_cards.Count > 0 && now >= WaitEnd;

    /// <summary>Whether the retainer of the newest card is still in the battle, so that the card can't be played yet.</summary>
    public bool IsNewestOnField(float now) => (m_cards[^1] == m_played.Id && now <= m_played.Until) || (m_cards[^1] == m_called.Id && now <= m_called.Until);

    public void Update(float now)
    {
        if (m_cards.Count > 0)
            return;

        if (!m_isDealing)
        {
            m_isDealing = true;
            WaitEnd = now + dealTime;
        }
        else if (now > WaitEnd)
        {
            DealCard(now, false);
        }
    }

    /// <summary>Adds a random card to the hand.</summary>
    public void DealCard(float now, bool isPickedUp)
    {
        // The card ends the wait of an empty hand. If it was picked up, and isn't the first one, a cooldown follows.
        if (m_isDealing)
            WaitEnd = isPickedUp && m_hasDealt ? now + cooldown : now;

        m_isDealing = false;
        m_hasDealt = true;
        var id = DrawRandomCard();
        if (id == 0)
            return;

        m_cards.Add(id);
        if (m_cards.Count > Math.Max(1, size))
            m_cards.RemoveAt(0);

        Dealt?.Invoke(id);
    }

    /// <param name="stay">Seconds for which the retainer fights.</param>
    public void PlayNewest(float now, float stay)
    {
        m_played = (m_cards[^1], now + stay);
        WaitEnd = now + cooldown;
        m_cards.RemoveAt(m_cards.Count - 1);
    }

    /// <summary>Called when a retainer has come into the battle, from which time on his cooldown counts.</summary>
    public void OnCalled(int id, float time, float stay)
    {
        m_called = (id, time + stay);
        // However long the cooldown is, his coming delays the next card by no more than the time to deal one.
        WaitEnd = Math.Max(WaitEnd, time + Math.Min(dealTime, cooldown));
    }

    /// <returns>0 if the player has no retainers.</returns>
    private int DrawRandomCard()
    {
        var left = m_drawsLeft.Where(static pair => pair.Value > 0).Select(static pair => pair.Key).ToList();
        if (left.Count == 0)
            return m_lastDrawn;

        m_lastDrawn = left[GameRandom.Instance.Next(left.Count)];
        m_drawsLeft[m_lastDrawn]--;
        return m_lastDrawn;
    }
}
