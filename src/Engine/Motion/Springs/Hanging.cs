using System.Numerics;

namespace Engine;

/// <summary>Hangs straight down in its figure, however the hand is turned that holds it: a tassel.</summary>
[RunOrder(9100)]
public sealed class Hanging : Component
{
    protected internal override void Animate()
    {
        if (Transform.Parent is not { } holder || holder.SceneObject.GetInParents<SkeletonRenderer>() is not { } figure)
        {
            return;
        }

        // In the holder's space, so that it hangs down in mirrored figures, too.
        var down = figure.Transform.LocalToWorld(-Vector3.UnitY) - figure.Transform.Position;
        var way = holder.WorldToLocal(holder.Position + down);
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.X, -way.Y));
    }
}
