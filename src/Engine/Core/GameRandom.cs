namespace Engine;

/// <summary>The random number generators of the game. With seeded ones a run can be repeated exactly.</summary>
public static class GameRandom
{
    /// <summary>The generator of all but particles. Only the main thread may use it.</summary>
    public static Random Instance { get; set; } = Random.Shared;

    /// <summary>The generator of particles. A separate one, so that no effect changes what the game draws.</summary>
    public static Random Particles { get; set; } = Random.Shared;
}
