using Engine;
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ResDef;
using Hero = PracticeServer.Player;

namespace GameLogic.Tests.Session;

/// <summary>Tests changes of the day. The server's time zone differs from UTC and from the client's.</summary>
public sealed class NewDayTests : SessionTest
{
    private const int c_level = 60, c_afterNoon = (12 * 3600) + 60;

    /// <summary>Times that differ by fewer seconds count as equal.</summary>
    private const int c_maxTimeDifference = 120;

    private static readonly string[] s_excludedRules = ["LoginRules", "RoleRules", "LevelRules", "LanguageRules"];

    /// <summary>
    /// Fields that differ with each login, so they aren't compared: random positions, a one-time address, a countdown, counted tips, chat,
    /// news, red packets and offers.
    /// </summary>
    private static readonly string[] s_sessionFields =
    [
        "JiangHuBossDataMgr.m_nowAllShowMonsterData", "MobileBindCfg.Url", "MysticalGrottoDataMgr.BoardNumber", "YongPanData.FreeResetTime",
        "MainActivityDataMgr.m_counted", "MainActivityDataMgr.m_owedTips", "ChatSys.", "RedBagDataMgr.m_allGlobalRedBagData", "RedBagDataMgr.m_activityData",
        "WelfareDataMgr.NewTargetGifts", "WorldBossDataMgr.BossEventDatas",
    ];

    public NewDayTests() => MachineClock.Zone = TimeZoneInfo.CreateCustomTimeZone("Far west", new(-9, -15, 0), null, null);

    /// <summary>Each season of festivals, with the days to pass: one, or until the season comes again.</summary>
    public static TheoryData<int, int> SeasonsAndDays
    {
        get
        {
            TheoryData<int, int> stays = [];
            for (var turn = 0; turn < Calendar.Turns; turn++)
            {
                stays.Add(turn, 1);
                stays.Add(turn, Calendar.Turns * Season.Days);
            }

            return stays;
        }
    }

    public static TheoryData<int> Seasons => [.. Enumerable.Range(0, Calendar.Turns)];

    public override void Dispose()
    {
        MachineClock.Zone = TimeZoneInfo.Utc;
        base.Dispose();
    }

    /// <summary>The game's own clock stands still while the machine sleeps.</summary>
    [Fact]
    public void After_a_sleep_the_game_follows_the_servers_clock()
    {
        const int sleep = 7200;
        Enter();
        MachineClock.Seconds += sleep;
        Until(static () => Math.Abs(TimeUtil.GetServerSeconds() - Server.Clock.Now) < c_maxTimeDifference, "a heartbeat", faster: 10);
    }

    [Theory]
    [MemberData(nameof(SeasonsAndDays))]
    public void Data_after_midnight_equals_that_of_a_new_login(int turn, int days)
    {
        // Far from midnight, and at a time when no stamina or free draw is restored.
        Server.Advance(SecondsUntilDay(1) + c_afterNoon);
        Enter();
        OnServer(player =>
        {
            player.Role.Base.CreateTime -= (uint)(turn * Season.Days) * ServerClock.DaySeconds;
            player.UpdateDay();
            DoEverything(player);
        });
        DataCenterSys.Instance.OnDestroy();

        using var stayer = new FreshClient(Account);
        AdvanceTime(SecondsUntilDay(days));
        Assert.Equal(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.DayResetTime), TimeUtil.GetServerTodaySeconds(false), (float)c_maxTimeDifference);
        MailDataMgr.Instance.GetMailList(); // Removes expired mails.
        AssertDataEqualsNewLogin().Dispose();
    }

    /// <summary>The connection is lost before the client receives any of the changes.</summary>
    [Theory]
    [MemberData(nameof(Seasons))]
    public void Data_after_a_reconnection_equals_that_of_a_new_login(int turn)
    {
        Server.Advance(SecondsUntilDay(1) + c_afterNoon);
        Enter();
        OnServer(player =>
        {
            player.Role.Base.CreateTime -= (uint)(turn * Season.Days) * ServerClock.DaySeconds;
            player.GrowTo(c_level);
        });
        DataCenterSys.Instance.OnDestroy();

        using var visitor = new FreshClient(Account);
        Server.RunLocked(static () =>
        {
            var hero = Server.FindPlayer(Center.m_curPlayerData!.roleid)!;
            DoEverything(hero);
            hero.LogOut();
            hero.Connection.Close();
        });
        Until(static () => !Client.IsEntered, "the loss");
        Until(static () => Client.IsEntered, "the return");
        Settle();
        Settle();
        AssertDataEqualsNewLogin().Dispose();
    }

    /// <summary>A hero wins all stages, until nearly everything is open to him.</summary>
    [Theory]
    [MemberData(nameof(Seasons))]
    public void Data_after_each_victory_equals_that_of_a_new_login(int turn)
    {
        // The first comes with a new draw; the windows that sell something ask for the next two; the last stays until the logout.
        string[] excluded = ["FriendMgr.m_recommendFriendList", "ShopDataMgr.Catalogue", "ShopDataMgr.m_knownGoods", "FuLiZhongXinDataMgr.m_params"];
        Server.Advance(SecondsUntilDay(1) + c_afterNoon);
        Enter();
        OnServer(player =>
        {
            player.Role.Base.CreateTime -= (uint)(turn * Season.Days) * ServerClock.DaySeconds;
            player.Role.Base.IsFinGuide = 1;
            player.UpdateDay();
        });
        DataCenterSys.Instance.OnDestroy();

        // Only the last client is disposed of, because that deletes the account.
        var client = new FreshClient(Account);
        foreach (var (index, level) in Progress.Story.Index())
        {
            OnServer(player => LevelRules.Reward(player, level));

            // A login takes its time, so each season compares after another third of the victories.
            if ((index + turn) % 3 == 0)
                client = AssertDataEqualsNewLogin(excluded);
        }

        client.Dispose();
    }

    [Fact]
    public void Festivals_change_with_the_season_and_ended_ones_cost_nothing()
    {
        Enter();
        HashSet<ActivityType> festivals = [];
        OnServer(player =>
        {
            player.GrowTo(c_level);
            festivals.UnionWith(RequestDispatcher.Features.Where(feature => feature.IsFor(player)).SelectMany(static feature => feature.Festivals));
        });

        // Events that all heroes share pause on Sunday evenings.
        AdvanceTime(3600);
        for (var turn = 0; turn < Calendar.Turns; turn++)
        {
            festivals.RemoveWhere(ActivityDataMgr.Instance.IsActivtyOpen);
            AdvanceTime(Season.Days * ServerClock.DaySeconds);
        }

        Assert.Empty(festivals);
        AdvanceTime(Season.Days * ServerClock.DaySeconds);
        var jade = Center.m_curPlayerData!.Diamond;
        Client.SendRequest<CSZhaoCaiActInputReq, CSZhaoCaiActInputRes>();
        Settle();
        Assert.Equal((false, jade), (ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_ZHAOCAI), Center.m_curPlayerData.Diamond));
    }

    [Fact]
    public void Weekend_gifts_follow_the_servers_days()
    {
        Enter();
        AdvanceToSeasonOf(ActivityType.ACTIVITY_TYPE_WEEKEND_FREE_GIFT);
        OnServer(static player => player.GrowTo(20));
        AdvanceTime(ServerClock.DaySeconds - 3600);
        Assert.Equal((GiftState.CanGet, GiftState.Tomorrow), (StateOf(0), StateOf(1)));
        Client.SendRequest<CSWeekendFreeGiftGetAwardReq, CSWeekendFreeGiftGetAwardRes>();
        Settle();
        AdvanceTime(2 * 3600);
        Assert.Equal((GiftState.IsGet, GiftState.CanGet), (StateOf(0), StateOf(1)));

        static GiftState StateOf(int day) => ZMLBDataMgr.Instance.CheckDayFreeGiftState(day);
    }

    [Fact]
    public void The_month_cards_daily_reward_resets_at_16_UTC()
    {
        const int afternoon = 16 * 3600;
        Server.Advance(ServerClock.DaySeconds + afternoon + 3600 - (Server.Clock.Now % ServerClock.DaySeconds));
        Enter();
        OnServer(DoEverything);
        var cards = SuperMonthCardDataMgr.Instance;
        AdvanceTime(22 * 3600);
        Assert.True(cards.CheckIsDailyCardGet(1));
        AdvanceTime(2 * 3600);
        Assert.False(cards.CheckIsDailyCardGet(1));
        SuperMonthCardNetMgr.Instance.RequestAwardSuperMonthCard(1);
        Settle();
        Assert.True(cards.CheckIsDailyCardGet(1));
    }

    [Fact]
    public void Logging_out_at_midnight_sends_no_push()
    {
        Enter();
        Settle();
        MachineClock.Seconds += ServerClock.DaySeconds;
        var line = Assert.Single(GameClientFactoryImp.Instance.Clients);
        var connection = ReadFromServer(static hero =>
        {
            hero.UpdateDay();
            hero.LogOut();
            return hero.Connection;
        });
        Server.RunLocked(() => Assert.True(connection.IsIdle(line.SentCount, line.ReceivedCount)));
    }

    /// <returns>The client that has logged in.</returns>
    private FreshClient AssertDataEqualsNewLogin(params string[] excluded)
    {
        var kept = new ClientSnapshot().Values;
        DataCenterSys.Instance.OnDestroy();

        var newcomer = new FreshClient(Account);
        var told = new ClientSnapshot().Values;
        var paths = kept.Keys.Union(told.Keys).Where(path => !s_sessionFields.Concat(excluded).Any(path.Contains));
        var differences = paths.Where(path => !IsEqual(kept.GetValueOrDefault(path), told.GetValueOrDefault(path)))
            .Select(path => $"{path}: {kept.GetValueOrDefault(path)}, afresh {told.GetValueOrDefault(path)}").ToArray();
        Assert.True(differences.Length == 0, string.Join('\n', differences));
        return newcomer;
    }

    private static bool IsEqual(object? kept, object? told) => Equals(kept, told) || (kept is not (null or string) && IsSameTime(kept, told));

    private static bool IsSameTime(object kept, object? told) =>
        Convert.ToDouble(kept) > ServerClock.DaySeconds * 365.0 && Math.Abs(Convert.ToDouble(kept) - Convert.ToDouble(told)) < c_maxTimeDifference;

    /// <summary>Makes the hero rich, counts every deed, buys all goods, and sends every request with small numbers.</summary>
    private static void DoEverything(Hero player)
    {
        player.GrowTo(c_level);
        foreach (var level in Progress.Story)
            player.Role.Get<Progress>().Won[level.LevelID] = 1;

        foreach (var currency in Tables<CurrencyTypeConfig>.Rows)
            player.Role.Money((CurrencyType)currency.CurrencyType) = 500_000;

        player.Give(Params.Of(FuncIdDef.CouponItemID), 9000);
        foreach (var deed in Enum.GetValues<Deed>().Except([Deed.Visit, Deed.LevelUp]))
            player.CountDeed(deed, 30);

        ChooseMonthCardsPrize(player);
        foreach (var ware in RequestDispatcher.InSeason(player.Role).SelectMany(feature => feature.Wares(player.Role)).ToList())
            SendRequest(player, Command<CSUseCouponBuyGoodsReq>.Id, ware.Id);

        var features = RequestDispatcher.InSeason(player.Role).Where(static feature => !s_excludedRules.Contains(feature.GetType().Name));
        var commands = features.SelectMany(static feature => feature.Commands).ToList();
        foreach (var number in (uint[])[1, 0])
        {
            foreach (var command in commands)
                SendRequest(player, command, number);
        }
    }

    /// <summary>The month card can only be bought after that.</summary>
    private static void ChooseMonthCardsPrize(Hero player)
    {
        var request = ProtoUtil.BuildCSMsg(Command<CSSuperMonthCardChooseBootyReq>.Id);
        var slot = (CSSuperMonthCardChooseBootyReq)request.Body.Find(request.Head.Cmd)!;
        slot.MonthCardType = 1;
        slot.BootyType = 1;
        slot.Field = 2;
        slot.BootyID = 1;
        RequestDispatcher.Answer(player, request);
    }

    private static void SendRequest(Hero player, int command, uint number)
    {
        var request = ProtoUtil.BuildCSMsg(command);
        var message = request.Body.Find(command)!;
        if (message is CSLeaveMenPaiReq or CSLeaveAndJoinMenPaiReq or CSFriendDelReq or CSAddBlackListReq)
            return;

        foreach (var field in message.GetType().GetFields().Where(static field => field.FieldType.IsPrimitive && !field.IsStatic))
            field.SetValue(message, Convert.ChangeType(FindValidValue(player, message, field.Name) ?? number, field.FieldType));

        // A received message has no null texts.
        foreach (var field in message.GetType().GetFields().Where(static field => field.FieldType == typeof(string) && !field.IsStatic && !field.IsLiteral))
            field.SetValue(message, "");

        RequestDispatcher.Answer(player, request);
    }

    /// <summary>Returns a valid value for fields in which small numbers are never valid.</summary>
    private static ulong? FindValidValue(Hero player, ProtoBaseMessage message, string field) => field switch
    {
        "RankTypeID" => (ulong)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT,
        "ItemID" when message is CSQuickBuyReq => (ulong)Tables<ShopConfig>.Get(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT).ItemID,
        "MenPaiNpcID" => Tables<MenPaiNpcConfig>.Rows[0].NpcID,
        _ => field.EndsWith("RoleID", StringComparison.Ordinal) ? player.Server.Bots[^1].Base.RoleID : null,
    };

    /// <summary>Seconds until the start of a later day of the server.</summary>
    private static long SecondsUntilDay(int days)
    {
        var seconds = 0L;
        Server.RunLocked(() => seconds = (long)Season.StartOf(Season.Today.AddDays(days)) - GameServer.Now);
        return seconds;
    }

    /// <summary>A newly started client that logs in to an existing hero.</summary>
    private sealed class FreshClient : SessionTest
    {
        public FreshClient(string account) : base(isLater: true)
        {
            Account = account;
            Center.AuthMgr.RequestAuth(Account, "secret");
            Until(() => Center.DirMgr.worldList.Count > 0, "the server list");
            Center.StartLoginGame();
            Until(() => Center.m_curPlayerData is not null, "the role");
            Settle();

            // The home screen requests these when it opens.
            HolidayActNetMgr.Instance.RequestChargeTiers();
            MailDataMgr.Instance.QueryMailList();
            Settle();

            // Some managers update once a second.
            var (clock, second) = (Clock.RealTimeSource, 1);
            Clock.RealTimeSource = () => clock() + second;
            Step(0);
        }
    }
}
