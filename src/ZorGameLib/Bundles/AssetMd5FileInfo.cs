namespace ZorGame;

/// <summary>A delivered file as an index lists it.</summary>
public sealed class AssetMd5FileInfo
{
    /// <summary>Below the folder of downloaded bundles, and below the address of the server.</summary>
    public string m_md5FilePath = "";

    public string? m_md5Content;
    public int m_contentSize;
    public bool m_compress, m_downLoad;

    /// <summary>0: isn't checked.</summary>
    public uint m_crc;

    /// <summary>Compared in place of <see cref="m_md5Content"/> where the installed file has it.</summary>
    public string? m_md5ExContent;

    public string? m_abHash128;
}

/// <summary>What the uppermost index says of the whole version.</summary>
public sealed class AssetRootMetaInfo
{
    public string? m_version, m_platform;
    public bool m_isScript;
}
