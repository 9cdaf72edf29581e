using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Trial;

public sealed class WorldBossTests : ServerTest
{
    private const int c_boss = 30001, c_blow = 1000;

    private static readonly LevelBaseConfig s_level = Tables<LevelBaseConfig>.Get(static level => level.LevelID == c_boss);

    public WorldBossTests() => MachineClock.Seconds = new DateTimeOffset(2026, 6, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Who_has_struck_the_boss_of_all_earns_his_share_when_another_fells_him()
    {
        using TestConnection first = Enter("first"), second = Enter("second"), idle = Enter("idle");
        Fight(first, c_blow, isWin: false);
        Fight(second, c_blow, isWin: true);
        Fight(first, c_blow, isWin: true);
        Assert.Equal([1, 0, 0], Ask(static player => Letters(player)));
        Assert.Equal([2 * c_blow, c_blow, 0], Ask(static player => player.Role.Get<WorldBossHunt>().Damage));
        Assert.Equal([1, 1, 1], Ask(static player => player.Role.Get<WorldBossHunt>().Told.Felled));

        int[] Ask(Func<Player, int> question)
        {
            List<int> answers = [];
            foreach (var line in new[] { first, second, idle }) OnServer(line, player => answers.Add(question(player)));
            return [.. answers];
        }
    }

    [Fact]
    public void No_further_try_is_sold_to_whoever_has_no_time_left_for_the_boss()
    {
        using var line = Enter("hero");
        OnServer(line, static player => player.Give(CurrencyType.CURRENCY_DIAMOND, c_blow));
        Assert.Equal(0, Buy());
        Fight(line, c_blow, isWin: false, s_level.TimeLimit - 1);
        Assert.Equal((int)RefusalReason.BossTimeUp, Buy());

        int Buy() => line.Ask<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>().Result.Ret;
    }

    /// <summary>After the step back the bots have defeated fewer bosses.</summary>
    [Fact]
    public void A_clock_that_steps_back_pays_nothing_again()
    {
        using var line = Enter("hero");
        Fight(line, c_blow, isWin: false);
        OnServer(line, static player => player.Role.Get<WorldBossHunt>().Damage = int.MaxValue);
        foreach (var days in (int[])[4, -4, 4, 7, -7, 7])
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            line.Ask<CSHeatBeatReq, CSHeatBeatRes>();
        }

        OnServer(line, static player => Assert.Equal((2, 1), (Letters(player), Letters(player, "World boss"))));
    }

    [Fact]
    public void Who_comes_back_after_weeks_is_paid_for_all_who_fell_in_his()
    {
        using (var away = Enter("away")) Fight(away, c_blow, isWin: false);
        using var busy = Enter("busy");
        OnServer(busy, static player => player.Role.Get<WorldBossHunt>().Wounds = int.MaxValue / 2);
        for (var week = 0; week < 2; week++) Wait(busy);
        using var back = Enter("away");
        OnServer(back, static player => Assert.Equal(Tables<WorldBossStageBootyConfig>.Rows.Count, player.Role.Get<WorldBossHunt>().Past[0].Felled));
    }

    [Fact]
    public void A_fight_of_another_week_is_paid_and_fells_nobody()
    {
        using var line = Enter("hero");
        OnServer(line, static player => Rules.FillEntry(player, new() { LevelID = c_boss }));
        Wait(line);
        OnServer(line, static player =>
        {
            var gold = player.Role.Money(CurrencyType.CURRENCY_GOLD);
            Finish(player, c_blow, isWin: true);
            Assert.True(player.Role.Money(CurrencyType.CURRENCY_GOLD) > gold);
            Assert.Equal((0, 0), (player.Role.Get<WorldBossHunt>().Wounds, player.Role.Get<WorldBossHunt>().Damage));
        });
    }

    private static WorldBossRules Rules => RequestDispatcher.Features.OfType<WorldBossRules>().Single();

    /// <summary>Moves the clock forward by a week.</summary>
    private void Wait(TestConnection line)
    {
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        line.Ask<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>();
    }

    private static int Letters(Player player, string title = "fallen") => player.Role.Get<Mailbox>().Letters.Count(letter => letter.Title.Contains(title));

    private void Fight(TestConnection line, int damage, bool isWin, int seconds = 1) => OnServer(line, player =>
    {
        Rules.FillEntry(player, new() { LevelID = c_boss });
        Finish(player, damage, isWin, seconds);
    });

    private static void Finish(Player player, int damage, bool isWin, int seconds = 1)
    {
        var req = new CSFinLevelReq { IsWin = Convert.ToByte(isWin) };
        req.ClientData.LastTime = (uint)seconds;
        req.ClientData.PlayerRunCheckData.PlayerRunData = [new() { Damage = damage }];
        Rules.Finish(player, s_level, req);
    }
}
