namespace Engine;

/// <summary>Places its active children; those that are switched off take no room.</summary>
public abstract class LayoutGroup : LayoutComponent, ILayoutSize
{
    [Transient] private readonly List<RectTransform> m_items = [];
    [Transient] private LayoutSize m_width, m_height;
    private Sides m_padding;
    private TextAlign m_align;

    public Sides Padding
    {
        get => m_padding;
        set => Set(ref m_padding, value);
    }

    /// <summary>Alignment of the children when there is room left.</summary>
    public TextAlign Align
    {
        get => m_align;
        set => Set(ref m_align, value);
    }

    protected List<RectTransform> Items => m_items;

    public LayoutSize GetSize(int axis) => axis == 0 ? m_width : m_height;

    internal void Measure(int axis)
    {
        if (axis == 0)
            CollectItems();

        var size = MeasureItems(axis);
        if (axis == 0)
            m_width = size;
        else
            m_height = size;
    }

    /// <summary>The size that the items request, with padding.</summary>
    protected abstract LayoutSize MeasureItems(int axis);

    protected internal abstract void Place(int axis);

    /// <summary>Position of the children in the free room: 0 at its start, 0.5 in the middle, 1 at its end.</summary>
    protected float AlignOn(int axis) => axis == 0 ? m_align.GetColumn() : m_align.GetRow();

    /// <summary>Sets the position and size of an item on one axis.</summary>
    /// <param name="start">From the left or from the top.</param>
    protected static void PlaceItem(RectTransform item, int axis, float start, float size)
    {
        var (min, max) = (item.AnchorMin, item.AnchorMax);

        // The anchors are at the left (0) or at the top (1), which is the number of the axis.
        min[axis] = max[axis] = axis;
        item.AnchorMin = min;
        item.AnchorMax = max;
        var delta = item.SizeDelta;
        var position = item.AnchoredPosition;
        delta[axis] = size;
        position[axis] = axis == 0 ? start + (size * item.Pivot.X) : -start - (size * (1 - item.Pivot.Y));
        item.SizeDelta = delta;
        item.AnchoredPosition = position;
    }

    /// <summary>Lists the children that take part in the layout.</summary>
    private void CollectItems()
    {
        m_items.Clear();
        for (var i = 0; i < Rect.ChildCount; i++)
        {
            if (Rect.Children[i] is RectTransform { SceneObject.ActiveSelf: true } child
                && child.SceneObject.Get<LayoutElement>() is not { Enabled: true, Ignore: true })
            {
                m_items.Add(child);
            }
        }
    }
}
