using Engine;

namespace ZorGame;

/// <summary>Base of what there is only one of. It is made when it is first asked for and lasts as long as the game runs.</summary>
public abstract class BSingleton<T> where T : class, new()
{
    private static int s_madeInRun = -1;
    private static T? sInstance;

    public static T Instance
    {
        get
        {
            if (s_madeInRun == EngineLoop.RunNumber) return sInstance!;
            s_madeInRun = EngineLoop.RunNumber;
            return sInstance = new T();
        }
    }
}
