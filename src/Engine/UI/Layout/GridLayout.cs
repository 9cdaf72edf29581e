using System.Numerics;

namespace Engine;

/// <summary>Places its children in cells of one size, row by row.</summary>
[Element("Grid")]
public sealed class GridLayout : LayoutGroup
{
    private Vector2 m_cell = new(100), m_spacing;
    private int m_columns;

    /// <summary>The size of all children.</summary>
    public Vector2 Cell
    {
        get => m_cell;
        set => Set(ref m_cell, value);
    }

    public Vector2 Spacing
    {
        get => m_spacing;
        set => Set(ref m_spacing, value);
    }

    /// <summary>Number of columns; 0 for as many as fit.</summary>
    public int Columns
    {
        get => m_columns;
        set => Set(ref m_columns, value);
    }

    protected override LayoutSize MeasureItems(int axis)
    {
        if (axis == 1)
        {
            var columns = ColumnCount();
            var height = SizeOfCells(1, (Items.Count + columns - 1) / columns);
            return new LayoutSize(height, height);
        }

        // A free grid prefers as many columns as rows, and gets by with one.
        var (least, preferred) = m_columns > 0 ? (m_columns, m_columns) : (1, (int)MathF.Ceiling(MathF.Sqrt(Items.Count)));
        return new LayoutSize(SizeOfCells(0, least), SizeOfCells(0, preferred));
    }

    protected internal override void Place(int axis)
    {
        var columns = ColumnCount();
        var used = axis == 0 ? Math.Min(columns, Items.Count) : (Items.Count + columns - 1) / columns;
        var start = Padding.Start(axis) + ((Rect.Size[axis] - SizeOfCells(axis, used)) * AlignOn(axis));
        for (var i = 0; i < Items.Count; i++)
        {
            var cell = axis == 0 ? i % columns : i / columns;
            PlaceItem(Items[i], axis, start + (cell * (m_cell[axis] + m_spacing[axis])), m_cell[axis]);
        }
    }

    /// <summary>Returns the width or height of so many cells, with spacing and padding.</summary>
    private float SizeOfCells(int axis, int cells) =>
        Padding.Sum(axis) + (cells * m_cell[axis]) + (Math.Max(0, cells - 1) * m_spacing[axis]);

    private int ColumnCount()
    {
        if (m_columns > 0)
            return m_columns;

        // A rounding error mustn't cost a column.
        const float tolerance = 0.001f;

        // Cells without a width would make so many columns that sums with them overflow.
        const int maxColumns = 10000;
        var room = Rect.Width - Padding.Sum(0) + m_spacing.X + tolerance;
        return (int)Math.Clamp(room / Math.Max(1, m_cell.X + m_spacing.X), 1, maxColumns);
    }
}
