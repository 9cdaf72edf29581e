/*
 * Supplies the growth fund's table of levels, its price and its messages, while FundRules does the
 * selling, the states and the claims. The step of this fund is the hero's level, which ReachedStep
 * reports to the base class.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Growth fund (Gifts/Funds). The fund that pays as the hero's level rises.</summary>
public sealed class GrowthFundRules : FundRules
{
    /// <summary>
    /// Jade by level, 1700 in all, paid on top of what comes with the purchase.
    /// </summary>
    private static readonly Dictionary<int, uint> s_levels = new() { [5] = 150, [10] = 200, [15] = 250, [20] = 300, [25] = 360, [30] = 440 };

    public GrowthFundRules() : base(FuncType.FUNC_TYPE_SIGN, wareId: 34002, "成长基金|Growth fund", price: 68, s_levels) =>
        OnClaim<CSReceiveGrowFundAwardReq, CSReceiveGrowFundAwardRes>((player, req) => TakeReward(player.Role, req.RoleLevel));

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_GROW_FUND];

    /// <summary>
    /// The base class compares with "at least", so a hero of level 12 who bought the fund can claim
    /// steps 5 and 10, but not 15.
    /// </summary>
    protected override int ReachedStep(Role role) => role.Base.Level;

    protected override void PushConfig(Player player) => player.Push<CSNotifyGrowFundCfg>(push =>
    {
        FillParams(push.GrowFundParam);
        foreach (var (level, jade) in Steps)
        {
            var entry = push.GrowFundCfg.AddNew();
            entry.RoleLevel = level;
            entry.BootyAwardList.AddPrizes(Jade(jade));
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyGrowFundData>(push =>
    {
        push.IsTotal = 1;
        push.IsBuyGrowFund = Flag(IsBought(player.Role));
        push.CurrRoleLevel = ReachedStep(player.Role);
        foreach (var level in Steps.Keys)
            push.GrowFundData.Add(new() { RoleLevel = level, State = StateOf(player.Role, level) });
    });
}
