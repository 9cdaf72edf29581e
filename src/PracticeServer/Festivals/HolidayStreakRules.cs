/*
 * Mails a prize for each day of the season on which the notes a hero has spent are worth at least
 * 60 jade, and adds a large prize on the third such day. OnDeed checks the day's total, marks the
 * day in the season's tally and sends the mail. PushProgress reads the same tally, and PushConfig
 * uses the same constants and prizes, so what the client shows follows what is mailed.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Moon Feast (Festivals/MoonFeast). Rewards notes spent on the days of the festival. The client has no page to claim these rewards, so they are mailed.
/// </summary>
public sealed class HolidayStreakRules() : Festival(FuncType.FUNC_TYPE_HOLIDAY_ACT, Deed.Recharge)
{
    /// <summary>Worth in jade of the notes to spend on a day, and number of such days for the large reward.</summary>
    private const int c_dailyJade = 60, c_days = 3;

    private static readonly Prize s_daily = Prize.Goods(HolidayRules.Cake), s_total = Prize.Goods(HolidayRules.Moon);

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_FEST_LIANXU_CHARGE];

    public override string SavedAs => "MoonStreakRules";

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        var days = ThisSeason(player.Role);
        var today = Season.Of(player.Role).Day;
        // Tests the day's total rather than amount, so small purchases add up. The mark for today
        // keeps a later purchase from bringing a second mail.
        if (deed == Deed.Recharge && IsOpen(player.Role) && !days.Has(today)
            && player.Role.GetToday<Deeds>()[Deed.Recharge] * DeedCounter.DiamondsPerNote >= c_dailyJade)
        {
            days.Increase(today);
            // Must be read after Increase, as the count has to include today. Days 1, 2 and 5
            // bring s_total on day 5; a further day brings only s_daily.
            Prize[] prizes = days.Counts.Count == c_days ? [s_daily, s_total] : [s_daily];
            player.Mail("赏月好礼|A gift for the Moon Feast", "感谢你今日花费的银票。|With thanks for the notes that you spent today.", prizes);
        }

        base.OnDeed(player, deed, amount);
    }

    protected override void PushConfig(Player player) => player.Push<CSNotifyFestLianXuChargeCfg>(static push =>
    {
        for (var day = 1; day <= Season.Days; day++)
            Add(day).BootyAwardList.AddPrizes(s_daily);

        Add(c_days).DaysBootyAwardList.AddPrizes(s_total);

        CSFestLianXuChargeCfgEntry Add(int day)
        {
            var entry = new CSFestLianXuChargeCfgEntry { Diamond = c_dailyJade, DayIdx = day };
            push.LianXuChargeCfgList.Add(entry);
            return entry;
        }
    });

    protected override void PushProgress(Player player)
    {
        var days = ThisSeason(player.Role).Counts.Keys;
        player.Push<CSNfFestLianXuChargeAwardData>(push =>
        {
            foreach (var day in days)
                push.DailyChargeAwardRecordList.Add(new() { Day = (int)day, Diamond = c_dailyJade });

            // Not an equality as in OnDeed, because the record must stay in the pushes after a
            // fourth day.
            if (days.Count >= c_days)
                push.TotalChargeAwardRecordList.Add(new() { Day = c_days, Diamond = c_dailyJade });
        });
        player.Push<CSNotifyFestLianXuChargeData>(push =>
        {
            foreach (var day in days)
                push.DailyChargeRecordList.Add(new() { Day = (int)day, Diamond = c_dailyJade });
        });
    }
}
