namespace Q9Game;

/// <summary>Shares content of the game through other apps.</summary>
public interface IZorShareLib
{
    void Init(ShareCallbackInterface callback);

    /// <param name="param">JSON with the shared content.</param>
    void ShowShare(string param);

    bool HaveShareLib();
}

/// <inheritdoc cref="IZorShareLib"/>
public sealed class DZorShareLib : BaseClsTemplate<IZorShareLib>
{
    public static void Init(ShareCallbackInterface callback) => m_imp?.Init(callback);

    /// <inheritdoc cref="IZorShareLib.ShowShare"/>
    public static void ShowShare(string param) => m_imp?.ShowShare(param);

    public static bool HaveShareLib() => m_imp?.HaveShareLib() ?? true;
}
