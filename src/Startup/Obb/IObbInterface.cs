namespace Q9Game;

/// <summary>State of the store's download of the expansion file.</summary>
public enum ObbDownloadState
{
    STATE_IDLE = 1,
    STATE_FETCHING_URL = 2,
    STATE_CONNECTING = 3,
    STATE_DOWNLOADING = 4,
    STATE_COMPLETED = 5,
    STATE_PAUSED_NETWORK_UNAVAILABLE = 6,
    STATE_PAUSED_BY_REQUEST = 7,
    STATE_PAUSED_WIFI_DISABLED_NEED_CELLULAR_PERMISSION = 8,
    STATE_PAUSED_NEED_CELLULAR_PERMISSION = 9,
    STATE_PAUSED_WIFI_DISABLED = 10,
    STATE_PAUSED_NEED_WIFI = 11,
    STATE_PAUSED_ROAMING = 12,
    STATE_PAUSED_NETWORK_SETUP_FAILURE = 13,
    STATE_PAUSED_SDCARD_UNAVAILABLE = 14,
    STATE_FAILED_FETCHING_URL = 16,
    STATE_FAILED_SDCARD_FULL = 17,
    STATE_FAILED_CANCELED = 18,
    STATE_FAILED = 19,
    STATE_MAX = 20,
}

/// <summary>Progress of the store's download. Sizes are in bytes.</summary>
public sealed class ObbDownloadProgress
{
    public long mOverallTotal, mOverallProgress, mTimeRemaining;
    public float mCurrentSpeed;
}

/// <summary>The store's download of an expansion file, which holds a part of the content. The defaults are for platforms without one.</summary>
public interface IObbInterface
{
    string GetMainObbFileName(int obbVer) => "";

    string GetMainObbFilePath(int obbVer) => "";

    /// <returns>0 when there is nothing to download.</returns>
    int StartDownLoadObb() => -1;

    /// <param name="downOverCell">Whether mobile data may be used.</param>
    void ContinueDownLoadObb(bool downOverCell)
    {
    }

    void PauseDownload()
    {
    }

    ObbDownloadState GetState() => ObbDownloadState.STATE_IDLE;

    /// <summary>Returns a text for the player that describes a state.</summary>
    string GetStateString(ObbDownloadState state) => "";

    /// <summary>Returns the same record each time; null if the progress is unknown.</summary>
    ObbDownloadProgress? GetProgress() => null;
}

/// <summary>For platforms without an expansion file: nothing is ever downloaded.</summary>
public sealed class EmptyObbImp : IObbInterface;
