using ZorGame;

namespace Q9Game;

/// <summary>Holds the simulation of preloads and runs its waits.</summary>
public sealed class ResourceWebGLHelpSimCaller : BBehaviourSingleton<ResourceWebGLHelpSimCaller>
{
    public ResourceWebGLHelpSimCaller() => Imp = new ResourceWebGLHelpSimImp(routine => StartRoutine(routine));

    public ResourceWebGLHelpSimImp Imp { get; }
}
