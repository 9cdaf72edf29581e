namespace Engine;

/// <summary>The system's clipboard; without a window, one of the game's own.</summary>
public static class Clipboard
{
    private static string s_text = "";

    public static Func<string> Read { get; set; } = static () => s_text;

    /// <summary>Tells whether the text was taken.</summary>
    public static Func<string, bool> Write { get; set; } = static text =>
    {
        s_text = text;
        return true;
    };

    /// <summary>Takes a PNG picture with a text beside it, which may be empty, and tells whether they were taken.</summary>
    public static Func<byte[], string, bool> WritePicture { get; set; } = static (_, text) => Write(text);
}
