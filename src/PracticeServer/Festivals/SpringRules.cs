/*
 * Sells a card with seven daily rewards and two packs, and exchanges sets of tokens for prizes.
 * The constructor binds the client's requests, while Wares offers the card and the packs as long
 * as the festival is open to the hero. The time of purchase, kept under key 0 of s_card, drives
 * the daily rewards: CardDay counts from it, IsDue compares a day with that count, and both the
 * claim and StateOf rely on IsDue. Claims and exchanges are counted in tallies of the season, from
 * which PushProgress builds what the client sees.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// New Year (Festivals/NewYear). Sells packs and a card with daily rewards, which begin with its purchase, and exchanges sets of tokens.
/// </summary>
public sealed class SpringRules : Festival
{
    /// <summary>
    /// SpringWishRules hands out these items too, so a changed id also changes its wishes and
    /// gifts.
    /// </summary>
    public const uint Dumpling = 36021, Tangerine = 36022, Crackers = 36023, Knot = 36024;

    /// <summary>Shop id of the card.</summary>
    private const uint c_cardId = 36004;
    private const int c_cardPrice = 18, c_packLimit = 3;

    /// <summary>
    /// The names are keys in the save file, so a renamed page no longer finds its earlier counts.
    /// Keys are 0 for the card, the card's day from 1 to 7, and the number of the set.
    /// </summary>
    private static readonly TallyPage s_card = new("new year card"), s_daysTaken = new("new year day"), s_exchanged = new("new year set");
    private static readonly TokenSet[] s_sets = TokenSet.Of(Dumpling, Tangerine, Crackers, Knot);
    /// <summary>
    /// The position is the day of the card: the first entry belongs to the day of purchase, the
    /// seventh to six days later. Reordering changes what the days already marked as taken stand
    /// for.
    /// </summary>
    private static readonly Prize[][] s_days =
        [[Jade(180)], [Iron(60)], [Prize.Goods(Crackers, 2)], [Jade(100)], [Caskets(4)], [Prize.Goods(Knot)], [GoldenKeys(5)]];

    private static readonly Ware[] s_packs =
    [
        Pack(36005, "压岁红包|Lucky money", 6, 35, Jade(60), Gold(20000), Prize.Goods(Tangerine, 2)),
        Pack(36006, "年货大礼|The New Year's hamper", 30, 20, Jade(300), GoldenKeys(3), Prize.Goods(Crackers), Prize.Goods(Knot)),
    ];

    public SpringRules() : base(FuncType.FUNC_TYPE_SPRINGFESTIVAL, Deed.Recharge)
    {
        On<CSXinChunWeekCardCfgReq>((player, _) => OnRoleLogin(player));
        On<CSXinChunJiziCfgReq>(static (player, _) => PushSets(player));
        On<CSXinChunLimitGiftCfgReq>(static (player, _) => player.Push<CSNotifyXinChunLimitGiftCfg>(static push =>
        {
            foreach (var pack in s_packs)
                push.GiftDataList.Add(new() { BagID = pack.Id, MaxBuyCnt = c_packLimit });
        }));
        OnClaim<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(static (player, req) =>
        {
            // A day that was taken already is refused as such before IsDue counts; a day still to
            // come, or a missing card, is refused as not yet due.
            s_daysTaken.Of(player).Increase(req.SignDay, IsDue(player, req.SignDay));
            return Numbered(s_days, req.SignDay);
        });
        OnClaim<CSXinChunJiziExchangeReq, CSXinChunJiziExchangeRes>(static (player, req) =>
            Numbered(s_sets, req.DangWei).Exchange(player, s_exchanged, req.DangWei, 1));
    }

    public override ActivityType[] Festivals =>
        [ActivityType.ACTIVITY_TYPE_XINCHUN_JIZI, ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT, ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD];

    public override string SavedAs => "NewYearRules";

    /// <summary>The festival's packs. They aren't pushed when the festival opens to the hero: its window requests them.</summary>
    public override IEnumerable<Ware> Wares(Role role) => IsOpen(role) ? [Card(), .. s_packs] : [];

    /// <summary>The card's rewards, also those of the days on which he didn't come.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) =>
        s_card.Of(player).Has(0) ? s_daysTaken.Of(player).TakeRest(Numbered(s_days).Select(static day => ((long)day.Number, day.Entry))) : [];

    protected override void PushConfig(Player player)
    {
        PushSets(player);
        player.Push<CSNotifyXinChunWeekCardCfg>(static push =>
        {
            push.BagID = c_cardId;
            foreach (var (day, prizes) in Numbered(s_days))
            {
                var entry = push.ConfigList.AddNew();
                entry.Days = (uint)day;
                entry.BootyAwardList.AddPrizes(prizes);
            }
        });
    }

    protected override void PushProgress(Player player)
    {
        player.Push<CSNotifyXinChunWeekCardData>(push =>
        {
            var season = Season.Of(player.Role);
            // The stored time doubles as the mark of purchase, since Has asks for a value above 0.
            // CardDay has a meaning only when it is there.
            if (s_card.Of(player).Has(0))
            {
                push.IsBuyWeekCard = 1;
                push.BuyWeekCardTime = (uint)s_card.Of(player)[0];
                push.NowDay = CardDay(player);
                push.EndTime = (int)season.End;
            }

            foreach (var (day, _) in Numbered(s_days))
                push.XinChunWeekCardList.Add(new() { Days = (uint)day, State = (byte)StateOf(player, day) });
        });
        player.Push<CSNotifyXinChunJiziData>(push =>
        {
            foreach (var (id, _) in Numbered(s_sets))
                push.GiftList.Add(new() { DangWei = (uint)id, ExchangeCnt = (uint)s_exchanged.Of(player)[id] });
        });
    }

    /// <summary>The festival's card, which includes a small gift.</summary>
    private static Ware Card()
    {
        var card = OnceASeason(new(c_cardId, ChargeGoods.SpringCard, "新春周卡|New Year's card", c_cardPrice), s_card);
        var gift = Prize.Goods(Dumpling, 2);
        // Adds to Paid instead of replacing it, so that handlers already on the ware run first and
        // aren't lost. The gift is given before the client is told of it.
        return card with { Paid = card.Paid + (player =>
        {
            player.Give(gift);
            player.Push<CSNotifyXinChunGiftBuySuccAward>(push => push.BootyAwardList.AddPrizes(gift));
        }) };
    }

    private static Ware Pack(uint id, string name, int price, int percentToPay, params Prize[] prizes) =>
        new Ware(id, ChargeGoods.SpringGift, name, price, prizes) { Limit = c_packLimit, IsSeasonal = true }.ReducedTo(percentToPay);

    /// <summary>
    /// The day of purchase is day 1, hence the 1 added: bought on day number 100, the card is on
    /// day 102 - 100 + 1 = 3 two days later. The count goes on past 7.
    /// </summary>
    private static int CardDay(Player player) => player.Role.Today.DayNumber - Season.DayOf((uint)s_card.Of(player)[0]).DayNumber + 1;

    private static bool IsDue(Player player, int day) => s_card.Of(player).Has(0) && day <= CardDay(player);

    /// <summary>
    /// Looks at the taken days first, because a day stays due after its reward was taken and would
    /// otherwise be shown as ready again.
    /// </summary>
    private static SignInStateType StateOf(Player player, int day)
    {
        if (s_daysTaken.Of(player).Has(day))
            return SignInStateType.SIGNIN_STATE_DONE;

        return IsDue(player, day) ? SignInStateType.SIGNIN_STATE_CAN : SignInStateType.SIGNIN_STATE_CANNOT;
    }

    private static void PushSets(Player player) => player.Push<CSNotifyXinChunJiziCfg>(static push =>
    {
        foreach (var (id, set) in Numbered(s_sets))
        {
            var entry = push.ConfigList.AddNew();
            entry.DangWei = (uint)id;
            entry.ExchangeCnt = set.Limit;
            foreach (var token in set.Tokens)
                entry.ConsumeList.Add(new() { ItemID = token, ItemCnt = 1 });

            entry.BootyAwardList.AddPrizes(set.Prize);
        }
    });
}
