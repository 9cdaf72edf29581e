using System.Numerics;
using Engine;

namespace Q9Game;

public enum HorizontalAlignment
{
    LeftToRight = 0,
    RightToLeft = 1,
}

public enum VerticalAlignment
{
    UpperToLower = 0,
    LowerToUpper = 1,
}

/// <summary>Draws a text in vertical columns. The text's alignment applies to the whole block.</summary>
public sealed class VerticalText : MeshEffect
{
    private const int c_glyphVertices = 4;

    private readonly List<List<int>> m_columns = [];
    private float m_textSpacing = 1;
    private HorizontalAlignment m_hAlign;
    private VerticalAlignment m_vAlign;

    /// <summary>Distance between characters, as a multiple of the font size. The distance of columns is the text's line spacing.</summary>
    public float textSpacing
    {
        get => m_textSpacing;
        set => Set(ref m_textSpacing, value);
    }

    /// <summary>Order of the columns.</summary>
    public HorizontalAlignment hAlign
    {
        get => m_hAlign;
        set => Set(ref m_hAlign, value);
    }

    /// <summary>Order of the characters within a column.</summary>
    public VerticalAlignment vAlign
    {
        get => m_vAlign;
        set => Set(ref m_vAlign, value);
    }

    public override void ModifyMesh(MeshBuilder mesh)
    {
        if (Get<Label>() is not { } label)
            return;

        var glyphs = label.Placed.Glyphs;
        var vertices = mesh.Vertices;
        var pitch = new Vector2(label.FontSize * label.LineSpacing, label.FontSize * m_textSpacing);
        FillColumns(glyphs, pitch.Y, label.CutLines ? label.Rect.Height : float.PositiveInfinity);
        for (var x = 0; x < m_columns.Count; x++)
        {
            var column = m_columns[x];
            for (var y = 0; y < column.Count; y++)
            {
                var glyph = column[y];
                if ((glyph + 1) * c_glyphVertices > vertices.Length)
                    continue;

                var place = new Vector2(
                    GetCellCenter(label, 0, m_hAlign == HorizontalAlignment.LeftToRight ? x : m_columns.Count - 1 - x, m_columns.Count, pitch.X),
                    GetCellCenter(label, 1, m_vAlign == VerticalAlignment.UpperToLower ? column.Count - 1 - y : y, column.Count, pitch.Y));
                MoveGlyph(vertices.Slice(glyph * c_glyphVertices, c_glyphVertices), glyphs[glyph].Rect, place);
            }
        }
    }

    /// <summary>Returns the centre of a cell in an aligned row or column of cells.</summary>
    private static float GetCellCenter(Label label, int axis, int index, int count, float pitch)
    {
        var rect = label.Rect.Rect;
        var size = label.FontSize;
        var low = rect.Min[axis] + (size / 2f);
        var high = rect.Min[axis] + rect.Size[axis] - (size / 2f);

        // 0 aligns the cells at the lower or left edge, 0.5 in the middle, 1 at the upper or right edge.
        var alignment = axis == 0 ? label.Align.GetColumn() : 1 - label.Align.GetRow();
        var firstCell = low + ((high - low) * alignment) - ((count - 1) * alignment * pitch);
        return firstCell + (index * pitch);
    }

    /// <summary>Moves a character to its cell. Its offset across the column stays as in a horizontal line.</summary>
    private static void MoveGlyph(Span<Vertex> quad, Rect cell, Vector2 place)
    {
        var moved = new Vector3(place.X - cell.Center.X, place.Y - ((quad[0].Position.Y + quad[2].Position.Y) / 2), 0);
        foreach (ref var vertex in quad)
            vertex.Position += moved;
    }

    private void FillColumns(IReadOnlyList<Glyph> glyphs, float pitch, float limit)
    {
        m_columns.Clear();
        m_columns.Add([]);
        for (var i = 0; i < glyphs.Count; i++)
        {
            var isEnd = glyphs[i].Codepoint == '\n';
            if (isEnd || (m_columns[^1].Count > 0 && (m_columns[^1].Count + 1) * pitch > limit))
                m_columns.Add([]);

            if (!isEnd)
                m_columns[^1].Add(i);
        }
    }
}
