namespace Engine;

/// <summary>The random number generator of the game, except for particles. With a seeded one a run can be repeated exactly.</summary>
public static class GameRandom
{
    /// <summary>For the main thread.</summary>
    public static Random Instance { get; set; } = Random.Shared;
}
