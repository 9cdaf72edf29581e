/*
 * Tests festival totals that heroes share, with two connections to one server and a clock moved by
 * hand. The heroes act through OnServer or requests, and a heartbeat then brings them the server's
 * messages, from which a MessageReceived handler keeps the latest total. The clock must be moved
 * before a heartbeat for the server to notice the new day.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Activity;

public sealed class SharedFestivalTests : ServerTest
{
    /// <summary>
    /// What the total contains at the time of this test besides the packs of the heroes.
    /// </summary>
    private const int c_packsOfBots = 12;

    /// <summary>
    /// A fixed Monday morning, set before any hero enters, so that the expected numbers don't
    /// depend on the day of the run.
    /// </summary>
    public SharedFestivalTests() => MachineClock.Seconds = new DateTimeOffset(2026, 3, 2, 8, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Weekend_packs_of_all_heroes_count_together_and_one_buyer_wins_the_prize()
    {
        const int packs = 300;
        var seen = 0;
        using var first = Enter("first");
        using var second = Enter("second");
        // Other messages give null here and leave the last total in place.
        first.MessageReceived = message => seen = (message as CSWeekendGiftBuyTotalNum)?.TotalBuyNum ?? seen;
        // Both heroes entered at the same time, so moving the clock for the first suits the second
        // too.
        AdvanceToFestival(first, ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT);
        foreach (var client in new[] { first, second })
        {
            SendHeartbeat(client);
            OnServer(client, static player =>
            {
                // Runs what follows a payment, without paying.
                for (var i = 0; i < packs; i++) new ZMLBRules().Wares(player.Role).Single().Paid!(player);
            });
        }

        SendHeartbeat(first);
        // 12 + 2 * 300 = 612, so the packs of the second hero reach the first.
        Assert.Equal(c_packsOfBots + (2 * packs), seen);

        // A whole season later the festival is over and its prize has been given.
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        var prizes = 0;
        foreach (var client in new[] { first, second })
        {
            SendHeartbeat(client);
            OnServer(client, player =>
                prizes += player.Role.Get<Mailbox>().Letters.Count(static letter => letter.Title.Contains("锦鲤", StringComparison.Ordinal)));
        }

        // The letters of both heroes are added up, so a prize for each would give 2.
        Assert.Equal(1, prizes);
    }

    [Fact]
    public void Shared_draw_progress_survives_the_end_of_another_heros_season()
    {
        const int given = 40;
        var total = 0;
        using var early = Enter("early");
        // The season of the early hero thus ends two days before that of the late one, within the
        // loop below.
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        using var late = Enter("late");
        late.MessageReceived = message => total = (message as CSSendGlobalDrawOfHeroesPrg)?.CurProgress ?? total;
        AdvanceToFestival(late, ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        SendHeartbeat(late);
        SendHeartbeat(early);
        var before = total;
        OnServer(early, static player => player.Give(QYSHRules.Fragment, given));
        Assert.Equal(0, early.Call<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(static req => req.DrawFragmentCnt = given).Result.Ret);
        for (var day = 0; day < Season.Days; day++)
        {
            SendHeartbeat(late);
            // On day 0 the clock hasn't moved since the fragments were given, and the late hero
            // still sees the old total. From the next day on it must include the 40, also after
            // the early hero's season has ended.
            Assert.Equal(day == 0 ? before : before + given, total);
            MachineClock.Seconds += ServerClock.DaySeconds;
        }
    }

    private void AdvanceToFestival(TestConnection client, ActivityType festival) =>
        OnServer(client, player => MachineClock.Seconds += Season.Of(player.Role).SecondsUntil(festival));

    private static void SendHeartbeat(TestConnection client) => Assert.True(client.CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id)));
}
