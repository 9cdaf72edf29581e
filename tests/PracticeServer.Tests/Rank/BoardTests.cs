using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Rank;

public sealed class BoardTests : ServerTest
{
    /// <summary>Otherwise a player's second hero would stand below his first one for good.</summary>
    [Fact]
    public void A_hero_who_stays_away_leaves_the_board_and_gets_his_reward_when_he_returns()
    {
        const int best = 30;
        var board = RequestDispatcher.Features.OfType<EndlessRules>().Single().Boards.Single();
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.Role.Get<EndlessRecords>().DailyBest = best;
            Assert.Equal(1, board.PlaceOf(player));
        });
        MachineClock.Seconds += 3 * ServerClock.DaySeconds;
        OnServer(client, player => Assert.Equal(0, board.PlaceOf(player)));
        client.Enter("hero");
        OnServer(client, static player => Assert.Contains(
            player.Role.Get<Mailbox>().Letters, static letter => letter.Enclosures.Count > 0 && letter.Title.Contains("Bronze men")));
    }
}
