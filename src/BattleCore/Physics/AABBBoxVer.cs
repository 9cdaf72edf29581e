/*
 * Stores a ground rectangle in the form that the overlap tests of ActorPhysics need: four corners
 * for exact tests and a bounding box for quick rejection. Both ways of building it keep
 * neighbouring corners adjacent in number, with ver3 joining ver0 again, because those tests walk
 * the edges in that order.
 */
namespace BattleCore;

/// <summary>A rectangle on the ground: its corners in order, and their bounding box.</summary>
public readonly struct AABBBoxVer
{
    public readonly TSVector2 ver0;
    public readonly TSVector2 ver1;
    public readonly TSVector2 ver2;
    public readonly TSVector2 ver3;
    public readonly TSVector2 min;
    public readonly TSVector2 max;

    /// <summary>Aligned with the axes.</summary>
    public AABBBoxVer(in TSVector2 center, in TSVector2 size)
    {
        min = center - size * FP.Half;
        max = center + size * FP.Half;
        ver0 = min;
        ver1 = new TSVector2(max.x, min.y);
        ver2 = max;
        ver3 = new TSVector2(min.x, max.y);
    }

    /// <summary>Rotated, with its length along <paramref name="forward"/>.</summary>
    public AABBBoxVer(in TSVector center, FP width, FP length, TSVector forward)
        : this(center, TSQuaternion.LookRotation(new TSVector(forward.x, FP.Zero, forward.z)), width * FP.Half, length * FP.Half)
    {
    }

    /// <summary>
    /// Width runs along local x and length along local z. The bounds enclose the turned corners:
    /// width 2 and length 4 at the origin, facing +x, give min (-2, -1) and max (2, 1).
    /// </summary>
    private AABBBoxVer(in TSVector center, in TSQuaternion rotation, FP halfWidth, FP halfLength)
    {
        ver0 = GetCorner(center, rotation, -halfWidth, -halfLength);
        ver1 = GetCorner(center, rotation, halfWidth, -halfLength);
        ver2 = GetCorner(center, rotation, halfWidth, halfLength);
        ver3 = GetCorner(center, rotation, -halfWidth, halfLength);
        min = TSVector2.Min(TSVector2.Min(ver0, ver1), TSVector2.Min(ver2, ver3));
        max = TSVector2.Max(TSVector2.Max(ver0, ver1), TSVector2.Max(ver2, ver3));
    }

    private static TSVector2 GetCorner(in TSVector center, in TSQuaternion rotation, FP x, FP z)
    {
        var corner = center + rotation * new TSVector(x, FP.Zero, z);
        return new TSVector2(corner.x, corner.z);
    }
}
