namespace Engine;

/// <summary>The random number generator of the game, except for particles. With a seeded one a run can be repeated exactly.</summary>
public static class GameRandom
{
    /// <summary>The generator. Only the main thread may use it.</summary>
    public static Random Instance { get; set; } = Random.Shared;
}
