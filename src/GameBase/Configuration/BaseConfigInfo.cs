using System.Text.Json;

namespace Q9Game;

/// <summary>The build's settings, from its configuration file.</summary>
public static class BaseConfigInfo
{
    /// <summary>The build's channel.</summary>
    public static string PlatformName = "";

    public static string AppVer = "";

    /// <summary>Version of the resources; set when they are installed.</summary>
    public static string AbVersion = "";

    /// <summary>Release stage of the build, which is sent to the update service.</summary>
    public static int CltStage;

    public static string VerCheckUrl = "";
    public static bool showFps = true;

    /// <summary>Whether the resources contain scripts; set when they are installed.</summary>
    public static bool IsAssetScript;

    public static LocalAreaType LocalAreaType;

    /// <summary>Whether analytics are disabled.</summary>
    public static bool IsZiAn;

    /// <summary>Whether the connection to the game server uses WebSocket.</summary>
    public static bool IsH5;

    public static string ClientAnalyticsAppID = "", H5AnalyticsAppID = "";
    public static string CrashReportAppID = "";
    public static bool CrashReportDebug, CrashReportDisable;

    /// <summary>URLs of the launcher's and the login screen's images, for builds that download them.</summary>
    public static string DownLogoUrl = "", DownLoadingUrl = "", LoginBGUrl = "";

    /// <summary>Text id of the notice on the login screen.</summary>
    public static int AnnotationTextID;

    public static string VideoUrl = "";

    /// <summary>Size in bytes and version of the expansion file.</summary>
    public static int obbSize, obbVer;

    /// <summary>Encryption key of the bundles.</summary>
    public static string BundleKey = "";

    /// <summary>Whether a desktop build simulates a channel's SDK.</summary>
    public static bool IsSdk;

    /// <summary>The mini-game host that a desktop build simulates: "wx", "qq" or "dy"; empty: none.</summary>
    public static string Host = "";

    private static Dictionary<string, string> s_services = [];

    /// <summary>Settings from the command line. They override the configuration file.</summary>
    public static Dictionary<string, string> Overrides { get; } = [];

    public static string Version => AbVersion.Length == 0 ? AppVer : $"{AppVer}.{AbVersion}";

    public static bool enableObbSplitMode => obbVer > 0;

    /// <summary>Returns the URL or key of an external service; empty if the build doesn't use it.</summary>
    public static string GetService(string name) => Overrides.GetValueOrDefault(name) ?? s_services.GetValueOrDefault(name, "");

    /// <summary>Stores every "--set key=value" argument in <see cref="Overrides"/>.</summary>
    public static void ReadCommandLine(string[] args)
    {
        foreach (var (option, value) in args.Zip(args.Skip(1)))
        {
            if (option == "--set" && value.Split('=', 2) is [var key, var setting])
                Overrides[key] = setting;
        }
    }

    /// <param name="platformName">Channel from the native layer; if empty, that of the file is used.</param>
    /// <returns>False if the file is invalid: not JSON, a value of the wrong type, or an unknown region.</returns>
    public static bool Init(string platformName, string jsonText, out string errorInfo)
    {
        errorInfo = "";
        try
        {
            using var document = JsonDocument.Parse(jsonText);
            ReadConfig(platformName, document.RootElement);
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or OverflowException or ArgumentException)
        {
            errorInfo = "parse config json error";
            return false;
        }
    }

    private static void ReadConfig(string platformName, JsonElement config)
    {
        PlatformName = platformName.Length > 0 ? platformName : Text(config, "channel");
        VerCheckUrl = Text(config, "verurl");
        AppVer = Text(config, "version");
        CltStage = Number(config, "stage");
        CrashReportAppID = Text(config, "crash_appid");
        CrashReportDebug = Number(config, "crash_debug") == 1;
        CrashReportDisable = Number(config, "disable_crash") == 1;
        showFps = Number(config, "hide_fps") == 0;
        BundleKey = Text(config, "ab_key");
        obbVer = Number(config, "obb_ver");
        obbSize = Number(config, "obb_size");
        LocalAreaType = ReadArea(config);
        IsZiAn = Number(config, "isZiAn") == 1 && LocalAreaType != LocalAreaType.TH;
        DownLogoUrl = Text(config, "downlogo_url");
        AnnotationTextID = Number(config, "annotationtextid");
        LoginBGUrl = Text(config, "login_url");
        DownLoadingUrl = Text(config, "downloading_url");
        VideoUrl = Text(config, "video_cdnurl");
        IsH5 = Number(config, "isH5") == 1;
        ClientAnalyticsAppID = Text(config, "analytics_appid");
        H5AnalyticsAppID = Text(config, "h5_analytics_appid");
        Host = Text(config, "host");
        IsSdk = Number(config, "sdk") == 1 || Host.Length > 0;
        s_services = config.TryGetProperty("services", out var services) ? services.Deserialize<Dictionary<string, string>>()! : [];
    }

    private static string Text(JsonElement config, string key) =>
        Overrides.GetValueOrDefault(key) ?? (config.TryGetProperty(key, out var value) ? value.GetString() ?? "" : "");

    private static int Number(JsonElement config, string key) =>
        Overrides.TryGetValue(key, out var given) ? int.Parse(given) : config.TryGetProperty(key, out var value) ? (int)value.GetInt64() : 0;

    private static LocalAreaType ReadArea(JsonElement config) =>
        Text(config, "local_area_name") is { Length: > 0 } name ? Enum.Parse<LocalAreaType>(name) : LocalAreaType.CN;
}
