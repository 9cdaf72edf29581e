using System.Security.Cryptography;
using System.Text;
using Engine;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace Smoke;

/// <summary>Walks a new hero through a feature, as a file says line by line. Every error in the log ends it.</summary>
internal sealed class Tour(Traveller me, LogWatch log, Outside outside)
{
    /// <summary>Seconds in which a window has opened; in which the hero goes one way when he hunts.</summary>
    private const double c_glance = 0.6, c_stride = 0.25;

    /// <summary>Seconds before the end of a season in which all that closes for its last evening is closed.</summary>
    private const long c_lastHour = 3600;

    private readonly Company m_company = new(me);

    /// <summary>How often each line has come.</summary>
    private readonly Dictionary<string, int> m_walked = [];

    /// <summary>Before the last tap.</summary>
    private Dictionary<string, uint> m_purse = [];

    public void Walk(string file)
    {
        using var company = m_company;
        me.Patience = LocalPracticeServer.Running is null ? Company.Patience : 20;
        foreach (var (index, line) in File.ReadAllLines(file).Index().Where(static line => line.Item is [not '#', ..]))
        {
            try
            {
                SeedDice(line);
                var words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
                Do(words[0], words.ElementAtOrDefault(1) ?? "");
                if (log.Error is { } error) throw new StuckException(error);
                if (Clock.TimeScale == 0 && !BattleSys.Instance.IsInBattle()) throw new StuckException("the clock stands at home");
            }
            catch (StuckException e)
            {
                var windows = string.Join(' ', UISys.Mgr.GetAllWindowList().Select(static window => window.GetType().Name));
                throw new StuckException($"{file}({index + 1}): {log.Error ?? e.Message}; open: {windows}");
            }
        }

        HandIn();
    }

    /// <summary>Whatever came before, a line has the same luck in every run. When it comes again it has another: no two battles may have one number.</summary>
    private void SeedDice(string line)
    {
        var times = m_walked[line] = m_walked.GetValueOrDefault(line) + 1;
        var seed = BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{line} {times}")));
        (GameRandom.Instance, ServerRandom.Instance) = (new(seed), new(seed));
    }

    /// <summary>A battle that the tour ends in goes through the server's check as well.</summary>
    private void HandIn()
    {
        var battle = BattleSys.Instance;
        if (battle is { m_levelMgr.Status: LevelStatus.StatusLoaded, IsWithoutServer: false })
            battle.StopBattle(BattleCore.BattleEndReason.Reason_Player_GiveUp);
        me.Until(() => battle.m_levelMgr.Status != LevelStatus.StatusWaitFinLevel, "the server doesn't judge the battle");
    }

    /// <summary>Walks over the world map until it is right before the hero.</summary>
    private void Reach(string path)
    {
        var (map, target) = (JiangHuSys.Instance, $"JiangHuPage/m_tfMap/{path}");
        me.Until(() => map.GetNetMode() == JiangHuNetMode.ONLINE && Sight.Find(target).Any(), $"{path} isn't on the map");
        var hasArrived = false;
        map.HostActorStartMoveToTargetPos(new(Sight.Find(target).First().Transform.LocalPosition.X - 90, 0), () => hasArrived = true);
        me.Until(() => hasArrived, $"the hero doesn't reach {path}");
    }

    private void Do(string verb, string rest)
    {
        var words = rest.Split(' ');
        switch (verb)
        {
            case "tap": Tap(rest); break;
            case "twice": BeforeTheAnswer(() => me.TapTwice(rest)); break;
            case "abandon": Abandon(words[0], string.Join(' ', words[1..])); break;
            case "drop": Drop(); break;
            case "see": See(rest); break;
            case "gone": me.Until(() => !Sight.Find(rest).Any(), $"{rest} stays"); break;
            case "grey": me.Until(() => Sight.Find(rest).Any(Sight.IsGrey), $"{rest} isn't grey"); break;
            case "paid": Weigh(words[0], -long.Parse(words[1])); break;
            case "got": Weigh(words[0], long.Parse(words[1])); break;
            case "write": me.Write(words[0], string.Join(' ', words[1..])); break;
            case "drag": me.Drag(words[0], words[1]); break;
            case "swipe": me.Swipe(float.Parse(rest)); break;
            case "link": me.LinkFruits(); Settle(); break;
            case "rub": me.Rub(rest); break;
            case "reach": Reach(rest); break;
            case "wait": me.Rest(double.Parse(rest)); break;
            case "shot": me.Rest(c_glance); me.Look(rest); break;
            case "close": Close(rest); break;
            case "escape": Escape(); break;
            case "key": InputSimulator.PressKey(Enum.Parse<Key>(rest)); Settle(); break;
            case "home": GoHome(); break;
            case "fight": Fight(rest); break;
            case "hunt": Hunt(); break;
            case "level": Rise(int.Parse(rest)); break;
            case "won": Serve(player => Win(player, uint.Parse(rest))); GoHome(); break;
            case "give": Serve(player => player.Give(PrizeOf(words))); break;
            case "spend": Spend(Enum.Parse<CurrencyType>("CURRENCY_" + rest)); break;
            case "season": Pass(season => season.SecondsUntil(Enum.Parse<ActivityType>("ACTIVITY_TYPE_" + rest))); GoHome(); break;
            case "days": Pass(_ => (long)Season.StartOf(Season.Today.AddDays(int.Parse(rest))) - GameServer.Now); break;
            case "weekday": Pass(_ => SecondsUntil(Enum.Parse<DayOfWeek>(rest))); break;
            case "hours": Pass(_ => 3600 * long.Parse(rest)); break;
            case "evening": Pass(static season => season.End - c_lastHour - GameServer.Now); break;
            case "did": Serve(player => player.CountDeed(Enum.Parse<Deed>(words[0]), int.Parse(words[1]))); break;
            case "hold": me.Hold(Enum.Parse<Key>(words[0]), double.Parse(words[1])); break;
            case "press": me.Press(words[0], double.Parse(words[1])); Settle(); break;
            case "start": break;
            case "opened": me.Until(() => outside.HasOpened(rest), $"no page with {rest} opens"); break;
            case "copied": me.Until(() => Sight.Holds(Clipboard.Read(), rest), $"{rest} isn't in the clipboard"); break;
            case "tell": DealMessageUtil.Instance.DealMessageFuc(rest); break;
            case "hear": Messages.Send(ZorSdkListener.ObjectName, words[0], words[1]); break;
            case "guest": m_company.Do(words); break;
            case "loss": LocalPracticeServer.Running!.Game.SimulatedFaults.RelayLoss = double.Parse(rest); break;
            default: throw new StuckException($"nobody knows how to {verb}");
        }
    }

    /// <summary>"1006 20" are goods, "GOLD 500" is money, "EQUIP 1 10001" anything else.</summary>
    private static Prize PrizeOf(string[] words) => uint.TryParse(words[0], out var item)
        ? Prize.Goods(item, uint.Parse(words[1]))
        : new(Enum.Parse<BootyItemType>("BOOTY_ITEM_TYPE_" + words[0]), uint.Parse(words.ElementAtOrDefault(2) ?? "0"), uint.Parse(words[1]));

    /// <summary>The story up to this level.</summary>
    public static void Win(Player player, uint last)
    {
        var progress = player.Role.Get<Progress>();
        var mode = BattleMode.Of(Tables<LevelBaseConfig>.Get(level => level.LevelID == last));
        var levels = mode is null ? Progress.Story : Tables<LevelBaseConfig>.Rows.FindAll(level => BattleMode.Of(level) == mode);
        foreach (var level in levels.Take(levels.FindIndex(level => level.LevelID == last) + 1)) progress.Won.TryAdd(level.LevelID, 1);
        player.PushProgress();
    }

    /// <summary>Whatever a player taps answers him somehow.</summary>
    private void Tap(string path)
    {
        m_purse = Purse();
        var before = me.Tap(path);
        Settle();
        me.Until(() => Sight.Read() != before, $"{path} does nothing");
    }

    /// <summary>The last tap has changed what the hero has by so much.</summary>
    private void Weigh(string what, long change)
    {
        long Change() => (long)Purse()[what] - m_purse[what];
        me.Until(() => Change() == change, $"the purse has changed by {Change()} {what}, not {change}");
    }

    /// <summary>As the game shows it, by the names of "give".</summary>
    private static Dictionary<string, uint> Purse() => DataCenterSys.Instance.m_curPlayerData is null ? [] : Enum.GetValues<CurrencyType>()
        .Select(static currency => ($"{currency}"["CURRENCY_".Length..], Cost.Money(currency, 0).Have))
        .Concat(Tables<GoodsConfig>.Rows.Select(static goods => ($"{goods.ItemID}", Cost.Item(goods.ItemID, 0).Have)))
        .ToDictionary();

    /// <summary>In another language than English, words that the server has made up can't be known.</summary>
    private void See(string path)
    {
        try
        {
            me.Until(() => Sight.Find(path).Any(), $"{path} doesn't show");
        }
        catch (StuckException) when (Phrasebook.IsNeeded && path.Contains('\''))
        {
            Console.WriteLine($"{path} isn't seen");
        }
    }

    private void Close(string name)
    {
        me.Until(() => UISys.Mgr.GetUIWindowByType(name) is { IsCreated: true }, $"{name} doesn't open");
        UISys.Mgr.GetUIWindowByType(name)!.Close();
        Settle();
    }

    /// <summary>The window is gone before the server has answered a tap in it.</summary>
    private void Abandon(string window, string path) => BeforeTheAnswer(() =>
    {
        me.Tap($"{window}/{path}");
        Close(window);
    });

    private void BeforeTheAnswer(Action act)
    {
        var trouble = LocalPracticeServer.Running!.Game.SimulatedFaults;
        trouble.Delay = c_glance;
        act();
        Settle();
        trouble.Delay = 0;
    }

    /// <summary>While the game waits for an answer it takes no key either.</summary>
    private void Escape()
    {
        me.Until(static () => UISys.Mgr.GetWindow<WaitingUI>() is null, "the game waits without end");
        InputSimulator.PressKey(Key.Escape);
        Settle();
    }

    /// <summary>The line breaks, and the game makes it anew.</summary>
    private void Drop()
    {
        log.Allow(["Connect server disconnect"]);
        LocalPracticeServer.Running!.Game.SimulatedFaults.Drop = 1;
        GameClient.Instance.SendCSMsg(ProtoUtil.BuildCSMsg(Command<CSGuideFuncOpenedReq>.Id), 0, null, false);
        me.Until(static () => !GameClient.Instance.IsEntered, "the line holds");
        me.Until(static () => GameClient.Instance.IsEntered, "the game stays offline");
        Settle();
    }

    /// <summary>The first gift would offer itself as soon as the hero comes home from another screen, once. He has seen that.</summary>
    private void Rise(int level)
    {
        ClientSaveData.Instance.GetSaveData<ActorSaveData>().IsNeedShowFirstCharge = 0;
        Serve(player => player.GrowTo(level));
        GoHome();
    }

    /// <summary>Closes windows until no more open over the home screen.</summary>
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

    private void Fight(string until)
    {
        me.Until(static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded, "no battle begins");
        new Road(me).FightUntil(() => until != "" && Sight.Find(until).Any());
    }

    /// <summary>The hero goes for whoever is nearest, by the keys.</summary>
    private void Hunt()
    {
        me.Until(static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded, "no battle begins");
        while (BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded && Sight.Find("m_btnDone").FirstOrDefault() is null)
        {
            var foes = new List<GameActor>();
            ActorManager.Instance.GetActorsByType(ActorType.eMonster, foes);
            var here = ActorManager.Instance.GetActorByEntity(BattleSys.Instance.GetMainPlayerEntity())?.LogicTrans?.Position ?? default;
            var way = foes.Select(foe => (foe.LogicTrans?.Position ?? default) - here).DefaultIfEmpty().MinBy(static way => way.LengthSquared());
            me.Hold(Math.Abs(way.X) > Math.Abs(way.Z) ? (way.X > 0 ? Key.D : Key.A) : (way.Z > 0 ? Key.W : Key.S), c_stride);
        }
    }

    private void Spend(CurrencyType currency) => Serve(player => player.Pay(currency, player.Role.Money(currency)));

    private static long SecondsUntil(DayOfWeek day) =>
        (long)Season.StartOf(Enumerable.Range(1, 7).Select(Season.Today.AddDays).First(next => next.DayOfWeek == day)) - GameServer.Now;

    private void Pass(Func<Season, long> seconds)
    {
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => server.Advance(seconds(Season.Of(server.Playing.First().Role))));
        Settle();
    }

    /// <summary>Changes the hero on the server, and his guest too.</summary>
    private void Serve(Action<Player> change)
    {
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => server.Playing.ToList().ForEach(change));
        Settle();
    }

    /// <summary>Until the server has answered all that it was asked.</summary>
    private void Settle()
    {
        me.Rest(0.1);
        if (DataCenterSys.Instance.m_curPlayerData is null || GameRuntime.IsSkillEditor) return;
        var isAnswered = false;
        GameClient.Instance.SendRequest<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(null, _ => isAnswered = true, needShowWaitUI: false);
        me.Until(() => isAnswered || DataCenterSys.Instance.m_curPlayerData is null, "the server is silent");
    }
}
