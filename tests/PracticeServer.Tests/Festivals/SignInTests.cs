/*
 * Signs in on thirty days in a row and takes the rewards for 3, 7, 14, 21 and 30 days.
 */
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Festivals;

public sealed class SignInTests : ServerTest
{
    [Fact]
    public void After_thirty_days_and_their_last_reward_the_round_begins_anew()
    {
        const int days = 30;
        using var client = Enter("hero");
        OnServer(client, static player => player.GrowTo(2));
        for (var day = 1; day <= days; day++)
        {
            Assert.Equal(0, Sign(day));
            MachineClock.Seconds += ServerClock.DaySeconds;
        }

        foreach (var total in (int[])[3, 7, 14, 21, days])
            Assert.Equal(0, client.Call<CSSignTotalLoginAwardReq, CSSignTotalLoginAwardRes>(req => req.Day = total).Result.Ret);

        // The clock already stands on the 31st day, and the last total reward is taken, so day 1
        // must be open again.
        Assert.Equal(0, Sign(1));

        int Sign(int day) => client.Call<CSDailySignActSignReq, CSDailySignActSignRes>(req => req.SignDay = day).Result.Ret;
    }
}
