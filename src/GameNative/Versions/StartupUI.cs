namespace Q9Game;

/// <summary>Where the start shows what it does. Sizes are bytes.</summary>
public interface StartupUI
{
    void ShowText(string? title);

    void SetProgress(uint curValue, uint maxValue, bool isPercentage = false);

    void ShowProgressBar(bool show);

    /// <summary>Feeds the line about a download. Without <paramref name="show"/> the download is over.</summary>
    /// <param name="downzise">All that is done.</param>
    /// <param name="speendown">What has just come over the network.</param>
    /// <param name="init">Begins a new download.</param>
    void ShowDownInfo(float downzise, float totalsize, bool show, float speendown, bool init = false);

    /// <summary>Starts the timer for the download speed.</summary>
    void BeginDownload();
}
