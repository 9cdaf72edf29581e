/*
 * Plays a random session against the practice server. Play prepares the hero once, then repeats
 * one cycle per action: due server events, sometimes a battle or a jump, one random input, a rest,
 * a check. The seed feeds the dice, which Controls and ServerEvents also draw from, and the random
 * sources of game and server. An extra draw anywhere therefore changes every later choice of a
 * seed. A StuckException ends the run and is rethrown with the plan and the open windows, so that
 * the run can be repeated.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>Plays at random by taps, drags, texts and Escape, and stops at the first failure.</summary>
internal sealed partial class Monkey
{
    /// <summary>Numbers of actions between returns to the home screen, between changes of connection faults, and between midnights.</summary>
    private const int c_homeInterval = 70, c_faultInterval = 25, c_midnightInterval = 150;

    /// <summary>
    /// Input that parsers and labels may stumble over: a negative number, one beyond 32 bits,
    /// non-Latin letters, a format placeholder with markup, a blank and a very long text.
    /// </summary>
    private static readonly string[] s_oddTexts = ["7", "-1", "99999999999", "令狐", "{0}<b>", " ", new('x', 300)];

    private readonly MonkeyPlan m_plan;
    private readonly LogWatch m_log;
    private readonly Random m_dice;
    private readonly Controls m_controls;
    private readonly InputDriver m_me;
    private readonly FrameClock m_clock;
    private readonly HashSet<Type> m_windows = [];
    /// <summary>
    /// Both the number printed with each action and the phase from which the intervals are
    /// reckoned.
    /// </summary>
    private int m_actions;

    public Monkey(MonkeyPlan plan, LogWatch log, InputDriver me, FrameClock clock)
    {
        (m_me, m_clock) = (me, clock);
        me.IgnoresQuit = true;
        m_plan = plan;
        m_log = log;
        m_dice = new(plan.Seed);
        m_controls = new(m_dice);
        (ServerRandom.Instance, GameRandom.Instance) = (new(plan.Seed), new(plan.Seed));
    }

    private static bool IsFighting => BattleSys.Instance.IsInBattle();

    public void Play()
    {
        var watch = Stopwatch.StartNew();
        try
        {
            Prepare();
            for (; m_actions < m_plan.Actions; m_actions++)
            {
                TriggerServerEvents();
                // Due at actions 69, 139, 209 and so on, and at any action that finds no player
                // data.
                if (m_actions % c_homeInterval == c_homeInterval - 1 || DataCenterSys.Instance.m_curPlayerData is null)
                    StartBattleOrJump();

                Act();
                // The rest is chosen after the action, so it already fits a battle that the action
                // has started or ended.
                m_me.Rest(ChooseRest());
                Check();
            }

            // Still inside the try, so failing to get home after the last action is reported like
            // any other failure.
            GoHome();
            var tried = $"{m_windows.Count} windows and {m_controls.TriedCount} controls";
            Console.WriteLine($"{tried} in {m_clock.Seconds:0} s of play and {watch.Elapsed.TotalSeconds:0} s");
        }
        catch (StuckException e)
        {
            var open = string.Join(' ', UISys.Mgr.GetSortWindowList().Select(static window => window.GetType().Name));
            throw new StuckException($"{m_plan}: {e.Message}; open: {open}");
        }
    }

    private void Prepare()
    {
        WatchServer();
        if (m_plan.Conditions.HasFlag(Conditions.Rich))
            ServerEvents.Enrich();

        m_me.Rest(1);
        GoHome();
    }

    /// <summary>Prints an action. Two runs with the same seed print the same.</summary>
    private void LogAction(string deed) => Console.WriteLine($"{m_actions,5} {deed}");

    /// <summary>Returns the seconds until the next action: more during a battle, but less in one over the relay, which runs in real time.</summary>
    private float ChooseRest()
    {
        // 0.3 stands twice and so comes up in two of five draws. A rest of 0.6 becomes 3.6 s in a
        // running battle and 0.2 s over the relay; a battle with time scale 0 keeps 0.6.
        var rest = m_dice.GetItems([0, 0.1f, 0.3f, 0.3f, 0.6f], 1)[0];
        if (BattleSys.Instance.RelayMgr.IsInRelayBattle)
            return rest / 3;

        return IsFighting && Clock.TimeScale > 0 ? rest * 6 : rest;
    }

    private void TriggerServerEvents()
    {
        if (m_plan.Conditions.HasFlag(Conditions.Trouble) && m_actions % c_faultInterval == 0)
            LogAction(ServerEvents.StartRandomFault(m_dice));

        // Half an interval of offset puts midnights at actions 75, 225, 375, never at the start.
        // These are also multiples of 25, so under both conditions the fault changes first.
        if (!m_plan.Conditions.HasFlag(Conditions.Days) || m_actions % c_midnightInterval != c_midnightInterval / 2)
            return;

        LogAction($"{ServerEvents.AdvanceToMidnight()} ends");
    }

    /// <summary>Starts a battle or jumps to a random window, because random taps seldom reach these.</summary>
    private void StartBattleOrJump()
    {
        if (!GoHome())
            return;

        // One time in five it is the story, for any hero. Otherwise only a rich hero jumps, and a
        // poor one just stays at home.
        if (m_dice.Next(5) == 0)
        {
            LogAction("into the story");
            GameClient.Instance.SendRequest<CSStartLevelReq, CSStartLevelRes>(static req => req.LevelID = (int)Progress.Story[0].LevelID);
        }
        else if (m_plan.Conditions.HasFlag(Conditions.Rich))
        {
            var jump = m_dice.GetItems(Enum.GetValues<UiWindowIdEnum>(), 1)[0];
            LogAction($"jump to {jump}");
            Guard.Run(jump, static id => UIJumpMsg.Instance.JumpUI(id));
        }
    }

    private void Act()
    {
        // The cases are tested in order, so each bound is cumulative: 6% Escape, 5% drags, 5%
        // blind touches, 12% double taps (16 to 27) and 72% single taps.
        switch (m_dice.Next(100))
        {
            case < 6: Escape(); break;
            case < 11: Drag(m_controls.GetRandomPixel(), m_controls.GetRandomPixel()); break;
            case < 16: LogAction("touch anywhere"); Touch(m_controls.GetRandomPixel()); break;
            case var share: Tap(isDouble: share < 28); break;
        }
    }

    private void Escape()
    {
        LogAction($"escape on {UISys.Mgr.GetCurTopWindow()?.GetType().Name}");
        InputSimulator.PressKey(Key.Escape);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        // A float, because i / steps would otherwise be an integer division. The loop makes five
        // moves, at 0, 0.25, 0.5, 0.75 and 1 of the way, with a frame after each.
        const float steps = 4;
        LogAction("drag");
        InputSimulator.Press(from);
        for (var i = 0; i <= steps; i++, m_clock.RunFrame())
            InputSimulator.Move(Vector2.Lerp(from, to, i / steps));

        InputSimulator.Release(to);
    }

    private void Tap(bool isDouble)
    {
        (SceneObject Node, Vector2 Pixel)? target = null;
        // Nothing to tap may be the work of a connection fault, so faults are lifted before
        // waiting.
        if ((target = m_controls.Choose()) is null)
            ServerEvents.ClearFaults();

        // A target found above is kept; Choose runs again only while there is none.
        m_me.Until(() => (target ??= m_controls.Choose()) is not null, "the screen takes no touch");
        var (node, pixel) = target!.Value;
        // Printed before the touch, so the last line of a failed run names the control that led
        // there.
        LogAction($"{(isDouble ? "tap twice" : "tap")} {Controls.GetPath(node)}");
        Touch(pixel);
        // The touch has run a frame, in which the node may have been destroyed.
        if (node.OrNull()?.Get<InputField>() is not null)
            InputSimulator.TypeText(m_dice.GetItems(s_oddTexts, 1)[0]);

        if (!isDouble)
            return;

        // With the frame inside Touch, the second tap follows one to three frames after the first,
        // on the same pixel whatever is there by then.
        for (var i = m_dice.Next(3); i > 0; i--)
            m_clock.RunFrame();

        Touch(pixel);
    }

    private void Touch(Vector2 pixel)
    {
        InputSimulator.Press(pixel);
        InputSimulator.Release(pixel);
        m_clock.RunFrame();
    }
}
