namespace ZorGame;

/// <summary>A file on the server of a web build.</summary>
public sealed class WebGLAssetFileInfo
{
    /// <summary>Path of the file in the bundle folder. Nothing reads it.</summary>
    public string m_assetPath = "";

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
