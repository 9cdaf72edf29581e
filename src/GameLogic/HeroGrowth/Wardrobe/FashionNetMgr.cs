/*
 * Sends the player's outfit actions to the server and turns the responses into UI events. Each
 * method puts the outfit or bond ID into a request, and the callbacks report that same ID instead
 * of reading the response. Nothing here changes local data or checks costs, so callers have to do
 * that before sending.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Requests for outfits. The changes arrive with the role's data.</summary>
public sealed class FashionNetMgr : Singleton<FashionNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static IFashionUI Event => GameEvent.Get<IFashionUI>();

    public void ActiveFashionReq(uint fashionId) => Client.SendRequest<CSActiveFashionReq, CSActiveFashionRes>(req => req.FashionID = (int)fashionId, _ =>
    {
        // The popup shows what the hero wears, so there is none for mounts.
        if (ItemConfigMgr.Instance.GetFashionConfig(fashionId) is { FashionType: not (byte)FashionType.HorseFashionType })
            Event.ShowFashionActiveUI(fashionId);

        // Raised for mounts too, and after the popup event for other outfits.
        Event.ActiveFashionSuccessResult(fashionId);
    });

    public void WearFashionReq(uint fashionId) =>
        Client.SendRequest<CSWearFashionReq, CSWearFashionRes>(req => req.FashionID = (int)fashionId, _ => Event.WearFashionSuccessResult(fashionId));

    public void UnWearFashionReq(uint fashionId) =>
        Client.SendRequest<CSUnWearFashionReq, CSUnWearFashionRes>(req => req.FashionID = (int)fashionId, _ => Event.UnWearFashionSuccessResult(fashionId));

    public void UpQualityFashionReq(uint fashionId) =>
        Client.SendRequest<CSUpFashionQualityReq, CSUpFashionQualityRes>(
            req => req.FashionID = (int)fashionId, _ => Event.UpQualityFashionResult(fashionId, true));

    /// <summary>
    /// Has no callback and raises no event, so a window that shows bonds has to refresh from the
    /// changed role data.
    /// </summary>
    public void ReqFashionYuanFenUpLv(uint yuanFenId) =>
        Client.SendRequest<CSUpFashionYuanfenLevelReq, CSUpFashionYuanfenLevelRes>(req => req.YuanfenID = (int)yuanFenId);
}
