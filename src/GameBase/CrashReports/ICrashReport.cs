namespace Q9Game;

/// <summary>Sends exceptions and crashes to the developers.</summary>
public interface ICrashReport
{
    void Init(string appID, bool enableDebug, string channelName, string assetVersion);

    void SetUserID(string userId);

    void ReportException(string exception, string message, string stackTrace);

    /// <summary>Adds a value to all later reports.</summary>
    void AddSceneData(string key, string value);
}
