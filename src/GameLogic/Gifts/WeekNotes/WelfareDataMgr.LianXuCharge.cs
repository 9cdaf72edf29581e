using net;

namespace Q9Game;

/// <summary>Data of the "Notes of the week": for each amount a reward for every day, and rewards for the number of days.</summary>
public sealed partial class WelfareDataMgr
{
    private CSLianXuChargeActCfgEntry[] m_lianXuRows = [];
    private CSNotifyLianXuChargeActData? m_lianXuCharges;
    private CSNotifyLianXuChargeAwardData? m_lianXuAwards;

    public int LianxuChargeEndTime { get; private set; }

    /// <summary>The diamonds to top up on a day, for each tier.</summary>
    public int[] LianXuChargeTiers => [.. m_lianXuRows.Select(static row => row.Diamond).Distinct()];

    private IEnumerable<CSDailyChargeRecordEntry> DailyCharges => m_lianXuCharges?.DailyChargeRecordList ?? [];

    /// <summary>The day for which a top-up would count now.</summary>
    private int? LianXuDay => m_lianXuCharges is { } data ? data.DailyChargeRecordCnt + (data.IsOpenNextCharge != 0 ? 1 : 0) : null;

    public void UpdataLianXuChargeCfg(CSNotifyLianXuChargeActCfg cfg)
    {
        m_lianXuRows = [.. cfg.LianXuChargeActCfgList];
        LianxuChargeEndTime = cfg.EndTime;
        Event.RefreshLianXuCharge();
    }

    public void UpdataLianXuChargeData(CSNotifyLianXuChargeActData data)
    {
        m_lianXuCharges = data;
        Event.RefreshLianXuCharge();
    }

    public void UpdataLianXuChargeAwardData(CSNotifyLianXuChargeAwardData data)
    {
        m_lianXuAwards = data;
        Event.RefreshLianXuCharge();
    }

    public CSLianXuChargeActCfgEntry[] GetLianXuChargeListByDiamond(int diamond) => Array.FindAll(m_lianXuRows, row => row.Diamond == diamond);

    public bool CheckDayHasCharge(CSLianXuChargeActCfgEntry row) => DailyCharges.Any(day => day.Day == row.DayIdx && day.Diamond >= row.Diamond);

    /// <summary>The amount topped up on the row's day.</summary>
    public int CheckDayHasChargeValue(CSLianXuChargeActCfgEntry row) => DailyCharges.FirstOrDefault(day => day.Day == row.DayIdx)?.Diamond ?? 0;

    /// <summary>Whether the day's reward is claimed.</summary>
    public bool CheckDailyHasAward(CSLianXuChargeActCfgEntry row) => m_lianXuAwards is { } data
        && data.DailyChargeAwardRecordList.Any(award => award.Day == row.DayIdx && award.Diamond == row.Diamond);

    public bool CheckDayCanAward(CSLianXuChargeActCfgEntry row) => m_lianXuAwards is not null && CheckDayHasCharge(row) && !CheckDailyHasAward(row);

    public bool CheckDayIsOpen(CSLianXuChargeActCfgEntry row) => row.DayIdx <= LianXuDay;

    /// <summary>Whether the day has passed without enough topped up.</summary>
    public bool CheckDayIsDied(CSLianXuChargeActCfgEntry row) => row.DayIdx < LianXuDay && !CheckDayCanAward(row) && !CheckDailyHasAward(row);

    /// <summary>Number of days with a top-up of at least this amount; they needn't be consecutive.</summary>
    public int CheckDaysByDiamond(int diamond) => DailyCharges.Count(day => day.Diamond >= diamond);

    /// <summary>Whether the reward for a number of days is claimed.</summary>
    public bool CheckTotalHasAward(int diamond, int targetDays) => m_lianXuAwards is { } data
        && data.TotalChargeAwardRecordList.Any(award => award.Day == targetDays && award.Diamond == diamond);

    public bool CheckCanGetTotalAward(int diamond, int targetDays) =>
        m_lianXuCharges is not null && CheckDaysByDiamond(diamond) >= targetDays && !CheckTotalHasAward(diamond, targetDays);

    /// <summary>Whether a reward of this tier can be claimed. Days without a reward don't count.</summary>
    public bool CheckCanAwardByDiamond(int diamond) => GetLianXuChargeListByDiamond(diamond).Any(row =>
        (row.DaysBootyAwardList.AwardItemCnt > 0 && CheckCanGetTotalAward(diamond, row.DayIdx))
        || (row.BootyAwardList.AwardItemCnt > 0 && CheckDayCanAward(row)));

    public bool CheckLianXuRedNode() => LianXuChargeTiers.Any(CheckCanAwardByDiamond);

    private void ClearLianXuCharge()
    {
        m_lianXuRows = [];
        m_lianXuCharges = null;
        m_lianXuAwards = null;
        LianxuChargeEndTime = 0;
    }
}
