using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Lineup;

public sealed class LadderTests : ServerTest
{
    /// <summary>Or one defeat by the first would leave him nobody but the guard at the door.</summary>
    [Fact]
    public void The_strongest_hero_is_offered_the_best_four_and_the_last()
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.Role.Base.FightVal = 1_000_000);
        var offer = client.Call<CSWuGuanGetMatchListReq, CSWuGuanGetMatchListRes>();
        var last = Server.Bots.Length + 1;
        Assert.Equal([1, 2, 3, 4, last], offer.MatchList.Take(offer.MatchCnt).Select(static entry => entry.Rank).Order());
    }
}
