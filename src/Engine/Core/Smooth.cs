using System.Numerics;

namespace Engine;

/// <summary>Critically damped motion: approaches its target smoothly, without overshooting.</summary>
public static class Smooth
{
    /// <summary>Returns the next value on the way to the target.</summary>
    /// <param name="velocity">Kept by the caller between the calls.</param>
    /// <param name="time">About how long it takes to arrive.</param>
    public static float Damp(float current, float target, ref float velocity, float time, float delta)
    {
        if (delta <= 0)
            return current;

        var rate = 2 / Math.Max(0.0001f, time);
        var x = rate * delta;

        // Approximates e to the power of -x.
        var decay = 1 / (1 + x + (0.48f * x * x) + (0.235f * x * x * x));
        var away = current - target;
        var pull = (velocity + (rate * away)) * delta;
        velocity = (velocity - (rate * pull)) * decay;
        var next = target + ((away + pull) * decay);
        var hasPassedTarget = (away > 0) == (next < target);
        if (hasPassedTarget)
        {
            velocity = 0;
            return target;
        }

        return next;
    }

    public static Vector2 Damp(Vector2 current, Vector2 target, ref Vector2 velocity, float time, float delta) => new(
        Damp(current.X, target.X, ref velocity.X, time, delta), Damp(current.Y, target.Y, ref velocity.Y, time, delta));

    /// <summary>Does the same as Damp, for angles in degrees. Turns the shorter way round.</summary>
    public static float DampAngle(float current, float target, ref float velocity, float time, float delta) =>
        Damp(current, current + Angles.Delta(current, target), ref velocity, time, delta);
}
