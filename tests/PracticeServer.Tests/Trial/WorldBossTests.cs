/*
 * Checks how damage to the world boss, its fall, the mails and the remaining tries behave for
 * several heroes and across weeks. A test enters heroes through TestConnection, usually lets Fight
 * open and end a battle directly on WorldBossRules, and then reads the hero's WorldBossHunt, his
 * mails or the messages that reach his client. Time is MachineClock.Seconds, which the constructor
 * sets before each test. Tests that move the clock send a request afterwards, so that the server
 * can react before they assert.
 */
using System.Text.Json;
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Trial;

public sealed class WorldBossTests : ServerTest
{
    private const int c_boss = 30001, c_blow = 1000;

    private static readonly LevelBaseConfig s_level = Tables<LevelBaseConfig>.Get(static level => level.LevelID == c_boss);

    /// <summary>
    /// A fixed noon keeps the results independent of the day on which the tests run, because the
    /// week and the fall of bosses depend on the clock.
    /// </summary>
    public WorldBossTests() => MachineClock.Seconds = new DateTimeOffset(2026, 6, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    [Fact]
    public void Everyone_who_has_damaged_the_world_boss_is_rewarded_when_it_falls()
    {
        using TestConnection first = Enter("first"), second = Enter("second"), idle = Enter("idle");
        // The win of second fells the boss, so first, who struck before, gets the mail and second
        // gets none. The later win of first still raises his damage to 2 * 1000, but the count of
        // felled bosses stays 1, even for idle, who hasn't fought.
        Fight(first, c_blow, isWin: false);
        Fight(second, c_blow, isWin: true);
        Fight(first, c_blow, isWin: true);
        Assert.Equal([1, 0, 0], ReadFromAll(static player => CountMails(player)));
        Assert.Equal([2 * c_blow, c_blow, 0], ReadFromAll(static player => player.Role.Get<WorldBossHunt>().Damage));
        Assert.Equal([1, 1, 1], ReadFromAll(static player => player.Role.Get<WorldBossHunt>().Told.Felled));

        int[] ReadFromAll(Func<Player, int> question)
        {
            List<int> answers = [];
            foreach (var client in new[] { first, second, idle })
                OnServer(client, player => answers.Add(question(player)));

            return [.. answers];
        }
    }

    [Fact]
    public void Who_was_away_reads_which_player_has_felled_the_boss()
    {
        using var winner = Enter("winner");
        var away = Enter("away");
        OnServer(away, static player => player.GrowTo(60));
        away.Dispose();
        // The server notices a closed connection only some time later. Without this wait, the boss
        // could fall while away still counts as present.
        Assert.True(SpinWait.SpinUntil(() => Server.FindPlayer(away.RoleId) is null, Timeouts.Default));
        Fight(winner, c_blow, isWin: true);
        List<string> news = [];
        // The handler is set before Enter, so that news sent during the entry is collected too.
        using var back = new TestConnection(Server)
        {
            MessageReceived = message => news.AddRange(message is CSBroadcastNotifyRes { BroadID: not 0 } told ? told.FormatMsg.Params[..1] : []),
        }.Enter("away");
        back.CallAndReadAll(back.CreateRequest(Command<CSHeatBeatReq>.Id));
        Assert.Equal(["winner"], news);
    }

    /// <summary>Each try that he still has takes its time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(180)]
    public void Attempts_cannot_be_bought_without_time_left_for_the_boss(int seconds)
    {
        using var client = Enter("hero");
        // With enough diamonds, a refusal can't come from a lack of money. The first purchase
        // shows that buying works before the time is used up.
        OnServer(client, static player => player.Give(CurrencyType.CURRENCY_DIAMOND, c_blow));
        Assert.Equal(0, Buy());
        // This leaves 1 or 180 seconds of the boss's time. Even 180 must not be enough for another
        // try.
        Fight(client, c_blow, isWin: false, s_level.TimeLimit - seconds);
        Assert.Equal((int)RefusalReason.BossTimeUp, Buy());

        int Buy() => client.Call<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>().Result.Ret;
    }

    [Fact]
    public void Tries_without_time_for_them_come_back_with_the_next_boss()
    {
        using var client = Enter("hero");
        List<(int Left, int Bought)> tries = [];
        client.MessageReceived = message => tries.AddRange(message is CSNotifyPlayerWorldBossData own ? [(own.LeftBattleCnt, own.BuyBattleNum)] : []);
        Fight(client, c_blow, isWin: false, s_level.TimeLimit);
        // Wounds this deep bring down the boss that was fought, and the heartbeat makes the server
        // report the tries for the next one.
        OnServer(client, static player => player.Role.Get<WorldBossHunt>().Wounds = WorldBossRules.TotalHealth / 2);
        client.CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id));
        // The last two reports count: without time, 0 tries are left and the maximum shows as
        // bought; with the next boss, the daily number is back and 0 are bought.
        Assert.Equal([(0, (int)Params.Of(FuncIdDef.WorldBossBuyBattleCountMaxNum)), ((int)Params.Of(FuncIdDef.WorldBossDailyBattleNum), 0)], tries[^2..]);
    }

    [Fact]
    public void A_boss_who_is_nearly_down_waits_for_a_hero_and_falls_once()
    {
        const int begin = 39 * 3600, minutes = 20;
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            MachineClock.Seconds = Season.OfAll.Begin + begin;
            player.GrowTo(60);
        });
        List<int> felled = [];
        var news = 0;
        client.MessageReceived = message => news += message is CSBroadcastNotifyRes { BroadID: not 0 } ? 1 : 0;
        for (var i = 0; i < minutes; i++, MachineClock.Seconds += 60)
        {
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            OnServer(client, player => felled.Add(player.Role.Get<WorldBossHunt>().Told.Felled));
        }

        // Reading i is taken 60 * i seconds after begin, so reading 9, at 540 seconds, still finds
        // 0 and reading 10, at 600 seconds, finds 1.
        Assert.Equal([.. Enumerable.Repeat(0, minutes / 2), .. Enumerable.Repeat(1, minutes / 2)], felled);
        Assert.Equal(1, news);
    }

    /// <summary>Each time the clock is set back, the bots have defeated fewer bosses.</summary>
    [Fact]
    public void A_clock_set_back_pays_no_reward_twice()
    {
        using var client = Enter("hero");
        Fight(client, c_blow, isWin: false);
        OnServer(client, static player => player.Role.Get<WorldBossHunt>().Damage = int.MaxValue);
        // The clock stands 4, 0, 4, 11, 4 and 11 days after the start. Reaching day 4 or 11 again
        // must add no mail to those of the first time.
        foreach (var days in (int[])[4, -4, 4, 7, -7, 7])
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        }

        OnServer(client, static player => Assert.Equal((2, 1), (CountMails(player), CountMails(player, "World boss"))));
    }

    [Fact]
    public void A_hero_who_returns_after_weeks_is_rewarded_for_all_bosses_of_his_week()
    {
        using (var away = Enter("away"))
            Fight(away, c_blow, isWin: false);

        using var busy = Enter("busy");
        OnServer(busy, static player => player.Role.Get<WorldBossHunt>().Wounds = int.MaxValue / 2);
        for (var week = 0; week < 2; week++)
            AdvanceWeek(busy);

        using var back = Enter("away");
        // Two weeks have passed, yet the first entry in Past must count as many felled bosses as
        // the booty table has rows.
        OnServer(back, static player => Assert.Equal(Tables<WorldBossStageBootyConfig>.Rows.Count, player.Role.Get<WorldBossHunt>().Past[0].Felled));
    }

    [Fact]
    public void A_battle_from_last_week_is_rewarded_but_doesnt_damage_this_weeks_boss()
    {
        using var client = Enter("hero");
        // The entry is filled before the week changes and finished after it, which makes this a
        // battle of the old week.
        OnServer(client, static player => Rules.FillEntry(player, new() { LevelID = c_boss }));
        AdvanceWeek(client);
        OnServer(client, static player =>
        {
            var gold = player.Role.Money(CurrencyType.CURRENCY_GOLD);
            Finish(player, c_blow, isWin: true);
            Assert.True(player.Role.Money(CurrencyType.CURRENCY_GOLD) > gold);
            Assert.Equal((0, 0), (player.Role.Get<WorldBossHunt>().Wounds, player.Role.Get<WorldBossHunt>().Damage));
        });
    }

    /// <summary>Else a week fought before would rank last after a change of the tables.</summary>
    [Fact]
    public void Damage_keeps_its_share_when_bosses_have_another_health()
    {
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            var saved = JsonSerializer.Serialize(new WorldBossWeek { Damage = c_blow, Wounds = 2 * c_blow }, SaveFile.Options);
            // Halving the stored health must double both numbers: 1000 becomes 2000 and 2000
            // becomes 4000. If the text to replace weren't found, the numbers would stay as they
            // were and the assertion would fail.
            var halved = saved.Replace($"\"Health\":{WorldBossRules.TotalHealth}", $"\"Health\":{WorldBossRules.TotalHealth / 2}");
            var week = JsonSerializer.Deserialize<WorldBossWeek>(halved, SaveFile.Options)!;
            Assert.Equal((2 * c_blow, 4 * c_blow), (week.Damage, week.Wounds));
        });
    }

    private static WorldBossRules Rules => RequestDispatcher.Features.OfType<WorldBossRules>().Single();

    /// <summary>Moves the clock forward by a week.</summary>
    private void AdvanceWeek(TestConnection client)
    {
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        // The answer is ignored; the request is there to let the server act on the new time.
        client.Call<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>();
    }

    private static int CountMails(Player player, string title = "fallen") => player.Role.Get<Mailbox>().Letters.Count(letter => letter.Title.Contains(title));

    /// <summary>
    /// Opens and ends the battle on the rules themselves, without messages from the client.
    /// Fighting for the level's whole TimeLimit leaves no time for the boss.
    /// </summary>
    private void Fight(TestConnection client, int damage, bool isWin, int seconds = 1) => OnServer(client, player =>
    {
        Rules.FillEntry(player, new() { LevelID = c_boss });
        Finish(player, damage, isWin, seconds);
    });

    /// <summary>
    /// Reports the damage as a single run entry. The seconds must not be negative, since the cast
    /// to uint would turn them into a huge time.
    /// </summary>
    private static void Finish(Player player, int damage, bool isWin, int seconds = 1)
    {
        var req = new CSFinLevelReq { IsWin = Convert.ToByte(isWin) };
        req.ClientData.LastTime = (uint)seconds;
        req.ClientData.PlayerRunCheckData.PlayerRunData = [new() { Damage = damage }];
        Rules.Finish(player, s_level, req);
    }
}
