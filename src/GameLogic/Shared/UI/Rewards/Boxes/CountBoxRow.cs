using Engine;

namespace Q9Game;

/// <summary>
/// A progress bar with reward boxes at equal distances. If they don't fit, they shrink a little or else scroll, while the last one stays in view.
/// Template element: <c>CountBoxes</c>.
/// </summary>
public sealed class CountBoxRow : UIWindowWidget
{
    /// <summary>Share of the bar that lies beyond the last box, if there is a <see cref="Tail"/>.</summary>
    private const float c_tailShare = 0.1f;

    /// <summary>Distance from box to box: at full size, and at the smallest.</summary>
    private const float c_fullStep = 76, c_minStep = 58;

    /// <summary>Half the width that a box takes at full size, and the width of its picture.</summary>
    private const float c_halfBox = 46, c_boxWidth = 72;

    /// <summary>Part of the bar that stays in sight between two boxes.</summary>
    private const float c_gap = 12;

    private readonly List<CountBoxItem> m_items = [], m_final = [];
    private ZorText m_textCount;
    private Slider m_sliderCount;
    private RectTransform m_tfView, m_tfBoxes, m_tfFinal;

    /// <summary>Range of counts that the bar shows beyond the last box.</summary>
    public uint Tail { get; set; }

    /// <summary>Checked before a touch on a box does anything. If it returns false, it tells the player why.</summary>
    public Func<bool> MayTouch { get; set; } = static () => true;

    /// <param name="needs">Counts of the boxes in ascending order.</param>
    /// <returns>Filled share of the bar, from 0 to 1.</returns>
    public static float GetFill(uint progress, IReadOnlyList<uint> needs, uint tail = 0)
    {
        var passed = needs.Count(need => need <= progress);
        var last = passed == 0 ? 0 : needs[passed - 1];
        if (passed == needs.Count)
            return tail == 0 ? 1 : 1 - (c_tailShare * (1 - Math.Min(1, (float)(progress - last) / tail)));

        return GetShareOfBoxes(tail) * (passed + ((float)(progress - last) / (needs[passed] - last))) / needs.Count;
    }

    public void ShowBoxes(string title, uint progress, IReadOnlyList<CountBox> boxes)
    {
        var isNew = boxes.Count != m_items.Count + m_final.Count;
        m_textCount.Text = title;
        m_sliderCount.Value = GetFill(progress, [.. boxes.Select(static box => box.Need).Order()], Tail);
        if (isNew)
            ArrangeBoxes(boxes.Count, boxes.Count(static box => box.IsReached));

        foreach (var (item, box) in m_items.Concat(m_final).Zip(boxes))
            item.ShowBox(box, () => MayTouch());
    }

    private static float GetShareOfBoxes(uint tail) => tail == 0 ? 1 : 1 - c_tailShare;

    /// <summary>Places the boxes, and scrolls to the one that was reached last.</summary>
    private void ArrangeBoxes(int count, int reached)
    {
        var room = transform.Width - m_tfView.OffsetMin.X;
        var step = (Tail == 0 ? room - c_halfBox : room * GetShareOfBoxes(Tail)) / Math.Max(1, count);
        var scrolls = step < c_minStep;
        if (scrolls)
            step = c_fullStep;

        m_tfView.OffsetMax = m_tfView.OffsetMax with { X = scrolls ? -m_tfFinal.Width : 0 };
        ((RectTransform)m_sliderCount.Transform).Width = step * count / GetShareOfBoxes(Tail);
        m_tfBoxes.Width = scrolls ? step * count / GetShareOfBoxes(Tail) : room;
        var hidden = Math.Max(0, m_tfBoxes.Width - m_tfView.Width);
        m_tfBoxes.AnchoredPosition = m_tfBoxes.AnchoredPosition with { X = -Math.Clamp((step * reached) - c_halfBox, 0, hidden) };

        AdjustIconNum(m_items, scrolls ? count - 1 : count, m_tfBoxes);
        AdjustIconNum(m_final, scrolls ? 1 : 0, m_tfFinal);
        var scale = Math.Min(1, (step - c_gap) / c_boxWidth);
        foreach (var (i, item) in m_items.Index())
        {
            item.transform.AnchoredPosition = new(step * (i + 1), 0);
            item.transform.Width = 2 * c_halfBox * scale;
            item.BoxScale = scale;
        }

        foreach (var item in m_final)
            item.transform.AnchoredPosition = new(m_tfFinal.Width / 2, 0);
    }
}
