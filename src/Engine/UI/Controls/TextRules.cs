namespace Engine;

/// <summary>The characters that a player can enter into a field; all but Any without an input method. Text set by code isn't checked.</summary>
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

    /// <summary>Limits the number of characters, without splitting a surrogate pair.</summary>
    public static string Limit(string text, int count)
    {
        if (text.Length <= count)
            return text;

        var splitsPair = count > 0 && char.IsHighSurrogate(text[count - 1]);
        return text[..(splitsPair ? count - 1 : count)];
    }
}
