using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Where the start and the update keep their files, and how a new program is had.</summary>
public static class ReleaseUtil
{
    public static bool IsPcOrEditor() => DPlatform.IsPcOrEditorPlatform();

    /// <summary>Where the game may write: everything that is downloaded lies below.</summary>
    public static string GetDataDir() => ZorLibUtil.GetZorLib().GetDataDir();

    public static string GetExternStorageDir() => GetDataDir();

    public static string GetDownTempDir() => GetDataDir() + "/download/";

    /// <summary>Deletes the files of a folder; folders in it stay.</summary>
    public static void DeleteFolder(string dir) => XFileUtil.DeleteFiles(dir);

    /// <summary>Sends the player to where the new program is to be had. Android loads it down by itself.</summary>
    public static bool StartManualDownLoadProg(string url)
    {
        var isStorePage = url.Contains("market:", StringComparison.Ordinal) || DPlatform.IsIosPlatform() || IsPcOrEditor();
        if (isStorePage) return App.OpenUrl(url, IsPcOrEditor() ? null : "market");
        if (DPlatform.IsAndroidPlatform()) return ZorLibUtil.GetZorLib().ManualDownload(url);
        BLogger.Fatal("not support platform");
        return false;
    }

    /// <summary>Deletes what the download of a program has left behind.</summary>
    public static void OnGameEnter()
    {
        if (DPlatform.IsAndroidPlatform() && !IsPcOrEditor()) DeleteFolder(GetDataDir() + "/prog");
    }

    /// <returns>Null where the system doesn't download programs.</returns>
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
