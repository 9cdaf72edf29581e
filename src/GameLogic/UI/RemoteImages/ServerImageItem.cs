using Engine;

namespace Q9Game;

/// <summary>Shows pictures of the image server in the image beside it. Of several requests only the last counts.</summary>
public sealed class ServerImageItem : Component
{
    private ImageLoaderCallbackShell? m_callbackShell;

    /// <param name="isShowOnStart">What the image shows now may be seen until the picture has come.</param>
    public void UpdateImageShow(string imageName, bool isShowOnStart, bool reDownload)
    {
        if (imageName.Length == 0 || Get<Image>() is not { } image) return;
        Cancel();
        image.Enabled = isShowOnStart;
        var language = LocalizationManager.Instance.CurrentLanguageSign;
        var url = PlatformConfigMgr.Instance.GetDownloadImageUrl(language, ServerImageConfigMgr.Instance.GetServerFileName(imageName)) + ".png";
        m_callbackShell = ImageLoaderMgr.Instance.AddImagePath(url, Show, true, reDownload, imageName);
    }

    /// <summary>The image shows something else by now.</summary>
    public void Cancel() => m_callbackShell?.Dispose();

    protected override void OnDestroy() => Cancel();

    private void Show(Sprite sprite, string imageName)
    {
        if (Get<Image>() is not { } image) return;
        (image.Enabled, image.Sprite) = (true, sprite);
        ServerImageConfigMgr.Instance.UpdateLocalImageHash(imageName);
    }
}
