// The scene, the clocks and the game's services are one per process, so tests of one project run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>For what runs beside a test.</summary>
internal static class Patience
{
    /// <summary>Nothing more is hoped for then, on a busy machine either.</summary>
    public static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);
}
