using Engine;

namespace ZorGame;

/// <summary>
/// A behaviour of which there is one, on a scene object of its own that survives the loading of scenes. Once it is
/// destroyed it stays missing: what still asks for it while the game closes must not bring it back.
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
