using net;
using ResDef;

namespace Q9Game;

/// <summary>The limited-time offer that the server advertises.</summary>
public sealed class TimeLimitBootyDataMgr : BaseLogicSys<TimeLimitBootyDataMgr>
{
    public CSNotifyTimelimitBootyCfg? Offer { get; private set; }

    /// <summary>Whether its window has popped up since the login.</summary>
    public bool HasPoppedUp { get; set; }

    public bool IsOn => Offer is not null && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY);

    /// <summary>Whether the player doesn't want the window to pop up today.</summary>
    public static bool IsHiddenToday
    {
        get => TimeUtil.GetSpanDay(Save.LastClickTimeLimitBootyNotTipTime, TimeUtil.GetServerSeconds(), offsetZeroSecond: 0) <= 0;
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

    public override void OnRoleLogout()
    {
        Offer = null;
        HasPoppedUp = false;
    }
}
