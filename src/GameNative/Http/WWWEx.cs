using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>An HTTP request that is repeated after a timeout, but not after an error.</summary>
public sealed class WWWEx
{
    private readonly float timeOut;
    private readonly int retryCnt;

    private WWWEx(float timeOut, int retryCnt) => (this.timeOut, this.retryCnt) = (timeOut, retryCnt);

    /// <summary>The finished request; null if all attempts have timed out.</summary>
    public WebRequest? result { get; private set; }

    public bool isTimeOut { get; private set; }

    /// <param name="timeOut">Timeout of each attempt, in seconds of real time.</param>
    /// <param name="retryCnt">Total number of attempts.</param>
    public static WWWEx Init(float timeOut = 10, int retryCnt = 3) => new(timeOut, retryCnt);

    /// <param name="form">Form fields for a POST request; null: GET.</param>
    public IEnumerator Request(string url, IReadOnlyDictionary<string, string>? form = null)
    {
        for (var attempt = 0; attempt < retryCnt; attempt++)
        {
            var request = form is null ? WebRequest.Get(url) : WebRequest.Post(url, form);
            var deadline = Clock.RealTime + timeOut;
            while (!request.IsDone && Clock.RealTime <= deadline)
                yield return null;

            if (request.IsDone)
            {
                result = request;
                isTimeOut = false;
                yield break;
            }

            // A late answer must not be used for the next attempt.
            request.Dispose();
            isTimeOut = true;
        }
    }
}
