namespace Q9Game;

/// <summary>Hears how a video for a reward went.</summary>
public interface ADCallbackInterface
{
    /// <param name="errCode">Above 0 when the player's own doing ended it.</param>
    void OnError(int errCode, string error);

    /// <param name="msg">The service's whole answer.</param>
    void OnSuccess(string msg);

    void OnClickAd();

    void OnCloseAd();
}
