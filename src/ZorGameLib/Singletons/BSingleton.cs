namespace ZorGame;

/// <summary>Base of what there is only one of. It is made when it is first asked for and lasts as long as the process.</summary>
public abstract class BSingleton<T> where T : class, new()
{
    private static T? sInstance;

    public static T Instance => sInstance ??= new();
}
