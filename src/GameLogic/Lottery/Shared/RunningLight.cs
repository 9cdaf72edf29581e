namespace Q9Game;

/// <summary>A cell lights up, so long after the one before.</summary>
public readonly record struct WheelStepData(int index, float waitTime);

/// <summary>The pace of a light that runs round some cells: fast at first, then ever slower for a whole lap and on to its target.</summary>
/// <param name="FastPasses">It slows down when it comes to the first cell for this time.</param>
/// <param name="Growth">Each slow step takes so much longer than the last.</param>
public sealed record RunningLight(int FastPasses, float FastWait, float Growth)
{
    /// <summary>On the target, once the light has come to rest.</summary>
    public const int LastFlashes = 4;

    private const float c_lastWait = 0.12f;

    public static RunningLight Usual { get; } = new(2, 0.02f, 0.01f);

    public IEnumerable<WheelStepData> Plan(int count, int start, int target)
    {
        var slowFrom = (start == 0 ? FastPasses - 1 : FastPasses) * count;
        for (var at = start; at <= slowFrom + count + target; at++) yield return new(at % count, at < slowFrom ? FastWait : (at - slowFrom + 1) * Growth);
        for (var i = 0; i < LastFlashes; i++) yield return new(target, c_lastWait);
    }
}
