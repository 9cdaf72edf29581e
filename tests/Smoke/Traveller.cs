using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;

namespace Smoke;

/// <summary>Plays as a hand would: sees what is on the screen, taps it by its name, writes.</summary>
internal sealed partial class Traveller(GameWindow window, string? shots)
{
    /// <summary>Seconds after which nothing more is hoped for, on a slow machine too.</summary>
    private const double c_patience = 60;

    /// <summary>Seconds in which what follows at once has opened.</summary>
    private const double c_rest = 0.8;

    /// <summary>The first way begins with the program.</summary>
    private DateTime m_begin = Process.GetCurrentProcess().StartTime;

    private int m_shots;

    /// <summary>Neither lingers at stops nor takes pictures of them.</summary>
    public bool IsInHaste { get; set; }

    /// <summary>Where pictures go; null takes none.</summary>
    public string? Shots => shots;

    public double Patience { get; set; } = c_patience;

    private double Elapsed => (DateTime.Now - m_begin).TotalSeconds;

    /// <summary>Waits for the next stop, until nothing opens over it any more. Tells how long it took, and takes a picture.</summary>
    /// <param name="again">Seconds after which the last stop counts as the next.</param>
    public Stop GoOn(Stop[] stops, Stop? last, double again)
    {
        Stop? Here() => Array.Find(stops, static stop => stop.IsHere());
        Until(() => Here() is { } here && (here != last || Elapsed > again), $"nothing follows {last?.Name}");
        var (stop, time) = (Here()!, Elapsed);
        for (var since = time; Elapsed < since + (IsInHaste ? c_rest / 4 : c_rest); window.RunFrame())
        {
            if (Here() is { } other && other != stop) (stop, since) = (other, Elapsed);
        }

        if (!IsInHaste)
        {
            Console.WriteLine($"{stop.Name,-10} {time,6:0.00} s");
            Look(stop.Name);
        }

        m_begin = DateTime.Now;
        return stop;
    }

    /// <summary>Does what belongs to the stop though it can't lead on, and takes a picture of what the game says.</summary>
    public void Try(Stop stop)
    {
        stop.Play();
        Rest();
        Shoot(stop.Name + " in vain");
        Rest();
    }

    /// <summary>Waits until the object can be reached, and taps it.</summary>
    /// <returns>What the screen told before.</returns>
    public string Tap(string name)
    {
        var before = "";
        Until(() => Sight.Find(name).ToArray() is { Length: > 0 } all && (before = Sight.Read()).Length > 0 && all.Any(Sight.Reach), $"{name} can't be tapped");
        window.RunFrame();
        return before;
    }

    /// <summary>In two frames that follow each other, whatever has come to lie there meanwhile.</summary>
    public void TapTwice(string name)
    {
        SceneObject? node = null;
        Until(() => (node = Sight.Find(name).FirstOrDefault(Sight.Reach)) is not null, $"{name} can't be tapped");
        var pixel = InputSimulator.PixelOf((RectTransform)node!.Transform) ?? default;
        window.RunFrame();
        InputSimulator.Press(pixel);
        InputSimulator.Release(pixel);
        window.RunFrame();
    }

    /// <summary>Drags from the middle of the screen to the right, by a share of its width.</summary>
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

    /// <summary>Keeps a finger on it for so many seconds, and takes a picture meanwhile.</summary>
    public void Press(string what, double seconds)
    {
        Until(() => Sight.Find(what).Any(), $"{what} doesn't show");
        Rest();
        var pixel = InputSimulator.PixelOf((RectTransform)Sight.Find(what).First().Transform) ?? default;
        InputSimulator.Press(pixel);
        Rest(seconds);
        Shoot("pressed");
        InputSimulator.Release(pixel);
    }

    public void Drag(string what, string onto)
    {
        Until(() => Sight.Find(what).Any() && Sight.Find(onto).Any(), $"{what} or {onto} doesn't show");
        Drag(PixelOf(what), PixelOf(onto));

        static System.Numerics.Vector2 PixelOf(string path) => InputSimulator.PixelOf((RectTransform)Sight.Find(path).First().Transform) ?? default;
    }

    /// <summary>Presses at the first pixel, and lets go at the last.</summary>
    public void Drag(params System.Numerics.Vector2[] way)
    {
        const int steps = 6;
        InputSimulator.Press(way[0]);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            for (var i = 0; i <= steps; i++)
            {
                InputSimulator.Move(from + ((to - from) * i / steps));
                window.RunFrame();
            }
        }

        InputSimulator.Release(way[^1]);
        window.RunFrame();
    }

    /// <summary>Takes a picture, and reads what is on the screen.</summary>
    public void Look(string name)
    {
        Shoot(name);
        if (FindMissingText() is { } missing) throw new StuckException($"a text is missing: {missing}");
    }

    /// <summary>Writes into an input in place of what it holds.</summary>
    public void Write(string name, string text)
    {
        Tap(name);
        Until(() => InputSimulator.Find(name)?.Get<InputField>() is { IsFocused: true }, $"{name} doesn't listen");
        InputSimulator.PressKey(Key.A, held: Key.Control);
        InputSimulator.TypeText(text);
        Until(() => InputSimulator.Find(name)?.Get<InputField>()?.Text == text, $"{name} doesn't take \"{text}\"");
    }

    /// <summary>Looks on until it is over, and takes a picture every few seconds.</summary>
    /// <param name="answers">Are tapped when the game asks meanwhile; the first time there is a picture of the question.</param>
    public void Watch(Func<bool> isOver, params string[] answers)
    {
        const double longest = 400, pause = 10;
        var asked = new HashSet<string>();
        var (start, last, frames) = (Elapsed, Elapsed, 0);
        for (var next = start + 3; !isOver(); window.RunFrame(), frames++)
        {
            if (Elapsed > start + longest) throw new StuckException("it never ends");
            foreach (var answer in answers)
            {
                if (InputSimulator.Find(answer) is null) continue;
                if (asked.Add(answer))
                {
                    Rest();
                    Shoot(answer.Split('/')[0]);
                }

                InputSimulator.Tap(answer);
            }

            if (Elapsed < next) continue;
            Console.WriteLine($"{frames / (Elapsed - last),10:0} frames a second");
            next += pause;
            Shoot($"after {Elapsed - start:0} s");
            (last, frames) = (Elapsed, 0);
        }
    }

    public void Shoot(string name)
    {
        if (shots is null) return;
        Directory.CreateDirectory(shots);
        if (window.SkipsDrawing)
        {
            window.SkipsDrawing = false;
            window.RunFrame();
            window.RunFrame();
            window.SkipsDrawing = true;
        }

        ScreenCapture.Save(Path.Combine(shots, $"{++m_shots:00} {name}.png"));
    }

    /// <summary>What the game shows for a text that it doesn't have.</summary>
    [GeneratedRegex(@"id:\d+")]
    private static partial Regex MissingText();

    private static string? FindMissingText() =>
        Scene.Roots.SelectMany(static root => root.GetAllInChildren<Label>()).FirstOrDefault(static label => MissingText().IsMatch(label.Text))?.Text;

    public void Rest(double seconds = c_rest)
    {
        for (var end = Elapsed + seconds; Elapsed < end;) window.RunFrame();
    }

    public void Until(Func<bool> isSo, string trouble)
    {
        for (var latest = Elapsed + Patience; !isSo(); window.RunFrame())
        {
            if (!window.IsOpen || App.IsQuitting) throw new StuckException("the game has ended");
            if (Elapsed > latest) throw new StuckException(trouble);
        }
    }
}
