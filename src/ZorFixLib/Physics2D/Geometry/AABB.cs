/*
 * Stores a box as its lowest and highest corner and offers the operations by which the tree
 * groups, compares and searches colliders. Nothing orders the corners, so callers must pass a
 * lower bound that doesn't exceed the upper one on either axis.
 */
namespace BattleCore.Physics2D;

/// <summary>A bounding box whose sides are parallel to the axes.</summary>
public struct AABB(TSVector2 lowerBound, TSVector2 upperBound)
{
    public TSVector2 LowerBound = lowerBound;
    public TSVector2 UpperBound = upperBound;

    public readonly TSVector2 Center => (LowerBound + UpperBound) * FP.Half;

    public readonly TSVector2 Extents => (UpperBound - LowerBound) * FP.Half;

    /// <summary>
    /// The tree's measure of cost when it picks a sibling for a new leaf. A box from (0, 0) to (2,
    /// 1) gives 6.
    /// </summary>
    public readonly FP Perimeter => 2 * (UpperBound.x - LowerBound.x + (UpperBound.y - LowerBound.y));

    public static AABB Combine(in AABB a, in AABB b) =>
        new(TSVector2.Min(a.LowerBound, b.LowerBound), TSVector2.Max(a.UpperBound, b.UpperBound));

    /// <summary>Whether two boxes overlap. Those that only touch do.</summary>
    public static bool TestOverlap(in AABB a, in AABB b) =>
        b.LowerBound.x <= a.UpperBound.x && b.LowerBound.y <= a.UpperBound.y
        && a.LowerBound.x <= b.UpperBound.x && a.LowerBound.y <= b.UpperBound.y;

    /// <summary>
    /// Shared sides count as contained. While this holds for a moved collider, the tree keeps its
    /// leaf as it is.
    /// </summary>
    public readonly bool Contains(in AABB other) =>
        LowerBound.x <= other.LowerBound.x && LowerBound.y <= other.LowerBound.y
        && other.UpperBound.x <= UpperBound.x && other.UpperBound.y <= UpperBound.y;

    /// <summary>
    /// Moves each side outward by the margin, so width and height grow by twice as much; the box
    /// itself stays unchanged.
    /// </summary>
    public readonly AABB Widen(FP margin)
    {
        var extension = new TSVector2(margin, margin);
        return new AABB(LowerBound - extension, UpperBound + extension);
    }
}
