/*
 * Sorts the results of advertisements into the methods of the callback. PhoneHelper.OnMessage
 * parses the JSON and calls ReportResult only if a callback is set; a "ret" of "-6", for example,
 * ends in OnCloseAd.
 */
namespace Q9Game;

/// <summary>Rewarded video advertisements on the phone.</summary>
public sealed class ZorADLib : PhoneHelper<ZorADLib, ADCallbackInterface>
{
    /// <summary>Codes of the phone's SDK that are no errors.</summary>
    private const int c_closed = -6, c_clicked = -5;

    protected override string ParseFailure => "Parse Ad Call back failed";

    protected override void ReportResult(ADCallbackInterface callback, int errCode, string text, string msg)
    {
        switch (errCode)
        {
            case c_closed:
                callback.OnCloseAd();
                break;
            case c_clicked:
                callback.OnClickAd();
                break;
            case 0:
                // Success passes on the whole JSON, while an error gets only the code and the text
                // from it.
                callback.OnSuccess(msg);
                break;
            default:
                callback.OnError(errCode, text);
                break;
        }
    }
}
