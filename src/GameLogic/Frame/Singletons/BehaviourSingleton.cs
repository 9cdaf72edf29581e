/*
 * Makes one T per engine run at its first use, wakes it, then registers it with
 * BehaviourSingleSystem.
 */
using Engine;

namespace Q9Game;

/// <summary>A singleton that is called every frame from its first use on.</summary>
public abstract class BehaviourSingleton<T> : BaseBehaviourSingleton where T : BehaviourSingleton<T>, new()
{
    private static int s_madeInRun = -1;
    private static T? sInstance;

    public static T Instance
    {
        get
        {
            if (s_madeInRun == EngineLoop.RunNumber) return sInstance!;
            // Marked before Awake runs, so a T that reads Instance there gets itself instead of
            // making another.
            s_madeInRun = EngineLoop.RunNumber;
            sInstance = new();
            sInstance.Awake();
            RegSingleton(sInstance);
            return sInstance;
        }
    }

    public static void RegSingleton(T inst) => BehaviourSingleSystem.Instance.RegSingleton(inst);
}
