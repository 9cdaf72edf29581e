/*
 * Forwards crash reporting to m_imp once Init has run. Until then, or while CrashReportDisable is
 * set, calls are dropped, so a user id set too early is lost. BaseConfigInfo must be loaded before
 * Init, which reads its settings.
 */
namespace Q9Game;

/// <inheritdoc cref="ICrashReport"/>
public sealed class DCrashReport : BaseClsTemplate<ICrashReport>
{
    private static bool s_inited;

    public static void Init(string channelName, string assetVersion)
    {
        if (s_inited || m_imp is null || BaseConfigInfo.CrashReportDisable)
            return;

        m_imp.Init(BaseConfigInfo.CrashReportAppID, BaseConfigInfo.CrashReportDebug, channelName, assetVersion);
        // Set last, so that Init can be repeated if the implementation throws.
        s_inited = true;
    }

    public static void SetUserID(string userID) => Reporter?.SetUserID(userID);

    public static void ReportException(string exception, string message, string stackTrace) =>
        Reporter?.ReportException(exception, message, stackTrace);

    public static void AddSceneData(string key, string value) => Reporter?.AddSceneData(key, value);

    private static ICrashReport? Reporter => s_inited && !BaseConfigInfo.CrashReportDisable ? m_imp : null;
}
