namespace Q9Game;

/// <summary>Status display of the launcher. Sizes are in bytes.</summary>
public interface StartupUI
{
    void ShowText(string? title);

    /// <param name="isPercentage">Has no effect.</param>
    void SetProgress(uint curValue, uint maxValue, bool isPercentage = false);

    void ShowProgressBar(bool show);

    /// <summary>Updates the figures of a download. If <paramref name="show"/> is false, the download has ended.</summary>
    /// <param name="downzise">Total size of the finished files.</param>
    /// <param name="speendown">Bytes downloaded since the last call.</param>
    /// <param name="init">Whether a new download begins.</param>
    void ShowDownInfo(float downzise, float totalsize, bool show, float speendown, bool init = false);

    /// <summary>Starts the timer for the download speed.</summary>
    void BeginDownload();
}
