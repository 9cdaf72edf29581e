namespace ZorGame;

/// <summary>A file on the server of a web build.</summary>
public sealed class WebGLAssetFileInfo
{
    public string m_assetPath = ""; // nothing reads it

    /// <summary>Part of the file's name on the server.</summary>
    public uint m_hash;

    public int m_contentSize;
    public UInt128 m_hash128;
}

/// <summary>The files that a web build can download.</summary>
public sealed class WebGLAssetFileSet
{
    public readonly Dictionary<string, WebGLAssetFileInfo> m_allFileSet = [];
    public string m_error = "";

    public WebGLAssetFileInfo? FindFileInfo(string name) => m_allFileSet.GetValueOrDefault(name);
}
