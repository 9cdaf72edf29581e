using Engine;

namespace Q9Game;

/// <summary>
/// A strip of cards that can be dragged, or turned a viewful at a time by its two arrows. An arrow has a dot when there is news beyond it.
/// Lives on a node with a <c>Scroll</c> named <c>m_scroll</c> and the <c>ArrowButton</c>s <c>m_btnPrev</c> and <c>m_btnNext</c>.
/// </summary>
public sealed class PagedStrip : UIWindowWidget
{
    /// <summary>So much of a card may be out of view, and it still counts as seen.</summary>
    private const float c_slack = 0.25f;

    private ScrollView m_scroll;
    private Button m_btnPrev, m_btnNext;
    [Child("m_btnPrev/m_goRedDot")] private SceneObject m_goPrevRed;
    [Child("m_btnNext/m_goRedDot")] private SceneObject m_goNextRed;
    private List<bool> m_news = [];
    private int m_inView;

    private int OutOfView => Math.Max(0, m_news.Count - m_inView);

    /// <summary>How many cards lie before the view.</summary>
    private float Passed
    {
        get => Math.Clamp(m_scroll.Horizontal ? m_scroll.HorizontalPosition : 1 - m_scroll.VerticalPosition, 0, 1) * OutOfView;
        set
        {
            var share = Math.Clamp(value / OutOfView, 0, 1);
            if (m_scroll.Horizontal) m_scroll.HorizontalPosition = share;
            else m_scroll.VerticalPosition = 1 - share;
        }
    }

    /// <param name="news">For each card, whether it has a red dot.</param>
    public void ShowNews(IEnumerable<bool> news, int inView)
    {
        (m_news, m_inView) = ([.. news], inView);
        m_btnPrev.SceneObject.SetActive(OutOfView > 0);
        m_btnNext.SceneObject.SetActive(OutOfView > 0);
        RefreshArrows();
    }

    protected override void BindMemberProperty()
    {
        m_btnPrev.Clicked.Add(() => Turn(-1));
        m_btnNext.Clicked.Add(() => Turn(1));
        m_scroll.Moved.Add(_ => RefreshArrows());
    }

    private void Turn(int pages)
    {
        m_scroll.Stop();
        Passed = MathF.Round(Passed) + (pages * m_inView);
        RefreshArrows();
    }

    private void RefreshArrows()
    {
        var (before, after) = ((int)MathF.Ceiling(Passed - c_slack), (int)(Passed + c_slack) + m_inView);
        (m_btnPrev.Interactable, m_btnNext.Interactable) = (before > 0, after < m_news.Count);
        m_goPrevRed.SetActive(m_news.Take(before).Contains(true));
        m_goNextRed.SetActive(m_news.Skip(after).Contains(true));
    }
}
