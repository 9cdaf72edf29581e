using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Simulates a player: finds objects on the screen by name, taps and drags them, types, and takes screenshots.</summary>
/// <param name="clock">Runs the frames as fast as possible; null runs them in real time.</param>
internal sealed partial class InputDriver(GameWindow window, string? shots, FrameClock? clock = null)
{
    /// <summary>Default timeout in seconds, enough for a slow machine.</summary>
    private const double c_timeout = 60;

    /// <summary>Seconds for the next window to open.</summary>
    private const double c_pause = 0.8;

    /// <summary>Real seconds that must pass, too, before a game with a clock of its own counts as stuck.</summary>
    private const double c_realTimeout = 30;

    private static readonly DateTime s_programStart = Process.GetCurrentProcess().StartTime;

    /// <summary>When the last screen was done.</summary>
    private double m_start;

    private int m_shots;

    /// <summary>Shortens pauses, and takes no screenshots of the startup.</summary>
    public bool IsFast { get; set; }

    public bool IsInRealTime => clock is null;

    /// <summary>Folder for screenshots; null takes none.</summary>
    public string? Shots => shots;

    /// <summary>Goes on playing after the game was told to quit.</summary>
    public bool IgnoresQuit { get; set; }

    public double Patience { get; set; } = c_timeout;

    /// <summary>Seconds since the program started, or of the game's own clock.</summary>
    private double Now => clock?.Seconds ?? (DateTime.Now - s_programStart).TotalSeconds;

    /// <summary>Waits for the next screen, until nothing more opens over it. Prints how long it took, and takes a screenshot.</summary>
    /// <param name="again">Seconds after which the last screen may be returned again.</param>
    public StartupScreen WaitForNextScreen(StartupScreen[] screens, StartupScreen? last, double again)
    {
        StartupScreen? Here() => Array.Find(screens, static screen => screen.IsHere());
        Until(() => Here() is { } here && (here != last || Now > m_start + again), $"nothing follows {last?.Name}");
        var (screen, time) = (Here()!, Now - m_start);
        for (var since = Now; Now < since + (IsFast ? c_pause / 4 : c_pause); RunFrame())
        {
            if (Here() is { } other && other != screen)
                (screen, since) = (other, Now);
        }

        if (!IsFast)
        {
            Console.WriteLine($"{screen.Name,-10} {time,6:0.00} s");
            CheckScreen(screen.Name);
        }

        m_start = Now;
        return screen;
    }

    /// <summary>Plays the screen while the server is down, and takes a screenshot of the game's message.</summary>
    public void PlayWithoutServer(StartupScreen screen)
    {
        screen.Play();
        Rest();
        Shoot(screen.Name + " in vain");
        Rest();
    }

    /// <summary>Closes the game's window in a battle, which must lead to a question.</summary>
    public void CloseGame()
    {
        if (window.Closing!())
            throw new StuckException("the game closes without a question");
    }

    /// <summary>Waits until the object can be tapped, and taps it.</summary>
    /// <returns>Description of the screen before the tap.</returns>
    public string Tap(string name)
    {
        var before = "";
        Until(TryTap, $"{name} can't be tapped");
        RunFrame();
        return before;

        bool TryTap()
        {
            var found = ScreenQuery.Find(name).ToArray();
            if (found.Length == 0)
                return false;

            before = ScreenQuery.Describe();
            return found.Any(ScreenQuery.TryTap);
        }
    }

    /// <summary>Taps the same place in two successive frames, whatever has opened there meanwhile.</summary>
    public void TapTwice(string name)
    {
        SceneObject? node = null;
        Until(() => (node = ScreenQuery.Find(name).FirstOrDefault(ScreenQuery.TryTap)) is not null, $"{name} can't be tapped");
        var pixel = InputSimulator.PixelOf((RectTransform)node!.Transform) ?? default;
        RunFrame();
        InputSimulator.Press(pixel);
        InputSimulator.Release(pixel);
        RunFrame();
    }

    /// <summary>Drags from the middle of the screen to the right, by a fraction of its width.</summary>
    public void Swipe(float share)
    {
        var start = new System.Numerics.Vector2(Screen.Width, Screen.Height) / 2;
        Drag(start, start with { X = start.X + (Screen.Width * share) });
    }

    /// <summary>Holds a key down for so many seconds.</summary>
    public void Hold(Key key, double seconds)
    {
        InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: key));
        Rest(seconds);
        InputEvents.Add(new InputEvent(InputKind.KeyUp, Key: key));
    }

    /// <summary>Presses an object for some seconds, and takes a screenshot before the release.</summary>
    public void Press(string what, double seconds)
    {
        Until(() => ScreenQuery.Find(what).Any(), $"{what} doesn't show");
        Rest();
        var pixel = InputSimulator.PixelOf((RectTransform)ScreenQuery.Find(what).First().Transform) ?? default;
        InputSimulator.Press(pixel);
        Rest(seconds);
        Shoot("pressed");
        InputSimulator.Release(pixel);
    }

    public void Drag(string what, string onto)
    {
        Until(() => ScreenQuery.Find(what).Any() && ScreenQuery.Find(onto).Any(), $"{what} or {onto} doesn't show");
        Drag(PixelOf(what), PixelOf(onto));

        static System.Numerics.Vector2 PixelOf(string path) => InputSimulator.PixelOf((RectTransform)ScreenQuery.Find(path).First().Transform) ?? default;
    }

    /// <summary>Drags along a path of pixels.</summary>
    public void Drag(params System.Numerics.Vector2[] way)
    {
        const int steps = 6;
        InputSimulator.Press(way[0]);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            for (var i = 0; i <= steps; i++)
            {
                InputSimulator.Move(from + ((to - from) * i / steps));
                RunFrame();
            }
        }

        InputSimulator.Release(way[^1]);
        RunFrame();
    }

    /// <summary>Takes a screenshot, and checks that no text is missing.</summary>
    public void CheckScreen(string name)
    {
        Shoot(name);
        if (FindMissingText() is { } missing)
            throw new StuckException($"a text is missing: {missing}");
    }

    /// <summary>Replaces the text of an input field.</summary>
    public void Write(string name, string text)
    {
        Tap(name);
        Until(() => InputSimulator.Find(name)?.Get<InputField>() is { IsFocused: true }, $"{name} doesn't listen");
        InputSimulator.PressKey(Key.A, held: Key.Control);
        InputSimulator.TypeText(text);
        Until(() => InputSimulator.Find(name)?.Get<InputField>()?.Text == text, $"{name} doesn't take \"{text}\"");
    }

    /// <summary>Runs the game until the condition is met, and takes a screenshot every few seconds.</summary>
    /// <param name="play">Called each frame. Returns false where nothing happens; a screenshot then waits, for some seconds at most.</param>
    /// <param name="answers">Buttons to tap whenever they appear, with a screenshot the first time.</param>
    public void Watch(Func<bool> isOver, Func<bool>? play = null, params string[] answers)
    {
        const double longest = 400, pause = 10;
        var asked = new HashSet<string>();
        var (start, last, frames) = (Now, Now, 0);
        for (var next = start + 3; !isOver(); RunFrame(), frames++)
        {
            if (Now > start + longest)
                throw new StuckException("it never ends");

            var isBusy = play?.Invoke() ?? true;
            foreach (var answer in answers)
            {
                if (InputSimulator.Find(answer) is null)
                    continue;

                if (asked.Add(answer))
                {
                    Rest();
                    Shoot(answer.Split('/')[0]);
                }

                InputSimulator.Tap(answer);
            }

            if (Now < (isBusy ? next : next + (pause / 2)))
                continue;

            if (clock is null)
                Console.WriteLine($"{frames / (Now - last),10:0} frames a second");

            next += pause;

            // A tour shoots the result itself, when it has been stamped.
            if (!BattleCoreSys.Instance.IsCurrBattleFinish())
                Shoot($"after {Now - start:0} s");

            (last, frames) = (Now, 0);
        }
    }

    public void Shoot(string name)
    {
        if (shots is null)
            return;

        Directory.CreateDirectory(shots);
        if (window.SkipsDrawing)
        {
            window.SkipsDrawing = false;
            RunFrame();
            RunFrame();
            window.SkipsDrawing = true;
        }

        ScreenCapture.Save(Path.Combine(shots, $"{++m_shots:00} {name}.png"));
    }

    /// <summary>Matches what the game shows for a missing text.</summary>
    [GeneratedRegex(@"id:\d+")]
    private static partial Regex MissingText();

    private static string? FindMissingText() =>
        Scene.Roots.SelectMany(static root => root.GetAllInChildren<Label>()).FirstOrDefault(static label => MissingText().IsMatch(label.Text))?.Text;

    public void Rest(double seconds = c_pause)
    {
        var end = Now + seconds;
        do
            RunFrame();
        while (Now < end);
    }

    /// <param name="patience">Timeout in the game's seconds; by default <see cref="Patience"/>.</param>
    public void Until(Func<bool> condition, string error, double? patience = null)
    {
        var (latest, watch) = (Now + (patience ?? Patience), Stopwatch.StartNew());
        for (; !condition(); RunFrame())
        {
            if (!window.IsOpen || (App.IsQuitting && !IgnoresQuit))
                throw new StuckException("the game has ended");

            if (Now <= latest)
                continue;

            if (clock is null || watch.Elapsed.TotalSeconds > c_realTimeout)
                throw new StuckException(error);

            // Something may go by the machine's time.
            Thread.Sleep(100);
        }
    }

    private void RunFrame()
    {
        if (clock is null)
            window.RunFrame();
        else
            clock.RunFrame();
    }
}
