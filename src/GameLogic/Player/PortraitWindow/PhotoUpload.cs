using System.Collections;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Uploads a picture to the image server and adds it to the player's photos.</summary>
public static class PhotoUpload
{
    /// <summary>Form field for the picture.</summary>
    public const string Field = "upload_img";

    private const string c_pictures = "image/*";

    /// <summary>Largest side of a picture from a phone's gallery, in pixels.</summary>
    private const int c_largest = 128;

    /// <summary>Lets the player pick a picture on his device and uploads it.</summary>
    public static void PickPicture()
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_CUSTOM_HEAD, showTips: true))
            return;

        if (ZorPlatform.m_isPcOrEditor)
            GameEvent.Get<IHeadSettingUI>().ShowPlayerChooseLocalPhotoUI();
        else if (!DZorLib.HaveNativeGallery())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_CHECK_NATIVEGALLERY);
        else if (DNativeGallery.CheckPermission() == 1)
            DNativeGallery.GetImageFromGallery(static path => Upload(path), "", c_pictures, c_largest);
        else
            DNativeGallery.RequestPermission();
    }

    /// <param name="onDone">Runs once the server has the picture.</param>
    public static void Upload(string path, Action? onDone = null)
    {
        if (path.Length > 0)
            CoroutineMgr.Instance.StartGlobalCoroutine(nameof(PhotoUpload), RunUpload(path, onDone));
    }

    /// <returns>The address of the uploaded picture in the image server's answer; null if it reports a failure or names no address.</returns>
    public static string? ReadUploadedUrl(DJsonData? answer) =>
        answer?.GetIntDataByKey("ret") < 1 && answer.GetJsonDataByKey("data")?.GetStringDataByKey("file") is { Length: > 0 } file ? file : null;

    private static IEnumerator RunUpload(string path, Action? onDone)
    {
        if (DFileUtil.ReadFile(path) is not { Length: > 0 } picture)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_LOAD_IMAGE_FAILED_TIP);
            yield break;
        }

        GameEvent.Get<ICommUI>().ShowWaitUI(WaitId.Photo);
        var address = PlatformConfigMgr.Instance.UploadImageUrlPath;
        var mime = ImageLoaderMgr.GetImageMineByPath(path);
        using var request = WebRequest.Upload(address, Field, Path.GetFileName(path), mime, picture);
        while (!request.IsDone)
            yield return null;

        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.Photo);
        if (ReadAnswer(request) is not { } url)
            yield break;

        HeadNetMgr.Instance.SendUploadPhotoReq(url, wxHead: false);
        onDone?.Invoke();
    }

    /// <returns>The picture's address; null after a failure, which is shown to the player.</returns>
    private static string? ReadAnswer(WebRequest request)
    {
        if (request.Error.Length > 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_lABEL_HEAD_UPLOAD_FAILED_TIP, CSMsgResult.NetworkError);
            return null;
        }

        if (DJson.Deserialize(request.Text) is not { } answer)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_JSON_ERROR_TIP);
            return null;
        }

        if (ReadUploadedUrl(answer) is { } file)
            return file;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_lABEL_HEAD_UPLOAD_FAILED_TIP, answer.GetIntDataByKey("ret"));
        return null;
    }
}
