using Engine;

namespace Q9Game;

/// <summary>
/// A scrolling strip of cards, with two arrow buttons that scroll by a page. An arrow has a red dot if a card beyond it has one.
/// Needs a node with a <c>Scroll</c> named <c>m_scroll</c> and the <c>ArrowButton</c>s <c>m_btnPrev</c> and <c>m_btnNext</c>.
/// </summary>
public sealed class PagedStrip : UIWindowWidget
{
    /// <summary>Share of a card that may be out of view while the card still counts as visible.</summary>
    private const float c_slack = 0.25f;

    private ScrollView m_scroll;
    private Button m_btnPrev, m_btnNext;
    [Child("m_btnPrev/m_goRedDot")] private SceneObject m_goPrevRed;
    [Child("m_btnNext/m_goRedDot")] private SceneObject m_goNextRed;
    private List<bool> m_redDots = [];
    private int m_inView;

    private int OutOfView => Math.Max(0, m_redDots.Count - m_inView);

    /// <summary>Number of cards that are scrolled past.</summary>
    private float Passed
    {
        get => Math.Clamp(m_scroll.Horizontal ? m_scroll.HorizontalPosition : 1 - m_scroll.VerticalPosition, 0, 1) * OutOfView;
        set
        {
            var share = Math.Clamp(value / OutOfView, 0, 1);
            if (m_scroll.Horizontal)
                m_scroll.HorizontalPosition = share;
            else
                m_scroll.VerticalPosition = 1 - share;
        }
    }

    /// <summary>Sets which cards have a red dot, and how many cards fit into the view.</summary>
    public void SetRedDots(IEnumerable<bool> redDots, int inView)
    {
        m_redDots = [.. redDots];
        m_inView = inView;
        m_btnPrev.SceneObject.SetActive(OutOfView > 0);
        m_btnNext.SceneObject.SetActive(OutOfView > 0);
        RefreshArrows();
    }

    /// <summary>Scrolls to where this card and all others in view are whole.</summary>
    public void ShowWhole(int card)
    {
        if (OutOfView == 0)
            return;

        m_scroll.Stop();
        Passed = Math.Clamp(MathF.Round(Passed), card - m_inView + 1, card);
        RefreshArrows();
    }

    protected override void BindMemberProperty()
    {
        m_btnPrev.Clicked.Add(() => ScrollPages(-1));
        m_btnNext.Clicked.Add(() => ScrollPages(1));
        m_scroll.Moved.Add(_ => RefreshArrows());
        m_scroll.FadesEdges = false;
    }

    private void ScrollPages(int pages)
    {
        m_scroll.Stop();
        Passed = MathF.Round(Passed) + (pages * m_inView);
        RefreshArrows();
    }

    private void RefreshArrows()
    {
        var (before, after) = ((int)MathF.Ceiling(Passed - c_slack), (int)(Passed + c_slack) + m_inView);
        m_btnPrev.Interactable = before > 0;
        m_btnNext.Interactable = after < m_redDots.Count;
        m_goPrevRed.SetActive(m_redDots.Take(before).Contains(true));
        m_goNextRed.SetActive(m_redDots.Skip(after).Contains(true));
    }
}
