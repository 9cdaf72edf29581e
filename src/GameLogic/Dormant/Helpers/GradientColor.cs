using Engine;

namespace Q9Game;

/// <summary>Template element that tints a graphic from bottom to top and from left to right.</summary>
[Element("Gradient")]
public sealed class GradientColor : Gradient;
