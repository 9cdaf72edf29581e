using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Activity;

public sealed class SharedFestivalTests : ServerTest
{
    private const int c_botPacks = 12;

    public SharedFestivalTests() => MachineClock.Seconds = new DateTimeOffset(2026, 3, 2, 8, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Heroes_see_each_others_weekend_packs_and_one_of_them_wins()
    {
        const int packs = 300;
        var seen = 0;
        using var first = Enter("first");
        using var second = Enter("second");
        first.Heard = message => seen = (message as CSWeekendGiftBuyTotalNum)?.TotalBuyNum ?? seen;
        Await(first, ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT);
        foreach (var line in new[] { first, second })
        {
            Beat(line);
            OnServer(line, static player =>
            {
                for (var i = 0; i < packs; i++) new ZMLBRules().Wares(player.Role).Single().Paid!(player);
            });
        }

        Beat(first);
        Assert.Equal(c_botPacks + (2 * packs), seen);

        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        var prizes = 0;
        foreach (var line in new[] { first, second })
        {
            Beat(line);
            OnServer(line, player => prizes +=
                player.Role.Get<Mailbox>().Letters.Count(static letter => letter.Title.Contains("锦鲤", StringComparison.Ordinal)));
        }

        Assert.Equal(1, prizes);
    }

    [Fact]
    public void A_mended_picture_stays_whole_when_another_heros_season_ends()
    {
        const int given = 40;
        var total = 0;
        using var early = Enter("early");
        MachineClock.Seconds += 2 * ServerClock.DaySeconds;
        using var late = Enter("late");
        late.Heard = message => total = (message as CSSendGlobalDrawOfHeroesPrg)?.CurProgress ?? total;
        Await(late, ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES);
        Beat(late);
        Beat(early);
        var before = total;
        OnServer(early, static player => player.Give(QYSHRules.Fragment, given));
        Assert.Equal(0, early.Ask<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(static req => req.DrawFragmentCnt = given).Result.Ret);
        for (var day = 0; day < Season.Days; day++)
        {
            Beat(late);
            Assert.Equal(day == 0 ? before : before + given, total);
            MachineClock.Seconds += ServerClock.DaySeconds;
        }
    }

    private void Await(TestConnection line, ActivityType festival) =>
        OnServer(line, player => MachineClock.Seconds += Season.Of(player.Role).SecondsUntil(festival));

    private static void Beat(TestConnection line) => Assert.True(line.Ask(line.Make(Command<CSHeatBeatReq>.Id)));
}
