using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Shop;

public sealed class MonthCardTests : ServerTest
{
    [Fact]
    public void Who_stays_away_gets_the_daily_gifts_by_mail_once_and_claims_todays_himself()
    {
        const int moonCard = 1, daysAway = 10, jadeADay = 20;
        using var client = Enter("hero");
        OnServer(client, static player => new SuperMonthCardRules().Wares(player.Role).First().Paid!(player));
        Assert.Equal(0, Claim());
        MachineClock.Seconds += daysAway * ServerClock.DaySeconds;
        client.Enter("hero").Enter("hero");
        OnServer(client, static player => Assert.Single(
            player.Role.Get<Mailbox>().Letters,
            static letter => letter.Enclosures.Exists(static gift => gift.Count == (daysAway - 1) * jadeADay)));
        Assert.Equal(0, Claim());

        int Claim() => client.Call<CSRecvSuperMonthCardAwardReq, CSRecvSuperMonthCardAwardRes>(static req => req.MonthCardType = moonCard).Result.Ret;
    }
}
