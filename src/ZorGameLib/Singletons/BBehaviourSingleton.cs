using Engine;

namespace ZorGame;

/// <summary>
/// A singleton component on its own scene object, which is kept when scenes change. After it was destroyed, it isn't created again
/// in the same run, so that late calls during shutdown don't restore it.
/// </summary>
public abstract class BBehaviourSingleton<T> : Component where T : Component
{
    private static int s_madeInRun = -1;
    private static T? sInstance;

    public static T Instance
    {
        get
        {
            if (s_madeInRun != EngineLoop.RunNumber)
            {
                sInstance = FindOrMake();
                s_madeInRun = EngineLoop.RunNumber;
            }

            return sInstance!;
        }
    }

    public static bool HasInstance => sInstance != null;

    private static T FindOrMake()
    {
        var root = UBehhaviourRoot.GetRootGo();
        var name = "_" + typeof(T).FullName;
        var host = root.Find(name)?.SceneObject ?? new SceneObject(name, root);
        return host.GetOrAdd<T>();
    }
}
