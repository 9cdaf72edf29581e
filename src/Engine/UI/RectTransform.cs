using System.Numerics;

namespace Engine;

/// <summary>
/// A transform with a rectangle. The anchors are fractions of the parent's rectangle; the four values
/// (anchored position, size delta, both offsets) are views of one state, so they can be set in any order and mix.
/// y points up.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 m_anchorMin = new(0.5f), m_anchorMax = new(0.5f), m_pivot = new(0.5f);
    private Vector2 m_anchoredPosition, m_sizeDelta = new(100);
    [Transient] private Vector2 m_size;
    [Transient] private bool m_isRectStale = true;

    public RectTransform? ParentRect => Parent as RectTransform;

    /// <summary>Grows whenever the size may have changed.</summary>
    [field: Transient]
    public int RectVersion { get; private set; }

    /// <summary>How many live layout components the object has.</summary>
    [field: Transient]
    internal int LayoutCount { get; set; }

    public Vector2 AnchorMin
    {
        get => m_anchorMin;
        set => Set(ref m_anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => m_anchorMax;
        set => Set(ref m_anchorMax, value);
    }

    /// <summary>
    /// The point of the rectangle, as a fraction of its size, that is placed at the anchored position. The rectangle rotates and scales about it.
    /// </summary>
    public Vector2 Pivot
    {
        get => m_pivot;
        set => Set(ref m_pivot, value);
    }

    /// <summary>Vector from the anchor to the pivot. Between two different anchors it starts at the pivot's fraction of the way.</summary>
    public Vector2 AnchoredPosition
    {
        get => m_anchoredPosition;
        set => Set(ref m_anchoredPosition, value);
    }

    /// <summary>The rectangle's size minus the distance between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => m_sizeDelta;
        set => Set(ref m_sizeDelta, value);
    }

    /// <summary>Vector from the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => m_anchoredPosition - (m_sizeDelta * m_pivot);
        set
        {
            var moved = value - OffsetMin;
            SizeDelta -= moved;
            AnchoredPosition += moved * (Vector2.One - m_pivot);
        }
    }

    /// <summary>Vector from the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => m_anchoredPosition + (m_sizeDelta * (Vector2.One - m_pivot));
        set
        {
            var moved = value - OffsetMax;
            SizeDelta += moved;
            AnchoredPosition += moved * m_pivot;
        }
    }

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Rect Rect
    {
        get
        {
            Refresh();
            return new Rect(-m_size * m_pivot, m_size);
        }
    }

    public Vector2 Size
    {
        get => Rect.Size;
        set => SizeDelta = value - (ParentSize * (m_anchorMax - m_anchorMin));
    }

    public float Width
    {
        get => Size.X;
        set => Size = new Vector2(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new Vector2(Size.X, value);
    }

    public override Vector3 LocalPosition
    {
        get
        {
            Refresh();
            return base.LocalPosition;
        }

        set
        {
            var moved = value - LocalPosition;
            base.LocalPosition = base.LocalPosition with { Z = value.Z };
            AnchoredPosition += new Vector2(moved.X, moved.Y);
        }
    }

    private Vector2 ParentSize => ParentRect is { } parent ? parent.Size : Vector2.Zero;

    /// <summary>Fills the parent, except for the given margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new Vector2(left, bottom);
        OffsetMax = new Vector2(-right, -top);
    }

    /// <summary>Writes the corners in world space: bottom left, top left, top right, bottom right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        var toWorld = ToWorld;
        corners[0] = Vector3.Transform(new Vector3(rect.XMin, rect.YMin, 0), toWorld);
        corners[1] = Vector3.Transform(new Vector3(rect.XMin, rect.YMax, 0), toWorld);
        corners[2] = Vector3.Transform(new Vector3(rect.XMax, rect.YMax, 0), toWorld);
        corners[3] = Vector3.Transform(new Vector3(rect.XMax, rect.YMin, 0), toWorld);
    }

    protected override void Refresh()
    {
        if (!m_isRectStale)
            return;

        m_isRectStale = false;
        var parent = ParentRect is { } p ? p.Rect : default;
        m_size = (parent.Size * (m_anchorMax - m_anchorMin)) + m_sizeDelta;
        var anchor = parent.Min + (parent.Size * (m_anchorMin + ((m_anchorMax - m_anchorMin) * m_pivot)));
        PlaceAt(new Vector3(anchor + m_anchoredPosition, base.LocalPosition.Z));
    }

    /// <summary>Requests a new layout of the parent, because objects that are switched off take no room.</summary>
    private protected override void OnLiveChanged()
    {
        if (ParentRect is { } parent)
            Layout.MarkDirty(parent);
    }

    private protected override void OnParentChanged() => MarkRect();

    private protected override void OnChildrenChanged() => Layout.MarkDirty(this);

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            MarkRect();
            MarkChanged();
        }
    }

    /// <summary>Marks the rectangle and those below it as outdated, because their size depends on it.</summary>
    private void MarkRect()
    {
        if (m_isRectStale)
            return;

        m_isRectStale = true;
        RectVersion++;
        Layout.MarkDirty(this);
        for (var i = 0; i < ChildCount; i++)
            (Children[i] as RectTransform)?.MarkRect();
    }
}
