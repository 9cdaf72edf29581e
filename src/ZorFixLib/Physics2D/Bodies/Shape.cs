namespace BattleCore.Physics2D;

/// <summary>The outline of a collider in local coordinates.</summary>
public abstract class Shape
{
    public FP Radius { get; protected init; }

    internal abstract AABB ComputeAABB(in Transform xf);

    /// <summary>Finds the point where a ray enters the shape. Rays that start inside don't hit it.</summary>
    internal abstract bool RayCast(out RayCastOutput output, in RayCastInput input, in Transform xf);
}
