using net;

namespace Q9Game;

/// <summary>Receives the limited-time offer.</summary>
public sealed class TimeLimitBootyNetMgr : DataCenterModule<TimeLimitBootyNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyTimelimitBootyCfg>(TimeLimitBootyDataMgr.Instance.UpdateTimeLimitBootyConfig);
}
