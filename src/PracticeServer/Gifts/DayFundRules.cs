using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Daily fund (Gifts/Funds). The fund that pays for each of seven days on which the hero logs in, from its purchase on.</summary>
public sealed class DayFundRules : FundRules
{
    /// <summary>Key of the number of days that he had seen before the one on which he bought it.</summary>
    private const int c_before = 0;

    private static readonly Dictionary<int, uint> s_days = new() { [1] = 50, [2] = 50, [3] = 75, [4] = 75, [5] = 100, [6] = 100, [7] = 150 };

    public DayFundRules() : base(FuncType.FUNC_TYPE_SIGN, wareId: 34001, "超值基金|Daily fund", price: 30, s_days) =>
        OnClaim<CSReceiveSuperValueFundAwardReq, CSReceiveSuperValueFundAwardRes>((player, req) => TakeReward(player.Role, req.LoginDay));

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_SUPER_VALUE_FUND];

    public override IEnumerable<Ware> Wares(Role role) => base.Wares(role).Select(fund => fund with
    {
        Paid = player =>
        {
            AllTime(player.Role)[c_before] = DaysSeen(player.Role) - 1;
            PushProgress(player);
        },
    });

    /// <summary>The day of the fund; until he buys it, its first.</summary>
    protected override int ReachedStep(Role role) => IsBought(role) ? DaysSeen(role) - AllTime(role)[c_before] : 1;

    protected override void PushConfig(Player player) => player.Push<CSNotifySuperValueFundCfg>(push =>
    {
        FillParams(push.SuperFundParam);
        foreach (var (day, jade) in Steps)
        {
            var entry = push.SuperValueFundCfg.AddNew();
            entry.LoginDay = day;
            entry.BootyAwardList.AddPrizes(Jade(jade));
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifySuperValueFundData>(push =>
    {
        push.IsTotal = 1;
        push.IsBuySuperValueFund = Flag(IsBought(player.Role));
        push.CurrDayCnt = ReachedStep(player.Role);
        foreach (var day in Steps.Keys)
            push.SuperValueFundData.Add(new() { LoginDay = day, State = StateOf(player.Role, day) });
    });
}
