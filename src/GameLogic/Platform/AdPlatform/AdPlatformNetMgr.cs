/*
 * Routes the server's pushes about video rewards, their settings, progress settings and the
 * player's data, to the matching update methods of AdPlatformDataMgr.
 */
using net;

namespace Q9Game;

public sealed class AdPlatformNetMgr : DataCenterModule<AdPlatformNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyAdVideoWatchAwardCfg>(AdPlatformDataMgr.Instance.UpdateAdPlatConfig);
        GameClient.Instance.Keep<CSNotifyAdVideoProgressAwardCfg>(AdPlatformDataMgr.Instance.UpdateAdPlaAwardProConfig);
        GameClient.Instance.Keep<CSNotifyAdVideoData>(AdPlatformDataMgr.Instance.UpdateAdPlaData);
    }
}
