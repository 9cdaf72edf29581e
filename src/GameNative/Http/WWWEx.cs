using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>A web request that is tried again when there is no answer in time. An error is an answer.</summary>
public sealed class WWWEx
{
    private readonly float timeOut;
    private readonly int retryCnt;

    private WWWEx(float timeOut, int retryCnt) => (this.timeOut, this.retryCnt) = (timeOut, retryCnt);

    /// <summary>The finished request; null when every attempt was too slow.</summary>
    public WebRequest? result { get; private set; }

    public bool isTimeOut { get; private set; }

    /// <param name="timeOut">Seconds of real time for each attempt.</param>
    /// <param name="retryCnt">All attempts together.</param>
    public static WWWEx Init(float timeOut = 10, int retryCnt = 3) => new(timeOut, retryCnt);

    /// <param name="form">Fields to post; without them the address is only read.</param>
    public IEnumerator Request(string url, IReadOnlyDictionary<string, string>? form = null)
    {
        for (var attempt = 0; attempt < retryCnt; attempt++)
        {
            var request = form is null ? WebRequest.Get(url) : WebRequest.Post(url, form);
            var deadline = Clock.RealTime + timeOut;
            while (!request.IsDone && Clock.RealTime <= deadline) yield return null;
            if (request.IsDone)
            {
                result = request;
                isTimeOut = false;
                yield break;
            }

            // Its late answer must not count for the next attempt.
            request.Dispose();
            isTimeOut = true;
        }
    }
}
