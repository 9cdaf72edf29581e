/*
 * Routes each pushed offer config to TimeLimitBootyDataMgr, which stores it and raises the refresh
 * event.
 */
using net;

namespace Q9Game;

/// <summary>Hears what the server advertises.</summary>
public sealed class TimeLimitBootyNetMgr : DataCenterModule<TimeLimitBootyNetMgr>
{
    public override void Init() => GameClient.Instance.Keep<CSNotifyTimelimitBootyCfg>(TimeLimitBootyDataMgr.Instance.UpdateTimeLimitBootyConfig);
}
