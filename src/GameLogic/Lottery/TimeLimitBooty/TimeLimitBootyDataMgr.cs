using net;
using ResDef;

namespace Q9Game;

/// <summary>What the server advertises for a while, and whether the player wants to hear of it today.</summary>
public sealed class TimeLimitBootyDataMgr : BaseLogicSys<TimeLimitBootyDataMgr>
{
    public CSNotifyTimelimitBootyCfg? Offer { get; private set; }

    /// <summary>It has opened by itself since the login.</summary>
    public bool IsOpen { get; set; }

    public bool IsOn => Offer is not null && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY);

    public static bool IsSilenced
    {
        get => TimeUtil.GetSpanDay(Save.LastClickTimeLimitBootyNotTipTime, TimeUtil.GetServerSeconds(), 0) <= 0;
        set
        {
            Save.LastClickTimeLimitBootyNotTipTime = value ? TimeUtil.GetServerSeconds() : 0;
            Save.Save();
        }
    }

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public void UpdateTimeLimitBootyConfig(CSNotifyTimelimitBootyCfg config)
    {
        Offer = config;
        GameEvent.Get<ITimeLimitBootyUI>().RefreshTimeLimitBootyConfig();
    }

    public override void OnRoleLogout() => (Offer, IsOpen) = (null, false);
}
