using System.Numerics;

namespace Engine;

/// <summary>Keeps the object pointing down in its figure, however its parent is rotated; for tassels.</summary>
[RunOrder(RunOrders.Hanging)]
public sealed class Hanging : Component
{
    protected internal override void Animate()
    {
        if (Transform.Parent is not { } holder || holder.SceneObject.GetInParents<SkeletonRenderer>() is not { } figure)
            return;

        // In the holder's space, so that it hangs down in mirrored figures, too.
        var down = figure.Transform.LocalToWorld(-Vector3.UnitY) - figure.Transform.Position;
        var localDown = holder.WorldToLocal(holder.Position + down);
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(localDown.X, -localDown.Y));
    }
}
