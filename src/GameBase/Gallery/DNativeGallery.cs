namespace Q9Game;

/// <summary>Lets the player pick one of the device's pictures.</summary>
public interface INativeGallery
{
    /// <returns>1 when the game may look at the pictures.</returns>
    int CheckPermission();

    void RequestPermission();

    /// <param name="callBack">Takes the picture's path. Only the last one that was given is called.</param>
    /// <param name="mime">The kinds of pictures to offer.</param>
    /// <param name="maxSize">Pixels of the longer side.</param>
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
