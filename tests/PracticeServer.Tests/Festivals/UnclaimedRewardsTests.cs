/*
 * Checks what becomes of rewards that a hero has earned in an event but not claimed: they come to
 * him by letter when he enters after its end. The large test does the deeds, finishes each event
 * by its own requests, stays away for several seasons and then compares the letters with the table
 * of events. The others look at special cases: a second login, a clock that goes back, records
 * from before an update, and events that open late. Some of them ask the rules directly through
 * TakeUnclaimed, the others read the mailbox through TakeLetters, which also empties it.
 */
using System.Text.Json;
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Festivals;

public sealed class UnclaimedRewardsTests : ServerTest
{
    /// <summary>More than enough for every task.</summary>
    private const int c_deeds = 1000;

    /// <summary>Seasons until the hero comes back. Then the next festivals have their turn, and the next kind of wheel.</summary>
    private const int c_seasonsAway = (2 * 5) + 1;

    /// <summary>The events by the titles of their letters, with a prize that must be in it, and what it takes besides the deeds that tasks count.</summary>
    private static readonly (string Title, Prize Prize, Action<TestConnection> Finish)[] s_events =
    [
        ("Adventure", Prize.Goods(30101, 2 + 4 + 3), static _ => { }),
        ("Carnival", Prize.Diamond(10 + 20 + 10 + 30), static _ => { }),

        // For lucky bags, spent jade, spent notes and logins.
        ("Events", Gifts.GoldenKeys(2 + 2 + (1 + 3 + 5 + 10) + 1), static client => client.Call<CSFuDaiActUnlockReq, CSFuDaiActUnlockRes>()),

        // For the first box and achievement, the steps that he bought, and the item that he bought after using the free one.
        ("Fruit feast", Prize.Gold(2000 + 2000 + (30 * 300) + 1200), static client =>
        {
            const int chop = 3;
            client.Call<CSXianGuoFinStepReq, CSXianGuoFinStepRes>(static req => req.FruitData.FruitData = [new(), new(), new()]);
            // The 30 steps make up 30 × 300 = 9,000 of the expected gold.
            client.Call<CSXianGuoBuyStepsReq, CSXianGuoBuyStepsRes>(static req => req.Count = 30);
            client.Call<CSXianGuoItemUseReq, CSXianGuoItemUseRes>(static req => req.ItemID = chop);
            // The use before this one took the free item. This one is paid for and accounts for
            // the last 1,200 gold.
            client.Call<CSXianGuoItemBuyReq, CSXianGuoItemBuyRes>(static req => req.ItemID = chop);
        }),
        ("Gathering", Prize.Diamond(100 + 100), static client =>
            client.Call<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(static req => req.DrawFragmentCnt = 100)),
        ("Harvest", Prize.Goods(22304), static _ => { }),
        ("Hero pass", Prize.Goods(21004), static _ => { }),
        ("Ingots", Gifts.BronzeKeys(2), static client => client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(static req => req.GoodsID = 33001)),
        ("Iron fist", Prize.Diamond(300), static client =>
        {
            // Strikes until the server refuses, so the loop relies on the strikes running out.
            while (client.Call<CSPowerJiangHuFistReq, CSPowerJiangHuFistRes>().Result.Ret == 0)
            {
            }
        }),
        ("Lane fair", Prize.Gold((c_deeds + 30 + 6) * 1000), static _ => { }), // The other notes are the prices of what he buys here.
        ("Lanterns", Prize.Goods(Gifts.Lantern, 8 * 2), static _ => { }),
        ("Lucky week", Gifts.Caskets(4), static client =>
        {
            // The prizes for days 3 and 7 are chosen before the card is bought.
            foreach (var day in new uint[] { 3, 7 })
                client.Call<CSChangeLuckyWeekCardReq, CSChangeLuckyWeekCardRes>(req => (req.Day, req.BootyID) = (day, 1));

            client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(static req => req.GoodsID = 34007);
        }),
        ("Moon Feast", Prize.Gold(3000 + 8000 + 3000 + (13 * 500)), static _ => { }), // with 13 tokens
        ("New Year", Prize.Diamond(100 + 30), static client =>
        {
            client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(static req => req.GoodsID = 36004);
            client.Call<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(static req => req.SignDay = 1);
            client.Call<CSChangeWishAwardReq, CSChangeWishAwardRes>(static req =>
            {
                req.Day = 1;
                // Puts four different wishes on the list of day 1.
                for (var i = 1u; i <= 4; i++)
                    req.BootyList.Add(new() { BootyID = i });
            });
        }),
        ("Pagoda", Prize.Diamond(100), static client =>
        {
            // That makes 300 draws, in requests of ten.
            for (var i = 0; i < 30; i++)
                client.Call<CSPeakActDrawReq, CSPeakActDrawRes>(static req => req.DrawCnt = 10);
        }),
        ("Peach Feast", Prize.Goods(Gifts.Arrow, 4 * 2), static _ => { }),
        ("Rocket night", Prize.Diamond(60), static _ => { }),
        ("Treasury", Prize.Goods(DrawGoods.ShapingPill, 5), static client =>
            client.Call<CSXianJunActTurnReq, CSXianJunActTurnRes>(static req => req.TurnCnt = 10)),
        ("Wheel", Prize.Gold(5000), static client =>
            client.Call<CSTurntableTurnReq, CSTurntableTurnRes>(static req => (req.TurnTableType, req.TurnCnt) = (1, 10))),
        ("Wishes", Gifts.BronzeKeys(2), static client =>
        {
            client.Call<CSTimeLuckActChooseAwardReq, CSTimeLuckActChooseAwardRes>(static req =>
            {
                // Each lantern has a different prize.
                for (var cell = 1u; cell <= 13; cell++)
                    req.ChooseDataList.Add(new() { GridID = cell, BootyID = (cell switch { 1 => 100u, <= 5 => 200u, _ => 300u }) + (cell % 8) });
            });
            client.Call<CSTimeLuckActLotteryReq, CSTimeLuckActLotteryRes>(static req => req.LotteryCnt = 10);
        }),
    ];

    /// <summary>Others play meanwhile, and their rankings look at him. The newcomer hasn't unlocked any of the events.</summary>
    [Fact]
    public void What_is_unclaimed_at_the_end_comes_in_one_letter_for_each_event_however_late_the_hero_returns()
    {
        // A fixed seed makes the draws below repeat from run to run.
        ServerRandom.Instance = new(Seed);
        using var client = EnterRich("hero", new(new(Seed)));
        using var newcomer = Enter("newcomer");
        // The turn is kept with each letter, because an event that returns sends a letter of the
        // same title again.
        List<(int Turn, Mailbox.Letter Letter)> letters = [];
        for (var turn = 0; turn < Calendar.Turns; turn++)
        {
            // Both heroes do the same deeds, so that only the locked events can explain why the
            // newcomer gets no letter.
            foreach (var one in new[] { client, newcomer })
                OnServer(one, static player => Array.ForEach(Enum.GetValues<Deed>(), deed => player.CountDeed(deed, c_deeds)));

            Array.ForEach(s_events, one => one.Finish(client));
            // The clock goes season by season, and the newcomer's heartbeat makes the server work
            // in each of them while the hero stays silent.
            for (var season = 0; season < c_seasonsAway; season++)
            {
                MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
                newcomer.Call<CSHeatBeatReq, CSHeatBeatRes>();
                // Computes each ranking while the hero's record is out of date. A board that
                // throws on it fails the test.
                Server.RunLocked(() => Assert.All(RequestDispatcher.Features.SelectMany(static feature => feature.Boards), board => board.Ranking(Server)));
            }

            // The second login follows at once and must not send the letters again.
            client.Enter("hero").Enter("hero");
            letters.AddRange(TakeLetters(client).Select(letter => (turn, letter)));
        }

        // Two letters of one title in the same turn would make the distinct count smaller.
        Assert.Equal(letters.Count, letters.DistinctBy(static found => (found.Turn, found.Letter.Title)).Count());
        // An event needs to show its prize in one of the turns, not in each. The bar before the
        // title makes the match cover the whole name and not just the end of a longer one.
        Assert.All(s_events, one =>
            Assert.Contains(letters, found => found.Letter.Title.EndsWith($"|{one.Title}") && found.Letter.Prizes().Contains(one.Prize)));
        Assert.Empty(TakeLetters(newcomer));
    }

    /// <summary>In the third season the wheel is the patron's.</summary>
    [Fact]
    public void Draws_that_were_paid_for_and_not_made_bring_their_price_once()
    {
        // The 16 notes earn 11 cups at 1,000 gold and 2 turns at 30 jade, so 11,000 gold and 60
        // jade are due.
        const int notes = 16, cups = 3 + 8, goldForCup = 1000, turns = 2, jadeForTurn = 30;
        using var client = Enter("hero");
        MachineClock.Seconds += 2 * Season.Days * ServerClock.DaySeconds;
        client.Enter("hero");
        OnServer(client, static player =>
        {
            player.CountDeed(Deed.Recharge, notes);
            Assert.Equal([Prize.Gold(cups * goldForCup)], TakeRest<QuShuiLiuShangRules>());
            Assert.Equal([Prize.Diamond(turns * jadeForTurn)], TakeRest<LuckWheelRules>());
            // Taking the rest also marks it as taken, so asking again brings nothing.
            Assert.Empty(TakeRest<QuShuiLiuShangRules>().Concat(TakeRest<LuckWheelRules>()));

            // As if an update had made them dearer.
            player.Role.GetThisSeason<Deeds>().Counts.Clear();
            // More draws have now been paid out than the deeds allow. The difference must count as
            // nothing.
            Assert.Empty(TakeRest<QuShuiLiuShangRules>().Concat(TakeRest<LuckWheelRules>()));

            // Asks the one feature of this type, without login or letter. Single fails if there
            // are none or several.
            IEnumerable<Prize> TakeRest<T>() where T : Feature => RequestDispatcher.Features.OfType<T>().Single().TakeUnclaimed(player);
        });
    }

    /// <summary>The patron's wheel had its first two chests after 5 and 10 turns once.</summary>
    [Fact]
    public void Chests_that_were_opened_before_an_update_moved_them_stay_open()
    {
        using var client = Enter("hero");
        MachineClock.Seconds += 2 * Season.Days * ServerClock.DaySeconds;
        client.Enter("hero");
        OnServer(client, static player =>
        {
            // Writes the stored form of the tally directly: 12 draws, with the chests at 5 and 10
            // opened. The number must be that of the current season for the record to belong to
            // it.
            player.Role.Features["WheelTally season"] =
                JsonSerializer.SerializeToElement(new { Season.Of(player.Role).Number, Record = new { Draws = 12, Opened = (uint[])[5, 10] } });
            // The list is compared as a whole and in order, so a prize too many fails just like a
            // missing one.
            Assert.Equal(
                [Gifts.GoldenKeys(1), Prize.Gold(10000), Prize.Goods(DrawGoods.JadeStone), Prize.Diamond(100)],
                RequestDispatcher.Features.OfType<LuckWheelRules>().Single().TakeUnclaimed(player));
        });
    }

    [Fact]
    public void A_clock_that_goes_back_over_the_end_of_an_event_brings_nothing_twice()
    {
        using var client = EnterRich("hero", new(new(Seed)));
        OnServer(client, static player => player.CountDeed(Deed.WinLevel, c_deeds));
        // Goes to the last day, over the end, back by a day and over the end again, with a login
        // after each step.
        foreach (var days in new[] { Season.Days - 1, 1, -1, 1 })
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            client.Enter("hero");
        }

        // The end was crossed twice, but exactly one letter may tell of it.
        Assert.Single(TakeLetters(client), static letter => letter.Title.EndsWith("Carnival"));
    }

    /// <summary>The lane fair was in the first season once, and is in the third now.</summary>
    [Fact]
    public void Points_of_a_fair_that_an_update_has_moved_to_another_season_still_bring_gold()
    {
        const int notes = 12;
        using var client = EnterRich("hero", new(new(Seed)));
        // Gives the deed to the fair's own rules, so that points are recorded in a season in which
        // the fair isn't held. Its 12 notes are worth 12,000 gold.
        OnServer(client, static player => RequestDispatcher.Features.OfType<ThemeShopRules>().Single().OnDeed(player, Deed.Recharge, notes));
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        client.Enter("hero");
        Assert.Contains(TakeLetters(client), static letter => letter.Title.EndsWith("Lane fair") && letter.Prizes().Contains(Prize.Gold(notes * 1000)));
    }

    /// <summary>On the first day of his second season he unlocks nearly all events.</summary>
    [Fact]
    public void What_opens_today_brings_no_rewards_of_earlier_days()
    {
        using var client = Enter("hero");
        OnServer(client, static player => Array.ForEach(Enum.GetValues<Deed>(), deed => player.CountDeed(deed, c_deeds)));
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        client.Enter("hero");
        // He grows only after the deeds of the first season are done, so the events that open now
        // have no claim to them.
        OnServer(client, static player => player.GrowTo(60));
        client.Enter("hero").Enter("hero");
        Assert.Empty(TakeLetters(client));
    }

    [Fact]
    public void What_the_rules_say_keeps_is_still_there_when_its_event_returns()
    {
        const uint die = 30101, compass = 28011;
        uint[] goods =
        [
            die, compass, Gifts.Lantern, Gifts.Riddle, Gifts.Arrow, DrawGoods.Rocket, QYSHRules.Fragment, QYSHRules.Ticket,
            SpringRules.Dumpling, SpringRules.Tangerine, SpringRules.Crackers, SpringRules.Knot,
        ];
        CurrencyType[] currencies =
        [
            CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL, CurrencyType.CURRENCY_POWER_COIN, CurrencyType.CURRENCY_TREASURE_SCORE,
            CurrencyType.CURRENCY_XIANJUN_BAOJIN,
        ];
        using var client = EnterRich("hero", new(new(Seed)));
        var before = Held();
        // He must own some of each, or goods that he never had would pass as kept.
        Assert.DoesNotContain(0u, before);
        // He enters after each season, so that whatever its end takes away is taken before the
        // next one.
        for (var season = 0; season < Calendar.Turns; season++)
        {
            MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
            client.Enter("hero");
        }

        Assert.Equal(before, Held());

        uint[] Held()
        {
            uint[] held = [];
            // Goods come first and currencies after them, in a fixed order, so the arrays from
            // before and after can be compared place by place.
            OnServer(client, player => held =
            [
                .. goods.Select(item => player.GetOrAddStack(item).Count),
                .. currencies.Select(currency => player.Role.Money(currency)),
            ]);
            return held;
        }
    }

    /// <summary>
    /// Returns the letters about unclaimed rewards, which are known by their text, and deletes all
    /// letters, so that the next call sees only what has arrived since.
    /// </summary>
    private List<Mailbox.Letter> TakeLetters(TestConnection client)
    {
        List<Mailbox.Letter> letters = [];
        OnServer(client, player =>
        {
            letters = player.Role.Get<Mailbox>().Letters.FindAll(static letter => letter.Text.Contains("still unclaimed"));
            player.Role.Get<Mailbox>().Letters.Clear();
        });
        return letters;
    }
}
