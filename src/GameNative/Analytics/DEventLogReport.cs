/*
 * Turns each step into an event with a fixed name and hands it to EventLogReport, together with
 * one shared dictionary of extra parameters. Report relies on that class's default of sending an
 * event once per device, while ReportTwice adds a second event that is sent at each call. Steps
 * reported before Uin is set carry no "uin"; later ones carry the value set last.
 */
namespace Q9Game;

/// <summary>The steps of a player's way into the game. Each is counted once a device, some once more each time.</summary>
public static class DEventLogReport
{
    private static readonly Dictionary<string, string> m_extraParam = [];

    /// <summary>Who makes the steps from now on.</summary>
    public static uint Uin { set => m_extraParam["uin"] = $"{value}"; }

    public static void StartLoginSdk() => Report("event_sdk_login");

    public static void StartGetServerList() => ReportTwice("event_start_get_server_list");

    public static void EndGetServerList() => ReportTwice("event_end_get_server_list");

    public static void EndSelectServer() => Report("event_end_select_server");

    public static void StartEnterServer() => Report("event_start_enter_server");

    public static void EndEnterServer() => Report("event_end_enter_server");

    public static void StartEnterGameScene() => Report("event_start_enter_game_scene");

    public static void EndEnterGameScene() => Report("event_end_enter_game_scene");

    public static void RoleLoginDir() => Report("event_role_login_dir");

    public static void StartCreateRole() => Report("event_start_create_role");

    public static void EndCreateRole() => Report("event_end_create_role");

    public static void StartLoadingUi() => Report("event_start_loading_ui");

    public static void EndLoadingUi() => Report("event_end_loading_ui");

    public static void CloseUseryinsiWindow() => Report("event_close_user_yinsi_window");

    public static void CloseNotice() => Report("event_close_notice");

    public static void ClickUser() => Report("event_click_user_yinsi");

    public static void ClickEnterGame() => Report("event_enter_game");

    private static void Report(string eventName) => EventLogReport.Instance.ReportEvent(eventName, extraParam: m_extraParam);

    /// <summary>
    /// On a device's first call, StartGetServerList sends "event_start_get_server_list" and
    /// "event_start_get_server_list_01"; later calls send only the second.
    /// </summary>
    private static void ReportTwice(string eventName)
    {
        Report(eventName);
        // The suffix keeps the repeated event apart from the one that counts devices, and false
        // skips the device's record of sent events.
        EventLogReport.Instance.ReportEvent(eventName + "_01", extraParam: m_extraParam, isFirstReport: false);
    }
}
