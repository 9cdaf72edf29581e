using System.Diagnostics;
using System.Numerics;
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>Taps, drags, writes and escapes at random, until something fails or it can't go on.</summary>
internal sealed partial class Monkey
{
    /// <summary>Numbers of actions between two returns to the home screen, two changes of the connection, and two midnights.</summary>
    private const int c_outing = 70, c_spell = 25, c_day = 150;

    private static readonly string[] s_oddTexts = ["7", "-1", "99999999999", "令狐", "{0}<b>", " ", new('x', 300)];

    private readonly MonkeyPlan m_plan;
    private readonly LogWatch m_log;
    private readonly Random m_dice;
    private readonly Controls m_controls;
    private readonly Pace m_pace = new();
    private readonly HashSet<Type> m_windows = [];
    private int m_actions;

    /// <summary>Comes before the game starts: it sets the server's clock, and keeps the game from reaching out of its window.</summary>
    public Monkey(MonkeyPlan plan, LogWatch log)
    {
        m_plan = plan;
        m_log = log;
        m_dice = new(plan.Seed);
        m_controls = new(m_dice);
        LocalPracticeServer.Clock = m_pace;
        (ServerRandom.Instance, GameRandom.Instance) = (new(plan.Seed), new(plan.Seed));
        App.Launch = static _ => { };
    }

    private static bool IsFighting => BattleSys.Instance.IsInBattle();

    public void Play()
    {
        var watch = Stopwatch.StartNew();
        try
        {
            Begin();
            for (; m_actions < m_plan.Actions; m_actions++)
            {
                MeetFate();
                if (m_actions % c_outing == c_outing - 1 || DataCenterSys.Instance.m_curPlayerData is null) SetOut();
                Act();
                m_pace.Pass(ChooseRest());
                Check();
            }

            GoHome();
            var tried = $"{m_windows.Count} windows and {m_controls.Tried} controls";
            Console.WriteLine($"{tried} in {m_pace.Seconds:0} s of play and {watch.Elapsed.TotalSeconds:0} s");
        }
        catch (StuckException e)
        {
            var open = string.Join(' ', UISys.Mgr.GetSortWindowList().Select(static window => window.GetType().Name));
            throw new StuckException($"{m_plan}: {e.Message}; open: {open}");
        }
    }

    private void Begin()
    {
        // It doesn't read the display's events, and so couldn't answer for what it has copied.
        (Clipboard.Write, Clipboard.WritePicture) = (static _ => true, static (_, _) => true);
        m_pace.TakeOver();
        WatchServer();
        if (m_plan.Mood.HasFlag(Mood.Rich)) Fate.Enrich();
        m_pace.Pass(1);
        GoHome();
    }

    /// <summary>Two runs of a seed print the same.</summary>
    private void Did(string deed) => Console.WriteLine($"{m_actions,5} {deed}");

    /// <summary>Seconds until the next action. A battle should get on, but one over the relay can't be hurried.</summary>
    private float ChooseRest()
    {
        var rest = m_dice.GetItems([0, 0.1f, 0.3f, 0.3f, 0.6f], 1)[0];
        if (BattleSys.Instance.RelayMgr.IsInRelayBattle) return rest / 3;
        return IsFighting && Clock.TimeScale > 0 ? rest * 6 : rest;
    }

    private void MeetFate()
    {
        if (m_plan.Mood.HasFlag(Mood.Trouble) && m_actions % c_spell == 0) Did(Fate.Disturb(m_dice));
        if (!m_plan.Mood.HasFlag(Mood.Days) || m_actions % c_day != c_day / 2) return;
        Did($"{Fate.PassToMidnight()} ends");
    }

    /// <summary>Battles, and what lies far out on the map, are seldom found by chance.</summary>
    private void SetOut()
    {
        if (!GoHome()) return;
        if (m_dice.Next(5) == 0)
        {
            Did("into the story");
            GameClient.Instance.SendRequest<CSStartLevelReq, CSStartLevelRes>(static req => req.LevelID = (int)Progress.Story[0].LevelID);
        }
        else if (m_plan.Mood.HasFlag(Mood.Rich))
        {
            var jump = m_dice.GetItems(Enum.GetValues<UiWindowIdEnum>(), 1)[0];
            Did($"jump to {jump}");
            Guard.Run(jump, static id => UIJumpMsg.Instance.JumpUI(id));
        }
    }

    private void Act()
    {
        switch (m_dice.Next(100))
        {
            case < 6: Escape(); break;
            case < 11: Drag(m_controls.AnyPixel(), m_controls.AnyPixel()); break;
            case < 16: Did("touch anywhere"); Touch(m_controls.AnyPixel()); break;
            case var share: Tap(isDouble: share < 28); break;
        }
    }

    private void Escape()
    {
        Did($"escape on {UISys.Mgr.GetCurTopWindow()?.GetType().Name}");
        InputSimulator.PressKey(Key.Escape);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        const float steps = 4;
        Did("drag");
        InputSimulator.Press(from);
        for (var i = 0; i <= steps; i++, m_pace.Frame()) InputSimulator.Move(Vector2.Lerp(from, to, i / steps));
        InputSimulator.Release(to);
    }

    private void Tap(bool isDouble)
    {
        (SceneObject Node, Vector2 Pixel)? target = null;
        if ((target = m_controls.Choose()) is null) Fate.Calm();
        m_pace.Until(() => (target ??= m_controls.Choose()) is not null, "the screen takes no touch");
        var (node, pixel) = target!.Value;
        Did($"{(isDouble ? "tap twice" : "tap")} {Controls.NameOf(node)}");
        Touch(pixel);
        if (node.OrNull()?.Get<InputField>() is not null) InputSimulator.TypeText(m_dice.GetItems(s_oddTexts, 1)[0]);
        if (!isDouble) return;
        for (var i = m_dice.Next(3); i > 0; i--) m_pace.Frame();
        Touch(pixel);
    }

    private void Touch(Vector2 pixel)
    {
        InputSimulator.Press(pixel);
        InputSimulator.Release(pixel);
        m_pace.Frame();
    }
}
