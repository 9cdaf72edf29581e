using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Festivals;

public sealed class CarnivalTests : ServerTest
{
    private static readonly uint[] s_tasksOfDayTwo = [7, 8, 9, 10, 11, 12];

    /// <summary>The second evening is that of a hero who comes daily: less than a tenth of his first.</summary>
    [Fact]
    public void After_a_long_first_evening_the_second_days_tasks_still_ask_for_a_short_one()
    {
        using var client = Enter("hero");
        Play(client, wins: 30, stamina: 60, gold: 200_000, levels: 22, prizes: 23);
        MachineClock.Seconds += ServerClock.DaySeconds;
        Assert.DoesNotContain(0, s_tasksOfDayTwo.Select(Claim));
        Play(client, wins: 7, stamina: 45, gold: 60_000, levels: 1, prizes: 4);

        // One claim takes them all.
        Assert.Equal(0, Claim(s_tasksOfDayTwo[0]));
        Assert.All(s_tasksOfDayTwo, task => Assert.Equal((int)RefusalReason.DoneAlready, Claim(task)));

        int Claim(uint task) => client.Call<CSDrawnCarnivalTaskAwardReq, CSDrawnCarnivalTaskAwardRes>(req => req.TaskSubID = task).Result.Ret;
    }

    private void Play(TestConnection client, int wins, int stamina, int gold, int levels, int prizes) => OnServer(client, player =>
    {
        player.CountDeed(Deed.WinLevel, wins);
        player.CountDeed(Deed.KillMonster, 100 * wins);
        player.CountDeed(Deed.SpendStamina, stamina);
        player.CountDeed(Deed.SpendGold, gold);
        player.CountDeed(Deed.LevelUp, levels);
        player.CountDeed(Deed.OpenBox, prizes);
    });
}
