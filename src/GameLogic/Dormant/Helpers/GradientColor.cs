using Engine;

namespace Q9Game;

/// <inheritdoc/>
[Element("Gradient")]
public sealed class GradientColor : Gradient;
