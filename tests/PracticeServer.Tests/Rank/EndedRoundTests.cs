using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Rank;

public sealed class EndedRoundTests : ServerTest
{
    private const string c_first = "Linghu", c_second = "Yilin";
    private const uint c_escort = 28101, c_demon = 27010;

    /// <summary>The rankings that are rewarded by letter, by its title, with what gives a hero more points than any bot.</summary>
    private static readonly (string Title, Action<Player, int> Score)[] s_rankings =
    [
        ("Bounty ranking", static (player, points) => Win<BountyRules>(player, c_escort, new() { LastTime = 30 - (uint)points })),
        ("Bronze men", static (player, points) => player.Role.Get<EndlessRecords>().DailyBest = 1000 + points),
        ("God tree", static (player, points) => player.Role.Get<GodTreeWatch>().Merit = player.Role.Get<GodTreeWatch>().EarlierMerit + 1000 + (uint)points),
        ("Grotto", static (player, points) => player.Role.Get<GrottoRun>().Deepest = 100 + (uint)points),
        ("Immortal path", static (player, points) => player.Role.Get<ImmortalPathRecords>().Stages[LastPath] = 100 + points),
        ("The demon's ranking", static (player, points) => Win<JiangHuBossRules>(
            player, c_demon, new() { PlayerRunCheckData = { PlayerRunData = [new() { Damage = 2_000_000 + points }] } })),
        ("World boss", static (player, points) => player.Role.Get<WorldBossHunt>().Damage = 100_000_000 + points),
        ("Big spenders", static (player, points) => player.CountDeed(Deed.SpendDiamond, 5000 + points)),
    ];

    private static uint LastPath =>
        Tables<LevelBaseConfig>.Rows.Last(static level => level.LogicType == (int)BattleCore.LevelLogicType.XianDaoXunDanLevelType).LevelID;

    /// <summary>
    /// The first one has overtaken the second. After the season either may come back first, and have more points in the next one before the other is there.
    /// The spenders' ranking is in the second season.
    /// </summary>
    [Theory]
    [InlineData(c_first, c_second)]
    [InlineData(c_second, c_first)]
    public void Each_hero_gets_the_reward_for_his_own_rank_whoever_comes_back_first(string early, string late)
    {
        var clients = new[] { c_first, c_second }.ToDictionary(static name => name, name => EnterRich(name, new(new(Seed))));
        ComeLater(c_first, Season.Days);
        ComeLater(c_second, 0);
        Score(c_second, 1);
        Score(c_first, 2);
        ComeLater(early, Season.Days);
        Score(early, 3);
        ComeLater(late, 1);

        Assert.Equal(LettersFor(1), LettersOf(c_first));
        Assert.Equal(LettersFor(2), LettersOf(c_second));
        foreach (var client in clients.Values)
            client.Dispose();

        void ComeLater(string name, int days)
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            clients[name].Enter(name);
        }

        void Score(string name, int points) => OnServer(clients[name], player => Array.ForEach(s_rankings, ranking => ranking.Score(player, points)));

        IEnumerable<string> LettersFor(int rank) => s_rankings.Select(ranking => $"{ranking.Title}: {rank}").Order(StringComparer.Ordinal);

        IEnumerable<string> LettersOf(string name)
        {
            List<string> letters = [];
            OnServer(clients[name], player => letters.AddRange(
                from letter in player.Role.Get<Mailbox>().Letters
                where letter.Text.Contains("in the last round") && letter.Enclosures.Count > 0
                select $"{letter.Title.Split('|')[1]}: {letter.Text.Split(": ")[1]}"));
            return letters.Order(StringComparer.Ordinal);
        }
    }

    /// <summary>
    /// The first hero's event ends two days before the second one's last day. On that day a third hero, whose event still runs, spends more than both.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hero_gets_the_reward_for_the_rank_that_he_has_read(bool comesBeforeHisLastDay)
    {
        using var first = Enter(c_first);
        ComeTo(day: 3);
        using var second = Enter(c_second);
        ComeTo(day: 5);
        using var third = Enter("Ren");
        ComeTo(day: 12);
        Spend(first, 5002);
        Spend(second, 5001);
        ComeTo(day: 14);
        if (comesBeforeHisLastDay)
            Assert.Equal(1, ReadRank());

        ComeTo(day: 16);
        Spend(third, 5003);
        if (!comesBeforeHisLastDay)
            Assert.Equal(1, ReadRank());

        ComeTo(day: 17);
        second.Call<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(second, static player => Assert.Contains(
            player.Role.Get<Mailbox>().Letters, static letter => letter.Title.EndsWith("Big spenders") && letter.Text.EndsWith("joined: 1")));

        void ComeTo(int day) => MachineClock.Seconds = new ManualClock().Seconds + (day * ServerClock.DaySeconds);

        void Spend(TestConnection client, int jade) => OnServer(client, player => player.CountDeed(Deed.SpendDiamond, jade));

        int ReadRank() => second.Call<CSGetPlayerRankReq, CSGetPlayerRankRes>(
            static req => req.RankTypeID = (int)CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT).SelfData.Ranking;
    }

    private static void Win<T>(Player player, uint level, CSLevelFinStageClientData battle) where T : BattleMode
    {
        var result = new CSFinLevelReq { IsWin = 1, ClientData = battle };
        RequestDispatcher.Features.OfType<T>().Single().Finish(player, Tables<LevelBaseConfig>.Get(row => row.LevelID == level), result);
    }
}
