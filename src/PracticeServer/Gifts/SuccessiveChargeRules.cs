using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Notes day after day (Gifts/DayNotes). Each day of a season with a small purchase earns the next of five rewards; a missed day loses
/// none. Its messages are called NewLianXuCharge.
/// </summary>
public sealed class SuccessiveChargeRules : Festival
{
    /// <summary>Notes to spend in a day, and the parameter by which the client knows it.</summary>
    private const int c_target = 6, c_targetParam = 101;

    private static readonly Prize[][] s_days =
        [[Jade(10), Pills(2)], [Jade(10), BronzeKeys(3)], [Jade(20), Caskets(1)], [Jade(20), Treats(10)], [Jade(40), GoldenKeys(3), Tokens(2)]];

    public SuccessiveChargeRules() : base(FuncType.FUNC_TYPE_SINGLE_CHARGE, Deed.Recharge) =>
        OnClaim<CSGetNewLianXuChargeAwardReq, CSGetNewLianXuChargeAwardRes>((player, req) =>
            ThisSeason(player.Role).Take(req.Day, Numbered(s_days, req.Day), Days(player.Role) >= req.Day));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_NEW_LIANXU_CHARGE_ACT];

    public override string SavedAs => "TopUpStreakRules";

    public override FuncType? Button => FuncType.FUNC_TYPE_ACTIVITY;

    public override IEnumerable<Prize> TakeUnclaimed(Player player) =>
        ThisSeason(player.Role).TakeRest(Numbered(s_days).Take(Days(player.Role)).Select(static day => ((long)day.Number, day.Entry)));

    protected override void PushConfig(Player player) => player.Push<CSNotifyNewLianXuChargeActCfg>(push =>
    {
        push.ParamCfgList.Add(new() { FuncID = c_targetParam, FuncValue = (uint)AsShown(player, c_target) });
        foreach (var prizes in s_days)
        {
            var entry = push.BootyCfgList.AddNew();
            entry.Day = push.BootyCfgCnt;
            entry.BootyAwardList.AddPrizes(prizes);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyNewLianXuChargeActData>(push =>
    {
        var today = player.Role.GetToday<Deeds>()[Deed.Recharge];
        push.IsCharge = Flag(today >= c_target);
        push.ChargeRMB = AsShown(player, today);
        push.ChargeDays = Days(player.Role);
        push.NextRoundTime = Season.Of(player.Role).End;
        foreach (var day in ThisSeason(player.Role).Counts.Keys)
            push.AwardList.Add((int)day);
    });

    private static int AsShown(Player player, int notes) => player.ForClientsOf(notes, "TW");

    private static int Days(Role role) => Math.Min(s_days.Length, DailyNotes.Of(role).Count(static notes => notes >= c_target));
}
