using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;

namespace Smoke;

/// <summary>Plays as a hand would: sees what is on the screen, taps it by its name, writes.</summary>
internal sealed partial class Traveller(GameWindow window, string? shots)
{
    /// <summary>Seconds after which a step is stuck, on a slow machine too.</summary>
    private const double c_patience = 60;

    /// <summary>The first step begins with the program.</summary>
    private DateTime m_begin = Process.GetCurrentProcess().StartTime;

    private int m_shots;

    private double Elapsed => (DateTime.Now - m_begin).TotalSeconds;

    /// <summary>Runs the game until the object is there to be seen.</summary>
    public void WaitFor(string name) => Until(() => Hand.Find(name) is not null, $"{name} doesn't show");

    /// <summary>Waits until the object can be reached, and taps it.</summary>
    public void Tap(string name)
    {
        Until(() => Hand.Tap(name), $"{name} can't be tapped");
        window.RunFrame();
    }

    /// <param name="next">What shows when the tap has done its work.</param>
    public void TapFor(string name, string next)
    {
        Tap(name);
        WaitFor(next);
    }

    /// <summary>Writes into an input in place of what it holds.</summary>
    public void Write(string name, string text)
    {
        Tap(name);
        Until(() => Hand.Find(name)?.Get<InputField>() is { IsFocused: true }, $"{name} doesn't listen");
        Hand.Strike(Key.A, held: Key.Control);
        Hand.Write(text);
        Until(() => Hand.Find(name)?.Get<InputField>()?.Text == text, $"{name} doesn't take \"{text}\"");
    }

    /// <summary>Goes a step of the way, tells how long it took and takes a picture of where it led.</summary>
    /// <returns>False when it got stuck, or led to a screen that isn't finished.</returns>
    public bool Try(string step, Action play)
    {
        var trouble = "";
        try
        {
            play();
        }
        catch (StuckException e)
        {
            trouble = e.Message;
        }

        var time = Elapsed;
        Settle();
        if (trouble.Length == 0 && FindMissingText() is { } missing) trouble = $"a text is missing: {missing}";
        Console.WriteLine($"{step,-10} {time,6:0.00} s  {trouble}");
        Shoot(trouble.Length == 0 ? step : step + " stuck");
        m_begin = DateTime.Now;
        return trouble.Length == 0;
    }

    /// <summary>What the game shows for a text that it doesn't have.</summary>
    [GeneratedRegex(@"id:\d+")]
    private static partial Regex MissingText();

    private static string? FindMissingText() =>
        Scene.Roots.SelectMany(static root => root.GetAllInChildren<Label>()).FirstOrDefault(static label => MissingText().IsMatch(label.Text))?.Text;

    private void Until(Func<bool> isSo, string trouble)
    {
        for (var latest = Elapsed + c_patience; !isSo(); window.RunFrame())
        {
            if (!window.IsOpen || App.IsQuitting) throw new StuckException("the game has ended");
            if (Elapsed > latest) throw new StuckException(trouble);
        }
    }

    /// <summary>Lets what opens come to rest.</summary>
    private void Settle()
    {
        const double time = 0.8;
        for (var end = Elapsed + time; Elapsed < end && window.IsOpen;) window.RunFrame();
    }

    private void Shoot(string name)
    {
        if (shots is null) return;
        Directory.CreateDirectory(shots);
        ScreenCapture.Save(Path.Combine(shots, $"{++m_shots:00} {name}.png"));
    }

    private sealed class StuckException(string message) : Exception(message);
}
