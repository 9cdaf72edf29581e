/*
 * Looks files up in the set of a web build and turns their names into URLs. OpenReader always
 * fails and leaves errInfo as it was, so content has to be loaded through the address from
 * GetWWWPath.
 */
namespace ZorGame;

/// <summary>Files on the server of a web build. They have URLs but can't be opened synchronously.</summary>
public sealed class VfsWebGLFsDriver(string baseUrl, WebGLAssetFileSet fileSet) : IVfsDriver
{
    public IVfsFileReader? OpenReader(string fileName, ref string errInfo)
    {
        BLogger.Warning("not support OpenReader : {0}", fileName);
        return null;
    }

    public void ClearFileExistCache()
    {
    }

    public bool IsFileExist(string fileName, ref string errInfo) => fileSet.FindFileInfo(fileName) is not null;

    public void Destroy()
    {
    }

    public string? GetWWWPath(string fileName, out UInt128 hash128)
    {
        hash128 = 0;
        if (fileSet.FindFileInfo(fileName) is not { } info)
            return null;

        if (GameCoreConfig.RunInstant)
            hash128 = info.m_hash128;

        // The folder is dropped: "ui/a.bundle" with hash 25 becomes "a_25.bundle".
        var name = $"{Path.GetFileNameWithoutExtension(fileName)}_{info.m_hash}{Path.GetExtension(fileName)}";
        return baseUrl.EndsWith('/') ? baseUrl + name : $"{baseUrl}/{name}";
    }
}
