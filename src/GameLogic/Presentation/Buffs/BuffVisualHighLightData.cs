using Engine;

namespace Q9Game;

/// <summary>The colour that a buff gives a figure.</summary>
public sealed record BuffVisualHighLightData(Color Tint);
