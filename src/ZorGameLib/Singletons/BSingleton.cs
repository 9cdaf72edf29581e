using Engine;

namespace ZorGame;

/// <summary>A singleton that is created at first use and kept as long as the game runs.</summary>
public abstract class BSingleton<T> where T : class, new()
{
    private static readonly PerRun<T> s_instance = new(static () => new());

    public static T Instance => s_instance.Value;
}
