namespace Q9Game;

/// <summary>State of a file's download.</summary>
public enum DownloadStatus
{
    STATUS_NONE = 0,
    STATUS_RUNNING = 1,
    STATUS_STOPPED = 2,
    STATUS_SUCCESSFUL = 3,
    STATUS_FAILED = 4,
}

/// <summary>A file to download. Sizes are in bytes.</summary>
/// <param name="localFilePath">Target path; identifies the download.</param>
/// <param name="priority">Lower values are downloaded first.</param>
/// <param name="checker">Checks the downloaded file; if it returns false, the download has failed.</param>
public sealed class DownloadInfo(string urlPath, string localFilePath, int contentSize, int priority, Func<string, bool>? checker)
{
    public readonly string urlPath = urlPath, localFilePath = localFilePath;
    public readonly int contentSize = contentSize;
    public int priority = priority;
    public readonly Func<string, bool>? checker = checker;
    public volatile DownloadStatus status;
    public int downloadedSize, retryCount;

    /// <summary>Download speed in bytes a second.</summary>
    public int speed;

    public string error = "";

    /// <returns>A copy that later attempts don't change.</returns>
    public DownloadInfo CopyWithStatus(DownloadStatus how)
    {
        var end = (DownloadInfo)MemberwiseClone();
        end.status = how;
        return end;
    }
}
