/*
 * Supplies the stateless geometry with which the shapes in ActorPhysics decide whether they touch
 * an actor's circle or box. Larger tests are built from smaller ones: a box against a circle
 * becomes four edge distances and a point test, which in turn rests on SideOf. Distance tests
 * count mere contact as overlap, whereas the point-in-box tests exclude the edge.
 */
using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>Overlap tests of shapes on the ground.</summary>
public sealed partial class ActorPhysics
{
    public static bool CheckCircleOverlapCircle(in TSVector2 c1, FP r1, in TSVector2 c2, FP r2)
    {
        // Compares squares to avoid a root. Radii 1 and 2 with centres 3 apart give 9 <= 9, so
        // they touch.
        var reach = r1 + r2;
        return TSVector2.DistanceSquared(c1, c2) <= reach * reach;
    }

    public static bool CheckLineOverlapCircle(in TSVector2 a, in TSVector2 b, in TSVector2 center, FP radius) =>
        TSVector2.DistanceSquared(center, GetClosestPointOnLine(a, b, center)) <= radius * radius;

    public static TSVector2 GetClosestPointOnLine(in TSVector2 a, in TSVector2 b, in TSVector2 p)
    {
        var d = b - a;
        // The projection is clamped to keep the point on the segment: for a (0, 0), b (4, 0) and p
        // (6, 3) it is 24 / 16 = 1.5, clamped to 1, which gives b.
        return a + TSMath.Clamp01(TSVector2.Dot(p - a, d) / TSVector2.Dot(d, d)) * d;
    }

    public static bool CheckLineOverlapAABBBox(in TSVector2 a, in TSVector2 b, in TSVector2 center, in TSVector2 size)
    {
        var min = center - size * FP.Half;
        var max = center + size * FP.Half;
        // A segment that passes right through has both ends outside, but must cross one of the two
        // diagonals.
        return IsPosInAABBBox(a, min, max) || IsPosInAABBBox(b, min, max)
            || IsLineIntersection(a, b, min, max)
            || IsLineIntersection(a, b, new TSVector2(min.x, max.y), new TSVector2(max.x, min.y));
    }

    public static bool CheckBoxOverlapCircle(in TSVector2 center, in TSVector2 size, in TSVector2 circle, FP radius) =>
        CheckBoxOverlapCircle(new AABBBoxVer(center, size), circle, radius);

    public static bool CheckBoxOverlapCircle(in AABBBoxVer box, in TSVector2 circle, FP radius)
    {
        if (box.min.x > circle.x + radius || box.min.y > circle.y + radius || box.max.x < circle.x - radius || box.max.y < circle.y - radius)
            return false;

        // The edges miss a circle lying wholly inside: with radius 1 in the middle of a 10 by 10
        // box each edge is 5 away, so the last test finds it.
        return CheckLineOverlapCircle(box.ver0, box.ver1, circle, radius)
            || CheckLineOverlapCircle(box.ver1, box.ver2, circle, radius)
            || CheckLineOverlapCircle(box.ver2, box.ver3, circle, radius)
            || CheckLineOverlapCircle(box.ver3, box.ver0, circle, radius)
            || IsPosInBox(circle, box);
    }

    /// <summary>Whether a box overlaps an axis-aligned one. False if neither contains a corner of the other, even if they cross.</summary>
    public static bool CheckBoxOverlapAABBBox(in AABBBoxVer box, in TSVector2 center, in TSVector2 size)
    {
        var other = new AABBBoxVer(center, size);
        if (box.min.x > other.max.x || box.min.y > other.max.y || box.max.x < other.min.x || box.max.y < other.min.y)
            return false;

        return IsPosInAABBBox(box.ver0, other.min, other.max) || IsPosInAABBBox(box.ver1, other.min, other.max)
            || IsPosInAABBBox(box.ver2, other.min, other.max) || IsPosInAABBBox(box.ver3, other.min, other.max)
            || IsPosInBox(other.ver0, box) || IsPosInBox(other.ver1, box) || IsPosInBox(other.ver2, box) || IsPosInBox(other.ver3, box);
    }

    /// <summary>Whether a point is inside a box, excluding its edge.</summary>
    public static bool IsPosInAABBBox(in TSVector2 p, in TSVector2 min, in TSVector2 max) =>
        p.x > min.x && p.x < max.x && p.y > min.y && p.y < max.y;

    /// <inheritdoc cref="IsPosInAABBBox"/>
    public static bool IsPosInBox(in TSVector2 p, in AABBBoxVer box) =>
        SideOf(p, box.ver0, box.ver1) * SideOf(p, box.ver2, box.ver3) > FP.Zero
        && SideOf(p, box.ver1, box.ver2) * SideOf(p, box.ver3, box.ver0) > FP.Zero;

    public static bool IsLineIntersection(in TSVector2 a1, in TSVector2 a2, in TSVector2 b1, in TSVector2 b2)
    {
        var d1 = a2 - a1;
        var d2 = b2 - b1;
        var determinant = d1.y * d2.x - d1.x * d2.y;
        // Parallel segments count as not crossing, even if they lie on one line.
        if (determinant == FP.Zero)
            return false;

        var w = b1 - a1;
        // Positions of the crossing along each segment, from 0 to 1. For (0, 0)-(4, 0) and (1,
        // -1)-(1, 3) both are -4 / -16 = 0.25, at (1, 0).
        var t = (w.y * d2.x - w.x * d2.y) / determinant;
        var u = (d1.x * w.y - d1.y * w.x) / determinant;
        return t >= FP.Zero && t <= FP.One && u >= FP.Zero && u <= FP.One;
    }

    /// <summary>
    /// The sign tells the side. Opposite box edges run in opposite directions, so a point between
    /// them gets equal signs and a positive product in IsPosInBox.
    /// </summary>
    private static FP SideOf(in TSVector2 p, in TSVector2 from, in TSVector2 to) => MathUtils.Cross(to - from, p - from);
}
