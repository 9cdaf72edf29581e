namespace Q9Game;

/// <summary>Receives the result of a rewarded video.</summary>
public interface ADCallbackInterface
{
    /// <param name="errCode">Above 0 for usual reasons, such as a cancelled video. Other errors are reported to the developers.</param>
    void OnError(int errCode, string error);

    /// <param name="msg">Complete answer of the service.</param>
    void OnSuccess(string msg);

    void OnClickAd();

    void OnCloseAd();
}
