namespace PracticeServer;

/// <summary>All that the server leaves to chance. With seeded dice the same requests fare the same again.</summary>
public static class ServerRandom
{
    public static Random Instance { get; set; } = Random.Shared;

    public static IEnumerable<T> Shuffled<T>(this IEnumerable<T> items) => items.OrderBy(static _ => Instance.Next());
}
