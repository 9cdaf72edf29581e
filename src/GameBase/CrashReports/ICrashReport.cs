namespace Q9Game;

/// <summary>Takes the failures of players' games to those who mend them.</summary>
public interface ICrashReport
{
    void Init(string appID, bool enableDebug, string channelName, string assetVersion);

    void SetUserID(string userId);

    void ReportException(string exception, string message, string stackTrace);

    void AddSceneData(string key, string value);
}
