using ZorGame;

namespace Q9Game;

/// <summary>What the start and the update need of the machine.</summary>
public interface IZorLibNative
{
    /// <summary>State of a program download as JSON; null where the system doesn't download programs.</summary>
    string? GetDownloadStateData(string url) => null;

    /// <summary>Starts the download of a new program.</summary>
    bool ManualDownload(string url) => false;

    /// <summary>Where the game may write.</summary>
    string GetDataDir();

    /// <summary>Unpacks a 7z archive.</summary>
    /// <param name="fullPaths">Keeps the folders of the archive; without them all files land in the one folder.</param>
    /// <param name="entry">Only this file, by its name without folders.</param>
    /// <param name="FileBuffer">The archive itself, in place of its file.</param>
    /// <returns>1 on success.</returns>
    int Decompress7zip(string filePath, string exctractionPath, bool largeFiles, bool fullPaths, string? entry, byte[]? FileBuffer)
    {
        using Stream archive = FileBuffer is null ? File.OpenRead(filePath) : new MemoryStream(FileBuffer);
        return SevenZip.Extract(archive, exctractionPath, fullPaths, entry) ? 1 : 0;
    }

    byte[]? LoadStreamAssetFile(string filePath);

    /// <summary>The channel as the installed package tells it; empty leaves it to the configuration file.</summary>
    string GetPlatformName() => "";
}

/// <summary>Holds the one <see cref="IZorLibNative"/> of the program.</summary>
public static class ZorLibUtil
{
    private static IZorLibNative? s_lib;

    public static void SetZorLib(IZorLibNative lib) => s_lib = lib;

    public static IZorLibNative GetZorLib() => s_lib ?? throw new InvalidOperationException("the native library isn't set");
}
