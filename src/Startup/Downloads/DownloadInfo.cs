namespace Q9Game;

public enum DownloadStatus
{
    STATUS_NONE = 0,
    STATUS_RUNNING = 1,
    STATUS_STOPPED = 2,
    STATUS_SUCCESSFUL = 3,
    STATUS_FAILED = 4,
}

/// <summary>A file to fetch. Sizes are bytes.</summary>
/// <param name="localFilePath">Where it goes; there is one download for each place.</param>
/// <param name="priority">Lower ones come first.</param>
/// <param name="checker">Looks at the file before it counts as fetched.</param>
public sealed class DownloadInfo(string urlPath, string localFilePath, int contentSize, int priority, Func<string, bool>? checker)
{
    public readonly string urlPath = urlPath, localFilePath = localFilePath;
    public readonly int contentSize = contentSize;
    public int priority = priority;
    public readonly Func<string, bool>? checker = checker;
    public volatile DownloadStatus status;
    public int downloadedSize, retryCount;

    /// <summary>Bytes a second.</summary>
    public int speed;

    public string error = "";

    /// <returns>A copy that stays as it is.</returns>
    public DownloadInfo End(DownloadStatus how)
    {
        var end = (DownloadInfo)MemberwiseClone();
        end.status = how;
        return end;
    }
}
