using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Lineup;

public sealed class LadderTests : ServerTest
{
    /// <summary>Or one defeat by the first would leave him nobody but the guard at the door.</summary>
    [Fact]
    public void The_strongest_hero_is_offered_the_first_place_his_nearest_rivals_and_the_last()
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.Role.Base.FightVal = 1_000_000);
        var offer = client.Call<CSWuGuanGetMatchListReq, CSWuGuanGetMatchListRes>();
        var last = Server.Bots.Length + 1;
        int[] ranks = [.. offer.MatchList.Select(static entry => entry.Rank).Order()];
        Assert.Equal([1, 4, 5, last], [.. ranks[..3], ranks[4]]);
    }

    /// <summary>The second hero takes the first place from the first one two hours after both have collected.</summary>
    [Fact]
    public void Idle_income_waits_through_a_change_of_rank_and_is_paid_by_the_new_one()
    {
        const int cycles = 12;
        MachineClock.Seconds = Season.OfAll.End + 1; // At midnight, a bot may take the rank.
        using TestConnection first = Enter("first"), second = Enter("second");
        foreach (var client in new[] { first, second })
        {
            OnServer(client, static player => player.GrowTo(20));
            Assert.Equal(0, Draw(client).Result.Ret);
        }

        OnServer(first, player => Win(player, Server.Bots[^1].Base.RoleID));
        MachineClock.Seconds += 2 * ServerClock.HourSeconds;
        OnServer(second, player => Win(player, first.RoleId));
        Assert.Equal((cycles * IncomeOf(2), cycles * IncomeOf(1)), (Drawn(first), Drawn(second)));

        static int Drawn(TestConnection client) => (int)Draw(client).BootyList.AwardItem[0].AwardItemCnt;

        static int IncomeOf(int rank) => Tables<WuGuanBaseConfig>.Get(row => row.RankMin <= rank && rank <= row.RankMax).HangCurrencyCnt;
    }

    /// <summary>A machine whose battery is empty starts in 1970, until its clock is set. Earlier versions then saved a week of 2106.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_played_in_1970_still_gets_the_weeks_prize(bool isEarlier)
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.GrowTo(20);
            player.Role.Base.FightVal = 1_000_000;
            Win(player, Server.Bots[^1].Base.RoleID);
        });
        var now = MachineClock.Seconds;
        MachineClock.Seconds = 0;
        client.Enter("hero");
        MachineClock.Seconds = now;
        if (isEarlier)
            OnServer(client, static player => player.Role.Get<MartialHallRecord>().Week = uint.MaxValue - ServerClock.DaySeconds);

        client.Enter("hero");
        MachineClock.Seconds = Season.OfAll.End + 1;
        client.Enter("hero");
        OnServer(client, static player => Assert.NotEqual(0, player.Role.Get<MartialHallRecord>().LastRank));
    }

    [Fact]
    public void Who_has_played_while_the_clock_was_a_week_ahead_is_among_the_weeks_winners()
    {
        const int week = Season.Days * (int)ServerClock.DaySeconds;
        using var client = Enter("hero");
        MachineClock.Seconds = Season.OfAll.Begin + week + (2 * ServerClock.DaySeconds);
        client.Enter("hero");
        MachineClock.Seconds -= week;
        client.Enter("hero");
        OnServer(client, player => Win(player, Server.Bots[^1].Base.RoleID));
        MachineClock.Seconds = Season.OfAll.End + 1;
        client.Enter("hero");
        OnServer(client, static player => Assert.Equal(1, player.Role.Get<MartialHallRecord>().LastRank));
    }

    /// <summary>Although she is stronger than the first winner: she hasn't fought him.</summary>
    [Fact]
    public void The_second_winner_against_a_rival_is_placed_between_him_and_the_first()
    {
        const int place = 8;
        using TestConnection first = Enter("first"), second = Enter("second"), third = Enter("third");
        var rival = Server.Bots[^place].Base.RoleID;
        foreach (var (power, client) in new[] { first, second }.Index())
        {
            OnServer(client, player =>
            {
                player.Role.Base.FightVal = (uint)power + 1;
                Win(player, rival);
            });
        }

        Assert.Equal((place, place + 1), (RankOf(first), RankOf(second)));

        // The weekly reward goes by the rank that a fight of two others has left her.
        OnServer(third, player => Win(player, first.RoleId));
        Assert.Equal((place + 1, place + 2), (RankOf(first), RankOf(second)));

        int RankOf(TestConnection client)
        {
            var rank = 0;
            OnServer(client, player => rank = player.Role.Get<MartialHallRecord>().Rank);
            return rank;
        }
    }

    [Fact]
    public void Who_stays_away_for_a_month_finds_all_rivals_a_little_stronger()
    {
        using var client = Enter("hero");
        uint[] before = [.. Server.Bots.Select(static bot => bot.Base.FightVal)];
        MachineClock.Seconds += 30 * ServerClock.DaySeconds;
        client.Enter("hero");
        Assert.All(Server.Bots.Zip(before), static rival => Assert.InRange(rival.First.Base.FightVal, rival.Second + 1, rival.Second * 3 / 2));
    }

    /// <summary>The lord's own fight follows that against his guard, but the player may leave in between.</summary>
    [Fact]
    public void Beating_a_lords_guard_uses_no_try_until_the_lord_is_fought()
    {
        using var client = Enter("hero");
        var guard = Tables<LevelBaseConfig>.Rows.Find(static level => BattleMode.Of(level) is RoyalBattleRules)!;
        var lord = Tables<LevelBaseConfig>.Rows.FindLast(static level => BattleMode.Of(level) is RoyalBattleRules)!;
        OnServer(client, player =>
        {
            var (rules, record) = (BattleMode.Of(guard)!, player.Role.Get<RoyalBattleRecord>());
            player.GrowTo(40);
            record.Chosen = Server.Bots[^1].Base.RoleID;
            player.Role.Base.FightVal = 1_000_000;
            rules.Admit(player, guard);
            Assert.Equal(1, record.UsedToday);
            var won = new CSFinLevelReq { IsWin = 1 };
            won.ClientData.StartParam.RoyalBattleData.RivalRoleID = record.Rival;
            won.ClientData.PlayerRunCheckData.PlayerRunData = [new() { KillMonsterNum = 40 }];
            rules.Finish(player, guard, won);
            Assert.Equal(0, record.UsedToday);
            rules.Admit(player, lord);
            Assert.Equal(1, record.UsedToday);

            // One result tells of both fights.
            won.ClientData.PlayerRunCheckData.PlayerRunData[0].KillMonsterNum = 1;
            var res = new CSFinLevelRes { PlayerStatDataList = [new()] };
            rules.Finish(player, lord, won)(res);
            Assert.Equal(41, res.PlayerStatDataList[0].KillMonsterNum);
        });
    }

    /// <param name="booty">The prize for a defeat. Among the bronze men it is that of the wave with which the run begins.</param>
    [Theory]
    [InlineData(31001, 31002)]
    [InlineData(31002, 31102)]
    [InlineData(29001, 29003)]
    public void A_fight_that_was_broken_off_brings_the_prize_for_a_defeat(int level, uint booty)
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.GrowTo(40);
            player.Role.Get<EndlessRecords>().Best = 10;
            player.Role.Get<MartialHallRecord>().Chosen = player.Role.Get<RoyalBattleRecord>().Chosen = Server.Bots[0].Base.RoleID;
        });
        var prize = Prize.Booty(booty)[0];
        Assert.Equal(0, client.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = level).Result.Ret);
        var before = CountMoney();
        client.Call<CSRefuseReconnectLevelReq, CSRefuseReconnectLevelRes>(req => req.LevelID = level);
        Assert.Equal(before + prize.Count, CountMoney());

        uint CountMoney()
        {
            var money = 0u;
            OnServer(client, player => money = player.Role.Money(prize.Currency!.Value));
            return money;
        }
    }

    private static CSWuGuanDrawHangBootyRes Draw(TestConnection client) => client.Call<CSWuGuanDrawHangBootyReq, CSWuGuanDrawHangBootyRes>();

    private static void Win(Player player, ulong rival)
    {
        var req = new CSFinLevelReq { IsWin = 1 };
        req.ClientData.StartParam.WuGuanData.RivalRoleID = rival;
        RequestDispatcher.Features.OfType<WuGuanRules>().Single().Finish(player, new(), req);
    }
}
