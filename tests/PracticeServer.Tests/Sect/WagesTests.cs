/*
 * Lets a hero join a sect, collect the day's wages and climb to the highest office, then repeats
 * the climb in a second sect, counting his gold on the server after each.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Sect;

public sealed class WagesTests : ServerTest
{
    [Fact]
    public void A_promotion_raises_the_wages_of_the_day_but_not_again_in_another_sect()
    {
        const uint first = 1, second = 2, highestOffice = 4, highestWages = 4000;
        using var client = EnterRich("hero", new(new(Seed)));
        var before = CountGold();
        client.Call<CSJoinMenPaiReq, CSJoinMenPaiRes>(static req => req.MenPaiID = first);
        client.Call<CSMenPaiGetOfficeAwardReq, CSMenPaiGetOfficeAwardRes>();
        Rise();
        Assert.Equal(highestWages, CountGold() - before);

        client.Call<CSLeaveAndJoinMenPaiReq, CSLeaveAndJoinMenPaiRes>(static req => req.MenPaiID = second);
        Rise();
        // The count still starts before the first sect, so wages paid a second time would push the
        // sum above 4000.
        Assert.Equal(highestWages, CountGold() - before);

        void Rise()
        {
            // Offices are asked for one by one, 2, 3 and 4, and each must be granted.
            for (var office = 2u; office <= highestOffice; office++)
                Assert.Equal(0, client.Call<CSMenPaiUpOfficeReq, CSMenPaiUpOfficeRes>(req => req.DesOfficeLv = office).Result.Ret);
        }

        uint CountGold()
        {
            var gold = 0u;
            OnServer(client, player => gold = player.Role.Money(CurrencyType.CURRENCY_GOLD));
            return gold;
        }
    }
}
