/*
 * Runs a pass of ten levels, each with a free reward and an extra one for heroes who bought the
 * pass. Level derives the current level from spent stamina and bought levels, so no level is
 * stored. Due lists the rewards that are reached and not yet taken, and Take marks them; both
 * claims and the settlement in TakeUnclaimed go through this pair. Tally pages keep the purchases
 * and the taken rewards for each hero.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Holiday pass (Festivals/MoonFeast). A season pass whose level rises with spent stamina, or is bought with diamonds.</summary>
public sealed class HolidayPassRules : Festival
{
    private const uint c_wareId = 36002;
    /// <summary>Price of the pass in notes, and of a level in diamonds.</summary>
    private const int c_price = 30, c_levelPrice = 50;

    /// <summary>What a hero must do for each level.</summary>
    private static readonly FestivalTask s_step = new(Goal.SpendStamina, 40);
    /// <summary>
    /// The purchase pages use slot 0: whether the pass was bought, and how many levels were. The
    /// two pages below are keyed by level.
    /// </summary>
    private static readonly TallyPage s_bought = new("moon pass"), s_levelsBought = new("moon pass levels");
    private static readonly TallyPage s_freeTaken = new("moon pass free"), s_extraTaken = new("moon pass extra");

    private static readonly (Prize Free, Prize Extra)[] s_levels =
    [
        (Prize.Goods(HolidayRules.Osmanthus), Jade(100)),
        (Gold(3000), BronzeKeys(3)),
        (Prize.Goods(HolidayRules.Cake), Iron(50)),
        (Iron(10), Prize.Goods(HolidayRules.Hare, 2)),
        (Prize.Goods(HolidayRules.Hare), GoldenKeys(1)),
        (Pills(2), Jade(150)),
        (Prize.Goods(HolidayRules.Cake, 2), Caskets(5)),
        (Gold(8000), Prize.Goods(HolidayRules.Moon)),
        (BronzeKeys(1), Jade(200)),
        (Prize.Goods(HolidayRules.Moon), GoldenKeys(3)),
    ];

    public HolidayPassRules() : base(FuncType.FUNC_TYPE_HOLIDAY_ACT, Deed.Recharge)
    {
        OnClaim<CSFestivalZhanLingGetAwardReq, CSFestivalZhanLingGetAwardRes>(static (player, req) =>
        {
            // Filtering what is due covers every refusal at once: a level not reached, a reward
            // already taken or an extra one without the pass leaves nothing, which ends in NotYet.
            var prizes = Take(player, Due(player).Where(award => req.IsGetAll != 0 || (award.Level == req.Level && (int)award.Track == req.AwardTpye)));
            return prizes.Length > 0 ? prizes : throw new Refusal(RefusalReason.NotYet);
        });
        OnRequest<CSFestivalZhanLingBuyLevelReq, CSFestivalZhanLingBuyLevelRes>(static (player, req, _) =>
        {
            // The target is a level to reach, not a number of levels. From level 3, a target of 5
            // costs 2 * 50 = 100 diamonds.
            Refusal.Unless(req.TargetLevel > Level(player) && req.TargetLevel <= s_levels.Length, RefusalReason.NoSuchThing);
            var levels = req.TargetLevel - Level(player);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, (uint)(levels * c_levelPrice));
            s_levelsBought.Of(player)[0] += levels;
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_FESTIVAL_ZHANLING];

    public override string SavedAs => "MoonPassRules";

    protected override IEnumerable<FestivalTask> Tasks => [s_step];

    public override IEnumerable<Ware> Wares(Role role) => [OnceASeason(new(c_wareId, ChargeGoods.SevenDayPass, "赏月战令|Moon pass", c_price), s_bought)];

    /// <summary>
    /// Tokens among the rewards become gold, at the rate that HolidayRules sets.
    /// </summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => Take(player, Due(player)).Select(HolidayRules.ConvertToken);

    protected override void PushConfig(Player player) => player.Push<CSFestivalZLLevelConfig>(static push =>
    {
        foreach (var (level, (free, extra)) in Numbered(s_levels))
        {
            var entry = push.CfgList.AddNew();
            entry.Level = level;
            // The last level needs nothing more, as no level follows it.
            entry.NeedExp = level == s_levels.Length ? 0 : s_step.Need;
            entry.BuyLevelCurrencyType = (int)CurrencyType.CURRENCY_DIAMOND;
            entry.BuyLevelCurrencyNum = c_levelPrice;
            entry.FreeBootyList.AddPrizes(free);
            entry.ExtraBootyList.AddPrizes(extra);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSFestivalZhanLingData>(push =>
    {
        push.Level = Level(player);
        // Stamina spent towards the next level. Bought levels don't change it: 90 stamina leaves
        // 90 % 40 = 10.
        push.Exp = (uint)(s_step.Progress(player) % s_step.Need);
        push.BuyZhanlingTime = (uint)s_bought.Of(player)[0];
        var taken = push.FestivalZhanLingAwardData;
        foreach (var (level, _) in Numbered(s_levels))
        {
            var (isFreeTaken, isExtraTaken) = (s_freeTaken.Of(player).Has(level), s_extraTaken.Of(player).Has(level));
            taken.AwardList.Add(new() { Level = level, IsGetFreeAward = Flag(isFreeTaken), IsGetExtraAward = Flag(isExtraTaken) });
        }
    });

    /// <summary>
    /// Starts at 1 and stops at the last level. With 90 stamina spent and 2 levels bought it is 1 +
    /// 2 + 2 = 5.
    /// </summary>
    private static int Level(Player player) => Math.Min(s_levels.Length, 1 + (s_step.Progress(player) / s_step.Need) + s_levelsBought.Of(player)[0]);

    private static TallyPage TakenOf(FestivalZhanLingLevelAwardType track) => track == FestivalZhanLingLevelAwardType.FZLLAT_FREE ? s_freeTaken : s_extraTaken;

    /// <summary>Marks the rewards as taken and returns them.</summary>
    private static Prize[] Take(Player player, IEnumerable<(int Level, FestivalZhanLingLevelAwardType Track, Prize Prize)> awards)
    {
        // Due is lazy and reads the pages that the loop marks. Copying first fixes the list, so
        // that the prizes returned are exactly those marked.
        var taken = awards.ToArray();
        foreach (var (level, track, _) in taken)
            TakenOf(track).Of(player).Increase(level);

        return Array.ConvertAll(taken, static award => award.Prize);
    }

    /// <summary>
    /// Yields the free reward before the extra one, level by level. Buying the pass late still
    /// brings the extra rewards of the levels already reached, because the purchase is checked here
    /// and not when a level is gained.
    /// </summary>
    private static IEnumerable<(int Level, FestivalZhanLingLevelAwardType Track, Prize Prize)> Due(Player player)
    {
        foreach (var (level, (free, extra)) in Numbered(s_levels).Take(Level(player)))
        {
            if (!s_freeTaken.Of(player).Has(level))
                yield return (level, FestivalZhanLingLevelAwardType.FZLLAT_FREE, free);

            if (s_bought.Of(player).Has(0) && !s_extraTaken.Of(player).Has(level))
                yield return (level, FestivalZhanLingLevelAwardType.FZLLAT_EXTRA, extra);
        }
    }
}
