namespace Q9Game;

/// <summary>Lets the player select a picture on the device.</summary>
public interface INativeGallery
{
    /// <returns>1 if the game has the permission to read pictures.</returns>
    int CheckPermission();

    void RequestPermission();

    /// <param name="callBack">Called with the path of the picture. Only the callback of the last call is used.</param>
    /// <param name="mime">MIME types of the offered pictures.</param>
    /// <param name="maxSize">Maximum length of the longer side in pixels.</param>
    void GetImageFromGallery(Action<string> callBack, string title, string mime, int maxSize);

    bool IsMediaPickerBusy();
}

/// <inheritdoc cref="INativeGallery"/>
public sealed class DNativeGallery : BaseClsTemplate<INativeGallery>
{
    public static int CheckPermission() => m_imp?.CheckPermission() ?? 0;

    public static void RequestPermission() => m_imp?.RequestPermission();

    /// <inheritdoc cref="INativeGallery.GetImageFromGallery"/>
    public static void GetImageFromGallery(Action<string> callBack, string title, string mime, int maxSize) =>
        m_imp?.GetImageFromGallery(callBack, title, mime, maxSize);

    public static bool IsMediaPickerBusy() => m_imp?.IsMediaPickerBusy() ?? false;
}
