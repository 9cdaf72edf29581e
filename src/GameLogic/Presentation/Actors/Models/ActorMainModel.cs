using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The body of an actor.</summary>
public sealed class ActorMainModel : ActorModelInterface
{
    protected override string GetModelResPath() => m_displayInfo.BodyModelConfig?.ModelFile ?? "";

    protected override Quaternion GetModelLocalRotation() => UprightRotation;
}
