using net;

namespace Q9Game;

/// <summary>Rewards for topping up on several days, which no server offers.</summary>
public sealed partial class HolidayActDataMgr
{
    private CSFestLianXuChargeCfgEntry[] m_streakRewards = [];
    private CSNotifyFestLianXuChargeData? m_streakDays;
    private CSNfFestLianXuChargeAwardData? m_streakTaken;

    private IEnumerable<CSFestDailyChargeRecordEntry> ChargedDays => m_streakDays?.DailyChargeRecordList ?? [];

    public void UpdataLianXuChargeCfg(CSNotifyFestLianXuChargeCfg push)
    {
        m_streakRewards = push.LianXuChargeCfgList.CopyAll();
        Event.RefreshLianXuCharge();
    }

    public void UpdataLianXuChargeData(CSNotifyFestLianXuChargeData push)
    {
        m_streakDays = push;
        Event.RefreshLianXuCharge();
    }

    public void UpdataLianXuChargeAwardData(CSNfFestLianXuChargeAwardData push)
    {
        m_streakTaken = push;
        Event.RefreshLianXuCharge();
    }

    /// <summary>Whether a reward can be claimed, for a single day or for a number of days.</summary>
    public bool CheckLianXuRedNode() => m_streakRewards.Any(reward => reward.DaysBootyAwardList.AwardItemCnt == 0 ? CanTakeDay(reward) : CanTakeTotal(reward));

    private bool CanTakeDay(CSFestLianXuChargeCfgEntry reward) => ChargedDays.Any(day => day.Day == reward.DayIdx && day.Diamond >= reward.Diamond)
        && m_streakTaken is { } taken
        && !taken.DailyChargeAwardRecordList.Any(mark => (mark.Day, mark.Diamond) == (reward.DayIdx, reward.Diamond));

    /// <summary>Whether a reward for several days can be claimed. Its DayIdx is the number of days that it requires.</summary>
    private bool CanTakeTotal(CSFestLianXuChargeCfgEntry reward)
    {
        if (m_streakDays is null || ChargedDays.Count(day => day.Diamond >= reward.Diamond) < reward.DayIdx)
            return false;

        // Unlike a single day's reward, it counts as not claimed until the server says otherwise.
        return m_streakTaken is not { } taken
            || !taken.TotalChargeAwardRecordList.Any(mark => (mark.Day, mark.Diamond) == (reward.DayIdx, reward.Diamond));
    }
}
