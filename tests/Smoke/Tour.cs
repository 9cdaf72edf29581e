using System.Security.Cryptography;
using System.Text;
using Engine;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace Smoke;

/// <summary>Runs the commands of a tour file with a new hero. Any error in the log ends it.</summary>
internal sealed class Tour(InputDriver me, LogWatch log, FakeDesktop desktop)
{
    /// <summary>Seconds for a window to open.</summary>
    private const double c_openingTime = 0.6;

    /// <summary>Seconds before the end of a season at which everything that closes early is closed.</summary>
    private const long c_lateTime = 3600;

    private readonly GuestGame m_guest = new(me);

    /// <summary>How often each line has run.</summary>
    private readonly Dictionary<string, int> m_lineCounts = [];

    private string m_lastVerb = "";

    /// <summary>Currencies and goods before the last tap.</summary>
    private Dictionary<string, uint> m_purse = [];

    public void Walk(string file)
    {
        using var guest = m_guest;
        me.Patience = me.IsInRealTime ? GuestGame.Patience : 20;
        foreach (var (index, line) in File.ReadAllLines(file).Index().Where(static line => line.Item is [not '#', ..]))
        {
            try
            {
                SeedRandom(line);
                var words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
                Do(words[0], words.ElementAtOrDefault(1) ?? "");
                m_lastVerb = words[0];
                if (log.Error is { } error)
                    throw new StuckException(error);

                if (Clock.TimeScale == 0 && !BattleSys.Instance.IsInBattle())
                    throw new StuckException("the clock stands at home");
            }
            catch (StuckException e)
            {
                var windows = string.Join(' ', UISys.Mgr.GetAllWindowList().Select(static window => window.GetType().Name));
                throw new StuckException($"{file}({index + 1}): {log.Error ?? e.Message}; open: {windows}");
            }
        }

        SubmitBattle();
    }

    /// <summary>Makes each line's random numbers independent of earlier lines. Repeated lines differ, since battles need distinct numbers.</summary>
    private void SeedRandom(string line)
    {
        var times = m_lineCounts[line] = m_lineCounts.GetValueOrDefault(line) + 1;
        var seed = BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{line} {times}")));
        (GameRandom.Instance, ServerRandom.Instance) = (new(seed), new(seed));
    }

    /// <summary>Submits a battle that is still running, so that the server checks it too.</summary>
    private void SubmitBattle()
    {
        var battle = BattleSys.Instance;
        if (battle is { m_levelMgr.Status: LevelStatus.StatusLoaded, IsWithoutServer: false })
            battle.StopBattle(BattleCore.BattleEndReason.Reason_Player_GiveUp);

        me.Until(() => battle.m_levelMgr.Status != LevelStatus.StatusWaitFinLevel, "the server doesn't judge the battle");
    }

    /// <summary>Walks over the world map to an object.</summary>
    private void WalkOnMapTo(string path)
    {
        var (map, target) = (JiangHuSys.Instance, $"JiangHuPage/m_tfMap/{path}");
        me.Until(() => map.GetNetMode() == JiangHuNetMode.ONLINE && ScreenQuery.Find(target).Any(), $"{path} isn't on the map");
        var hasArrived = false;
        map.HostActorStartMoveToTargetPos(new(ScreenQuery.Find(target).First().Transform.LocalPosition.X - 90, 0), () => hasArrived = true);
        me.Until(() => hasArrived, $"the hero doesn't reach {path}");
    }

    private void Do(string verb, string rest)
    {
        var words = rest.Split(' ');
        switch (verb)
        {
            case "tap": Tap(rest); break;
            case "twice": TapTwice(rest); break;
            case "drop": DropConnection(); break;
            case "see": See(rest); break;
            case "gone": me.Until(() => !ScreenQuery.Find(rest).Any(), $"{rest} stays"); break;
            case "grey": me.Until(() => ScreenQuery.Find(rest).Any(ScreenQuery.IsGrey), $"{rest} isn't grey"); break;
            case "paid": CheckChange(words[0], -long.Parse(words[1])); break;
            case "got": CheckChange(words[0], long.Parse(words[1])); break;
            case "write": me.Write(words[0], string.Join(' ', words[1..])); break;
            case "drag": me.Drag(words[0], words[1]); break;
            case "swipe": me.Swipe(float.Parse(rest)); break;
            case "link": me.LinkFruits(); Settle(); break;
            case "rub": me.Rub(rest); break;
            case "reach": WalkOnMapTo(rest); break;
            case "wait": me.Rest(double.Parse(rest)); break;
            case "shot": Shoot(rest, isOfMoment: m_lastVerb == "wait"); break;
            case "close": Close(rest); break;
            case "escape": Escape(); break;
            case "quit": me.CloseGame(); Settle(); break;
            case "key": InputSimulator.PressKey(Enum.Parse<Key>(rest)); Settle(); break;
            case "home": GoHome(); break;
            case "fight": Fight(rest, walks: true); break;
            case "stand": Fight(rest, walks: false); break;
            case "level": RaiseLevel(int.Parse(rest)); break;
            case "won": ChangeHeroes(player => WinLevelsUpTo(player, uint.Parse(rest))); GoHome(); break;
            case "give": ChangeHeroes(player => player.Give(PrizeOf(words))); break;
            case "spend": Spend(Enum.Parse<CurrencyType>("CURRENCY_" + rest)); break;
            case "season": AdvanceTime(season => season.SecondsUntil(Enum.Parse<ActivityType>("ACTIVITY_TYPE_" + rest))); GoHome(); break;
            case "days": AdvanceTime(_ => (long)Season.StartOf(Season.Today.AddDays(int.Parse(rest))) - GameServer.Now); break;
            case "weekday": AdvanceTime(_ => SecondsUntil(Enum.Parse<DayOfWeek>(rest))); break;
            case "hours": AdvanceTime(_ => 3600 * long.Parse(rest)); break;
            case "evening": AdvanceTime(static season => season.End - c_lateTime - GameServer.Now); break;
            case "did": ChangeHeroes(player => player.CountDeed(Enum.Parse<Deed>(words[0]), int.Parse(words[1]))); break;
            case "hold": me.Hold(Enum.Parse<Key>(words[0]), double.Parse(words[1])); break;
            case "press": me.Press(words[0], double.Parse(words[1])); Settle(); break;
            case "start": break;
            case "opened": me.Until(() => desktop.HasOpened(rest), $"no page with {rest} opens"); break;
            case "copied": me.Until(() => ScreenQuery.Contains(Clipboard.Read(), rest), $"{rest} isn't in the clipboard"); break;
            case "tell": DealMessageUtil.Instance.DealMessageFuc(rest); break;
            case "hear": Messages.Send(ZorSdkListener.ObjectName, words[0], words[1]); break;
            case "guest": m_guest.RunCommand(words); break;
            case "loss": LocalPracticeServer.Running!.Game.SimulatedFaults.RelayLoss = double.Parse(rest); break;
            default: throw new StuckException($"nobody knows how to {verb}");
        }
    }

    /// <summary>
    /// Takes a picture. Unless it is of this very moment, what passes over all windows goes first: notices, news, and the coins of a reward; and the
    /// result of a battle comes to its end.
    /// </summary>
    private void Shoot(string name, bool isOfMoment)
    {
        me.Rest(c_openingTime);

        // Two days' news pass one after the other.
        if (!isOfMoment && !BattleSys.Instance.IsInBattle())
            me.Until(static () => !HasPassingThings(), "a notice stays", 3 * me.Patience);

        if (UISys.Mgr.GetWindow<BattleResultUI>() is not null)
            See("BattleResultUI/m_btnInjuryStatistics");

        me.CheckScreen(name);
    }

    private static bool HasPassingThings() =>
        UISys.Mgr.GetAllWindowList().Any(static window => window is NoticeUI) ||
        ScreenQuery.Find("TopEffectUI/m_rectTopAnchors").Any(static anchor => anchor.Transform.Children.Any());

    /// <summary>Parses "1006 20" as goods, "GOLD 500" as money and "EQUIP 1 10001" as any other reward.</summary>
    private static Prize PrizeOf(string[] words) => uint.TryParse(words[0], out var item)
        ? Prize.Goods(item, uint.Parse(words[1]))
        : new(Enum.Parse<BootyItemType>("BOOTY_ITEM_TYPE_" + words[0]), uint.Parse(words.ElementAtOrDefault(2) ?? "0"), uint.Parse(words[1]));

    /// <summary>Wins all levels of a mode up to this one.</summary>
    public static void WinLevelsUpTo(Player player, uint last)
    {
        var progress = player.Role.Get<Progress>();
        var mode = BattleMode.Of(Tables<LevelBaseConfig>.Get(level => level.LevelID == last));
        var levels = mode is null ? Progress.Story : Tables<LevelBaseConfig>.Rows.FindAll(level => BattleMode.Of(level) == mode);
        foreach (var level in levels.Take(levels.FindIndex(level => level.LevelID == last) + 1))
            progress.Won.TryAdd(level.LevelID, 1);

        player.PushProgress();
    }

    /// <summary>Taps an object, and expects that something on the screen changes.</summary>
    private void Tap(string path)
    {
        m_purse = GetPurse();
        var before = me.Tap(path);
        Settle();
        me.Until(() => ScreenQuery.Describe() != before, $"{path} does nothing");
    }

    /// <summary>Checks by how much the last tap has changed a currency or item.</summary>
    private void CheckChange(string what, long change)
    {
        long Change() => (long)GetPurse()[what] - m_purse[what];
        me.Until(() => Change() == change, $"the purse has changed by {Change()} {what}, not {change}");
    }

    /// <summary>Returns the amounts that the client knows, by the names used in "give".</summary>
    private static Dictionary<string, uint> GetPurse() => DataCenterSys.Instance.m_curPlayerData is null ? [] : Enum.GetValues<CurrencyType>()
        .Select(static currency => ($"{currency}"["CURRENCY_".Length..], Cost.Money(currency, 0).Have))
        .Concat(Tables<GoodsConfig>.Rows.Select(static goods => ($"{goods.ItemID}", Cost.Item(goods.ItemID, 0).Have)))
        .ToDictionary();

    /// <summary>Waits for an object. A missing text is only an error in English, since generated texts have no translation.</summary>
    private void See(string path)
    {
        try
        {
            me.Until(() => ScreenQuery.Find(path).Any(), $"{path} doesn't show");
        }
        catch (StuckException) when (Phrasebook.IsNeeded && path.Contains('\''))
        {
            Console.WriteLine($"{path} isn't seen");
        }
    }

    /// <summary>Closes a window as soon as a player can: once it is open, and the game waits for no reply.</summary>
    private void Close(string name)
    {
        me.Until(() => UISys.Mgr.GetUIWindowByType(name) is { IsCreated: true }, $"{name} doesn't open");
        WaitForReply();
        UISys.Mgr.CloseWindow(name);
        Settle();
    }

    /// <summary>Taps twice before the reply arrives.</summary>
    private void TapTwice(string path)
    {
        var faults = LocalPracticeServer.Running!.Game.SimulatedFaults;
        faults.Delay = c_openingTime;
        me.TapTwice(path);
        Settle();
        faults.Delay = 0;
    }

    /// <summary>Waits until the game accepts keys and touches, which it doesn't while it waits for a reply.</summary>
    private void WaitForReply() => me.Until(static () => UISys.Mgr.GetWindow<WaitingUI>() is null, "the game waits without end");

    private void Escape()
    {
        WaitForReply();
        InputSimulator.PressKey(Key.Escape);
        Settle();
    }

    /// <summary>Breaks the connection, and waits until the game has reconnected.</summary>
    private void DropConnection()
    {
        log.Allow(["Connect server disconnect"]);
        LocalPracticeServer.Running!.Game.SimulatedFaults.Drop = 1;
        GameClient.Instance.SendCSMsg(ProtoUtil.BuildCSMsg(Command<CSGuideFuncOpenedReq>.Id), 0, null, false);
        me.Until(static () => !GameClient.Instance.IsEntered, "the connection isn't lost");
        me.Until(static () => GameClient.Instance.IsEntered, "the game stays offline");
        Settle();
    }

    /// <summary>Raises the hero's level, and marks the pop-up for the first purchase as seen.</summary>
    private void RaiseLevel(int level)
    {
        ClientSaveData.Instance.GetSaveData<ActorSaveData>().IsNeedShowFirstCharge = 0;
        ChangeHeroes(player => player.GrowTo(level));
        GoHome();
    }

    /// <summary>Closes all windows until no more open over the home screen.</summary>
    private void GoHome()
    {
        for (var quiet = 0; quiet < 4; quiet++, me.Rest(0.1))
        {
            foreach (var window in UISys.Mgr.GetAllWindowList().Where(static window => window.IsCreated && !window.IsFixedUI()).ToArray())
            {
                window.Close();
                quiet = 0;
            }
        }
    }

    private void Fight(string until, bool walks)
    {
        me.Until(static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded, "no battle begins");
        new StartupFlow(me).FightUntil(() => until != "" && ScreenQuery.Find(until).Any(), walks);
    }

    private void Spend(CurrencyType currency) => ChangeHeroes(player => player.Pay(currency, player.Role.Money(currency)));

    private static long SecondsUntil(DayOfWeek day) =>
        (long)Season.StartOf(Enumerable.Range(1, 7).Select(Season.Today.AddDays).First(next => next.DayOfWeek == day)) - GameServer.Now;

    private void AdvanceTime(Func<Season, long> seconds)
    {
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => server.Advance(seconds(Season.Of(server.Playing.First().Role))));
        Settle();
    }

    /// <summary>Changes all heroes on the server, including a guest's.</summary>
    private void ChangeHeroes(Action<Player> change)
    {
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => server.Playing.ToList().ForEach(change));
        Settle();
    }

    /// <summary>Waits until the server has answered all requests.</summary>
    private void Settle()
    {
        me.Rest(0.1);
        if (DataCenterSys.Instance.m_curPlayerData is null || GameRuntime.IsSkillEditor)
            return;

        var isAnswered = false;
        GameClient.Instance.SendRequest<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(null, _ => isAnswered = true, needShowWaitUI: false);
        me.Until(() => isAnswered || DataCenterSys.Instance.m_curPlayerData is null, "the server is silent");
    }
}
