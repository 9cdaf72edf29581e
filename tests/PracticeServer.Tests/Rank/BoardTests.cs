using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Rank;

public sealed class BoardTests : ServerTest
{
    /// <summary>Otherwise a player's second hero would stand below his first one for good.</summary>
    [Fact]
    public void A_hero_who_stays_away_leaves_the_board_and_gets_his_reward_when_he_returns()
    {
        const int best = 30;
        var board = RequestDispatcher.Features.OfType<EndlessRules>().Single().Boards.Single();
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.Role.Get<EndlessRecords>().DailyBest = best;
            Assert.Equal(1, board.PlaceOf(player));
        });
        MachineClock.Seconds += ServerClock.DaySeconds;
        OnServer(client, player => Assert.Equal(0, board.PlaceOf(player)));
        client.Enter("hero");
        OnServer(client, player => Assert.Contains(
            player.Role.Get<Mailbox>().Letters,
            letter => letter.Enclosures.Count > 0 && letter.Title.Contains("Bronze men") && letter.Text.EndsWith("the last round you joined: 1")));
    }

    /// <summary>The hero has left the game during the check, and is back before midnight.</summary>
    [Fact]
    public async Task A_result_that_is_checked_after_midnight_costs_no_reward_of_the_day_before()
    {
        using var client = Enter("hero");
        var check = new TaskCompletionSource<CSBattleCheckResult>();
        OnServer(client, player =>
        {
            player.Role.Get<EndlessRecords>().DailyBest = 30;
            var req = new CSFinLevelReq { ClientData = { PlayerRunCheckData = { PlayerRunData = [new() { RoleID = player.RoleId }] } } };
            var level = Tables<LevelBaseConfig>.Rows.First(static row => BattleMode.Of(row) is EndlessRules).LevelID;
            Server.Arena.SubmittedBattles[player.RoleId] = new(new() { Level = level }, null, req, check.Task, 0);
        });
        client.Enter("hero");
        MachineClock.Seconds += ServerClock.DaySeconds;
        await Task.Run(() => check.SetResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK)); // Runs what waits for the check before it returns.
        OnServer(client, static player => Assert.Contains(player.Role.Get<Mailbox>().Letters, static letter => letter.Title.EndsWith("Bronze men")));
    }

    [Fact]
    public void Who_spends_jade_while_the_event_does_not_run_for_him_takes_no_rank_in_it()
    {
        const int enough = 3000;
        var board = RequestDispatcher.Features.OfType<SpendingRankRules>().Single().Boards.Single();
        using var spender = Enter("Linghu");
        MachineClock.Seconds += Season.Days * ServerClock.DaySeconds;
        spender.Enter("Linghu");
        using var newcomer = Enter("Yilin");
        OnServer(newcomer, static player => player.CountDeed(Deed.SpendDiamond, 2 * enough));
        OnServer(spender, player =>
        {
            player.CountDeed(Deed.SpendDiamond, enough);
            Assert.Equal(1, board.PlaceOf(player));
        });
    }

    /// <summary>
    /// The battle hasn't counted the thirtieth wave. A run from there on has no other. Who falls in the saved wave that he began with keeps it, unless he
    /// chose to begin with the first.
    /// </summary>
    [Theory]
    [InlineData(0, 30, 30, 0, 1, 30, 1)]
    [InlineData(25, 25, 30, 5, 1, 30, 6)]
    [InlineData(5, 7, 13, 7, 1, 13, 7)]
    [InlineData(0, 30, 30, 0, 0, 0, 0)]
    [InlineData(27, 25, 25, 0, 0, 25, 0)]
    [InlineData(27, 25, 1, 0, 0, 0, 0)]
    public void A_run_against_the_bronze_men_reaches_its_last_wave(int best, int first, int last, int counted, byte isWon, int reached, int fought)
    {
        var bronzeMen = RequestDispatcher.Features.OfType<EndlessRules>().Single();
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.Role.Get<EndlessRecords>().Best = best;
            var run = new CSBattlePlayerRunData { WuJingData = new() { Wave = last, CurBattleWaveCnt = counted } };
            var req = new CSFinLevelReq { IsWin = isWon, ClientData = { PlayerRunCheckData = { PlayerRunData = [run] } } };
            req.ClientData.StartParam.WuJingData = new() { BeginWave = first };
            var res = new CSFinLevelRes();
            bronzeMen.Finish(player, new(), req)(res);
            Assert.Equal((reached, fought), (player.Role.Get<EndlessRecords>().DailyBest, res.WuJingResult.CurBattleWaveCnt));
        });
    }

    /// <summary>The first is shown as the leader of those who have first beaten a lord of the underworld.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_captain_stands_first_in_his_team_however_old_he_is(int captain)
    {
        var underworld = RequestDispatcher.Features.OfType<TeamBossRules>().Single();
        var level = Tables<LevelBaseConfig>.Rows.FindAll(underworld.HasLevel)[1];
        using TestConnection older = Enter("older"), younger = Enter("younger");
        TestConnection[] team = [older, younger];
        var req = new CSFinLevelReq { IsWin = 1 };
        req.ClientData.StartParam.PlayerData[0].BaseData.RoleID = team[captain].RoleId;
        foreach (var client in team)
            OnServer(client, player => underworld.Finish(player, level, req));

        List<ulong> ranked = [];
        Server.RunLocked(() => ranked.AddRange(underworld.Boards.ElementAt(1).Ranking(Server).Select(static entry => entry.Hero.Base.RoleID)));
        Assert.Equal([team[captain].RoleId, team[1 - captain].RoleId], ranked);
    }

    [Fact]
    public void Quick_demon_seals_take_no_place_among_the_escorts()
    {
        const uint escort = 28101, seals = 28102;
        var bounties = RequestDispatcher.Features.OfType<BountyRules>().Single();
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            Assert.Equal([0], PlayFor(30, seals));
            Assert.Equal([1, 41], PlayFor(41, escort));

            int[] PlayFor(uint seconds, uint level)
            {
                var result = new CSFinLevelReq { IsWin = 1, ClientData = { LastTime = seconds } };
                bounties.Finish(player, Tables<LevelBaseConfig>.Get(row => row.LevelID == level), result);
                return bounties.Boards.Single().Values(player.Role);
            }
        });
    }

    /// <summary>He comes to each season twice, and finds his records again. The fruit feast runs in the first, the spenders' ranking in the second.</summary>
    [Fact]
    public void A_clock_that_goes_back_over_the_end_of_a_season_brings_no_rank_reward_twice()
    {
        const int week = Season.Days * (int)ServerClock.DaySeconds, stages = 5, merit = 20;
        var path = Tables<LevelBaseConfig>.Rows.Last(static level => level.LogicType == (int)BattleCore.LevelLogicType.XianDaoXunDanLevelType);
        using var client = EnterRich("hero", new(new(Seed)));
        foreach (var weeks in new[] { 1, -1, 1, 1, -1, 1 })
        {
            client.Call<CSXianGuoFinStepReq, CSXianGuoFinStepRes>(
                static req => req.FruitData.FruitData = [.. Enumerable.Repeat(new CSXianGuoFruitEntry(), 30)]);
            OnServer(client, player =>
            {
                player.Pay(CurrencyType.CURRENCY_DIAMOND, 3000);
                player.Role.Get<ImmortalPathRecords>().Stages[path.LevelID] = stages;
                player.Role.Get<GodTreeWatch>().Merit = merit;
            });
            MachineClock.Seconds += weeks * week;
            client.Enter("hero");
        }

        OnServer(client, static player =>
        {
            var letters = player.Role.Get<Mailbox>().Letters.Where(static letter => letter.Text.Contains("in the last round"));
            var titles = letters.Select(static letter => letter.Title.Split('|')[1]).Order();
            Assert.Equal(["Big spenders", "Fruit feast", "God tree", "Immortal path", "Immortal path"], titles);
        });
    }
}
