/*
 * Reports a share result to the game: code 0 calls OnSuccess, any other, such as 5, calls OnError
 * with code and text.
 */
namespace Q9Game;

/// <summary>Sharing through the phone's SDK.</summary>
public sealed class ZorShareLib : PhoneHelper<ZorShareLib, ShareCallbackInterface>
{
    protected override string ParseFailure => "Parse Share Call back failed";

    protected override void ReportResult(ShareCallbackInterface callback, int errCode, string text, string msg)
    {
        if (errCode == 0)
            callback.OnSuccess();
        else
            callback.OnError(errCode, text);
    }
}
