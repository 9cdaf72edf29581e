using Engine;

namespace Q9Game;

/// <summary>Host for routines; they end with its scene object.</summary>
public sealed class CoroutineBehaviour : Component;
