/*
 * Checks that the daily gifts of a month card reach a hero who misses them. Each test gives him
 * the card on the server, moves the clock, and then claims or enters again, which makes the server
 * mail what was missed; the letters are read from his mailbox. The constructor fixes the date, on
 * which the hours and the day named in the last letter depend.
 */
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Shop;

public sealed class MonthCardTests : ServerTest
{
    private const int c_moonCard = 1, c_jadeADay = 20;

    /// <summary>Four hours before the cards' day ends.</summary>
    public MonthCardTests() => MachineClock.Seconds = new DateTimeOffset(2026, 6, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Who_stays_away_gets_the_daily_gifts_by_mail_once_and_claims_todays_himself()
    {
        const int daysAway = 10;
        using var client = EnterWithCard();
        Assert.Equal(0, Claim(client));
        MachineClock.Seconds += daysAway * ServerClock.DaySeconds;
        client.Enter("hero").Enter("hero");
        // He claimed the first day's gift and can claim the eleventh's, so nine are missed: 9 * 20
        // = 180 in one letter. The second entry must not add another.
        Assert.Equal([(daysAway - 1) * c_jadeADay], GetMailedGifts(client));
        Assert.Equal(0, Claim(client));
    }

    [Fact]
    public void A_gift_whose_day_ends_while_he_plays_is_mailed_when_he_claims_the_next()
    {
        const int hoursToNextGift = 8;
        using var client = EnterWithCard();
        // Noon plus 8 hours is past the change of day at 16:00 UTC, so the unclaimed first gift is
        // overdue.
        MachineClock.Seconds += hoursToNextGift * 3600;
        Assert.Equal(0, Claim(client));
        Assert.Equal([c_jadeADay], GetMailedGifts(client));
    }

    [Fact]
    public void The_letter_with_a_cards_last_gifts_names_the_day_on_which_it_ran_out()
    {
        using var client = EnterWithCard();
        MachineClock.Seconds += 365 * ServerClock.DaySeconds;
        client.Enter("hero").Enter("hero");
        // The card pays for 30 days, however long he is away: 600.
        Assert.Equal([30 * c_jadeADay], GetMailedGifts(client));
        OnServer(client, static player => Assert.Single(
            player.Role.Get<Mailbox>().Letters, static letter => letter.Text.Contains("ran out on 2026-6-30.")));
    }

    private TestConnection EnterWithCard()
    {
        var client = Enter("hero");
        // Runs what follows a payment directly, so no purchase is needed.
        OnServer(client, static player => new SuperMonthCardRules().Wares(player.Role).First().Paid!(player));
        return client;
    }

    private static int Claim(TestConnection client) =>
        client.Call<CSRecvSuperMonthCardAwardReq, CSRecvSuperMonthCardAwardRes>(static req => req.MonthCardType = c_moonCard).Result.Ret;

    /// <returns>The jade in each letter with missed gifts.</returns>
    private List<int> GetMailedGifts(TestConnection client)
    {
        List<int> gifts = [];
        OnServer(client, player => gifts.AddRange(
            from letter in player.Role.Get<Mailbox>().Letters
            where letter.Title.EndsWith("Moon card")
            select (int)letter.Enclosures[0].Count));
        return gifts;
    }
}
