/*
 * Builds analytics events as JSON and posts them with an app id. Both ReportEvent overloads go
 * through Report, while ReportWebGLEvent has its own path; each checks that the service is
 * configured, applies its limit, fills a body from CreateReportDict, adds its own properties and
 * ends in Post. Player, server and map are read while a body is built, so they must be updated
 * before the event that should carry them. LocalStorage keeps the device's id, its first start and
 * the events it has already reported.
 */
using System.Globalization;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Sends events to the analytics service. Does nothing in builds without that service or without the channel's SDK.
/// </summary>
public sealed class EventLogReport : IEventLogReport
{
    public static readonly EventLogReport Instance = new();

    /// <summary>Seconds that a report may take, and between two limited reports.</summary>
    private const float c_timeout = 10, c_pause = 120;

    private const string c_guid = "event_guid", c_firstStart = "event_first_start_up", c_properties = "properties";

    /// <summary>
    /// Sent as empty texts until they are updated. The map is only added to web reports.
    /// </summary>
    private string m_authUin = "", m_playerName = "", m_serverId = "", m_curMapId = "";

    /// <summary>Time of the last limited report; 0 before the first.</summary>
    private float m_lastReportTime;

    /// <summary>
    /// Called anew for each web report that is sent; while it is null, "CurTopUiName" is left out.
    /// </summary>
    public Func<string>? GetTopUiName { get; set; }

    /// <summary>IP address as reported by the server. Not used in reports yet.</summary>
    public string m_clientIP { get; private set; } = "127.0.0.1";

    private static string Version => $"{BaseConfigInfo.AppVer}.{BaseConfigInfo.AbVersion}";

    private static long Now => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    public void UpdatePlayerInfo(string authUin, string playerName, string serverId)
    {
        m_authUin = authUin;
        m_playerName = playerName;
        m_serverId = serverId;
    }

    public void SetClientIP(string clientIP) => m_clientIP = clientIP;

    public void UpdateMapId(string curMapId) => m_curMapId = curMapId;

    /// <inheritdoc/>
    public void ReportEvent(string eventName, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true) =>
        Report(eventName, null, error, extraParam, oncePerDevice: isFirstReport);

    /// <param name="duration">In seconds.</param>
    /// <inheritdoc cref="IEventLogReport.ReportEvent"/>
    public void ReportEvent(
        string eventName, float duration, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true) =>
        Report(eventName, duration, error, extraParam, oncePerDevice: isFirstReport);

    /// <summary>Reports an error of a web build.</summary>
    /// <param name="checkTimes">Skips the report if another one with this flag was sent less than 120 seconds ago.</param>
    public void ReportWebGLEvent(string eventLogType, string exception, string message, string stackTrace, bool checkTimes)
    {
        // Runs before the checks below, so neither a missing app id nor the 120 second limit holds
        // back this log entry.
        if (DZorLib.IsSDKVersion())
            MiniGameLib.RealtimeError($"[{eventLogType}][exception]:{exception}.[message]:{message}.[stackTrace]:{stackTrace}");

        var appId = BaseConfigInfo.H5AnalyticsAppID;
        // CheckTimes must come last, because it also starts the pause: a report that can't be
        // sent, or one without the flag, must not block the next limited one.
        if (!IsValid(appId) || (checkTimes && !CheckTimes()))
            return;

        var body = CreateReportDict(eventLogType);
        // The key is there because CreateReportDict adds it. The additions below must reach the
        // object nested in the body, since only the body is posted.
        var properties = body.GetJsonDataByKey(c_properties)!;
        properties.AddDictData("exception", exception);
        properties.AddDictData("message", message);
        properties.AddDictData("stackTrace", stackTrace);
        properties.AddDictData("WXVersion", MiniGameLib.GetWXVersion());
        properties.AddDictData("CurMapId", m_curMapId);
        if (GetTopUiName is not null)
            properties.AddDictData("CurTopUiName", GetTopUiName());

        Post(appId, body);
    }

    /// <summary>
    /// A report needs all four: the SDK, a build that isn't marked IsZiAn, an app id and a service
    /// address.
    /// </summary>
    private static bool IsValid(string appId) =>
        DZorLib.IsSDKVersion() && !BaseConfigInfo.IsZiAn && appId.Length > 0 && BaseConfigInfo.GetService("AnalyticsUrl").Length > 0;

    /// <summary>
    /// An app id set for the client wins over those of the services. An empty result makes IsValid
    /// drop the report.
    /// </summary>
    private static string GetAppId()
    {
        if (BaseConfigInfo.ClientAnalyticsAppID is { Length: > 0 } own)
            return own;

        // Players who came through advertisements are counted apart.
        return BaseConfigInfo.GetService(PlatformNameDefine.IsPlatformArea4(BaseConfigInfo.PlatformName) ? "AnalyticsArea4AppId" : "AnalyticsAppId");
    }

    /// <summary>
    /// Any carrier connection is reported as "4G", whatever its real generation.
    /// </summary>
    private static string GetNetworkType() => App.Network switch
    {
        NetworkKind.Carrier => "4G",
        NetworkKind.Local => "wifi",
        _ => "unknown",
    };

    private static string GetGuid() => LocalStorage.GetOrCreate(c_guid, static () => $"{Guid.NewGuid()}");

    /// <summary>
    /// The time is taken when the first report is built, in seconds since 1970, and kept as text.
    /// </summary>
    private static string GetFirstStartUp() => LocalStorage.GetOrCreate(c_firstStart, static () => $"{Now}");

    /// <summary>Returns whether this device reports the event for the first time, and remembers it, even if sending it fails afterwards.</summary>
    private static bool CheckFirstReport(string eventName)
    {
        var isFirst = false;
        // The factory runs only if the key has no value yet, and that is how a first report is
        // noticed. For "event_sdk_login" the key is "event_sdk_loginfirstReport": the first call
        // stores it and returns true, the next returns false.
        LocalStorage.GetOrCreate(eventName + "firstReport", () =>
        {
            isFirst = true;
            return eventName;
        });
        return isFirst;
    }

    /// <summary>
    /// Callers don't learn the outcome: a failure is only logged, and the event isn't kept for
    /// another try.
    /// </summary>
    private static void Post(string appId, DJsonData body)
    {
        var url = BaseConfigInfo.GetService("AnalyticsUrl");
        var data = DJson.Serialize(body) ?? "";
        BLogger.Note("report data: {0}", data);
        DHttpRequest.Request(url, new Dictionary<string, string> { ["appid"] = appId, ["data"] = data }, (result, _) =>
        {
            if (result != 0)
                BLogger.Warning("Event log report  failed, url:{0}, err: {1}", url, (CSMsgResult)result);
        }, c_timeout);
    }

    private void Report(string eventName, float? duration, string? error, IReadOnlyDictionary<string, string>? extraParam, bool oncePerDevice)
    {
        var appId = GetAppId();
        // The device's record is written only after IsValid agrees. In the other order, an event
        // raised while the service is off would count as reported and be lost for good.
        if (!IsValid(appId) || (oncePerDevice && !CheckFirstReport(eventName)))
            return;

        var body = CreateReportDict(eventName);
        // The duration belongs to the body itself, not to its properties. A duration of 0 is sent;
        // only null leaves it out.
        if (duration is { } seconds)
            body.AddDictData("#duration", seconds);

        var properties = body.GetJsonDataByKey(c_properties)!;
        foreach (var (key, value) in extraParam ?? new Dictionary<string, string>())
            properties.AddDictData(key, value);

        if (!string.IsNullOrEmpty(error))
            properties.AddDictData("error", error);

        Post(appId, body);
    }

    /// <summary>Returns whether enough time has passed since the last report, and then counts this one.</summary>
    private bool CheckTimes()
    {
        // After a report at 50 seconds, one at 169 is refused and one at 170 passes and starts a
        // new pause. Refused calls don't move the time, so a steady stream of errors still gets
        // one through every 120 seconds.
        if (m_lastReportTime != 0 && Clock.UnscaledTime - m_lastReportTime < c_pause)
            return false;

        m_lastReportTime = Clock.UnscaledTime;
        return true;
    }

    /// <summary>
    /// The device's id serves as "#distinct_id" too, so events are tied to the device; the account
    /// is only a property.
    /// </summary>
    private DJsonData CreateReportDict(string eventName)
    {
        var guid = GetGuid();
        var properties = CreateProperties();
        var body = new DJsonData();
        body.AddDictData("#distinct_id", guid);
        body.AddDictData("#type", "track");
        body.AddDictData("#device_id", guid);
        body.AddDictData("#app_version", Version);
        body.AddDictData("#network_type", GetNetworkType());
        // Local time, unlike the property "eventtime", which counts UTC seconds. The invariant
        // culture keeps the system's calendar and separators out of the text.
        body.AddDictData("#time", DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture));
        body.AddDictData(c_properties, properties);
        body.AddDictData("#event_name", eventName);
        return body;
    }

    /// <summary>
    /// Some values go out under several keys and must stay equal: the id as "Guid", "device_id" and
    /// "uuid", the first start as "active_time" and "FirstStartUpTime", the channel as "Channel"
    /// and "ChannelName".
    /// </summary>
    private DJsonData CreateProperties()
    {
        var isWeb = DPlatform.IsWebGLPlatform();
        var guid = GetGuid();
        var firstStart = GetFirstStartUp();
        var properties = new DJsonData();
        properties.AddDictData("zor_appid", BaseConfigInfo.GetService("AnalyticsGameId"));
        properties.AddDictData("zor_url", BaseConfigInfo.GetService("AnalyticsGameHost"));
        properties.AddDictData("eventtime", Now);
        properties.AddDictData("active_time", firstStart);
        properties.AddDictData("regionid", BaseConfigInfo.PlatformName);
        properties.AddDictData("Channel", DZorLib.GetChannelName());
        properties.AddDictData("OS", isWeb ? MiniGameLib.GetDeviceOS() : App.SystemName);
        properties.AddDictData("DeviceName", isWeb ? MiniGameLib.GetDeviceName() : App.DeviceName);
        properties.AddDictData("DeviceModel", isWeb ? MiniGameLib.GetDeviceModel() : App.DeviceModel);
        properties.AddDictData("AbVersion", Version);
        properties.AddDictData("Guid", guid);
        properties.AddDictData("ChannelName", DZorLib.GetChannelName());
        properties.AddDictData("FirstStartUpTime", firstStart);
        properties.AddDictData("device_id", guid);
        properties.AddDictData("uuid", guid);
        properties.AddDictData("AuthUin", m_authUin);
        properties.AddDictData("playerName", m_playerName);
        properties.AddDictData("ServerId", m_serverId);
        return properties;
    }
}
