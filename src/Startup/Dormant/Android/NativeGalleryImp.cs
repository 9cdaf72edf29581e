/*
 * Starts the phone's picker through static Java methods and takes its answer through a scene
 * object. GetImageFromGallery stores the callback in the listener, then gives Java the listener's
 * name, to which the path is sent.
 */
using Engine;

namespace Q9Game;

/// <summary>Picks images from the phone's gallery. The result is sent as a message to a scene object.</summary>
public sealed class NativeGalleryImp(IAndroidInterop interop, SDKLib sdk) : INativeGallery
{
    private IAndroidObject? m_gallery;

    private IAndroidObject? Gallery => m_gallery ??= interop.FindClass(AndroidJavaClassDefine.GALLERY);

    public int CheckPermission() => Gallery?.CallStatic<int>("CheckPermission") ?? 0;

    public void RequestPermission() => sdk.RequestPermission("android.permission.WRITE_EXTERNAL_STORAGE");

    public void GetImageFromGallery(Action<string> callBack, string title, string mime, int maxSize)
    {
        var listener = Scene.Find(GalleryListener.ObjectName)?.Get<GalleryListener>() ?? new SceneObject(GalleryListener.ObjectName).Add<GalleryListener>();
        // Must be set before the picker starts. There is one listener for all requests, so a new
        // request replaces the callback of one still open.
        listener.OnPicked = callBack;
        Gallery?.CallStatic("GetImageFromGallery", GalleryListener.ObjectName, title, mime, maxSize);
    }

    public bool IsMediaPickerBusy() => false;

    private sealed class GalleryListener : Component
    {
        public const string ObjectName = nameof(GalleryListener);

        public Action<string>? OnPicked;

        public void OnMessage(string path) => OnPicked?.Invoke(path);

        /// <summary>
        /// The object must outlive a change of the scene, or an answer that arrives afterwards
        /// would find no receiver.
        /// </summary>
        protected override void Awake() => SceneObject.KeepAcrossScenes();
    }
}
