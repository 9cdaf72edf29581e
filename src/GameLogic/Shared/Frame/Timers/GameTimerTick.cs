/*
 * Drives BTimerTick with the sampled game time, so its ticks stop during a pause.
 */
using ZorGame;

namespace Q9Game;

/// <inheritdoc/>
public sealed class GameTimerTick : BTimerTick
{
    public GameTimerTick()
    {
    }

    public GameTimerTick(float interval, Action handle) : base(interval, handle)
    {
    }

    protected override float Now => GameTime.time;
}
