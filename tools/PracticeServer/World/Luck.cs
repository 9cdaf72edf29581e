namespace PracticeServer.World;

/// <summary>All that the server leaves to chance. With seeded dice the same requests fare the same again.</summary>
public static class Luck
{
    public static Random Dice { get; set; } = Random.Shared;
}
