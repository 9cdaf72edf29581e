namespace PracticeServer;

/// <summary>The server's random numbers. With a seeded generator the same requests give the same results.</summary>
public static class ServerRandom
{
    /// <summary>A probability of 1 in the tables.</summary>
    public const int Certain = 10000;

    public static Random Instance { get; set; } = Random.Shared;

    public static IEnumerable<T> Shuffled<T>(this IEnumerable<T> items) => items.OrderBy(static _ => Instance.Next());
}
