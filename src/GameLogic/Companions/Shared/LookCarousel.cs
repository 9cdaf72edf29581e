using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Row of cards that scrolls the selected one to the middle. Bound to a <c>Carousel</c> node of the template.</summary>
public sealed class LookCarousel : UIWindowWidget
{
    private const float c_cardDistance = 176, c_sideScale = 0.8f, c_scrollTime = 0.3f;

    /// <summary>Minimum distance of a drag that scrolls to the next card.</summary>
    private const float c_swipeDistance = 30;

    private readonly List<CompanionCard> m_cards = [];
    private Transform m_tfCards;
    private Button m_btnLeft, m_btnRight;
    private Action<int>? m_choose;
    private int m_count, m_chosen;
    private float m_scrollStart, m_scrollElapsed, m_dragStart;

    /// <summary>Index of the card in the middle, a fraction while scrolling; NaN until cards are shown.</summary>
    private float m_center = float.NaN;

    public void ShowLooks(List<CardContent> looks, int chosen, Action<int> choose)
    {
        if (chosen != m_chosen)
        {
            m_scrollStart = m_center;
            m_scrollElapsed = 0;
        }

        m_count = looks.Count;
        m_chosen = chosen;
        m_choose = choose;
        this.ShowCards(m_cards, m_tfCards, [.. Enumerable.Range(0, m_count)], index => looks[index] with { IsChosen = index == chosen }, choose);
        m_btnLeft.Interactable = chosen > 0;
        m_btnRight.Interactable = chosen < m_count - 1;
        PlaceCards(float.IsNaN(m_center) ? chosen : m_center);
    }

    protected override void BindMemberProperty()
    {
        m_btnLeft.Clicked.Add(() => SelectNeighbour(-1));
        m_btnRight.Clicked.Add(() => SelectNeighbour(1));
        var drag = gameObject.GetOrAdd<UIDragListener>();
        drag.OnBeginDragAction = pointer => m_dragStart = pointer.Position.X;
        // A drag that is shorter than a swipe selects the same card again.
        drag.OnEndDragAction = pointer => SelectNeighbour(Math.Sign((int)((m_dragStart - pointer.Position.X) / c_swipeDistance)));
    }

    protected override void OnUpdate()
    {
        if (m_count == 0 || m_center == m_chosen)
            return;

        m_scrollElapsed += GameTime.deltaTime;
        PlaceCards(float.Lerp(m_scrollStart, m_chosen, Math.Min(1, m_scrollElapsed / c_scrollTime)));
    }

    private void SelectNeighbour(int by)
    {
        var next = m_chosen + by;
        if (next >= 0 && next < m_count)
            m_choose?.Invoke(next);
    }

    private void PlaceCards(float center)
    {
        m_center = center;
        for (var i = 0; i < m_count; i++)
        {
            m_cards[i].transform.AnchoredPosition = new((i - center) * c_cardDistance, 0);
            m_cards[i].transform.LocalScale = new Vector3(float.Lerp(1, c_sideScale, Math.Min(1, Math.Abs(i - center))));
        }
    }
}
