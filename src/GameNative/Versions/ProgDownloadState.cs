namespace Q9Game;

/// <summary>The states of a program download, as the system numbers them.</summary>
public enum ProgDownloadStatus
{
    STATUS_NONE = 0,
    STATUS_PENDING = 1,
    STATUS_RUNNING = 2,
    STATUS_PAUSED = 4,
    STATUS_SUCCESSFUL = 8,
    STATUS_FAILED = 16,
}

/// <summary>State of the system's download of a new program. Sizes are in bytes.</summary>
public sealed class ProgDownloadState
{
    public ProgDownloadStatus status;

    /// <summary>Message for the player; can be empty.</summary>
    public string statusReason = "";

    public int downloadedSize, totalSize;
}
