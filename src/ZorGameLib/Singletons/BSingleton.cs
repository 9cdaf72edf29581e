using Engine;

namespace ZorGame;

/// <summary>Base of classes with a single instance, which is created on first use and lasts until the game ends.</summary>
public abstract class BSingleton<T> where T : class, new()
{
    private static readonly PerRun<T> s_instance = new(static () => new());

    public static T Instance => s_instance.Value;
}
