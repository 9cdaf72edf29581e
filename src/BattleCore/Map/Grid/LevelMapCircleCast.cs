/*
 * Finds where a moving circle first meets something, in two ways. Cast gathers the boxes from the
 * cells along the path, tests each against the swept shape and keeps the nearest contact.
 * CastSimple only asks whether cells are occupied and computes the contact for the nearest one.
 * Both get their cells from Sweep and their side contacts from GetContactX and GetContactY. The
 * direction has to be a unit vector, since Sweep multiplies it by the distance as it stands.
 */
namespace BattleCore;

/// <summary>Casts a circle through the map grid.</summary>
internal sealed class LevelMapCircleCast(LevelMapGrid2dData data)
{
    private readonly GridListCollectObjResult m_listObjResult = new();

    /// <summary>Finds the first box that the circle hits. Of equally distant ones the first that was found counts.</summary>
    public bool Cast(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask, out GridHitInfo hit)
    {
        // Starts at the largest distance so that a real contact replaces it; after a false return
        // the hit holds no contact.
        hit = new GridHitInfo(default, default, FP.MaxValue);
        CollectBoxes(pos, radius, dir, dist, layerMask);
        if (m_listObjResult.ListObj.Count == 0)
            return false;

        var end = pos + dir.normalized * dist;
        var middle = (pos + end) * FP.Half;
        var band = new AABBBoxVer(new TSVector(middle.x, FP.Zero, middle.y), radius * 2, dist, new TSVector(dir.x, FP.Zero, dir.y));
        var found = false;
        foreach (var box in m_listObjResult.ListObj)
        {
            var size = box.HalfSize * 2;
            // Start circle, end circle and the band between them make up the swept shape; a box
            // that overlaps none of them merely shared a cell with the path.
            if (!ActorPhysics.CheckBoxOverlapCircle(box.Center, size, pos, radius)
                && !ActorPhysics.CheckBoxOverlapCircle(box.Center, size, end, radius)
                && !ActorPhysics.CheckBoxOverlapAABBBox(band, box.Center, size))
            {
                continue;
            }

            var contact = GetContact(pos, radius, dir, box);
            if (contact.distanceSqr < hit.distanceSqr)
            {
                hit = contact;
                found = true;
            }
        }

        return found;
    }

    /// <summary>Like <see cref="Cast"/>, but treats each occupied cell as a box.</summary>
    public bool CastSimple(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask, out GridHitInfo hit)
    {
        hit = default;
        var range = Sweep(pos, radius, dir, dist, out var start, out var filter);
        TSVector2? nearest = null;
        for (var x = range.MinX; x <= range.MaxX; x++)
        {
            for (var y = range.MinY; y <= range.MaxY; y++)
            {
                var cell = new TSVector2(x * LevelMapGrid2dMgr.gridSize.x, y * LevelMapGrid2dMgr.gridSize.y);
                // Cells under the circle's start are skipped, so it can leave a cell it already
                // touches. The strict comparison keeps the first of equally near cells.
                if (!start.Contains(x, y) && !filter.IsFilter(x, y) && data.IsBlock(x, y, layerMask)
                    && (nearest is not { } other || TSVector2.DistanceSquared(cell, pos) < TSVector2.DistanceSquared(other, pos)))
                {
                    nearest = cell;
                }
            }
        }

        if (nearest is not { } center)
            return false;

        var half = LevelMapGrid2dMgr.gridSize * FP.Half;
        if (GetContactX(pos, radius, dir, center, half) is { } onX)
            hit = onX;

        // With dir.x at zero, hit is still default with a distance of 0, which no contact could
        // undercut, so this one is taken without comparing.
        if (GetContactY(pos, radius, dir, center, half) is { } onY && (dir.x == FP.Zero || onY.distanceSqr < hit.distanceSqr))
            hit = onY;

        return true;
    }

    /// <summary>
    /// Joins the cells around the start and end positions. Example: pos (0, 0), radius 0.5, dir (1,
    /// 0) and dist 3 cover x from -0.5 to 0.5, cell 0, then 2.5 to 3.5, cells 2 and 3, so the range
    /// is columns 0 to 3 in row 0.
    /// </summary>
    private static GridRange Sweep(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, out GridRange start, out CircleCastHelper filter)
    {
        var extent = TSVector2.one * radius;
        var step = dir * dist;
        start = GridRange.Of(pos - extent, pos + extent);
        var end = GridRange.Of(pos - extent + step, pos + extent + step);
        filter = new CircleCastHelper(pos, radius, dir);
        return start.Union(end);
    }

    private void CollectBoxes(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask)
    {
        var range = Sweep(pos, radius, dir, dist, out _, out var filter);
        m_listObjResult.Clear(layerMask);
        for (var x = range.MinX; x <= range.MaxX; x++)
        {
            for (var y = range.MinY; y <= range.MaxY; y++)
            {
                // On a diagonal path the rectangle has corners far from the circle; the filter
                // drops them.
                if (!filter.IsFilter(x, y))
                    data.GetGridObjs(x, y, m_listObjResult);
            }
        }
    }

    /// <summary>Returns the contact with the side that the circle reaches first; with the nearest corner if the circle moves away from the box.</summary>
    private static GridHitInfo GetContact(in TSVector2 pos, FP radius, in TSVector2 dir, LevelMapGrid2dObj box)
    {
        var low = box.Center - box.HalfSize;
        var high = box.Center + box.HalfSize;

        // A contact outside the box's range means that the circle moves away from that side.
        GridHitInfo? contact = null;
        if (GetContactX(pos, radius, dir, box.Center, box.HalfSize) is { } onX && low.x <= onX.point.x && onX.point.x <= high.x)
            contact = onX;

        if (GetContactY(pos, radius, dir, box.Center, box.HalfSize) is { } onY && (contact is not { } other || onY.distanceSqr < other.distanceSqr)
            && low.y <= onY.point.y && onY.point.y <= high.y)
        {
            contact = onY;
        }

        if (contact is { } face)
            return face;

        // Takes the corner on the circle's side for each axis: a box from 4 to 6 with pos.x at 7
        // gives 6.
        var corner = new TSVector2(pos.x > box.Center.x ? high.x : low.x, pos.y > box.Center.y ? high.y : low.y);
        var away = pos - corner;
        return new GridHitInfo(corner, away.normalized, away.LengthSquared());
    }

    /// <summary>Returns the contact with the line of a box's left or right side; null when the circle moves parallel to it.</summary>
    private static GridHitInfo? GetContactX(in TSVector2 pos, FP radius, in TSVector2 dir, in TSVector2 center, in TSVector2 half)
    {
        if (dir.x == FP.Zero)
            return null;

        // The gap is the travel along x until the circle's edge meets the side, and side is the
        // travel along y meanwhile. Example: pos.x 0, radius 0.5, centre 5 and half 1 give gap 3.5
        // and point.x 4; a slope of 0.5 gives side 1.75.
        var gap = FP.Abs(center.x - pos.x) - radius - half.x;
        var side = gap * FP.Abs(dir.y / dir.x);
        var point = new TSVector2(pos.x + Sign(dir.x) * (radius + gap), pos.y + Sign(dir.y) * side);
        return new GridHitInfo(point, dir.x > FP.Zero ? TSVector2.left : TSVector2.right, gap * gap + side * side);
    }

    /// <summary>Like <see cref="GetContactX"/>, for a box's upper or lower side.</summary>
    private static GridHitInfo? GetContactY(in TSVector2 pos, FP radius, in TSVector2 dir, in TSVector2 center, in TSVector2 half)
    {
        if (dir.y == FP.Zero)
            return null;

        var gap = FP.Abs(center.y - pos.y) - radius - half.y;
        var side = gap * FP.Abs(dir.x / dir.y);
        var point = new TSVector2(pos.x + Sign(dir.x) * side, pos.y + Sign(dir.y) * (radius + gap));
        return new GridHitInfo(point, dir.y > FP.Zero ? TSVector2.down : TSVector2.up, gap * gap + side * side);
    }

    /// <summary>
    /// Zero counts as negative. In GetContactX a dir.y of 0 makes side 0, so the sign has no effect
    /// there; GetContactY mirrors this.
    /// </summary>
    private static FP Sign(FP value) => value > FP.Zero ? 1 : -1;
}
