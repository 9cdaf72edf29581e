namespace Engine;

/// <summary>Where a line of text may end: after blanks and hyphens, and around Chinese characters but for their punctuation.</summary>
public static class LineBreaks
{
    private const string NeverFirst = "，。、；：？！）》」』】〉”’…—·,.;:?!)]}%";
    private const string NeverLast = "（《「『【〈“‘([{$￥";

    public static bool IsAllowed(int before, int after)
    {
        if (before is ' ' or '-' or '\u200b')
        {
            return after != ' ';
        }

        return (IsWide(before) || IsWide(after)) && after != ' ' && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    private static bool IsWide(int codepoint) => codepoint >= 0x2E80 || Has("“”‘’…—", codepoint);

    private static bool Has(string characters, int codepoint) => codepoint <= char.MaxValue && characters.Contains((char)codepoint);
}
