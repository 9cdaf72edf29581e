/*
 * Turns milestones of login, role creation and play into named events for the inherited m_imp;
 * while that is null, calls are dropped and not queued. Three helpers decide what is sent: Report
 * leaves isFirstReport at its default of true, ReportStep adds the account id, and ReportTwice
 * sends a second, repeatable event. Uin is the only state declared here. It is read at the moment
 * of reporting, so it has to be set before the steps that should carry it.
 */
namespace Q9Game;

/// <summary>Reports the steps from the login to the game, and some later events. Most are only reported once per device.</summary>
public sealed class DEventLogReport : BaseClsTemplate<IEventLogReport>
{
    /// <summary>Account id for the events; 0 before the login.</summary>
    public static uint Uin { get; set; }

    /// <summary>
    /// Leaves Uin as it is. That property is set separately, and it is the value that ReportStep
    /// sends.
    /// </summary>
    public static void UpdatePlayerInfo(string authUin, string playerName, string serverId) => m_imp?.UpdatePlayerInfo(authUin, playerName, serverId);

    /// <summary>
    /// An implementation without its own SetClientIP ignores the address, because the interface
    /// gives the method an empty body.
    /// </summary>
    public static void SetClientIP(string clientIP) => m_imp?.SetClientIP(clientIP);

    public static void UpdateMapId(string curMapId) => m_imp?.UpdateMapId(curMapId);

    public static void StartLoginSdk() => Report("event_sdk_login");

    public static void SdkLoginFail() => Report("event_sdk_login_fail");

    public static void ClickUser() => Report("event_click_user_yinsi");

    public static void CloseUseryinsiWindow() => Report("event_close_user_yinsi_window");

    public static void CloseNotice() => Report("event_close_notice");

    public static void ClickEnterGame() => Report("event_enter_game");

    /// <summary>
    /// Sends event_start_get_server_list once per device, and event_start_get_server_list_01 on
    /// every call.
    /// </summary>
    public static void StartGetServerList() => ReportTwice("event_start_get_server_list");

    public static void EndGetServerList() => ReportTwice("event_end_get_server_list");

    public static void EndSelectServer() => ReportStep("event_end_select_server");

    public static void StartEnterServer() => ReportStep("event_start_enter_server");

    public static void EndEnterServer() => ReportStep("event_end_enter_server");

    public static void RoleLoginDir() => ReportStep("event_role_login_dir");

    public static void ShowCreateRolePage() => Report("event_show_create_role_page");

    public static void ClickCreateRole() => Report("event_click_create_role");

    public static void StartRandomRoleName() => ReportStep("event_start_random_role_name");

    public static void EndRandomRoleName() => ReportStep("event_end_random_role_name");

    public static void StartCheckRoleNameLegal() => ReportStep("event_start_check_role_name_legal");

    public static void EndCheckRoleNameLegal() => ReportStep("event_end_check_role_name_legal");

    public static void StartCreateRole() => ReportStep("event_start_create_role");

    public static void EndCreateRole() => ReportStep("event_end_create_role");

    public static void StartEnterGameScene() => ReportStep("event_start_enter_game_scene");

    public static void EndEnterGameScene() => ReportStep("event_end_enter_game_scene");

    public static void StartLoadingUi() => ReportStep("event_start_loading_ui");

    public static void EndLoadingUi() => ReportStep("event_end_loading_ui");

    public static void ClickChargeBtn() => Report("event_click_charge_btn");

    public static void HeartBeat(IReadOnlyDictionary<string, string> extraParam) => Report("event_heart_beat", extraParam);

    public static void BattlePing(IReadOnlyDictionary<string, string> extraParam) => Report("event_battle_ping", extraParam);

    /// <summary>
    /// Bypasses Report to pass isFirstReport as false, so that a device's second and later orders
    /// are reported too.
    /// </summary>
    public static void ChargeSucOrderInfo(IReadOnlyDictionary<string, string> extraParam) =>
        m_imp?.ReportEvent("event_charge_suc_order_info", null, extraParam, isFirstReport: false);

    private static void Report(string eventName, IReadOnlyDictionary<string, string>? extraParam = null) => m_imp?.ReportEvent(eventName, null, extraParam);

    /// <summary>Reports a step with the account id.</summary>
    private static void ReportStep(string eventName) => Report(eventName, WithUin());

    /// <summary>Reports a step as usual, and a second event whose name ends with "_01" each time, also on a device that has reported it before.</summary>
    private static void ReportTwice(string eventName)
    {
        ReportStep(eventName);
        // Goes to m_imp directly, since Report has no way to turn off the once-per-device rule.
        m_imp?.ReportEvent(eventName + "_01", null, WithUin(), isFirstReport: false);
    }

    /// <summary>
    /// Builds a new dictionary for each call, so an event keeps the id of its moment: "0" before
    /// the login, "1001" once Uin is 1001.
    /// </summary>
    private static Dictionary<string, string> WithUin() => new() { ["uin"] = $"{Uin}" };
}
