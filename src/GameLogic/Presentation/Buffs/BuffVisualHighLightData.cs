using Engine;

namespace Q9Game;

/// <summary>Tint that a buff gives an actor's models.</summary>
public sealed record BuffVisualHighLightData(Color Tint);
