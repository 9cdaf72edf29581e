namespace Q9Game;

public interface IHttpRequest
{
    /// <param name="form">Fields to post; without them the address is only read.</param>
    /// <param name="callback">Takes 0 and the answer, or what went wrong (a <see cref="CSMsgResult"/>) and an empty text.</param>
    /// <param name="timeout">Seconds for each of three attempts; below 0.1 it is 10.</param>
    /// <param name="recordLog">Logs the address. Only for those that hold nothing secret.</param>
    void Request(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout, bool recordLog);
}

/// <summary>Asks web servers beside the game.</summary>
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
