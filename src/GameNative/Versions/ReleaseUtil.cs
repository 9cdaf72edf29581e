using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Folders of the launcher and the update, and the download of a new program.</summary>
public static class ReleaseUtil
{
    public static bool IsPcOrEditor() => DPlatform.IsPcOrEditorPlatform();

    /// <summary>Returns the folder for all downloaded files.</summary>
    public static string GetDataDir() => ZorLibUtil.GetZorLib().GetDataDir();

    public static string GetExternStorageDir() => GetDataDir();

    public static string GetDownTempDir() => GetDataDir() + "/download/";

    /// <summary>Deletes the files in a folder, but not its subfolders.</summary>
    public static void DeleteFolder(string dir) => XFileUtil.DeleteFiles(dir);

    /// <summary>Opens the page for downloading a new program. Android downloads it directly.</summary>
    public static bool StartManualDownLoadProg(string url)
    {
        var isStorePage = url.Contains("market:", StringComparison.Ordinal) || DPlatform.IsIosPlatform() || IsPcOrEditor();
        if (isStorePage)
            return App.OpenUrl(url, IsPcOrEditor() ? null : "market");

        if (DPlatform.IsAndroidPlatform())
            return ZorLibUtil.GetZorLib().ManualDownload(url);

        BLogger.Fatal("not support platform");
        return false;
    }

    /// <summary>Deletes the files of a downloaded program.</summary>
    public static void OnGameEnter()
    {
        if (DPlatform.IsAndroidPlatform() && !IsPcOrEditor())
            DeleteFolder(GetDataDir() + "/prog");
    }

    /// <returns>Null if the system doesn't download programs.</returns>
    public static ProgDownloadState? GetDownloadState(string url) =>
        DPlatform.IsAndroidPlatform() && ZorLibUtil.GetZorLib().GetDownloadStateData(url) is { } state ? ParseJson(state) : null;

    public static ProgDownloadState ParseJson(string jsonStateData)
    {
        var json = IndexJson.ParseObject(jsonStateData);
        BLogger.Assert(json is not null);
        return new ProgDownloadState
        {
            status = (ProgDownloadStatus)(json?.Number("Status") ?? 0),
            statusReason = json?.Text("StatusReason") ?? "",
            downloadedSize = (int)(json?.Number("DownloadedSize") ?? 0),
            totalSize = (int)(json?.Number("TotalSize") ?? 0),
        };
    }
}
