namespace Engine;

/// <summary>Finds line breaks: after blanks and hyphens, and around Chinese characters, except for their punctuation and numbers.</summary>
public static class LineBreaks
{
    /// <summary>Placeholder character for an inline image. It stays on the line of the word before it and of the digit after it.</summary>
    public const int Picture = 0xFFFC;

    private const string c_neverFirst = "，。、；：？！）》」』】〉”’…—·,.;:?!)]}%/\\";
    private const string c_neverLast = "第（《「『【〈“‘([{$￥";

    /// <summary>Whether a line may be broken between two characters.</summary>
    public static bool IsAllowed(int before, int after)
    {
        if (before == '\n')
            return true;

        if (before is ' ' or '-' or '\u200b')
            return after != ' ';

        if (after == Picture)
            return before == Picture;

        // A path may be broken after a slash, but not "3/5".
        if (before is '/' or '\\')
            return after != ' ' && !IsDigit(after);

        if ((IsDigit(before) && IsWide(after)) || ((before == Picture || TextSigns.IndexOf(before) >= 0) && IsDigit(after)))
            return false;

        return (IsWide(before) || IsWide(after)) && after != ' ' && !Has(c_neverFirst, after) && !Has(c_neverLast, before);
    }

    /// <summary>Returns the index of the next line's first glyph. A line always gets at least one glyph, however narrow the limit.</summary>
    /// <param name="width">Width of the line without trailing blanks.</param>
    public static int FindLineEnd(ReadOnlySpan<Glyph> glyphs, int first, float limit, out float width)
    {
        // The line's width up to here, with and without trailing blanks.
        var pen = 0f;
        var inked = 0f;

        // The last two places where the line may be broken, and its width up to them.
        var lastBreak = -1;
        var inkedAtBreak = 0f;
        var earlierBreak = -1;
        var inkedAtEarlier = 0f;
        for (var i = first; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.Codepoint == '\n')
            {
                width = inked;
                return i + 1;
            }

            if (i > first && IsAllowed(glyphs[i - 1].Codepoint, glyph.Codepoint))
            {
                earlierBreak = lastBreak;
                inkedAtEarlier = inkedAtBreak;
                lastBreak = i;
                inkedAtBreak = inked;
            }

            pen += glyph.Advance;
            if (glyph.Codepoint == ' ')
                continue;

            if (pen > limit && i > first)
            {
                if (earlierBreak > first && IsLonely(glyphs[lastBreak..]))
                {
                    lastBreak = earlierBreak;
                    inkedAtBreak = inkedAtEarlier;
                }

                width = lastBreak < 0 ? inked : inkedAtBreak;
                return lastBreak < 0 ? i : lastBreak;
            }

            inked = pen;
        }

        width = inked;
        return glyphs.Length;
    }

    /// <summary>Whether only a single Chinese character is left, perhaps with punctuation or an image: too little for a line of its own.</summary>
    private static bool IsLonely(ReadOnlySpan<Glyph> rest)
    {
        if (rest.Length == 0 || !IsWide(rest[0].Codepoint))
            return false;

        foreach (ref readonly var glyph in rest[1..])
        {
            if (glyph.Codepoint == '\n')
                return true;

            if (glyph.Codepoint != Picture && !Has(c_neverFirst, glyph.Codepoint))
                return false;
        }

        return true;
    }

    /// <summary>Whether a character is punctuation as wide as a Chinese character.</summary>
    public static bool IsWideMark(int codepoint) =>
        codepoint is (>= 0x3001 and <= 0x3003) or (>= 0x3008 and <= 0x3011) or (>= 0xFF01 and <= 0xFF1F);

    private static bool IsDigit(int codepoint) => codepoint is >= '0' and <= '9';

    private static bool IsWide(int codepoint) => codepoint >= 0x2E80 || Has("“”‘’…—", codepoint);

    private static bool Has(string characters, int codepoint) => codepoint <= char.MaxValue && characters.Contains((char)codepoint);
}
