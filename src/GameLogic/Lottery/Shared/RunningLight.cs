namespace Q9Game;

/// <summary>The next cell to light up, and the seconds to wait before.</summary>
public readonly record struct WheelStepData(int index, float waitTime);

/// <summary>The speed of a light that runs round cells: fast at first, then slower and slower for one lap and on to its target.</summary>
/// <param name="FastPasses">The light slows down once it has been on the first cell this often. A start there counts.</param>
/// <param name="FastWait">Seconds of each fast step.</param>
/// <param name="Growth">Seconds by which each slow step is longer than the last.</param>
public sealed record RunningLight(int FastPasses, float FastWait, float Growth)
{
    /// <summary>How often the target flashes after the light has stopped on it.</summary>
    public const int LastFlashes = 4;

    /// <summary>Seconds before each of the last flashes.</summary>
    private const float c_lastWait = 0.12f;

    public static RunningLight Usual { get; } = new(FastPasses: 2, FastWait: 0.02f, Growth: 0.01f);

    /// <summary>The cells that light up one after the other, and at last the target several times.</summary>
    public IEnumerable<WheelStepData> PlanSteps(int count, int start, int target)
    {
        var slowFrom = (start == 0 ? FastPasses - 1 : FastPasses) * count;
        for (var at = start; at <= slowFrom + count + target; at++)
            yield return new(at % count, at < slowFrom ? FastWait : (at - slowFrom + 1) * Growth);

        for (var i = 0; i < LastFlashes; i++)
            yield return new(target, c_lastWait);
    }
}
