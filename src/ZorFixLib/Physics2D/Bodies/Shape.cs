namespace BattleCore.Physics2D;

/// <summary>The outline of a collider, in its body's own space.</summary>
public abstract class Shape
{
    public FP Radius { get; protected init; }

    internal abstract AABB ComputeAABB(in Transform xf);

    /// <summary>Rays that start inside don't hit.</summary>
    internal abstract bool RayCast(out RayCastOutput output, in RayCastInput input, in Transform xf);
}
