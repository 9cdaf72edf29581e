using Engine;

namespace Q9Game;

/// <summary>Component that runs coroutines. They end when its scene object is destroyed.</summary>
public sealed class CoroutineBehaviour : Component;
