namespace Engine;

/// <summary>All that the game leaves to chance, but for what particles do. With seeded dice it plays the same again.</summary>
public static class Chance
{
    /// <summary>For the main thread.</summary>
    public static Random Dice { get; set; } = Random.Shared;
}
