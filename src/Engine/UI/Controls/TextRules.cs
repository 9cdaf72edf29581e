namespace Engine;

/// <summary>The characters that a player can enter into a field. Text set by code isn't checked.</summary>
public enum ContentType
{
    Any,
    LettersAndDigits,
    Digits,
    Password,
}

/// <summary>Filters and shortens entered text.</summary>
internal static class TextRules
{
    public static string Filter(string text, ContentType type, bool isMultiLine) =>
        string.Concat(text.Where(c => type switch
        {
            ContentType.LettersAndDigits => char.IsAsciiLetterOrDigit(c),
            ContentType.Digits => char.IsAsciiDigit(c),
            _ => c == '\n' ? isMultiLine : !char.IsControl(c),
        }));

    /// <summary>Limits the length of a text, without splitting a surrogate pair.</summary>
    /// <param name="getLength">Counts each character at least once; null counts each once.</param>
    public static string Limit(string text, int limit, Func<string, int>? getLength = null)
    {
        var count = Math.Min(text.Length, limit);
        while (getLength?.Invoke(text[..count]) > limit)
        {
            count--;
        }

        var splitsPair = count > 0 && count < text.Length && char.IsHighSurrogate(text[count - 1]);
        return text[..(splitsPair ? count - 1 : count)];
    }
}
