using System.Text;

namespace ZorGame;

/// <summary>Reads bundles and index files through the virtual file system.</summary>
public sealed class AssetBundleFileMgr : BSingleton<AssetBundleFileMgr>
{
    private const string c_noVfs = "vfs init failed";

    private VfsSystem? m_abVfs;

    /// <summary>Creates the file system at first use.</summary>
    public VfsCreateSystem? m_customCreateSystem;

    public void RegCustomCreateVfs(VfsCreateSystem create) => m_customCreateSystem = create;

    public bool Init() => (m_abVfs ??= CreateVfs()) is not null;

    public VfsSystem? CreateVfs() => m_customCreateSystem?.Invoke();

    public VfsSystem? GetVfsSystem() => m_abVfs;

    public bool IsAbExist(string abPath, ref string errInfo)
    {
        if (m_abVfs is not null)
            return m_abVfs.IsFileExist(AssetBundleUtil.GetAssetBundleFileName(abPath), ref errInfo);

        errInfo = c_noVfs;
        return false;
    }

    public bool IsFileExist(string fileName)
    {
        var ignored = "";
        return m_abVfs is not null && m_abVfs.IsFileExist(fileName, ref ignored);
    }

    public void ClearFileExistCache() => m_abVfs?.ClearFileExistCache();

    public byte[]? ReadNormalFile(string fileName, ref string errInfo)
    {
        if (m_abVfs is null)
        {
            errInfo = c_noVfs;
            return null;
        }

        using var reader = m_abVfs.OpenReader(fileName, ref errInfo);
        return reader?.Read(ref errInfo);
    }

    public string? ReadTextFile(string fileName, ref string errInfo) =>
        ReadNormalFile(fileName, ref errInfo) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public void Destroy()
    {
        m_abVfs?.Destroy();
        m_abVfs = null;
    }
}
