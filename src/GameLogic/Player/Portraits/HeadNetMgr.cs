using net;

namespace Q9Game;

/// <summary>Requests to wear and unlock heads, frames and titles. The server pushes the new state afterwards.</summary>
public sealed class HeadNetMgr : DataCenterModule<HeadNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>Whether the player's picture at the mini-game host still has to become his photo.</summary>
    private static bool NeedsHostImage => MiniGameLib.IsMiniGame() && WXHeadImageMgr.Instance.NeedUploadHead;

    public override void Init()
    {
        Client.Listen<CSGetHeadInfoRes>(HandHeadInfoRes);
        Client.Listen<CSTitleDataNotify>(HeadDataMgr.Instance.UpdataPlayerTitleInfo);
    }

    public void SendHeadInfoReq() => Client.SendRequest<CSGetHeadInfoReq, CSGetHeadInfoRes>(needShowWaitUI: false);

    /// <param name="gid">The photo to wear; 0 for a head.</param>
    public void SendSetHeadReq(uint id, uint sex, ulong gid) =>
        Client.SendRequest<CSSetHeadReq, CSSetHeadRes>(
            req =>
            {
                req.HeadID = id;
                req.Sex = (byte)sex;
                req.GID = gid;
            },
            static _ => ShowChangedTip());

    public void SendSetHeadFrameReq(uint id) =>
        Client.SendRequest<CSSetHeadFrameReq, CSSetHeadFrameRes>(req => req.HeadFrameID = id, static _ => ShowChangedTip());

    public void SetChatFrameReq(uint id) => Client.SendRequest<CSSetChatFrameReq, CSSetChatFrameRes>(req => req.ChatFrameID = id, static _ => ShowChangedTip());

    public void SendUnlockHeadReq(uint id, uint sex) => Client.SendRequest<CSUnlockHeadReq, CSUnlockHeadRes>(req => (req.HeadID, req.Sex) = (id, (byte)sex));

    public void SendUnlockHeadFrameReq(uint id) => Client.SendRequest<CSUnlockHeadFrameReq, CSUnlockHeadFrameRes>(req => req.HeadFrameID = id);

    public void UnlockChatFrameReq(uint id) => Client.SendRequest<CSUnlockChatFrameReq, CSUnlockChatFrameRes>(req => req.ChatFrameID = id);

    public void TitleUnlockReq(uint id) => Client.SendRequest<CSTitleUnlockReq, CSTitleUnlockRes>(req => req.TitleID = id);

    public void TitleWearReq(uint id) => Client.SendRequest<CSTitleWearReq, CSTitleWearRes>(req => req.TitleID = id);

    public void TitleUnwearReq(uint TitleID) => Client.SendRequest<CSTitleUnwearReq, CSTitleUnwearRes>(req => req.TitleID = TitleID);

    /// <param name="url">Address of the uploaded picture.</param>
    /// <param name="wxHead">Whether it is the player's picture at the mini-game host.</param>
    public void SendUploadPhotoReq(string url, bool wxHead) => Client.SendRequest<CSUploadPhotoReq, CSUploadPhotoRes>(
        req => (req.URL, req.IsWeChat) = (url, (byte)(wxHead ? 1 : 0)),
        static _ => ShowTipUnlessMiniGame(TextDefine.ID_LABEL_HEAD_UPLOAD_PHOTO_SUCC_TIP),
        onRefused: MiniGameLib.IsMiniGame() ? static _ => { } : null);

    public void SendDeletePhotoReq(ulong gid) => Client.SendRequest<CSDeletePhotoReq, CSDeletePhotoRes>(req => req.GID = gid, static _ =>
    {
        ShowTipUnlessMiniGame(TextDefine.ID_LABEL_HEAD_DELETE_SUC);
        if (NeedsHostImage)
            WXHeadImageMgr.Instance.RequestHeadImage();
    });

    /// <summary>Stores the answer. If the host's picture is still missing, deletes the worn photo, then requests that picture.</summary>
    private void HandHeadInfoRes(CSGetHeadInfoRes res)
    {
        if (!NeedsHostImage)
            HeadDataMgr.Instance.UpdataPlayerHeadInfo(res);
        else if (res.CurrPhotoGID != 0)
            SendDeletePhotoReq(res.CurrPhotoGID);
        else
            WXHeadImageMgr.Instance.RequestHeadImage();
    }

    private static void ShowTipUnlessMiniGame(TextDefine text)
    {
        if (!MiniGameLib.IsMiniGame())
            UISys.Mgr.ShowTipMsg(text);
    }

    private static void ShowChangedTip() => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_CHANGE_SUC);
}
