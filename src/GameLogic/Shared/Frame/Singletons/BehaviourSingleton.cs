using Engine;

namespace Q9Game;

/// <summary>A singleton that is updated every frame once it has been used.</summary>
public abstract class BehaviourSingleton<T> : BaseBehaviourSingleton where T : BehaviourSingleton<T>, new()
{
    private static readonly PerRun<T> s_instance = new(static () => new(), static inst =>
    {
        inst.Awake();
        BehaviourSingleSystem.Instance.RegSingleton(inst);
    });

    public static T Instance => s_instance.Value;
}
