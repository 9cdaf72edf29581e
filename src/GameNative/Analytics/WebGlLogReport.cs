/*
 * Passes errors of a web build to EventLogReport, each kind under its own event name. Creating an
 * instance also subscribes to Log.Thrown, so logged exceptions are reported without a further
 * call. Script exceptions and fatal logs share one limit of 120 seconds; preload and download
 * errors ignore it and don't start it.
 */
using Engine;

namespace Q9Game;

/// <inheritdoc cref="IWebGLLogReport"/>
public sealed class WebGlLogReport : IWebGLLogReport
{
    /// <summary>
    /// The exception's type isn't sent here, only its owner, message and stack trace. The
    /// subscription is never removed, so each further instance adds another.
    /// </summary>
    public WebGlLogReport() => Log.Thrown += (e, owner) => ReportException("", $"{owner}: {e.Message}", e.StackTrace ?? "");

    public void ReportException(string exception, string message, string stackTrace) =>
        EventLogReport.Instance.ReportWebGLEvent("event_script_exception", exception, message, stackTrace, checkTimes: true);

    public void ReportFatalLog(string exception, string message) =>
        EventLogReport.Instance.ReportWebGLEvent("event_fatal_log", exception, message, "", checkTimes: true);

    public void ReportPreloadLog(string exception, string message) =>
        EventLogReport.Instance.ReportWebGLEvent("event_preload_log", exception, message, "", checkTimes: false);

    public void ReportDownloadAssetFatal(string exception, string message) =>
        EventLogReport.Instance.ReportWebGLEvent("event_download_asset_fatal", exception, message, "", checkTimes: false);

    public void SetGetTopUiNameFunc(Func<string> func) => EventLogReport.Instance.GetTopUiName = func;
}
