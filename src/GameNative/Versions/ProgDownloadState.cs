namespace Q9Game;

public enum ProgDownloadStatus
{
    STATUS_NONE = 0,
    STATUS_PENDING = 1,
    STATUS_RUNNING = 2,
    STATUS_PAUSED = 4,
    STATUS_SUCCESSFUL = 8,
    STATUS_FAILED = 16,
}

/// <summary>How far the system is with the download of a new program. Sizes are bytes.</summary>
public sealed class ProgDownloadState
{
    public ProgDownloadStatus status;

    /// <summary>For the player; may be empty.</summary>
    public string statusReason = "";

    public int downloadedSize, totalSize;
}
