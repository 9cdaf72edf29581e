namespace Q9Game;

/// <summary>Moves one file at a time.</summary>
public interface IDownloadUnit
{
    /// <param name="callback">Called once, from any thread, when the transfer has ended: the status tells how.</param>
    void StartDownload(DownloadInfo info, Action<DownloadInfo> callback);

    void StopDownload();

    /// <summary>What it moves or has moved last; null when it never did.</summary>
    DownloadInfo? GetInfo();
}
