using Engine;

namespace Q9Game;

/// <summary>Shows images of the image server in the <see cref="Image"/> of the same object. Only the latest request counts.</summary>
public sealed class ServerImageItem : Component
{
    private ImageLoaderCallbackShell? m_callbackShell;

    /// <param name="isShowOnStart">Whether the current image stays visible until the new one has loaded.</param>
    public void UpdateImageShow(string imageName, bool isShowOnStart, bool reDownload)
    {
        if (imageName.Length == 0 || Get<Image>() is not { } image)
            return;

        Cancel();
        image.Enabled = isShowOnStart;
        var language = LocalizationManager.Instance.CurrentLanguageSign;
        var url = PlatformConfigMgr.Instance.GetDownloadImageUrl(language, ServerImageConfigMgr.Instance.GetServerFileName(imageName)) + ".png";
        m_callbackShell = ImageLoaderMgr.Instance.AddImagePath(url, Show, fullPath: true, reDownload, imageName);
    }

    /// <summary>Cancels the request, because the object shows something else now.</summary>
    public void Cancel() => m_callbackShell?.Dispose();

    protected override void OnDestroy() => Cancel();

    private void Show(Sprite sprite, string imageName)
    {
        if (Get<Image>() is not { } image)
            return;

        image.Enabled = true;
        image.Sprite = sprite;
        ServerImageConfigMgr.Instance.UpdateLocalImageHash(imageName);
    }
}
