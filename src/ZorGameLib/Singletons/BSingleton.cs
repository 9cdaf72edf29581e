using Engine;

namespace ZorGame;

/// <summary>Base of what there is only one of. It is made when it is first asked for and lasts as long as the game runs.</summary>
public abstract class BSingleton<T> where T : class, new()
{
    private static readonly PerRun<T> s_instance = new(static () => new());

    public static T Instance => s_instance.Value;
}
