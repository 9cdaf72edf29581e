using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Copies the player's avatar from the mini-game host and sets it as his photo. If that fails, his present head stays.</summary>
public sealed class WXHeadImageMgr : Singleton<WXHeadImageMgr>
{
    /// <summary>Whether the picture is to be requested once the player's current photo is removed.</summary>
    public bool NeedUploadHead { get; set; }

    /// <summary>Requests the player's avatar from the host and sets it as his photo.</summary>
    public void RequestHeadImage()
    {
        NeedUploadHead = false;
        MiniGameLib.GetUserInfo((_, url) => DisposeWXHeadImage(url));
    }

    /// <summary>Downloads a picture and uploads it as the player's photo.</summary>
    /// <param name="url">Address of the picture; empty if the player has none.</param>
    public void DisposeWXHeadImage(string url)
    {
        // Only web addresses are allowed, so that no local file can be read and uploaded.
        if (url.StartsWith("http", StringComparison.Ordinal))
            CoroutineMgr.Instance.StartGlobalCoroutine(url, DownImageFormWX(url));
    }

    private static IEnumerator DownImageFormWX(string url)
    {
        using var download = WebRequest.Get(url);
        while (!download.IsDone)
            yield return null;

        var picture = new Texture(1, 1);
        if (download.Bytes.Length == 0 || !picture.Decode(download.Bytes))
            yield break;

        var png = PictureCodec.EncodePng(picture.Width, picture.Height, picture.Pixels);
        using var upload = WebRequest.Upload(PlatformConfigMgr.Instance.WXUploadImageUrlPath, PhotoUpload.Field, "head.png", "image/png", png);
        while (!upload.IsDone)
            yield return null;

        if (upload.Error.Length > 0)
            yield break;

        if (upload.Text.Length == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_JSON_ERROR_TIP);
        else if (PhotoUpload.ReadUploadedUrl(DJson.Deserialize(upload.Text)) is { } file)
            HeadNetMgr.Instance.SendUploadPhotoReq(file, wxHead: true);
    }
}
