namespace Engine;

/// <summary>Whether text is being entered and where, for input methods and on-screen keyboards.</summary>
public static class TextInput
{
    public static bool IsActive => Field is not null;

    /// <summary>The caret in pixels from the lower left corner.</summary>
    public static Rect Caret { get; internal set; }

    /// <summary>The field that gets the text.</summary>
    internal static InputField? Field { get; set; }
}
