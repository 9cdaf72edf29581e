namespace Q9Game;

/// <summary>Sends asynchronous HTTP requests.</summary>
public interface IHttpRequest
{
    /// <param name="form">Form fields for a POST request; null: GET.</param>
    /// <param name="callback">Called with a <see cref="CSMsgResult"/> and the answer, which is empty after an error.</param>
    /// <param name="timeout">Seconds for each of three attempts; 10 if below 0.1.</param>
    /// <param name="recordLog">Whether to log the URL; only for URLs without secrets.</param>
    void Request(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout, bool recordLog);
}

/// <summary>Sends asynchronous HTTP requests.</summary>
public sealed class DHttpRequest : BaseClsTemplate<IHttpRequest>
{
    /// <inheritdoc cref="IHttpRequest.Request"/>
    public static void Request(string url, Action<int, string>? callback, float timeout = 0, bool recordLog = false) =>
        m_imp?.Request(url, null, callback, timeout, recordLog);

    /// <inheritdoc cref="IHttpRequest.Request"/>
    public static void Request(
        string url, IReadOnlyDictionary<string, string> form, Action<int, string>? callback, float timeout = 0, bool recordLog = false) =>
        m_imp?.Request(url, form, callback, timeout, recordLog);
}
