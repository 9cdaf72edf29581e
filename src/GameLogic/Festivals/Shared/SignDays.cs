using Engine;
using net;

namespace Q9Game;

/// <summary>A day with its rewards.</summary>
/// <param name="Claim">Null while the rewards can't be claimed.</param>
/// <param name="IsLate">Whether the day was missed, so that claiming it costs something.</param>
public sealed record SignDay(uint Day, CSBootyAwardList Rewards, bool IsTaken, Action? Claim, bool IsLate = false)
{
    /// <summary>Whether a tap on a reward always shows its details. The rest of the card claims it.</summary>
    public bool ShowsDetailsOnTap { get; init; }
}

/// <summary>The rewards of seven days, with a large card for the last one. Bound to a <c>SignDays</c> node of the template.</summary>
public sealed class SignDays : UIWindowWidget
{
    private const int c_smallCards = 6;

    private readonly List<SignDayCard> m_cards = [];
    [Child] private SignDayCard m_last;
    private Transform m_tfDays;

    /// <param name="lastShowAll">Whether the last two cards show all their rewards. The others only show the first.</param>
    public void ShowDays(IEnumerable<SignDay> days, bool lastShowAll)
    {
        var week = days.OrderBy(static day => day.Day).ToList();
        AdjustIconNum(m_cards, Math.Min(c_smallCards, week.Count), m_tfDays);
        for (var i = 0; i < m_cards.Count; i++)
            m_cards[i].ShowDay(week[i], showsAll: lastShowAll && i == c_smallCards - 1);

        m_last.Show(week.Count > c_smallCards);
        if (m_last.Visible)
            m_last.ShowDay(week[c_smallCards], showsAll: lastShowAll);
    }
}
