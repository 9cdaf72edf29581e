/*
 * Routes the three video reward messages to AdPlatformDataMgr, which stores them and raises the UI
 * events. Its handlers keep the received objects after returning, so these must not change
 * afterwards.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the rewards for watched videos.</summary>
public sealed class AdPlatformNetMgr : DataCenterModule<AdPlatformNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyAdVideoWatchAwardCfg>(AdPlatformDataMgr.Instance.UpdateAdPlatConfig);
        GameClient.Instance.ListenWithCopy<CSNotifyAdVideoProgressAwardCfg>(AdPlatformDataMgr.Instance.UpdateAdPlaAwardProConfig);
        GameClient.Instance.ListenWithCopy<CSNotifyAdVideoData>(AdPlatformDataMgr.Instance.UpdateAdPlaData);
    }
}
