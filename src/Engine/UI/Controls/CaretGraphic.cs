using System.Numerics;

namespace Engine;

/// <summary>The caret and the selection of an input field, over the same rectangle as its text.</summary>
public sealed class CaretGraphic : Graphic
{
    private const float c_caretWidth = 2;

    internal Label? Target { get; set; }

    internal int SelectionStart { get; private set; }

    internal int SelectionEnd { get; private set; }

    internal bool IsCaretShown { get; private set; }

    internal int CaretIndex { get; private set; }

    /// <summary>The caret's positions when other code draws the text: see <see cref="InputField.GetCaretPositions"/>.</summary>
    internal float[]? Places { get; set; }

    internal Color SelectionColor { get; set; } = new(0.91f, 0.79f, 0.53f);

    internal void Show(int from, int to, int caret, bool isCaretShown)
    {
        if ((from, to, caret, isCaretShown) != (SelectionStart, SelectionEnd, CaretIndex, IsCaretShown))
        {
            SelectionStart = from;
            SelectionEnd = to;
            CaretIndex = caret;
            IsCaretShown = isCaretShown;
            MarkMesh();
        }
    }

    /// <summary>The caret's rectangle before a character, in the text's own space.</summary>
    internal Rect PlaceOf(Label label, int index)
    {
        var place = PlaceAmongLetters(label, index);
        return Places is null ? place : new Rect(new Vector2(label.Rect.Rect.XMin + Places.Skip(index).First(float.IsFinite), place.YMin), place.Size);
    }

    /// <summary>The caret's rectangle among the label's own letters; behind the last one it stands at the end of the text.</summary>
    private static Rect PlaceAmongLetters(Label label, int index)
    {
        var (glyphs, lines) = (label.Placed.Glyphs, label.Placed.Lines);
        foreach (var glyph in glyphs)
        {
            if (glyph.CharIndex >= index)
                return new Rect(glyph.Rect.Min, new Vector2(c_caretWidth, glyph.Rect.Height));
        }

        var area = label.Rect.Rect;
        if (lines.Count == 0)
            return new Rect(area.XMin, area.YMin, c_caretWidth, area.Height);

        var last = lines[^1];

        // A last line without letters begins where the text is aligned.
        var x = last.FirstGlyph < glyphs.Count ? glyphs[^1].Rect.XMax : area.XMin + (area.Width * label.Align.GetColumn());
        return new Rect(x, last.Top - last.Height, c_caretWidth, last.Height);
    }

    /// <summary>The index of the character before which a caret is nearest to a point, in the text's own space.</summary>
    internal int IndexAt(Label label, Vector2 point)
    {
        if (Places is not null)
        {
            var x = point.X - label.Rect.Rect.XMin;
            return Enumerable.Range(0, Places.Length).Where(at => float.IsFinite(Places[at])).MinBy(at => MathF.Abs(Places[at] - x));
        }

        var (glyphs, lines) = (label.Placed.Glyphs, label.Placed.Lines);
        for (var i = 0; i < lines.Count; i++)
        {
            var isLast = i + 1 == lines.Count;
            if (!isLast && point.Y < lines[i].Top - lines[i].Height)
                continue;

            var end = isLast ? glyphs.Count : lines[i + 1].FirstGlyph;
            for (var at = lines[i].FirstGlyph; at < end; at++)
            {
                if (point.X < glyphs[at].Rect.Center.X || glyphs[at].Codepoint == '\n')
                    return glyphs[at].CharIndex;
            }

            return isLast ? label.Text.Length : glyphs[end - 1].CharIndex;
        }

        return 0;
    }

    protected override void BuildMesh(MeshBuilder mesh)
    {
        if (Target.OrNull() is not { } label)
            return;

        var whole = new Vector4(0, 0, 1, 1);
        if (Places is not null && SelectionStart < SelectionEnd)
        {
            var (from, to) = (PlaceOf(label, SelectionStart), PlaceOf(label, SelectionEnd));
            mesh.AddQuad(new Rect(from.Min, new Vector2(to.XMin - from.XMin, from.Height)), whole, SelectionColor);
        }

        foreach (var glyph in Places is null ? label.Placed.Glyphs : [])
        {
            if (glyph.CharIndex >= SelectionStart && glyph.CharIndex < SelectionEnd)
                mesh.AddQuad(glyph.Rect, whole, SelectionColor);
        }

        if (IsCaretShown)
            mesh.AddQuad(PlaceOf(label, CaretIndex), whole, Color);
    }
}
