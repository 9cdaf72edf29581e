using ZorGame;

namespace Q9Game;

/// <summary>System functions for the launcher and the update.</summary>
public interface IZorLibNative
{
    /// <summary>Returns the state of a program's download as JSON; null if the system doesn't download programs.</summary>
    string? GetDownloadStateData(string url) => null;

    /// <summary>Starts the download of a new program.</summary>
    bool ManualDownload(string url) => false;

    /// <summary>Returns the folder for downloaded files.</summary>
    string GetDataDir();

    /// <summary>Unpacks a 7z archive.</summary>
    /// <param name="largeFiles">Has no effect: files of any size are unpacked alike.</param>
    /// <param name="fullPaths">Whether to keep the archive's folders; otherwise all files are put into one folder.</param>
    /// <param name="entry">Extracts only the file with this name, given without folders.</param>
    /// <param name="FileBuffer">Content of the archive; if null, it is read from the file.</param>
    /// <returns>1 on success.</returns>
    int Decompress7zip(string filePath, string exctractionPath, bool largeFiles, bool fullPaths, string? entry, byte[]? FileBuffer)
    {
        using Stream archive = FileBuffer is null ? File.OpenRead(filePath) : new MemoryStream(FileBuffer);
        return SevenZip.Extract(archive, exctractionPath, fullPaths, entry) ? 1 : 0;
    }

    byte[]? LoadStreamAssetFile(string filePath);

    /// <summary>Returns the channel of the installed package; if empty, that of the configuration file is used.</summary>
    string GetPlatformName() => "";
}

/// <summary>Access to the registered <see cref="IZorLibNative"/>.</summary>
public static class ZorLibUtil
{
    private static IZorLibNative? s_lib;

    public static void SetZorLib(IZorLibNative lib) => s_lib = lib;

    public static IZorLibNative GetZorLib() => s_lib ?? throw new InvalidOperationException("the native library isn't set");
}
