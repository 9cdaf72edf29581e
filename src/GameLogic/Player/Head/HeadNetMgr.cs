using net;

namespace Q9Game;

/// <summary>Wears and unlocks heads, frames and titles, and takes titles off. What comes of it is told by the server afterwards.</summary>
public sealed class HeadNetMgr : DataCenterModule<HeadNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>The player wants his picture at the mini-game's host here.</summary>
    private static bool NeedsHostImage => MiniGameLib.IsMiniGame() && WXHeadImageMgr.Instance.NeedUploadHead;

    public override void Init()
    {
        Client.Listen<CSGetHeadInfoRes>(HandHeadInfoRes);
        Client.Listen<CSTitleDataNotify>(HeadDataMgr.Instance.UpdataPlayerTitleInfo);
    }

    public void SendHeadInfoReq() => Client.Ask<CSGetHeadInfoReq, CSGetHeadInfoRes>(needShowWaitUI: false);

    /// <param name="gid">The photo to wear; 0 for a head.</param>
    public void SendSetHeadReq(uint id, uint sex, ulong gid) =>
        Client.Ask<CSSetHeadReq, CSSetHeadRes>(req => (req.HeadID, req.Sex, req.GID) = (id, (byte)sex, gid), static _ => TellChanged());

    public void SendSetHeadFrameReq(uint id) => Client.Ask<CSSetHeadFrameReq, CSSetHeadFrameRes>(req => req.HeadFrameID = id, static _ => TellChanged());

    public void SetChatFrameReq(uint id) => Client.Ask<CSSetChatFrameReq, CSSetChatFrameRes>(req => req.ChatFrameID = id, static _ => TellChanged());

    public void SendUnlockHeadReq(uint id, uint sex) => Client.Ask<CSUnlockHeadReq, CSUnlockHeadRes>(req => (req.HeadID, req.Sex) = (id, (byte)sex));

    public void SendUnlockHeadFrameReq(uint id) => Client.Ask<CSUnlockHeadFrameReq, CSUnlockHeadFrameRes>(req => req.HeadFrameID = id);

    public void UnlockChatFrameReq(uint id) => Client.Ask<CSUnlockChatFrameReq, CSUnlockChatFrameRes>(req => req.ChatFrameID = id);

    public void TitleUnlockReq(uint id) => Client.Ask<CSTitleUnlockReq, CSTitleUnlockRes>(req => req.TitleID = id);

    public void TitleWearReq(uint id) => Client.Ask<CSTitleWearReq, CSTitleWearRes>(req => req.TitleID = id);

    public void TitleUnwearReq(uint TitleID) => Client.Ask<CSTitleUnwearReq, CSTitleUnwearRes>(req => req.TitleID = TitleID);

    /// <param name="url">Where the picture lies since it was uploaded.</param>
    /// <param name="wxHead">It is the player's picture in the messenger that hosts the game.</param>
    public void SendUploadPhotoReq(string url, bool wxHead) => Client.Ask<CSUploadPhotoReq, CSUploadPhotoRes>(
        req => (req.URL, req.IsWeChat) = (url, (byte)(wxHead ? 1 : 0)),
        static _ => TellUnlessHosted(TextDefine.ID_LABEL_HEAD_UPLOAD_PHOTO_SUCC_TIP),
        onRefused: MiniGameLib.IsMiniGame() ? static _ => { } : null);

    public void SendDeletePhotoReq(ulong gid) => Client.Ask<CSDeletePhotoReq, CSDeletePhotoRes>(req => req.GID = gid, static _ =>
    {
        TellUnlessHosted(TextDefine.ID_LABEL_HEAD_DELETE_SUC);
        if (NeedsHostImage) WXHeadImageMgr.Instance.RequestHeadImage();
    });

    /// <summary>The photo that the player wears has to go before his picture at the host comes.</summary>
    private void HandHeadInfoRes(CSGetHeadInfoRes res)
    {
        if (!NeedsHostImage) HeadDataMgr.Instance.UpdataPlayerHeadInfo(res);
        else if (res.CurrPhotoGID != 0) SendDeletePhotoReq(res.CurrPhotoGID);
        else WXHeadImageMgr.Instance.RequestHeadImage();
    }

    private static void TellUnlessHosted(TextDefine text)
    {
        if (!MiniGameLib.IsMiniGame()) UISys.Mgr.ShowTipMsg(text);
    }

    private static void TellChanged() => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_CHANGE_SUC);
}
