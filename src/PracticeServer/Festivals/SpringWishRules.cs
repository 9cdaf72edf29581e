/*
 * Lets the hero choose four of eight prizes on a day of the season and collect them on a later
 * one, and sells three gifts in a fixed order. A choice is saved in s_wishes as a bit mask under
 * its day, and GetWishes turns the mask back into prizes. ReadyDay finds the earliest past day
 * that has a mask but no mark in s_received; the claim and PushProgress both use it, so the window
 * shows the wish that the next claim grants. What is left over is granted by TakeUnclaimed,
 * without doubling.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Wish of the New Year (Festivals/NewYear). Lets a hero choose wishes until midnight, and grants them on any later day; twice if he has spent notes on
/// that day.
/// </summary>
public sealed class SpringWishRules : Festival
{
    /// <summary>Number of wishes to choose.</summary>
    private const int c_picks = 4;

    /// <summary>States of the last wishes for the client.</summary>
    private const int c_ready = 1, c_received = 2;

    /// <summary>The chosen wishes of each day, one bit for each option.</summary>
    private static readonly TallyPage s_wishes = new("wish");

    /// <summary>
    /// Received wishes are marked by their day. Of the gifts just the number bought is kept, under
    /// key 0, which suffices because they are sold in order.
    /// </summary>
    private static readonly TallyPage s_received = new("wish received"), s_giftsBought = new("wish gift");

    /// <summary>
    /// The position, from 1, is both the id sent to the client and the bit in the saved mask. New
    /// options belong at the end, or saved wishes change their meaning; beyond 30 the mask of an
    /// int could turn negative, and Has would miss it.
    /// </summary>
    private static readonly Prize[] s_options =
    [
        Prize.Goods(SpringRules.Dumpling, 2), Prize.Goods(SpringRules.Tangerine), Prize.Goods(SpringRules.Crackers),
        Jade(30), Gold(6000), Iron(20), Pills(2), BronzeKeys(1),
    ];

    /// <summary>Gifts to buy for jade, one after the other, each after so many days of logging in.</summary>
    private static readonly (int Day, int Price, Prize[] Prizes)[] s_gifts =
    [
        (1, 30, [Prize.Goods(SpringRules.Dumpling, 2), Prize.Goods(SpringRules.Tangerine), Gold(5000)]),
        (3, 90, [Prize.Goods(SpringRules.Knot), Caskets(2), Iron(30)]),
        (5, 180, [Prize.Goods(SpringRules.Knot), GoldenKeys(2), ArtPages(10)]),
    ];

    public SpringWishRules() : base(FuncType.FUNC_TYPE_SPRINGFESTIVAL, Deed.Recharge)
    {
        On<CSXinChunWishAwardCfgReq>((player, _) => OnRoleLogin(player));
        OnQuery<CSXinChunWishCumuGiftCfgReq, CSXinChunWishCumuGiftCfgRes>(static (_, _, res) =>
        {
            foreach (var (day, price, prizes) in s_gifts)
            {
                var entry = res.CumuGiftCfg.AddNew();
                entry.Day = day;
                entry.CurrencyType = (int)CurrencyType.CURRENCY_DIAMOND;
                entry.CurrencyCnt = price;
                entry.BootyAwardList.AddPrizes(prizes);
            }
        });
        OnRequest<CSChangeWishAwardReq, CSChangeWishAwardRes>(static (player, req, _) =>
        {
            var picks = req.BootyList.Select(static pick => (int)pick.BootyID);
            // Drops unknown ids and repeated ones before counting. Without Distinct a repeated id
            // would be added twice to the mask below and set the bit of another option.
            var options = picks.Where(static id => id >= 1 && id <= s_options.Length).Distinct().ToList();
            Refusal.Unless(options.Count == c_picks && req.Day == DayOf(player), RefusalReason.NoSuchThing);
            // A wish is collected on a later day, so the last day of the season takes none.
            Refusal.Unless(req.Day < Season.Days, RefusalReason.WishTooLate);
            // Options 1, 2, 4 and 8 give 2 + 4 + 16 + 256 = 278. A new choice on the same day
            // replaces the former one.
            s_wishes.Of(player)[req.Day] = options.Sum(static id => 1 << id);
        });
        OnClaim<CSReceiveWishAwardReq, CSReceiveWishAwardRes>(static (player, _) =>
        {
            var day = ReadyDay(player);
            // Day 0 stands for no wish and is refused here, so key 0 is never marked. If several
            // days are ready, one request grants the earliest of them.
            s_received.Of(player).Increase(day, day != 0);
            return [.. GetWishes(player, day).Select(option => option.Entry.Times(HasSpentNotes(player) ? 2 : 1))];
        });
        OnClaim<CSBuyXinChunWishCumuGiftReq, CSBuyXinChunWishCumuGiftRes>(static (player, req) =>
        {
            // The raised count is the number of the gift to sell. After one purchase it is 2, so
            // the request must name day 3, and the hero needs at least three visits.
            var number = ++s_giftsBought.Of(player)[0];
            var (day, price, prizes) = Numbered(s_gifts, number);
            Refusal.Unless(day == req.Day && day <= CountVisits(player), RefusalReason.NotYet);
            player.Pay(CurrencyType.CURRENCY_DIAMOND, (uint)price);
            return prizes;
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_XINCHUN_WISH];

    public override string SavedAs => "WishRules";

    public override uint ResultTime => LastEvening;

    /// <summary>The wishes of all days, once.</summary>
    public override IEnumerable<Prize> TakeUnclaimed(Player player) => s_received.Of(player).TakeRest(
        from day in Enumerable.Range(1, Season.Days)
        where s_wishes.Of(player).Has(day)
        select ((long)day, GetWishes(player, day).Select(static option => option.Entry).ToArray()));

    protected override void PushConfig(Player player) => player.Push<CSXinChunWishAwardCfg>(push =>
    {
        push.WishDay = (uint)DayOf(player);
        push.AwardLimitCnt = c_picks;
        foreach (var option in Numbered(s_options))
            FillOption(option, push.AwardList.AddNew());
    });

    protected override void PushProgress(Player player) => player.Push<CSXinChunWishAwardData>(push =>
    {
        var today = DayOf(player);
        var ready = ReadyDay(player);
        push.EndTime = (int)Season.Of(player.Role).End;
        push.WishDay = today;
        push.LoginDay = CountVisits(player);
        push.IsCharge = Flag(ready != 0 && HasSpentNotes(player));

        // Without a wish to collect, the window shows today's. Until that is chosen, it says that yesterday's was received.
        if (ready != 0)
        {
            push.LastWishDay = ready;
            push.IsReveive = c_ready;
        }
        else
        {
            push.LastWishDay = today;
            // On the first day this asks for day 0, which is never marked, so the state is 0.
            push.IsReveive = !s_wishes.Of(player).Has(today) && s_received.Of(player).Has(today - 1) ? c_received : 0;
        }

        var wish = push.AwardDataList.AddNew();
        wish.Day = (uint)push.LastWishDay;
        foreach (var option in GetWishes(player, push.LastWishDay))
            FillOption(option, wish.OptData.AddNew());

        // The gifts bought are the first ones of the list, so their number is enough to name them.
        // The last round leaves the day of the latest purchase in LastBuyCumuDay.
        foreach (var gift in s_gifts.Take(s_giftsBought.Of(player)[0]))
        {
            push.CumuBootyData.Add(new() { Day = gift.Day });
            push.LastBuyCumuDay = gift.Day;
        }
    });

    private static int DayOf(Player player) => Season.Of(player.Role).Day;

    private static int CountVisits(Player player) => player.Role.GetThisSeason<Deeds>()[Deed.Visit];

    private static bool HasSpentNotes(Player player) => player.Role.GetToday<Deeds>()[Deed.Recharge] > 0;

    /// <returns>The day whose wish can be collected; 0 for none.</returns>
    private static int ReadyDay(Player player) =>
        Enumerable.Range(1, DayOf(player) - 1).FirstOrDefault(day => s_wishes.Of(player).Has(day) && !s_received.Of(player).Has(day));

    /// <summary>
    /// A day without a choice has the mask 0 and yields nothing.
    /// </summary>
    private static IEnumerable<(int Number, Prize Entry)> GetWishes(Player player, int day) =>
        Numbered(s_options).Where(option => (s_wishes.Of(player)[day] & (1 << option.Number)) != 0);

    private static void FillOption((int Number, Prize Prize) option, CSXinChunWishAwardEntry entry)
    {
        entry.BootyID = option.Number;
        entry.BootyAwardList.AddPrizes(option.Prize);
    }
}
