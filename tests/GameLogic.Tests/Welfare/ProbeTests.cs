/*
 * Checks that a season's end brings letters for the purchases and tallies planted on the server,
 * and that neither the next day nor a further season repeats them.
 */
using GameLogic.Tests.Session;
using PracticeServer;

namespace GameLogic.Tests.Welfare;

public class ProbeTests : SessionTest
{
    [Fact]
    public void Paid_gifts_come_once_by_mail()
    {
        Enter();
        OnServer(static player =>
        {
            // All entries go to the pages of the current season, so no letter may come before it
            // ends.
            player.Role.GetThisSeason<WaresBought>().Counts[34007] = 1;
            var tally = new TallyPage("LuckyWeekRules").ThisSeason(player.Role);
            (tally[-3], tally[-7], tally[1], tally[2]) = (1, 1, 1, 1);
            var bags = new TallyPage("LuckyBagRules").ThisSeason(player.Role);
            (bags[0], bags[1], bags[-1]) = (1, 1, 1);
        });
        Assert.Equal((0, 0), Letters());
        Server.Advance(Season.Days * ServerClock.DaySeconds);
        OnServer(static player => player.UpdateDay());
        Assert.Equal((2, 5 + 12), Letters());
        Server.Advance(ServerClock.DaySeconds);
        OnServer(static player => player.UpdateDay());
        Assert.Equal((2, 5 + 12), Letters());
        Server.Advance(Season.Days * ServerClock.DaySeconds);
        OnServer(static player => player.UpdateDay());
        Assert.Equal((2, 5 + 12), Letters());
    }

    /// <summary>
    /// Counts the letters with that phrase in their title and sums their enclosures; other mail is
    /// left out. The lambda fills count, so OnServer must have run it before returning.
    /// </summary>
    private (int, int) Letters()
    {
        var count = (0, 0);
        OnServer(player =>
        {
            var letters = player.Role.Get<Mailbox>().Letters.FindAll(static letter => letter.Title.Contains("Gifts that were"));
            count = (letters.Count, letters.Sum(static letter => letter.Enclosures.Count));
        });
        return count;
    }
}
