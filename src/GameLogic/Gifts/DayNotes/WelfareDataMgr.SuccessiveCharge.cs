using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the "Notes day after day": each day with a top-up earns the next reward of the round. Its messages are called NewLianXuCharge.</summary>
public sealed partial class WelfareDataMgr
{
    /// <summary>Id of the parameter with the amount to top up for a day to count.</summary>
    private const uint c_dayTargetParam = 101;

    private CSNotifyNewLianXuChargeActData? m_successive;

    public CSNewLianXuChargeActCfgEntry[] NewLianXuChargeCfList { get; private set; } = [];

    /// <summary>The amount to top up for a day to count.</summary>
    public int CurRoundDayChargeTarget { get; private set; }

    public uint NewLianXuChargeNextRoundTime => m_successive?.NextRoundTime ?? 0;

    public int NewLianXuChargedDays => m_successive?.ChargeDays ?? 0;

    /// <summary>The day of the round that a top-up today counts for.</summary>
    public int CurDay => NewLianXuChargedDays + (m_successive is { IsCharge: 1 } ? 0 : 1);

    public void UpdataNewLianXuChargeCfg(CSNotifyNewLianXuChargeActCfg cfg)
    {
        NewLianXuChargeCfList = [.. cfg.BootyCfgList];
        var target = cfg.ParamCfgList.LastOrDefault(static param => param.FuncID == c_dayTargetParam);
        if (target is not null)
            CurRoundDayChargeTarget = (int)target.FuncValue;

        Event.RefreshNewLianXuCharge();
    }

    public void UpdataNewLianXuChargeData(CSNotifyNewLianXuChargeActData data)
    {
        m_successive = data;
        Event.RefreshNewLianXuCharge();
    }

    public bool IsDayRewarded(int day) => m_successive is { } data && data.AwardList.Contains(day);

    public bool IsDayTargetCompleted(int day) => NewLianXuChargedDays >= day;

    public int GetDayCharged(int day)
    {
        if (IsDayTargetCompleted(day))
            return CurRoundDayChargeTarget;

        return day == CurDay ? m_successive?.ChargeRMB ?? 0 : 0;
    }

    public bool CheckSuccessiveChargeDayRed() =>
        IsOpen(ActivityType.ACTIVITY_TYPE_NEW_LIANXU_CHARGE_ACT) && NewLianXuChargeCfList.Any(day => IsDayTargetCompleted(day.Day) && !IsDayRewarded(day.Day));

    private void ClearSuccessiveCharge()
    {
        NewLianXuChargeCfList = [];
        m_successive = null;
        CurRoundDayChargeTarget = 0;
    }
}
