using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using ZorGame;

namespace Q9Game;

/// <summary>Base of the phone's helpers, which send their results as messages to a scene object.</summary>
/// <typeparam name="T">The derived class.</typeparam>
/// <typeparam name="TCallback">Type of the callback for results.</typeparam>
public abstract class PhoneHelper<T, TCallback> : BBehaviourSingleton<T> where T : PhoneHelper<T, TCallback> where TCallback : class
{
    public TCallback? Callback { get; set; }

    /// <summary>The Java helper; null until <see cref="Connect"/> has succeeded.</summary>
    public IAndroidObject? Helper { get; private set; }

    protected abstract string ParseFailure { get; }

    public void Connect(IAndroidObject? activity, IAndroidObject? helperClass)
    {
        if (activity is null || helperClass?.CallStatic<IAndroidObject>("getInstance") is not { } helper)
            return;

        helper.Call("Init", activity, Name);
        Helper = helper;
    }

    /// <summary>Called by the phone through the method's name.</summary>
    /// <param name="msg">JSON with "ret", a number as a text, and "msg".</param>
    public void OnMessage(string msg)
    {
        try
        {
            var result = JsonSerializer.Deserialize<Result>(msg);
            var errCode = int.Parse(result?.ret ?? "", CultureInfo.InvariantCulture);
            if (Callback is not null)
                ReportResult(Callback, errCode, result!.msg ?? "", msg);
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException)
        {
            DCrashReport.ReportException(ParseFailure, $"msg:{msg}, err:{e}", new StackTrace().ToString());
        }
    }

    protected abstract void ReportResult(TCallback callback, int errCode, string text, string msg);

    private sealed record Result(string? ret, string? msg);
}
