namespace Q9Game;

/// <summary>Shows rewarded videos.</summary>
public interface IZorAdLib
{
    void Init(ADCallbackInterface callback);

    /// <param name="param">Returned with the result.</param>
    void ShowVideoAd(string param);

    bool HaveAdLib();

    /// <summary>Preloads a video.</summary>
    void LoadAdReadyEvent(string param);
}

/// <inheritdoc cref="IZorAdLib"/>
public sealed class DZorAdLib : BaseClsTemplate<IZorAdLib>
{
    public static void Init(ADCallbackInterface callback) => m_imp?.Init(callback);

    /// <inheritdoc cref="IZorAdLib.ShowVideoAd"/>
    public static void ShowVideoAd(string param) => m_imp?.ShowVideoAd(param);

    public static bool HaveAdLib() => m_imp?.HaveAdLib() ?? true;

    /// <inheritdoc cref="IZorAdLib.LoadAdReadyEvent"/>
    public static void LoadAdReadyEvent(string param)
    {
        if (HaveAdLib())
            m_imp?.LoadAdReadyEvent(param);
    }
}
