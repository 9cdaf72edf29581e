namespace Q9Game;

/// <summary>Sends analytics events that show at which step players leave.</summary>
public interface IEventLogReport
{
    /// <summary>Sets the current player; empty texts if there is none.</summary>
    void UpdatePlayerInfo(string authUin, string playerName, string serverId);

    /// <summary>Sets the current map, which error reports include.</summary>
    void UpdateMapId(string curMapId);

    /// <summary>Sets the client's IP address as the game server reports it.</summary>
    void SetClientIP(string clientIP)
    {
    }

    /// <param name="isFirstReport">Whether to report the event only once per device.</param>
    void ReportEvent(string eventName, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true);
}
