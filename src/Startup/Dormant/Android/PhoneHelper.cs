using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using ZorGame;

namespace Q9Game;

/// <summary>One of the phone's helpers that send their results to a scene object of their own.</summary>
/// <typeparam name="T">The helper's own class.</typeparam>
/// <typeparam name="TCallback">Who hears the results.</typeparam>
public abstract class PhoneHelper<T, TCallback> : BBehaviourSingleton<T> where T : PhoneHelper<T, TCallback> where TCallback : class
{
    public TCallback? Callback { get; set; }

    /// <summary>None until the phone has answered.</summary>
    public IAndroidObject? Helper { get; private set; }

    protected abstract string ParseFailure { get; }

    public void Connect(IAndroidObject? activity, IAndroidObject? helperClass)
    {
        if (activity is null || helperClass?.CallStatic<IAndroidObject>("getInstance") is not { } helper) return;
        helper.Call("Init", activity, Name);
        Helper = helper;
    }

    /// <summary>Called by the phone, by this name.</summary>
    /// <param name="msg">JSON with "ret", a number as a text, and "msg".</param>
    public void OnMessage(string msg)
    {
        try
        {
            var result = JsonSerializer.Deserialize<Result>(msg);
            var errCode = int.Parse(result?.ret ?? "", CultureInfo.InvariantCulture);
            if (Callback is not null) Tell(Callback, errCode, result!.msg ?? "", msg);
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException)
        {
            DCrashReport.ReportException(ParseFailure, $"msg:{msg}, err:{e}", new StackTrace().ToString());
        }
    }

    protected abstract void Tell(TCallback callback, int errCode, string text, string msg);

    private sealed record Result(string? ret, string? msg);
}
