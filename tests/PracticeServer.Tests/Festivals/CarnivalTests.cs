/*
 * Leads a new hero through the first days of the carnival and claims the rewards of its tasks. A
 * claim answers 0 when the reward is granted, so the tests compare this code before and after a
 * portion of deeds. Play reports deeds straight to the hero's counters instead of fighting, and
 * the clock moves by whole days. Two tests alter his stored records, so that he looks like a hero
 * from before an update.
 */
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Festivals;

public sealed class CarnivalTests : ServerTest
{
    private static readonly uint[] s_tasksOfDayTwo = [7, 8, 9, 10, 11, 12];

    /// <summary>The second evening is that of a hero who comes daily: less than a tenth of his first. He may have missed a day in between.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void After_a_long_first_evening_the_second_days_tasks_still_ask_for_a_short_one(int daysLater)
    {
        using var client = Enter("hero");
        Play(client, wins: 30, stamina: 60, gold: 200_000, prizes: 23);
        MachineClock.Seconds += daysLater * ServerClock.DaySeconds;
        // None of the six may be granted yet, or the first evening would have done the second
        // day's work.
        Assert.DoesNotContain(0, s_tasksOfDayTwo.Select(task => Claim(client, task)));
        Play(client, wins: 7, stamina: 45, gold: 60_000, prizes: 4);
        Assert.All(s_tasksOfDayTwo, task => Assert.Equal(0, Claim(client, task)));
    }

    [Fact]
    public void What_was_done_before_an_update_of_the_game_still_counts()
    {
        using var client = Enter("hero");
        MachineClock.Seconds += ServerClock.DaySeconds;
        Assert.NotEqual(0, Claim(client, s_tasksOfDayTwo[0]));
        Play(client, wins: 7, stamina: 45, gold: 60_000, prizes: 4);
        // The page of the day is emptied although its deeds were done, so the claim a day later
        // has to find them elsewhere.
        OnServer(client, static player => new TallyPage("carnival day").Of(player).Counts.Clear());
        MachineClock.Seconds += ServerClock.DaySeconds;
        Assert.Equal(0, Claim(client, s_tasksOfDayTwo[0]));
    }

    /// <summary>The first day's tasks asked for levels 4 and 6 once. New heroes need more.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Levels_that_were_high_enough_before_an_update_still_bring_their_rewards(bool isOfEarlierVersion)
    {
        const int level = 6, task = 3;
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.GrowTo(level);
            if (isOfEarlierVersion)
                player.Role.Features.Remove(nameof(LevelAtUpdate));
        });
        client.Enter("hero");
        // Level 6 brings the reward of task 3 only to the hero whose record was removed.
        Assert.Equal(isOfEarlierVersion, Claim(client, task) == 0);
    }

    private static int Claim(TestConnection client, uint task) =>
        client.Call<CSDrawnCarnivalTaskAwardReq, CSDrawnCarnivalTaskAwardRes>(req => req.TaskSubID = task).Result.Ret;

    private void Play(TestConnection client, int wins, int stamina, int gold, int prizes) => OnServer(client, player =>
    {
        player.CountDeed(Deed.WinLevel, wins);
        // Monsters follow from the wins: 7 wins bring 700 of them.
        player.CountDeed(Deed.KillMonster, 100 * wins);
        player.CountDeed(Deed.SpendStamina, stamina);
        player.CountDeed(Deed.SpendGold, gold);
        player.CountDeed(Deed.Tour);
        player.CountDeed(Deed.OpenBox, prizes);
    });
}
