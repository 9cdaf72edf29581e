/*
 * Checks the festivals in which heroes share one total: weekend packs with a koi prize, the
 * picture made of fragments, and the rockets. Each test enters with two heroes, moves the common
 * clock to the festival by the season of one of them, and lets them contribute in turn. Totals are
 * read from messages that the server sends along with a heartbeat, or from a query, while prizes
 * are looked up in the mailboxes. As a season belongs to a hero, two heroes who entered on
 * different days see it end on different days.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Festivals;

public sealed class SharedFestivalTests : ServerTest
{
    private const int c_packsOfBots = 12;

    /// <summary>
    /// xUnit creates the class anew for each test case, so each begins on the same Monday morning.
    /// </summary>
    public SharedFestivalTests() => MachineClock.Seconds = new DateTimeOffset(2026, 3, 2, 8, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Weekend_packs_of_all_heroes_count_together_and_one_buyer_wins_the_prize()
    {
        const int packs = 300;
        var seen = 0;
        using var first = EnterGrown("first");
        using var second = EnterGrown("second");
        // Other kinds of messages leave the number as it was, so it holds the last total that was
        // sent.
        first.MessageReceived = message => seen = (message as CSWeekendGiftBuyTotalNum)?.TotalBuyNum ?? seen;
        AdvanceToFestival(first, ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT);
        foreach (var client in new[] { first, second })
        {
            SendHeartbeat(client);
            Buy(client, packs);
        }

        // The first hero's last heartbeat came before the second hero's purchase. Only a new one
        // can show him 12 + 2 × 300 = 612.
        SendHeartbeat(first);
        Assert.Equal(c_packsOfBots + (2 * packs), seen);

        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        var prizes = 0;
        foreach (var client in new[] { first, second })
        {
            SendHeartbeat(client);
            // The letters of both are added up, because the test leaves open which of them wins.
            OnServer(client, player =>
                prizes += player.Role.Get<Mailbox>().Letters.Count(static letter => letter.Title.Contains("锦鲤", StringComparison.Ordinal)));
        }

        Assert.Equal(1, prizes);
    }

    /// <summary>Three hundred packs are enough to win against the bots.</summary>
    [Fact]
    public void The_koi_waits_for_a_winner_who_stays_away_while_others_buy_in_the_next_event()
    {
        const int packs = 300;
        using var winner = EnterGrown("winner");
        using var other = EnterGrown("other");
        AdvanceToFestival(winner, ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT);
        SendHeartbeat(winner);
        Buy(winner, packs);
        MachineClock.Seconds += Calendar.Turns * Season.Days * ServerClock.DaySeconds;
        SendHeartbeat(other);
        // The other hero buys in the next event before the winner is back, so the old result must
        // outlast the new sales.
        Buy(other, 1);
        SendHeartbeat(winner);
        OnServer(winner, static player => Assert.Single(
            player.Role.Get<Mailbox>().Letters, static letter => letter.Title.Contains("锦鲤", StringComparison.Ordinal)));
    }

    [Fact]
    public void Shared_draw_progress_survives_the_end_of_another_heros_season()
    {
        const int given = 40;
        var total = 0;
        using var early = EnterGrown("early");
        // The early hero is two days ahead, so his season ends while the late hero's is still
        // running.
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        using var late = EnterGrown("late");
        late.MessageReceived = message => total = (message as CSSendGlobalDrawOfHeroesPrg)?.CurProgress ?? total;
        AdvanceToFestival(late, ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        SendHeartbeat(late);
        SendHeartbeat(early);
        // The total needn't begin at zero, so the gift is measured against what was there before.
        var before = total;
        OnServer(early, static player => player.Give(QYSHRules.Fragment, given));
        Assert.Equal(0, early.Call<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(static req => req.DrawFragmentCnt = given).Result.Ret);
        for (var day = 0; day < Season.Days; day++)
        {
            SendHeartbeat(late);
            // Checked on each day of a whole season, which surely includes the day on which the
            // early hero's season ends.
            Assert.Equal(before + given, total);
            MachineClock.Seconds += ServerClock.DaySeconds;
        }
    }

    [Fact]
    public void A_picture_that_others_complete_also_rewards_who_has_left()
    {
        const int given = 200;
        using var mender = EnterGrown("mender");
        using var guest = EnterGrown("guest");
        AdvanceToFestival(guest, ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        SendHeartbeat(guest);
        // He leaves before the fragments are given, so the completion finds him offline.
        guest.Call<CSActLogoutReq, CSActLogoutRes>();
        OnServer(mender, static player => player.Give(QYSHRules.Fragment, given));
        Assert.Equal(0, mender.Call<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(static req => req.DrawFragmentCnt = given).Result.Ret);
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        guest.Enter("guest");
        OnServer(guest, static player => Assert.Contains(
            player.Role.Get<Mailbox>().Letters, static letter => letter.Title.EndsWith("Gathering") && letter.Prizes().Contains(Prize.Diamond(100))));
    }

    [Fact]
    public void The_rockets_of_all_heroes_never_become_fewer()
    {
        using var early = Enter("early");
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        using var late = Enter("late");
        AdvanceToFestival(late, ActivityType.ACTIVITY_TYPE_YANHUA);
        OnServer(early, static player => player.Give(CurrencyType.CURRENCY_DIAMOND, 10_000));
        for (var i = 0; i < 10; i++)
            Assert.Equal(0, early.Call<CSYanHuaActBuyItemReq, CSYanHuaActBuyItemRes>(static req => req.BuyItemCnt = 30).Result.Ret);

        for (var (day, before) = (0, 0u); day < Season.Days; day++)
        {
            var total = late.Call<CSQueryYanHuaActSvrItemCntReq, CSQueryYanHuaActSvrItemCntRes>(static _ => { }).SvrTotalItemCnt;
            // Ten purchases of 30 make at least 300 rockets. From then on each day's total is the
            // lower limit of the next, so equal totals pass and a smaller one fails.
            Assert.InRange(total, Math.Max(before, 300), uint.MaxValue);
            before = total;
            MachineClock.Seconds += ServerClock.DaySeconds;
        }
    }

    /// <summary>Enters with a hero to whom all festivals of these tests are open.</summary>
    private TestConnection EnterGrown(string account)
    {
        var client = Enter(account);
        OnServer(client, static player => player.GrowTo(60));
        return client;
    }

    /// <summary>Gives a hero so many koi packs as if he had paid for them.</summary>
    private void Buy(TestConnection client, int packs) => OnServer(client, player =>
    {
        // Calls what follows a payment directly, once for each pack. Single demands that exactly
        // one ware is on offer to this hero, so a call outside the festival may fail here.
        for (var i = 0; i < packs; i++)
            new ZMLBRules().Wares(player.Role).Single().Paid!(player);
    });

    /// <summary>
    /// The distance is that of the given hero's season, but the clock moves for all heroes.
    /// </summary>
    private void AdvanceToFestival(TestConnection client, ActivityType festival) =>
        OnServer(client, player => MachineClock.Seconds += Season.Of(player.Role).SecondsUntil(festival));

    private static void SendHeartbeat(TestConnection client) => Assert.True(client.CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id)));
}
