namespace ZorGame;

/// <summary>
/// A source of files: a folder, an archive or a web server. File names are relative to it. The error parameters are only changed
/// on failure.
/// </summary>
public interface IVfsDriver
{
    /// <returns>Null when the file can't be opened.</returns>
    IVfsFileReader? OpenReader(string fileName, ref string errInfo);

    void ClearFileExistCache();

    bool IsFileExist(string fileName, ref string errInfo);

    void Destroy();

    /// <summary>Returns the address for opening a bundle; null if it is missing.</summary>
    /// <param name="hash128">Hash of the content; 0 if unknown.</param>
    string? GetWWWPath(string fileName, out UInt128 hash128);
}

public interface IVfsFileReader : IDisposable
{
    /// <returns>The content of the file; null on failure.</returns>
    byte[]? Read(ref string errInfo);
}
