namespace Engine;

/// <summary>Loads the game's files by path without extension: "UI/ChatUI". The requested class decides which of the file's formats is read.</summary>
public static class Assets
{
    /// <summary>The engine's own files and those of the game. Open bundles add theirs.</summary>
    public static AssetLibrary Library { get; } = new(new BuiltInSource(), new FolderSource(App.DataPath));

    /// <returns>Null when no source has such a file of that kind.</returns>
    public static T? Load<T>(string path) where T : EngineObject => Library.Load(path, typeof(T)) as T;

    /// <summary>Removes the assets from the cache that are no longer in use.</summary>
    public static void UnloadUnused() => Library.UnloadUnused();
}
