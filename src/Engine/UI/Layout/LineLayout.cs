namespace Engine;

/// <summary>Places its children side by side.</summary>
[Element("Row")]
public sealed class RowLayout() : LineLayout(0);

/// <summary>Places its children one below the other.</summary>
[Element("Column")]
public sealed class ColumnLayout() : LineLayout(1);

/// <summary>
/// Base of rows and columns. Children keep their own size, or fit their content when they have a <see cref="FitContent"/>. The group may set their
/// sizes instead, and may stretch them to fill its room.
/// </summary>
public abstract class LineLayout(int mainAxis) : LayoutGroup
{
    private float m_spacing;
    private bool m_setWidth, m_setHeight, m_spreadWidth, m_spreadHeight;

    /// <summary>Distance between two children. With a negative one they overlap.</summary>
    public float Spacing
    {
        get => m_spacing;
        set => Set(ref m_spacing, value);
    }

    /// <summary>Whether the group sets the children's widths to those that they request.</summary>
    public bool SetWidth
    {
        get => m_setWidth;
        set => Set(ref m_setWidth, value);
    }

    public bool SetHeight
    {
        get => m_setHeight;
        set => Set(ref m_setHeight, value);
    }

    /// <summary>Whether the remaining width is shared among the children.</summary>
    public bool SpreadWidth
    {
        get => m_spreadWidth;
        set => Set(ref m_spreadWidth, value);
    }

    public bool SpreadHeight
    {
        get => m_spreadHeight;
        set => Set(ref m_spreadHeight, value);
    }

    protected override LayoutSize MeasureItems(int axis)
    {
        var padding = Padding.Sum(axis);
        var total = new LayoutSize(padding, padding);
        for (var i = 0; i < Items.Count; i++)
        {
            var size = GetItemSize(Items[i], axis);
            if (axis == mainAxis)
            {
                var gap = i > 0 ? m_spacing : 0;
                total = new LayoutSize(total.Min + size.Min + gap, total.Preferred + size.Preferred + gap, total.Flexible + size.Flexible);
            }
            else
            {
                total = new LayoutSize(
                    Math.Max(total.Min, size.Min + padding), Math.Max(total.Preferred, size.Preferred + padding), Math.Max(total.Flexible, size.Flexible));
            }
        }

        return total;
    }

    protected internal override void Place(int axis)
    {
        if (axis == mainAxis)
            PlaceAlong(axis);
        else
            PlaceAcross(axis);
    }

    /// <summary>Places the children one after the other. They share what room is left over, or shrink towards their minimum.</summary>
    private void PlaceAlong(int axis)
    {
        var wanted = GetSize(axis);
        var room = Rect.Size[axis];
        var over = Math.Max(0, room - wanted.Preferred);
        var tightness = wanted.Preferred > wanted.Min ? Math.Clamp((room - wanted.Min) / (wanted.Preferred - wanted.Min), 0, 1) : 1;
        var share = wanted.Flexible > 0 ? over / wanted.Flexible : 0;
        var at = Padding.Start(axis) + (wanted.Flexible > 0 ? 0 : (room - wanted.Preferred) * AlignOn(axis));
        for (var i = 0; i < Items.Count; i++)
        {
            var asked = GetItemSize(Items[i], axis);
            var slot = asked.Min + ((asked.Preferred - asked.Min) * tightness) + (share * asked.Flexible);
            var size = SetsSize(axis) ? slot : asked.Preferred;
            PlaceItem(Items[i], axis, at + ((slot - size) * AlignOn(axis)), size);
            at += slot + m_spacing;
        }
    }

    /// <summary>Places the children on the other axis, where each has all the room.</summary>
    private void PlaceAcross(int axis)
    {
        var room = Rect.Size[axis] - Padding.Sum(axis);
        for (var i = 0; i < Items.Count; i++)
        {
            var asked = GetItemSize(Items[i], axis);
            var size = !SetsSize(axis) ? asked.Preferred
                : asked.Flexible > 0 ? Math.Max(asked.Min, room)
                : Math.Clamp(room, asked.Min, asked.Preferred);
            PlaceItem(Items[i], axis, Padding.Start(axis) + ((room - size) * AlignOn(axis)), size);
        }
    }

    /// <summary>Returns the size that a child requests, or its own if the group doesn't set it.</summary>
    private LayoutSize GetItemSize(RectTransform item, int axis)
    {
        var spread = (axis == 0 ? m_spreadWidth : m_spreadHeight) ? 1 : 0;
        if (SetsSize(axis))
        {
            var asked = Layout.SizeOf(item, axis);
            return asked with { Flexible = Math.Max(asked.Flexible, spread) };
        }

        var size = item.SceneObject.Get<FitContent>() is { } fit && fit.IsOn(axis) ? Layout.SizeOf(item, axis).Preferred : item.Size[axis];
        return new LayoutSize(size, size, spread);
    }

    /// <summary>Whether the group sets the sizes of its children along an axis.</summary>
    internal bool SetsSize(int axis) => axis == 0 ? m_setWidth : m_setHeight;
}
