/*
 * Sends the player's outfit requests and, in the reply handlers, raises IFashionUI events so that
 * open windows can react. The handlers leave the fashion data itself alone.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Requests for outfits. The changes arrive with the role's data.</summary>
public sealed class FashionNetMgr : Singleton<FashionNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static IFashionUI Event => GameEvent.Get<IFashionUI>();

    public void ActiveFashionReq(uint fashionId) => Client.Ask<CSActiveFashionReq, CSActiveFashionRes>(req => req.FashionID = (int)fashionId, _ =>
    {
        // Mounts get no activation window, nor does a fashion that the table doesn't know. The
        // result event below is raised in either case.
        if (ItemConfigMgr.Instance.GetFashionConfig(fashionId) is { FashionType: not (byte)FashionType.HorseFashionType }) Event.ShowFashionActiveUI(fashionId);
        Event.ActiveFashionSuccessResult(fashionId);
    });

    public void WearFashionReq(uint fashionId) =>
        Client.Ask<CSWearFashionReq, CSWearFashionRes>(req => req.FashionID = (int)fashionId, _ => Event.WearFashionSuccessResult(fashionId));

    public void UnWearFashionReq(uint fashionId) =>
        Client.Ask<CSUnWearFashionReq, CSUnWearFashionRes>(req => req.FashionID = (int)fashionId, _ => Event.UnWearFashionSuccessResult(fashionId));

    public void UpQualityFashionReq(uint fashionId) =>
        Client.Ask<CSUpFashionQualityReq, CSUpFashionQualityRes>(req => req.FashionID = (int)fashionId, _ => Event.UpQualityFashionResult(fashionId, true));

    /// <summary>
    /// Has no reply handler, so unlike the other requests it raises no IFashionUI event.
    /// </summary>
    public void ReqFashionYuanFenUpLv(uint yuanFenId) =>
        Client.Ask<CSUpFashionYuanfenLevelReq, CSUpFashionYuanfenLevelRes>(req => req.YuanfenID = (int)yuanFenId);
}
