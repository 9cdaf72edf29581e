namespace ZorGame;

/// <summary>
/// One place where files lie: a folder, an archive, a web server. File names are relative to it. Error texts are written
/// only on failure.
/// </summary>
public interface IVfsDriver
{
    /// <returns>Null when the file can't be opened.</returns>
    IVfsFileReader? OpenReader(string fileName, ref string errInfo);

    void ClearFileExistCache();

    bool IsFileExist(string fileName, ref string errInfo);

    void Destroy();

    /// <summary>The address under which a bundle of that name is opened; null when there is none.</summary>
    /// <param name="hash128">Tells the content of the file; 0 where that isn't known.</param>
    string? GetWWWPath(string fileName, out UInt128 hash128);
}

public interface IVfsFileReader : IDisposable
{
    /// <returns>The whole file, or null.</returns>
    byte[]? Read(ref string errInfo);
}
