/*
 * Checks what TextLayout makes of a text: its colours, line breaks, size, alignment and the quads
 * it adds to a mesh. A test calls Set, which lays the text out in a rectangle, and then reads
 * Glyphs, Lines or Size. Expected widths and heights are mostly derived from measurements, so that
 * they hold for whichever font is present.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class TextLayoutTests
{
    /// <summary>
    /// The base colour is half transparent on purpose, to show that coloured text keeps the alpha
    /// of the whole.
    /// </summary>
    private static readonly Color32 s_red = new(255, 0, 0), s_base = new(10, 20, 30, 128);

    private readonly TextLayout m_layout = new();

    [Theory]
    [InlineData("a<color=#ff0000>b</color>c", "abc", ".r.")]
    [InlineData("<color=red>a<b>b</color>c</b>", "abc", "rr.")]
    [InlineData("<color=#ff0000ff>a<color=#0a141e>b</color>c</color>", "abc", "r.r")]
    [InlineData("1 < 2 <unknown> </i>", "1 < 2 <unknown> ", "................")]
    [InlineData("<color=nocolour>a", "<color=nocolour>a", ".................")]
    public void Colour_tags_apply_to_the_text_they_enclose(string text, string shown, string colours)
    {
        m_layout.Set(text, new TextStyle(), new Rect(0, 0, 1000, 100), s_base);
        // Known tags vanish, even a closing one that was never opened, while unknown tags and
        // unreadable colours stay as text. Tags may overlap, as in the second case.
        Assert.Equal(shown, string.Concat(m_layout.Glyphs.Select(g => (char)g.Codepoint)));
        // Glyphs have an alpha of 128 and s_red has 255, so alpha is evened out before comparing.
        // In the third case the inner colour equals the base, hence "r.r": the outer red returns
        // after it.
        Assert.Equal(colours, string.Concat(m_layout.Glyphs.Select(g => g.Color with { A = 255 } == s_red ? 'r' : '.')));
        // Holds even for #ff0000ff, which names full alpha itself.
        Assert.All(m_layout.Glyphs, g => Assert.Equal(128, g.Color.A));
    }

    /// <summary>
    /// Chinese text may break between any two characters, except that a comma or closing bracket
    /// doesn't begin a line and an opening bracket doesn't end one. So in the sixth case 文 moves
    /// down with its comma, although four characters would fit. A final line break leaves an empty
    /// last line.
    /// </summary>
    [Theory]
    [InlineData("aa bb cc", 5, "aa bb |cc")]
    [InlineData("aaaaaaaa", 5, "aaaaa|aaa")]
    [InlineData("aa\nbb\n", 9, "aa\n|bb\n|")]
    [InlineData("aaaa/aaaa", 5, "aaaa/|aaaa")]
    [InlineData("中文中文中文", 4, "中文中文|中文")]
    [InlineData("中文中文，中", 4, "中文中|文，中")]
    [InlineData("中文（中文）", 3, "中文|（中|文）")]
    public void Lines_are_wrapped_between_words_and_characters(string text, int charactersWide, string lines)
    {
        // The width is measured in the text's widest character, so that the result doesn't depend on the font.
        var style = new TextStyle { Size = 100 };
        var widest = text.Max(c => Fonts.Measure("", c, 100).Advance);
        m_layout.Set(text, style, new Rect(0, 0, widest * charactersWide, 100), s_base);
        // The starts of the lines and the end of the text are the borders of the pieces. "aa bb
        // cc" gives 0, 6 and 8, which are paired to 0..6 and 6..8.
        var ends = m_layout.Lines.Select(l => l.FirstChar).Append(text.Length).ToArray();
        Assert.Equal(lines, string.Join('|', ends.Zip(ends.Skip(1), (from, to) => text[from..to])));
    }

    /// <summary>Sizes as in a window four times as large as the canvas, and an extreme one.</summary>
    [Theory]
    [InlineData(200, "W")]
    [InlineData(900, "中")]
    [InlineData(int.MaxValue, "W")]
    public void Letters_of_any_size_are_rendered_at_that_size(int size, string letter)
    {
        const float scale = 4;
        m_layout.Set($"<size={size}>{letter}", new TextStyle(), new Rect(0, 0, 1000, 100), s_base);
        var mesh = new MeshBuilder();
        m_layout.AddTo(mesh, scale);
        var (left, right) = (mesh.Vertices.ToArray().Min(v => v.Position.X), mesh.Vertices.ToArray().Max(v => v.Position.X));
        // Compared with the glyph's advance the drawn width doesn't depend on the size. Quads that
        // didn't match the layout's size or the scale would fall outside this range.
        Assert.InRange((right - left) / m_layout.Glyphs[0].Advance, 0.7f, 1.1f);
    }

    /// <summary>The first is a character of nobody's. The second only changes the sign before it.</summary>
    [Theory]
    [InlineData(0x10FFFD, true)]
    [InlineData(0xFE0F, false)]
    public void A_character_that_no_font_has_can_still_be_seen(int codepoint, bool isSeen) =>
        Assert.Equal(isSeen, Fonts.Measure("", codepoint, 100).Ink.Size.X > 0);

    [Fact]
    public void Text_is_placed_by_its_alignment()
    {
        // The rectangle is centred on the origin and y points up, so its upper left corner is
        // (-100, 50).
        var rect = new Rect(-100, -50, 200, 100);
        m_layout.Set("ab", new TextStyle { Align = TextAlign.UpperLeft }, rect, s_base);
        Assert.Equal(new Vector2(-100, 50), new Vector2(m_layout.Glyphs[0].Rect.XMin, m_layout.Glyphs[0].Rect.YMax));
        m_layout.Set("ab", new TextStyle { Align = TextAlign.LowerRight }, rect, s_base);
        Assert.Equal(new Vector2(100, -50), new Vector2(m_layout.Glyphs[1].Rect.XMax, m_layout.Glyphs[1].Rect.YMin));
        m_layout.Set("ab", new TextStyle { Align = TextAlign.MiddleCenter }, rect, s_base);
        // Centred text reaches equally far to both sides of the origin.
        Assert.Equal(-m_layout.Glyphs[0].Rect.XMin, m_layout.Glyphs[1].Rect.XMax, 3);
        Assert.Equal(-m_layout.Glyphs[0].Rect.YMin, m_layout.Glyphs[0].Rect.YMax, 3);
    }

    [Fact]
    public void Best_fit_takes_the_largest_size_that_fits()
    {
        var style = new TextStyle { BestFit = true, MinSize = 10, MaxSize = 40 };
        var room = TextLayout.Measure("some words", new TextStyle { Size = 25 });
        // The room is measured at size 25, between the limits, so exactly 25 must be found.
        // Wrapping is off, or a larger size might fit by breaking the line.
        m_layout.Set("some words", style with { Wrap = false }, new Rect(default, room), s_base);
        Assert.Equal(25, m_layout.Size);
        m_layout.Set("some words", style, new Rect(0, 0, 1, 1), s_base);
        // Nothing fits into one unit, and the size stops at the minimum instead of shrinking
        // further.
        Assert.Equal(10, m_layout.Size);
    }

    [Fact]
    public void Lines_that_dont_fit_are_cut_except_the_first()
    {
        var style = new TextStyle { CutLines = true };
        var line = TextLayout.Measure("a", style).Y;
        m_layout.Set("a\nb\nc", style, new Rect(0, 0, 100, line * 2.5f), s_base);
        // Two and a half lines of room hold two whole lines. The four glyphs are a, b and their
        // line breaks, which count as glyphs too.
        Assert.Equal((2, 4), (m_layout.Lines.Count, m_layout.Glyphs.Count));
        // The room is lower than one line, yet the first line stays.
        m_layout.Set("a\nb\nc", style, new Rect(0, 0, 100, 1), s_base);
        Assert.Single(m_layout.Lines);
    }
}
