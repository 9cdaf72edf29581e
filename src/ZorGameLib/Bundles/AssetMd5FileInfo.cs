namespace ZorGame;

/// <summary>A file in an index.</summary>
public sealed class AssetMd5FileInfo
{
    /// <summary>Path relative to the bundle folder, and to the server's URL.</summary>
    public string m_md5FilePath = "";

    /// <summary>Checksum by which a changed file is recognised.</summary>
    public string? m_md5Content;

    /// <summary>Size in bytes.</summary>
    public int m_contentSize;

    /// <summary>Marks of the index: a change of the first one counts as a change of the file; nothing reads the second.</summary>
    public bool m_compress, m_downLoad;

    /// <summary>Checksum; 0: not checked.</summary>
    public uint m_crc;

    /// <summary>Second checksum. If the installed file has one, it is compared instead of <see cref="m_md5Content"/>.</summary>
    public string? m_md5ExContent;

    public string? m_abHash128;
}

/// <summary>Version data of the root index.</summary>
public sealed class AssetRootMetaInfo
{
    public string? m_version, m_platform;
    public bool m_isScript;
}
