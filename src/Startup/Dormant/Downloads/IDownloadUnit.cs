namespace Q9Game;

/// <summary>Downloads one file at a time.</summary>
public interface IDownloadUnit
{
    /// <param name="callback">Called once, from any thread, when the transfer has ended. The status has the result.</param>
    void StartDownload(DownloadInfo info, Action<DownloadInfo> callback);

    void StopDownload();

    /// <summary>Returns the current or the last download; null if there was none.</summary>
    DownloadInfo? GetInfo();
}
