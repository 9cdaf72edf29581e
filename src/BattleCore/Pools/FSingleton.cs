namespace BattleCore;

/// <summary>Base of singletons that are created on first use: tables that never change once they have been read.</summary>
public abstract class FSingleton<T> where T : class, new()
{
    private static readonly Lock s_lock = new();
    private static T? sInstance;

    public static T Instance => Volatile.Read(ref sInstance) ?? Create();

    private static T Create()
    {
        lock (s_lock)
        {
            var instance = sInstance ?? new T();
            Volatile.Write(ref sInstance, instance);
            return instance;
        }
    }
}
