/*
 * Resolves a draw in one request: the season's tally picks the next tier, a weighted pool picks
 * the multiple, and the stake is taken before the winnings are given. The tally and the record of
 * wins live in the role's data, while tiers, multiples and odds are static. Login sends the fixed
 * configuration and then the state, which is sent again after a draw or a recharge.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Money tree (Lottery/MoneyTree). Pays back a random multiple of what is staked, hardly more than it on average. Each stake works once a season, the
/// higher ones only after spending notes.
/// </summary>
public sealed class ZhaoCaiRules : Feature
{
    private const int c_shownWins = 3;

    /// <summary>The stakes, with the worth of the notes that each requires.</summary>
    private static readonly (uint Stake, uint WorthPaid)[] s_tiers = [(20, 0), (50, 0), (100, 0), (200, 60), (300, 300)];
    /// <summary>Multiples of the stake that are paid back, and the chance of each.</summary>
    private static readonly float[] s_multiples = [0.5f, 0.8f, 1, 1.2f, 1.5f, 2, 3];
    /// <summary>
    /// Parallel to s_multiples: the pool's ids start at 1, so id 4 has weight 16 and stands for
    /// 1.2. The weights add up to 100, and the average multiple is 1.038. Both lists must keep the
    /// same length and order.
    /// </summary>
    private static readonly Pool s_odds = Pool.OfWeights(22, 22, 20, 16, 12, 6, 2);

    public ZhaoCaiRules() => On<CSZhaoCaiActInputReq, CSZhaoCaiActInputRes>(static (player, _, res) =>
    {
        var tally = player.Role.GetThisSeason<MoneyTreeTally>();
        Refusal.Unless(tally.Draws < s_tiers.Length, RefusalReason.DoneAlready);
        // The number of draws made so far is also the index of the next tier: after three draws,
        // index 3 gives stake 200 and worth 60. The check above keeps the index inside the array.
        var (stake, worth) = s_tiers[tally.Draws++];
        Refusal.Unless(player.Role.WorthPaid() >= worth, RefusalReason.NotYet);
        player.Pay(Tariff.Currency, stake);
        res.ReturnMultiple = s_multiples[s_odds.Draw() - 1];
        res.MoneyType = (uint)Tariff.Currency;
        // Stakes times multiples are whole numbers here, such as 50 * 1.2 = 60. Rounding removes
        // the float error, which a bare cast could turn into a coin less.
        res.MoneyCnt = (uint)MathF.Round(stake * res.ReturnMultiple);
        player.Give(Tariff.Currency, res.MoneyCnt);
        player.Role.Get<MoneyTreeWins>().Add(Prize.Diamond(res.MoneyCnt), stake);
        PushState(player);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_ZHAOCAI];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyZhaoCaiActCfg>(static push =>
        {
            foreach (var (stake, _) in s_tiers)
            {
                var tier = push.DangWeiCfgList.AddNew();
                tier.DangWei = (uint)push.DangWeiCfgCnt;
                tier.MoneyType = (uint)Tariff.Currency;
                tier.MoneyCnt = stake;
                foreach (var id in s_odds.Ids)
                    tier.RatioCfgList.Add(new() { ReturnMultiple = s_multiples[id - 1], ShowRate = s_odds.Rate(id) });
            }
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // A recharge can change the paid worth that the state shows next to the tier's
        // requirement.
        if (deed == Deed.Recharge)
            PushState(player);
    }

    private static void PushState(Player player)
    {
        // Once all five tiers are played, this is 5, one past the last index. The Math.Min below
        // then keeps showing the last tier, while IsAllDangWeiFinished becomes 1.
        var played = player.Role.GetThisSeason<MoneyTreeTally>().Draws;
        var paid = (uint)player.Role.WorthPaid();
        var end = Season.Of(player.Role).End;
        player.Push<CSNotifyZhaoCaiActData>(push =>
        {
            (push.MoneyCnt, push.RequiredChargeMoney) = s_tiers[Math.Min(played, s_tiers.Length - 1)];
            push.EndTime = end;
            push.DangWeiFinished = (short)played;
            push.IsAllDangWeiFinished = Convert.ToByte(played == s_tiers.Length);
            push.MoneyType = (uint)Tariff.Currency;
            push.CumuMoneyNum = paid;
            push.MinReturnMultiple = s_multiples[0];
            push.MaxReturnMultiple = s_multiples[^1];
        });
        player.Push<CSNotifyZhaoCaiActRecords>(push =>
        {
            foreach (var (name, win) in Wins.OfAll<MoneyTreeWins>(player.Server, c_shownWins).Reverse())
            {
                // The multiple isn't stored but derived from the win: 30 paid back on a stake of
                // 20 gives 1.5. The cast prevents a whole-number division, which would give 1.
                push.RecordList.Add(new()
                {
                    RoleName = name,
                    RecordTime = win.Time,
                    ReturnMultiple = (float)win.Count / win.Stake,
                    MoneyType = (uint)Tariff.Currency,
                    MoneyCnt = win.Stake,
                });
            }
        });
    }

    private sealed class MoneyTreeTally : DrawTally;

    private sealed class MoneyTreeWins : Wins;
}
