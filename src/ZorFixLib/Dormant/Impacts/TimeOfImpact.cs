/*
 * Searches for the time at which two sweeping shapes come within a small target distance.
 * CalculateTimeOfImpact measures the distance at the current time and builds a separating axis
 * from the closest features. Advance then moves the time forward to where the separation along
 * that axis falls to the target, using FindRoot, and the next round measures again. The search
 * ends with a contact, an overlap, a proven separation or a failure.
 */
namespace BattleCore.Physics2D;

public enum TOIOutputState
{
    /// <summary>
    /// The value of a default TOIOutput; the search doesn't return it.
    /// </summary>
    Unknown,

    /// <summary>The search didn't converge.</summary>
    Failed,
    Overlapped,
    Touching,
    Seperated,
}

/// <summary>Two moving shapes, and the end of the time to search; 1 is the whole step.</summary>
public readonly record struct TOIInput(DistanceProxy ProxyA, Sweep SweepA, DistanceProxy ProxyB, Sweep SweepB, FP TMax);

/// <summary>
/// T is the time reached for Touching and Failed, TMax for Seperated, and 0 for Overlapped.
/// </summary>
public readonly record struct TOIOutput(TOIOutputState State, FP T);

/// <summary>Finds when two moving shapes first touch, by conservative advancement. Unused by battles.</summary>
public static class TimeOfImpact
{
    private const int c_maxIterations = 20;
    private const int c_maxRootIterations = 50;

    private static readonly FP s_tolerance = 25 * FP.EN2 * Settings.LinearSlop;

    public static TOIOutput CalculateTimeOfImpact(in TOIInput input)
    {
        // Sweep is a struct, so normalizing these copies leaves the caller's input unchanged.
        var sweepA = input.SweepA;
        var sweepB = input.SweepB;
        sweepA.Normalize();
        sweepB.Normalize();
        // Aims at a slight overlap of the radii, but at least one slop: radii adding up to 10
        // slops give 7, those adding up to 2 give 1.
        var target = TSMath.Max(Settings.LinearSlop, input.ProxyA.Radius + input.ProxyB.Radius - 3 * Settings.LinearSlop);
        var time = FP.Zero;
        for (var i = 0; i < c_maxIterations; i++)
        {
            var distanceInput = new DistanceInput(input.ProxyA, sweepA.GetTransform(time), input.ProxyB, sweepB.GetTransform(time), false);
            var distance = Distance.ComputeDistance(distanceInput, out var closest).Distance;
            if (distance <= FP.Zero)
                return new TOIOutput(TOIOutputState.Overlapped, FP.Zero);

            if (distance < target + s_tolerance)
                return new TOIOutput(TOIOutputState.Touching, time);

            var separation = new SeparationFunction(closest, input.ProxyA, sweepA, input.ProxyB, sweepB, time);
            if (Advance(separation, target, input.TMax, ref time) is { } output)
                return output;
        }

        return new TOIOutput(TOIOutputState.Failed, time);
    }

    /// <summary>Advances the time along one axis. Returns the result when that ends the search, else null.</summary>
    private static TOIOutput? Advance(in SeparationFunction separation, FP target, FP timeMax, ref FP time)
    {
        var end = timeMax;
        for (var i = 0; i < Settings.MaxPolygonVertices; i++)
        {
            var last = separation.FindMinSeparation(out var indexA, out var indexB, end);
            if (last > target + s_tolerance)
                return new TOIOutput(TOIOutputState.Seperated, timeMax);

            // The shapes are just at the target at this end, so the time moves there and the
            // caller chooses a new axis.
            if (last > target - s_tolerance)
            {
                time = end;
                return null;
            }

            // The same pair of indices must be used at both ends, so that FindRoot follows one
            // continuous function.
            var first = separation.Evaluate(indexA, indexB, time);
            if (first < target - s_tolerance)
                return new TOIOutput(TOIOutputState.Failed, time);

            if (first <= target + s_tolerance)
                return new TOIOutput(TOIOutputState.Touching, time);

            // Here first lies above the target and last below it. The next pass checks whether
            // another pair is closer at the root.
            end = FindRoot(separation, indexA, indexB, target, time, end, first, last);
        }

        return null;
    }

    /// <summary>Finds the time at which the separation has the target value, alternating bisection and the secant method.</summary>
    private static FP FindRoot(in SeparationFunction separation, int indexA, int indexB, FP target, FP from, FP to, FP first, FP last)
    {
        var end = to;
        for (var i = 0; i < c_maxRootIterations; i++)
        {
            // Bisection in even steps guarantees progress. The secant step with target 1, values 3
            // at 0.2 and 0 at 0.8 gives 0.6.
            var time = (i & 1) == 0 ? FP.Half * (from + to) : from + (target - first) * (to - from) / (last - first);
            var value = separation.Evaluate(indexA, indexB, time);
            if (FP.Abs(value - target) < s_tolerance)
                return time;

            if (value > target)
                (from, first) = (time, value);
            else
                (to, last) = (time, value);
        }

        // Without convergence the original upper end is returned, not the narrowed one.
        return end;
    }
}
