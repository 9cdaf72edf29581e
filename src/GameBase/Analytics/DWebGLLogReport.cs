namespace Q9Game;

/// <summary>Reports errors of web builds to the developers, because their logs aren't accessible.</summary>
public interface IWebGLLogReport
{
    void ReportException(string exception, string message, string stackTrace);

    void ReportFatalLog(string exception, string message);

    void ReportPreloadLog(string exception, string message);

    void ReportDownloadAssetFatal(string exception, string message);

    /// <param name="func">Returns the name of the top window, which is added to each report.</param>
    void SetGetTopUiNameFunc(Func<string> func);
}

/// <inheritdoc cref="IWebGLLogReport"/>
public sealed class DWebGLLogReport : BaseClsTemplate<IWebGLLogReport>
{
    public static void ReportException(string exception, string message, string stackTrace) => m_imp?.ReportException(exception, message, stackTrace);

    public static void ReportFatalLog(string exception, string message) => m_imp?.ReportFatalLog(exception, message);

    public static void ReportPreloadLog(string exception, string message) => m_imp?.ReportPreloadLog(exception, message);

    public static void ReportDownloadAssetFatal(string exception, string message) => m_imp?.ReportDownloadAssetFatal(exception, message);

    /// <inheritdoc cref="IWebGLLogReport.SetGetTopUiNameFunc"/>
    public static void SetGetTopUiNameFunc(Func<string> func) => m_imp?.SetGetTopUiNameFunc(func);
}
