namespace Q9Game;

/// <summary>Lets the player show something of the game to others, outside it.</summary>
public interface IZorShareLib
{
    void Init(ShareCallbackInterface callback);

    /// <param name="param">JSON with what is shared.</param>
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
