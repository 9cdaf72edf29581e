namespace Engine;

/// <summary>Where a line of text may end: after blanks and hyphens, and around Chinese characters but for their punctuation and numbers.</summary>
public static class LineBreaks
{
    private const string NeverFirst = "，。、；：？！）》」』】〉”’…—·,.;:?!)]}%";
    private const string NeverLast = "第（《「『【〈“‘([{$￥";

    public static bool IsAllowed(int before, int after)
    {
        if (before is ' ' or '-' or '\u200b')
        {
            return after != ' ';
        }

        if (before is >= '0' and <= '9' && IsWide(after))
        {
            return false;
        }

        return (IsWide(before) || IsWide(after)) && after != ' ' && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    /// <summary>A single Chinese character, perhaps with punctuation: too little for a line of its own.</summary>
    public static bool IsLonely(ReadOnlySpan<Glyph> rest)
    {
        if (rest.Length == 0 || !IsWide(rest[0].Codepoint)) return false;
        foreach (ref readonly var glyph in rest[1..])
        {
            if (glyph.Codepoint == '\n') return true;
            if (!Has(NeverFirst, glyph.Codepoint)) return false;
        }

        return true;
    }

    /// <summary>Punctuation as wide as a Chinese character.</summary>
    public static bool IsWideMark(int codepoint) =>
        codepoint is (>= 0x3001 and <= 0x3003) or (>= 0x3008 and <= 0x3011) or (>= 0xFF01 and <= 0xFF1F);

    private static bool IsWide(int codepoint) => codepoint >= 0x2E80 || Has("“”‘’…—", codepoint);

    private static bool Has(string characters, int codepoint) => codepoint <= char.MaxValue && characters.Contains((char)codepoint);
}
