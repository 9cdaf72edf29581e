namespace Engine;

/// <summary>The system's clipboard; without a window, one of the game's own.</summary>
public static class Clipboard
{
    private static string s_text = "";

    /// <summary>Returns the text in the clipboard.</summary>
    public static Func<string> Read { get; set; } = static () => s_text;

    /// <summary>Returns whether the text was copied.</summary>
    public static Func<string, bool> Write { get; set; } = static text =>
    {
        s_text = text;
        return true;
    };
}
