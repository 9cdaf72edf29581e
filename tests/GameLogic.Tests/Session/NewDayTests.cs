/*
 * Checks that a client which lived through midnights, new seasons or a broken line knows the same
 * as one that has just logged in. The two large tests let a hero do everything the server offers,
 * start a Visit, pass time or cut the line, and end in AssertKnowsWhatALoginTells, which compares
 * that client's Knowledge with a newcomer's, path by path. The smaller ones test single borders
 * between days and seasons. The machine's time zone is shared state: the constructor moves it and
 * Dispose puts it back.
 */
using Engine;
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ResDef;
using Hero = PracticeServer.Player;

namespace GameLogic.Tests.Session;

/// <summary>The server stands in a zone that is neither UTC nor the game's.</summary>
public sealed class NewDayTests : SessionTest
{
    /// <summary>
    /// The second number is 43,260 seconds, twelve hours and a minute, which the tests add to the
    /// start of a server day.
    /// </summary>
    private const int c_level = 60, c_afterNoon = (12 * 3600) + 60;

    /// <summary>Two times that lie closer were taken at the same moment.</summary>
    private const int c_moment = 120;

    /// <summary>
    /// Type names of the features whose commands DoEverything leaves out. They are compared as
    /// text, so renaming one of those classes brings its commands back without a compile error.
    /// </summary>
    private static readonly string[] s_spared = ["LoginRules", "RoleRules", "LevelRules", "LanguageRules"];

    /// <summary>
    /// What belongs to one visit, not to the hero: places drawn by lot, an address that works once, a countdown, calls that were counted, and
    /// what was said, sent and offered while he was there.
    /// </summary>
    private static readonly string[] s_ofTheVisit =
    [
        "JiangHuBossDataMgr.m_nowAllShowMonsterData", "MobileBindCfg.Url", "MysticalGrottoDataMgr.BoardNumber", "YongPanData.FreeResetTime",
        "MainActivityDataMgr.m_counted", "MainActivityDataMgr.m_owedTips", "ChatSys.", "RedBagDataMgr.m_allGlobalRedBagData", "RedBagDataMgr.m_activityData",
        "WelfareDataMgr.NewTargetGifts",
    ];

    public NewDayTests() => MachineClock.Zone = TimeZoneInfo.CreateCustomTimeZone("Far west", new(-9, -15, 0), null, null);

    /// <summary>Each turn of the festivals, over a midnight and into their next season.</summary>
    public static TheoryData<int, int> Stays
    {
        // Gives each turn two stays: one day, and Calendar.Turns times Season.Days days, a whole
        // round of seasons that ends in the same turn again.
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

    public static TheoryData<int> Turns => [.. Enumerable.Range(0, Calendar.Turns)];

    public override void Dispose()
    {
        // The zone is static and would otherwise outlive this test and shift the days of the next
        // ones.
        MachineClock.Zone = TimeZoneInfo.Local;
        base.Dispose();
    }

    [Theory]
    [MemberData(nameof(Stays))]
    public void Who_stays_in_the_game_knows_what_a_login_would_tell_him(int turn, int days)
    {
        // Far from a midnight, and so that no stamina or free draw comes back just then.
        Server.Advance(SecondsUntilDay(1) + c_afterNoon);
        Enter();
        OnServer(player =>
        {
            // A hero's season goes by his age, so making him older by so many seasons puts him
            // into the wanted turn. UpdateDay must follow before DoEverything, which picks what is
            // in season.
            player.Role.Base.CreateTime -= (uint)(turn * Season.Days) * ServerClock.DaySeconds;
            player.UpdateDay();
            DoEverything(player);
        });
        // Drops what the first game knew. Visit waits until the player's data is there, and data
        // left over would end that wait at once.
        DataCenterSys.Instance.OnDestroy();

        using var stayer = new Visit(Account);
        Pass(SecondsUntilDay(days));
        // Makes sure that the stay ended just after the daily reset, within the two minutes that
        // count as the same moment. Otherwise the comparison would say nothing about a new day.
        Assert.Equal(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.DayResetTime), TimeUtil.GetServerTodaySeconds(false), (float)c_moment);
        MailDataMgr.Instance.GetMailList(); // drops what is over
        AssertKnowsWhatALoginTells();
    }

    /// <summary>He has bought, drawn, claimed and done everything, and the line broke before he heard of any of it.</summary>
    [Theory]
    [MemberData(nameof(Turns))]
    public void Who_comes_back_on_a_new_line_knows_what_a_login_would_tell_him(int turn)
    {
        Server.Advance(SecondsUntilDay(1) + c_afterNoon);
        Enter();
        OnServer(player =>
        {
            player.Role.Base.CreateTime -= (uint)(turn * Season.Days) * ServerClock.DaySeconds;
            player.GrowTo(c_level);
        });
        DataCenterSys.Instance.OnDestroy();

        using var visitor = new Visit(Account);
        // Deeds, logout and closing share one lock, so the server handles nothing else from this
        // client in between.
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
        // A second round for what the game asks only after the first has ended, so that the
        // comparison doesn't catch it halfway.
        Settle();
        AssertKnowsWhatALoginTells();
    }

    [Fact]
    public void Each_season_brings_its_own_festivals_and_those_of_the_last_take_nothing()
    {
        Enter();
        HashSet<ActivityType> festivals = [];
        OnServer(player =>
        {
            player.GrowTo(c_level);
            // Gathers the festivals of all features meant for this hero, whether they are on now
            // or not.
            festivals.UnionWith(RequestDispatcher.Features.Where(feature => feature.IsFor(player)).SelectMany(static feature => feature.Festivals));
        });

        // What all heroes share rests on a Sunday evening.
        Pass(3600);
        // Strikes out what is open, then moves on by one season. After a whole round nothing may
        // be left, so each festival was open at one of these looks.
        for (var turn = 0; turn < Calendar.Turns; turn++)
        {
            festivals.RemoveWhere(ActivityDataMgr.Instance.IsActivtyOpen);
            Pass(Season.Days * ServerClock.DaySeconds);
        }

        Assert.Empty(festivals);
        // One season beyond the full round, to a time when the festival asked for below is closed.
        // Its request must then leave the diamonds untouched.
        Pass(Season.Days * ServerClock.DaySeconds);
        var jade = Center.m_curPlayerData!.Diamond;
        Client.SendRequest<CSZhaoCaiActInputReq, CSZhaoCaiActInputRes>();
        Settle();
        Assert.Equal((false, jade), (ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_ZHAOCAI), Center.m_curPlayerData.Diamond));
    }

    [Fact]
    public void The_weekends_free_gifts_go_by_the_servers_days()
    {
        Enter();
        AwaitSeasonOf(ActivityType.ACTIVITY_TYPE_WEEKEND_FREE_GIFT);
        // First 23 hours, then 2 more: the server's day changes between the two looks, and the
        // second gift goes from tomorrow's to today's.
        Pass(ServerClock.DaySeconds - 3600);
        Assert.Equal((GiftState.CanGet, GiftState.Tomorrow), (StateOf(0), StateOf(1)));
        Client.SendRequest<CSWeekendFreeGiftGetAwardReq, CSWeekendFreeGiftGetAwardRes>();
        Settle();
        Pass(2 * 3600);
        Assert.Equal((GiftState.IsGet, GiftState.CanGet), (StateOf(0), StateOf(1)));

        static GiftState StateOf(int day) => ZMLBDataMgr.Instance.CheckDayFreeGiftState(day);
    }

    [Fact]
    public void The_month_cards_reward_is_due_from_four_in_the_afternoon_by_utc()
    {
        const int afternoon = 16 * 3600;
        // Taking off the seconds already gone of the UTC day leads to 17:00 tomorrow. From 01:00,
        // for example, that is 24 + 16 + 1 - 1 = 40 hours ahead.
        Server.Advance(ServerClock.DaySeconds + afternoon + 3600 - (Server.Clock.Now % ServerClock.DaySeconds));
        Enter();
        OnServer(DoEverything);
        var cards = SuperMonthCardDataMgr.Instance;
        // Now it is 15:00 UTC, an hour before the border, and the reward claimed by DoEverything
        // still counts. Two hours later it is 17:00, and a new one is due.
        Pass(22 * 3600);
        Assert.True(cards.CheckIsDailyCardGet(1));
        Pass(2 * 3600);
        Assert.False(cards.CheckIsDailyCardGet(1));
        SuperMonthCardNetMgr.Instance.RequestAwardSuperMonthCard(1);
        Settle();
        Assert.True(cards.CheckIsDailyCardGet(1));
    }

    [Fact]
    public void Who_leaves_as_the_day_turns_is_not_told_of_it()
    {
        Enter();
        // The clock moves without a Settle, so the day turns for the hero in the same lock in
        // which he leaves. The test asks only that this goes through without throwing.
        Server.Advance(ServerClock.DaySeconds);
        Server.RunLocked(() =>
        {
            var hero = Server.FindPlayer(Center.m_curPlayerData!.roleid)!;
            hero.UpdateDay();
            hero.LogOut();
        });
    }

    private void AssertKnowsWhatALoginTells()
    {
        // Must be taken before OnDestroy, which ends this client's data, and before the newcomer
        // logs in.
        var kept = new Knowledge().Values;
        DataCenterSys.Instance.OnDestroy();

        using var newcomer = new Visit(Account);
        var told = new Knowledge().Values;
        // The union also covers paths that only one side has; the other side then counts as null.
        // An entry of s_ofTheVisit rules out any path that contains it, so "ChatSys." takes out
        // all that lies under that name.
        var paths = kept.Keys.Union(told.Keys).Where(static path => !s_ofTheVisit.Any(path.Contains));
        var differences = paths.Where(path => !IsSame(kept.GetValueOrDefault(path), told.GetValueOrDefault(path)))
            .Select(path => $"{path}: {kept.GetValueOrDefault(path)}, afresh {told.GetValueOrDefault(path)}").ToArray();
        Assert.True(differences.Length == 0, string.Join('\n', differences));
    }

    /// <summary>
    /// Null and text must match exactly and never reach the conversion to a number, which would
    /// throw on most texts.
    /// </summary>
    private static bool IsSame(object? kept, object? told) => Equals(kept, told) || (kept is not (null or string) && IsSameMoment(kept, told));

    /// <summary>
    /// Only numbers above a year's worth of seconds are taken for points in time and may differ by
    /// less than 120. So 1,780,000,000 and 1,780,000,060 are the same, while 500 and 501 are not. A
    /// null on the told side converts to 0 and differs.
    /// </summary>
    private static bool IsSameMoment(object kept, object? told) =>
        Convert.ToDouble(kept) > ServerClock.DaySeconds * 365.0 && Math.Abs(Convert.ToDouble(kept) - Convert.ToDouble(told)) < c_moment;

    /// <summary>A rich hero does every deed, buys every ware, and tries every request with small numbers.</summary>
    private static void DoEverything(Hero player)
    {
        // Level, story and money come first, because the purchases and requests below are refused
        // to a hero who lacks them.
        player.GrowTo(c_level);
        foreach (var level in Progress.Story) player.Role.Get<Progress>().Won[level.LevelID] = 1;
        foreach (var currency in Tables<CurrencyTypeConfig>.Rows) player.Role.Money((CurrencyType)currency.CurrencyType) = 500_000;
        player.Give(Params.Of(FuncIdDef.CouponItemID), 9000);
        foreach (var deed in Enum.GetValues<Deed>().Except([Deed.Visit, Deed.LevelUp])) player.CountDeed(deed, 30);
        ChooseMonthCardsPrize(player);
        // The wares are put into a list before the first purchase, since buying can change what a
        // feature offers while it is being enumerated.
        foreach (var ware in RequestDispatcher.InSeason(player.Role).SelectMany(feature => feature.Wares(player.Role)).ToList())
            Try(player, Command<CSUseCouponBuyGoodsReq>.Id, ware.Id);

        var features = RequestDispatcher.InSeason(player.Role).Where(static feature => !s_spared.Contains(feature.GetType().Name));
        var commands = features.SelectMany(static feature => feature.Commands).ToList();
        // The whole list runs with 1 before it runs with 0, so the second round meets whatever all
        // the commands of the first have changed.
        foreach (var number in (uint[])[1, 0])
        {
            foreach (var command in commands) Try(player, command, number);
        }
    }

    /// <summary>The card isn't sold before that.</summary>
    private static void ChooseMonthCardsPrize(Hero player)
    {
        var request = ProtoUtil.BuildCSMsg(Command<CSSuperMonthCardChooseBootyReq>.Id);
        // Find returns the message inside the package, so setting its fields fills the request
        // that is answered below.
        var slot = (CSSuperMonthCardChooseBootyReq)request.Body.Find(request.Head.Cmd)!;
        slot.MonthCardType = 1;
        slot.BootyType = 1;
        slot.Field = 2;
        slot.BootyID = 1;
        RequestDispatcher.Answer(player, request);
    }

    /// <summary>
    /// Puts one number into all simple fields of a request and has the dispatcher answer it
    /// directly, without a network. What the answer says is ignored: a refusal is as good as a
    /// success here.
    /// </summary>
    private static void Try(Hero player, int command, uint number)
    {
        var request = ProtoUtil.BuildCSMsg(command);
        var message = request.Body.Find(command)!;
        // These would undo the membership and friendships that other requests build on.
        if (message is CSLeaveMenPaiReq or CSLeaveAndJoinMenPaiReq or CSFriendDelReq or CSAddBlackListReq) return;
        // Only public instance fields of primitive types are set; texts, lists and nested messages
        // stay as they were built. Fitting goes before the number where it knows the field. A bool
        // becomes true for 1 and false for 0, and a value too large for its field would throw.
        foreach (var field in message.GetType().GetFields().Where(static field => field.FieldType.IsPrimitive && !field.IsStatic))
            field.SetValue(message, Convert.ChangeType(Fitting(player, message, field.Name) ?? number, field.FieldType));
        RequestDispatcher.Answer(player, request);
    }

    /// <summary>Where no small number names anything.</summary>
    private static ulong? Fitting(Hero player, ProtoBaseMessage message, string field) => field switch
    {
        "RankTypeID" => (ulong)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT,
        "ItemID" when message is CSQuickBuyReq => (ulong)Tables<ShopConfig>.Get(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT).ItemID,
        "MenPaiNpcID" => Tables<MenPaiNpcConfig>.Rows[0].NpcID,
        _ => field.EndsWith("RoleID", StringComparison.Ordinal) ? player.Server.Bots[^1].Base.RoleID : null,
    };

    /// <summary>Seconds until the server's day begins that is so many days away.</summary>
    private static long SecondsUntilDay(int days)
    {
        // Today's date and the time are read under one lock, so they belong together. The result
        // is positive from one day ahead; for 0 it would be zero or negative, as that day has
        // begun.
        var seconds = 0L;
        Server.RunLocked(() => seconds = (long)Season.StartOf(Season.Today.AddDays(days)) - GameServer.Now);
        return seconds;
    }

    /// <summary>A game that has just been started, with a hero who is there already.</summary>
    private sealed class Visit : SessionTest
    {
        public Visit(string account) : base(isLater: true)
        {
            Account = account;
            // Logs in without asking for a new hero, so the account must have one already, or the
            // wait for the role runs into its timeout.
            Center.AuthMgr.RequestAuth(Account, "secret");
            Until(() => Center.DirMgr.worldList.Count > 0, "the server list");
            Center.StartLoginGame();
            Until(() => Center.m_curPlayerData is not null, "the role");
            Settle();

            // The home screen asks for these when it comes.
            HolidayActNetMgr.Instance.RequestChargeTiers();
            MailDataMgr.Instance.QueryMailList();
            Settle();

            // Some look at the clock once a second.
            var (clock, second) = (Clock.RealTimeSource, 1);
            // The old source is kept in a variable, since a lambda that read the property would
            // call itself. The clock jumps ahead by one second and a frame of no length follows,
            // so checks made once a second run without waiting.
            Clock.RealTimeSource = () => clock() + second;
            Step(0);
        }
    }
}
