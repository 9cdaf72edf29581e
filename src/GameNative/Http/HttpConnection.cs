/*
 * Runs each HTTP request as a routine, so Request returns before the answer is there. The callback
 * later gets a CSMsgResult as a number, and the text of the answer only on success.
 */
using System.Collections;
using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IHttpRequest"/>
public sealed class HttpConnection : BBehaviourSingleton<HttpConnection>, IHttpRequest
{
    private const float c_usualTimeout = 10, c_shortestTimeout = 0.1f;

    /// <summary>Number of running requests.</summary>
    public int OpenCount { get; private set; }

    public void Request(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout, bool recordLog)
    {
        if (recordLog)
            BLogger.Note("http request: {0}", url);

        // A timeout of 0 or 0.05 becomes 10 seconds; 0.1 is kept. It holds for each of WWWEx's
        // three attempts, so 10 can mean 30 seconds until a timeout is reported.
        StartRoutine(Run(url, form, callback, timeout < c_shortestTimeout ? c_usualTimeout : timeout));
    }

    private IEnumerator Run(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout)
    {
        var request = WWWEx.Init(timeout);
        OpenCount++;
        yield return request.Request(url, form);
        OpenCount--;
        // Must be checked first, because the result is null when all attempts have timed out.
        if (request.isTimeOut)
            callback?.Invoke((int)CSMsgResult.PingTimeOut, "");
        else if (request.result!.Error.Length > 0)
            callback?.Invoke((int)CSMsgResult.NetworkError, "");
        else
            callback?.Invoke((int)CSMsgResult.NoError, request.result.Text);
    }
}
