namespace Q9Game;

/// <summary>Hears how a share went.</summary>
public interface ShareCallbackInterface
{
    /// <inheritdoc cref="ADCallbackInterface.OnError"/>
    void OnError(int errCode, string error);

    void OnSuccess();
}
