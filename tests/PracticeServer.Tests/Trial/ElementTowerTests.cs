/*
 * Tests two rules of the element towers through real requests: choosing a floor settles a battle
 * left open, and each tower has one day of rest. The second test moves MachineClock hour by hour
 * through a season in a made-up time zone, and asks the server at each hour which tower refuses.
 * Both start from a new hero.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Trial;

public sealed class ElementTowerTests : ServerTest
{
    [Fact]
    public void Choosing_a_floor_gives_back_the_stamina_of_an_unfinished_battle_like_a_defeat()
    {
        const int first = 101, floor = 29101, returned = 3;
        using var client = Enter("hero");
        client.Call<CSStartLevelReq, CSStartLevelRes>(static req => req.LevelID = first);
        var stamina = 0u;
        OnServer(client, player => stamina = player.Role.Money(CurrencyType.CURRENCY_STMA));
        Assert.Equal(0, client.Call<CSElementTowerSelectSKillReq, CSElementTowerSelectSKillRes>(static req => req.FloorID = floor).Result.Ret);
        // Stamina was read after the battle had begun, so the sum checks only what comes back, not
        // the price of the start.
        OnServer(client, player =>
            Assert.Equal((stamina + returned, null), (player.Role.Money(CurrencyType.CURRENCY_STMA), player.Role.Get<Progress>().Battle)));
    }

    /// <summary>Clocks change in the night before the first tower rests.</summary>
    /// <param name="summer">Month from whose second day on clocks are an hour ahead.</param>
    /// <param name="winter">Month on whose second day they go back.</param>
    [Theory]
    [InlineData(6, 12)]
    [InlineData(1, 6)]
    public void Each_tower_rests_from_midnight_to_midnight_also_when_clocks_change(int summer, int winter)
    {
        const int towers = 4, hours = Season.Days * 24;
        var first = new DateTime(2026, 6, 1);
        // With months 6 and 12 clocks go forward on 2 June at two. With 1 and 6 they are already
        // ahead on 1 June, so the test begins at one o'clock local time, and they go back on 2
        // June.
        var hourAhead = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(
            new(2026, 1, 1), new(2026, 12, 31), TimeSpan.FromHours(1), SecondDayOf(summer), SecondDayOf(winter));
        MachineClock.Zone = TimeZoneInfo.CreateCustomTimeZone("Summer", TimeSpan.Zero, null, null, null, [hourAhead]);
        MachineClock.Seconds = new DateTimeOffset(first, TimeSpan.Zero).ToUnixTimeSeconds();
        using var client = Enter("hero");
        for (var hour = 0; hour < hours; hour++, MachineClock.Seconds += 3600)
        {
            var now = TimeZoneInfo.ConvertTime(MachineClock.GetUtcNow(), MachineClock.Zone);
            var day = (now.Date - first).Days;
            // Tower 1 rests on 2 June, tower 4 on 5 June, and none on the first day or after the
            // fifth. SingleOrDefault gives 0 for none and throws if two rest at once. The time
            // stands on both sides so that a failure shows it.
            Assert.Equal((now, day > towers ? 0 : day), (now, Enumerable.Range(1, towers).SingleOrDefault(IsResting)));
        }

        static TimeZoneInfo.TransitionTime SecondDayOf(int month) => TimeZoneInfo.TransitionTime.CreateFixedDateRule(new(1, 1, 1, 2, 0, 0), month, 2);

        bool IsResting(int tower)
        {
            // Asks for the tower's first floor. Only EventOver means rest; a refusal for any other
            // reason counts as open.
            var floor = Tables<ElementTowerLevelConfig>.Get(row => row.ElementType == tower && row.ID == 1).FloorID;
            return client.Call<CSElementTowerSaoDangReq, CSElementTowerSaoDangRes>(req => req.FloorID = floor).Result.Ret == (int)RefusalReason.EventOver;
        }
    }
}
