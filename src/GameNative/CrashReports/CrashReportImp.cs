using System.Globalization;
using Engine;

namespace Q9Game;

/// <summary>
/// Saves reports of exceptions and crashes as files on the player's machine, up to a limit, and sends them to the crash service if the
/// build has one. The same error is only reported once per run.
/// </summary>
public sealed class CrashReportImp : ICrashReport
{
    /// <summary>Most files in the folder, and most errors that are reported in one run.</summary>
    private const int c_keptReports = 20, c_mostReports = 100;

    private readonly HashSet<string> m_reported = [];
    private readonly Dictionary<string, string> m_sceneData = [];
    private string m_appId = "", m_channel = "", m_version = "", m_userId = "";
    private bool m_logsReports;

    private static string Folder => Path.Combine(App.SaveFolder, "crashes");

    public void Init(string appID, bool enableDebug, string channelName, string assetVersion)
    {
        m_appId = appID;
        m_channel = channelName;
        m_version = assetVersion;
        m_logsReports = enableDebug;
        Log.Thrown += (e, owner) => ReportException(e.GetType().Name, $"{owner}: {e.Message}", $"{e}");
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => TrySave("crash", "", $"{crash.ExceptionObject}");
    }

    public void SetUserID(string userId) => m_userId = userId;

    public void AddSceneData(string key, string value)
    {
        lock (m_sceneData)
            m_sceneData[key] = value;
    }

    public void ReportException(string exception, string message, string stackTrace)
    {
        lock (m_reported)
        {
            // A failure whose message changes every frame must not write files without end.
            if (m_reported.Count == c_mostReports || !m_reported.Add(exception + message + stackTrace))
                return;
        }

        if (TrySave(exception, message, stackTrace) is not { } report)
            return;

        if (m_logsReports)
            Log.Info(report);

        if (BaseConfigInfo.GetService("CrashReportUrl") is not { Length: > 0 } url)
            return;

        EngineLoop.Post(() => DHttpRequest.Request(url, new Dictionary<string, string> { ["appid"] = m_appId, ["data"] = report }, null));
    }

    /// <summary>Writes a report to the crash folder. Returns null if that fails.</summary>
    private string? TrySave(string exception, string message, string stackTrace)
    {
        try
        {
            var report = CreateReport(exception, message, stackTrace);
            Directory.CreateDirectory(Folder);
            File.WriteAllText(Path.Combine(Folder, $"{DateTime.UtcNow:yyyyMMdd-HHmmss-fffffff}.json"), report);
            foreach (var old in Directory.GetFiles(Folder).Order().SkipLast(c_keptReports))
                File.Delete(old);

            return report;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private string CreateReport(string exception, string message, string stackTrace)
    {
        var report = new DJsonData();
        report.AddDictData("time", DateTime.UtcNow.ToString("s", CultureInfo.InvariantCulture));
        report.AddDictData("channel", m_channel);
        report.AddDictData("version", m_version);
        report.AddDictData("user", m_userId);
        report.AddDictData("exception", exception);
        report.AddDictData("message", message);
        report.AddDictData("stackTrace", stackTrace);
        lock (m_sceneData)
        {
            foreach (var (key, value) in m_sceneData)
                report.AddDictData(key, value);
        }

        foreach (var (key, value) in DeviceDetails())
            report.AddDictData(key, value);

        // Without the registered service: the game may crash before there is one.
        return new JsonImp().Serialize(report)!;
    }

    /// <summary>Returns details of the device. The ids of the graphics card are always 0, because the graphics library doesn't have them.</summary>
    private static IEnumerable<(string Key, string Value)> DeviceDetails() =>
    [
        ("ScreenSolution", $"{Screen.Width}x{Screen.Height}"), ("deviceModel", App.DeviceModel), ("deviceName", App.DeviceName),
        ("deviceUId", App.DeviceId), ("systemMemorySize", $"{App.Memory}"), ("gDName", GraphicsInfo.Name), ("gDVdr", GraphicsInfo.Vendor),
        ("gDVer", GraphicsInfo.Version), ("gDId", "0"), ("gDVdrID", "0"), ("graphicsMemorySize", $"{GraphicsInfo.Memory}"),
        ("deviceType", DPlatform.IsAndroidPlatform() || DPlatform.IsIosPlatform() ? "Handheld" : "Desktop"),
        ("engineVersion", $"{typeof(App).Assembly.GetName().Version}"),
    ];
}
