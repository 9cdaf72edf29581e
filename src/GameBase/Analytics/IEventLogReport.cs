namespace Q9Game;

/// <summary>Sends analytics events that show at which step players leave.</summary>
public interface IEventLogReport
{
    /// <summary>Who plays from now on; empty texts for nobody.</summary>
    void UpdatePlayerInfo(string authUin, string playerName, string serverId);

    /// <summary>Sets the current map, which error reports include.</summary>
    void UpdateMapId(string curMapId);

    /// <summary>Sets the client's IP address as the game server reports it.</summary>
    void SetClientIP(string clientIP)
    {
    }

    /// <param name="isFirstReport">Only the first time that it happens on this device.</param>
    void ReportEvent(string eventName, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true);
}
