using ZorGame;

namespace Q9Game;

/// <summary>Creates the simulation of preloads and runs its coroutines.</summary>
public sealed class ResourceWebGLHelpSimCaller : BBehaviourSingleton<ResourceWebGLHelpSimCaller>
{
    public ResourceWebGLHelpSimCaller() => Imp = new ResourceWebGLHelpSimImp(routine => StartRoutine(routine));

    public ResourceWebGLHelpSimImp Imp { get; }
}
