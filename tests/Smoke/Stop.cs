using Engine;

namespace Smoke;

/// <summary>A screen on the way, and what the player does there.</summary>
/// <param name="Goal">The goal of --to that is reached when this screen appears.</param>
internal sealed record Stop(string Name, Func<bool> IsHere, Action Play, string Goal = "")
{
    /// <param name="screen">An object by its name.</param>
    public Stop(string name, string screen, Action play, string goal = "") : this(name, () => InputSimulator.Find(screen) is not null, play, goal)
    {
    }
}
