namespace Q9Game;

/// <summary>Counts the steps of players, to find out where they are lost.</summary>
public interface IEventLogReport
{
    /// <summary>Who plays from now on; empty texts for nobody.</summary>
    void UpdatePlayerInfo(string authUin, string playerName, string serverId);

    /// <summary>Where the player is when something fails.</summary>
    void UpdateMapId(string curMapId);

    /// <summary>As the server sees it.</summary>
    void SetClientIP(string clientIP)
    {
    }

    /// <param name="isFirstReport">Only the first time that it happens on this device.</param>
    void ReportEvent(string eventName, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true);
}
