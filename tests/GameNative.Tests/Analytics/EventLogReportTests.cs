/*
 * Checks which analytics events are sent, and with what content, by capturing them before they
 * reach a network. The test class registers itself as the HTTP implementation, so a report ends up
 * in m_sent as its app id and parsed JSON body. The registrations, the configuration and the
 * preferences folder are static state: the constructor sets them up and Dispose puts empty ones in
 * their place. xUnit creates a new instance for each test case, so these two run around every
 * case.
 */
using System.Text.Json;
using Engine;
using Q9Game;

namespace GameNative.Tests.Analytics;

public sealed class EventLogReportTests : IHttpRequest, IDisposable
{
    private const string c_config = """
        {"sdk":1,"version":"1.2","analytics_appid":"app","h5_analytics_appid":"web","services":{"AnalyticsUrl":"http://sink"}}
        """;

    private readonly List<(string AppId, JsonElement Body)> m_sent = [];
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public EventLogReportTests()
    {
        // A fresh folder starts the test with no step recorded as already reported.
        Preferences.Folder = m_folder;
        DJson.RegistImp(new JsonImp());
        DHttpRequest.RegistImp(this);
        DZorLib.RegistImp(new Sdk());
        DEventLogReport.RegistImp(EventLogReport.Instance);
        Assert.True(BaseConfigInfo.Init("", c_config, out _));
    }

    private IEnumerable<string> Names => m_sent.Select(static report => report.Body.GetProperty("#event_name").GetString()!);

    /// <summary>
    /// The callback is never invoked, so a reporter gets no result for its request. A form without
    /// "appid" or "data" fails the test here.
    /// </summary>
    void IHttpRequest.Request(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout, bool recordLog) =>
        m_sent.Add((form!["appid"], JsonDocument.Parse(form["data"]).RootElement));

    public void Dispose()
    {
        BaseConfigInfo.Init("", "{}", out _);
        DZorLib.RegistImp(null!);
        DHttpRequest.RegistImp(null!);
        DEventLogReport.RegistImp(null!);
        EngineLoop.Reset();
        Directory.Delete(m_folder, recursive: true);
    }

    [Fact]
    public void A_step_is_reported_once_per_device_and_its_repeatable_event_every_time()
    {
        DEventLogReport.Uin = 1;
        DEventLogReport.StartGetServerList();
        DEventLogReport.Uin = 2;
        Preferences.Folder = Preferences.Folder; // Reloads the preferences, as after a restart.
        DEventLogReport.StartGetServerList();
        // The first call sends the plain name and the _01 name. After the reload the plain one is
        // held back although Uin has changed, so the limit belongs to the device and not to the
        // user.
        Assert.Equal(["event_start_get_server_list", "event_start_get_server_list_01", "event_start_get_server_list_01"], Names);
        Assert.Equal(["1", "1", "2"], m_sent.Select(static report => Property(report.Body, "uin")));
    }

    [Fact]
    public void A_reports_fields_have_a_fixed_order()
    {
        // The caller's "Guid" replaces the standard value but keeps its place in the order, while
        // the new key "more" follows the standard fields and comes before "error".
        EventLogReport.Instance.ReportEvent("event_startup", 1.5f, "broken", new Dictionary<string, string> { ["Guid"] = "mine", ["more"] = "last" });
        var (appId, body) = m_sent.Single();
        Assert.Equal("app", appId);
        Assert.Equal(
            ["#distinct_id", "#type", "#device_id", "#app_version", "#network_type", "#time", "properties", "#event_name", "#duration"],
            Members(body));
        Assert.Equal(
            ["zor_appid", "zor_url", "eventtime", "active_time", "regionid", "Channel", "OS", "DeviceName", "DeviceModel", "AbVersion", "Guid", "ChannelName",
                "FirstStartUpTime", "device_id", "uuid", "AuthUin", "playerName", "ServerId", "more", "error"],
            Members(body.GetProperty("properties")));
        Assert.Equal("mine", Property(body, "Guid"));
    }

    [Fact]
    public void Web_builds_report_one_failure_in_two_minutes()
    {
        // The steps add up to 1, 61 and 121. The fatal log at 61 is dropped, 60 after the
        // exception; the one at 121 is sent, exactly 120 after it. The preload log at 61 goes out
        // regardless of that limit.
        EngineLoop.Step(1);
        var web = new WebGlLogReport();
        web.ReportException("", "a", "");
        EngineLoop.Step(60);
        web.ReportFatalLog("", "b");
        web.ReportPreloadLog("", "c");
        EngineLoop.Step(60);
        web.ReportFatalLog("", "d");
        Assert.Equal(["event_script_exception", "event_preload_log", "event_fatal_log"], Names);
        Assert.All(m_sent, static report => Assert.Equal("web", report.AppId));
    }

    [Theory]
    [InlineData("\"sdk\":1", "\"sdk\":0")]
    [InlineData("http://sink", "")]
    [InlineData("\"sdk\":1", "\"sdk\":1,\"isZiAn\":1")]
    public void Nothing_is_reported_unless_configured(string setting, string other)
    {
        // This second Init overrides the constructor's, with one setting changed per case.
        BaseConfigInfo.Init("", c_config.Replace(setting, other), out _);
        DEventLogReport.ClickEnterGame();
        Assert.Empty(m_sent);
    }

    private static string? Property(JsonElement body, string name) => body.GetProperty("properties").GetProperty(name).GetString();

    private static IEnumerable<string> Members(JsonElement json) => json.EnumerateObject().Select(static member => member.Name);

    private sealed class Sdk : IZorLib
    {
        public bool IsSDKVersion() => BaseConfigInfo.IsSdk;
    }
}
