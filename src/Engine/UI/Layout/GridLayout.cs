using System.Numerics;

namespace Engine;

/// <summary>Places its children in cells of one size, row by row.</summary>
[Element("Grid")]
public sealed class GridLayout : LayoutGroup
{
    private Vector2 m_cell = new(100), m_spacing;
    private int m_columns, m_rows;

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

    /// <summary>Number of rows, with as many columns as needed; only used while <see cref="Columns"/> is 0.</summary>
    public int Rows
    {
        get => m_rows;
        set => Set(ref m_rows, value);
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
        var wanted = m_columns > 0 ? m_columns : ColumnsForRows() ?? (int)MathF.Ceiling(MathF.Sqrt(Items.Count));
        return new LayoutSize(SizeOfCells(0, m_columns > 0 || m_rows > 0 ? wanted : 1), SizeOfCells(0, wanted));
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

    /// <summary>Returns how many columns the set number of rows needs; null if none is set.</summary>
    private int? ColumnsForRows() => m_rows > 0 ? Math.Max(1, (Items.Count + m_rows - 1) / m_rows) : null;

    private int ColumnCount()
    {
        // A rounding error mustn't cost a column.
        const float tolerance = 0.001f;

        // Cells without a width would make so many columns that sums with them overflow.
        const int maxColumns = 10000;
        var room = Rect.Width - Padding.Sum(0) + m_spacing.X + tolerance;
        var fitting = (int)Math.Clamp(room / Math.Max(1, m_cell.X + m_spacing.X), 1, maxColumns);
        return m_columns > 0 ? m_columns : ColumnsForRows() ?? fitting;
    }
}
