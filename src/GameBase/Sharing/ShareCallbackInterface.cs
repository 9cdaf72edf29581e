namespace Q9Game;

/// <summary>Receives the result of sharing.</summary>
public interface ShareCallbackInterface
{
    /// <inheritdoc cref="ADCallbackInterface.OnError"/>
    void OnError(int errCode, string error);

    void OnSuccess();
}
