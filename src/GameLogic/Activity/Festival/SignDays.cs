using Engine;
using net;

namespace Q9Game;

/// <param name="Claim">While it can be taken.</param>
/// <param name="IsLate">It was missed, and costs something now.</param>
public sealed record SignDay(uint Day, CSBootyAwardList Rewards, bool IsTaken, Action? Claim, bool IsLate = false)
{
    /// <summary>A touch on a reward tells about it, even while the rest of the card claims it.</summary>
    public bool TellsByPicture { get; init; }
}

/// <summary>A week of rewards, the last the largest. Lives on a <c>SignDays</c> of the template.</summary>
public sealed class SignDays : UIWindowWidget
{
    private const int c_smallCards = 6;

    private readonly List<SignDayCard> m_cards = [];
    [Child] private SignDayCard m_last;
    private Transform m_tfDays;

    /// <param name="lastShowAll">The cards of the last two days show all their rewards, the others only the first.</param>
    public void ShowDays(IEnumerable<SignDay> days, bool lastShowAll)
    {
        var week = days.OrderBy(static day => day.Day).ToList();
        AdjustIconNum(m_cards, Math.Min(c_smallCards, week.Count), m_tfDays);
        for (var i = 0; i < m_cards.Count; i++) m_cards[i].ShowDay(week[i], showsAll: lastShowAll && i == c_smallCards - 1);
        m_last.Show(week.Count > c_smallCards);
        if (m_last.Visible) m_last.ShowDay(week[c_smallCards], showsAll: lastShowAll);
    }
}
