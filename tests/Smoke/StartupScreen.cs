using Engine;

namespace Smoke;

/// <summary>A screen of the startup, and what the player does there.</summary>
/// <param name="Goal">The goal of --to that is reached when this screen appears.</param>
internal sealed record StartupScreen(string Name, Func<bool> IsHere, Action Play, string Goal = "")
{
    /// <param name="screen">Name of an object that only this screen shows.</param>
    public StartupScreen(string name, string screen, Action play, string goal = "") : this(name, () => InputSimulator.Find(screen) is not null, play, goal)
    {
    }
}
