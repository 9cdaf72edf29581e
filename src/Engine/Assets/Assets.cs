namespace Engine;

/// <summary>
/// Loads the game's own files by path without extension: "UI/ChatUI". Sources are searched in the order they were
/// added; the format of a file decides which class reads it.
/// </summary>
public static class Assets
{
    /// <returns>Null when no source has such a file of that kind.</returns>
    public static T? Load<T>(string path) where T : EngineObject => null;
}

/// <summary>The bytes of a file, for those who read them themselves.</summary>
public sealed class DataAsset(string name, byte[] bytes) : EngineObject
{
    public override string Name { get; set; } = name;

    public byte[] Bytes { get; } = bytes;

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);
}
