using net;

namespace Q9Game;

/// <summary>Requests of the rewarded videos (shadow plays).</summary>
public sealed partial class WelfareNetMgr
{
    /// <summary>Tells the server which video starts, as the video service doesn't report that.</summary>
    public void AdVideoStartInfoReq(int adType, byte adSubType) => GameClient.Instance.SendRequest<CSAdSaveParamReq, CSAdSaveParamRes>(req =>
    {
        req.AdType = adType;
        req.Param.Add(adSubType);
    });

    public void AdVideoProgressAwardReq(uint progress) =>
        GameClient.Instance.Claim<CSAdVideoProgressAwardReq, CSAdVideoProgressAwardRes>(req => req.Progress = progress);
}
