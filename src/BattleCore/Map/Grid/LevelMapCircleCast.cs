namespace BattleCore;

/// <summary>Sweeps a circle over the map grid.</summary>
internal sealed class LevelMapCircleCast(LevelMapGrid2dData data)
{
    private readonly GridListCollectObjResult m_listObjResult = new();

    /// <summary>Of two boxes equally far away, the one that was found first counts.</summary>
    public bool Cast(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask, out GridHitInfo hit)
    {
        hit = new GridHitInfo(default, default, FP.MaxValue);
        Collect(pos, radius, dir, dist, layerMask);
        if (m_listObjResult.ListObj.Count == 0)
            return false;

        TSVector2 end = pos + dir.normalized * dist;
        TSVector2 middle = (pos + end) * FP.Half;
        var band = new AABBBoxVer(new TSVector(middle.x, FP.Zero, middle.y), radius * 2, dist, new TSVector(dir.x, FP.Zero, dir.y));
        bool found = false;
        foreach (LevelMapGrid2dObj box in m_listObjResult.ListObj)
        {
            TSVector2 size = box.HalfSize * 2;
            if (!ActorPhysics.CheckBoxOverlapCircle(box.Center, size, pos, radius)
                && !ActorPhysics.CheckBoxOverlapCircle(box.Center, size, end, radius)
                && !ActorPhysics.CheckBoxOverlapAABBBox(band, box.Center, size))
                continue;
            GridHitInfo contact = Contact(pos, radius, dir, box);
            if (contact.distanceSqr < hit.distanceSqr)
            {
                hit = contact;
                found = true;
            }
        }

        return found;
    }

    private void Collect(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask)
    {
        TSVector2 extent = TSVector2.one * radius;
        TSVector2 step = dir * dist;
        GridRange start = GridRange.Of(pos - extent, pos + extent);
        GridRange end = GridRange.Of(pos - extent + step, pos + extent + step);
        var filter = new CircleCastHelper(dir, start, end);
        GridRange range = start.Union(end);
        m_listObjResult.Clear(layerMask);
        for (int x = range.MinX; x <= range.MaxX; x++)
        {
            for (int y = range.MinY; y <= range.MaxY; y++)
            {
                if (!filter.IsFilter(x, y))
                    data.GetGridObjs(x, y, m_listObjResult);
            }
        }
    }

    /// <summary>On the face that the circle meets first, else at the nearest corner.</summary>
    private static GridHitInfo Contact(in TSVector2 pos, FP radius, in TSVector2 dir, LevelMapGrid2dObj box)
    {
        TSVector2 low = box.Center - box.HalfSize;
        TSVector2 high = box.Center + box.HalfSize;
        FP signX = dir.x > FP.Zero ? 1 : -1;
        FP signY = dir.y > FP.Zero ? 1 : -1;
        GridHitInfo? contact = null;
        if (dir.x != FP.Zero)
        {
            FP gap = FP.Abs(box.Center.x - pos.x) - radius - box.HalfSize.x;
            FP side = gap * FP.Abs(dir.y / dir.x);
            var point = new TSVector2(pos.x + signX * (radius + gap), pos.y + signY * side);
            if (low.x <= point.x && point.x <= high.x)
                contact = new GridHitInfo(point, dir.x > FP.Zero ? TSVector2.left : TSVector2.right, gap * gap + side * side);
        }

        if (dir.y != FP.Zero)
        {
            FP gap = FP.Abs(box.Center.y - pos.y) - radius - box.HalfSize.y;
            FP side = gap * FP.Abs(dir.x / dir.y);
            FP distanceSqr = gap * gap + side * side;
            var point = new TSVector2(pos.x + signX * side, pos.y + signY * (radius + gap));
            if ((contact is not { } other || distanceSqr < other.distanceSqr) && low.y <= point.y && point.y <= high.y)
                contact = new GridHitInfo(point, dir.y > FP.Zero ? TSVector2.down : TSVector2.up, distanceSqr);
        }

        if (contact is { } face)
            return face;
        var corner = new TSVector2(pos.x > box.Center.x ? high.x : low.x, pos.y > box.Center.y ? high.y : low.y);
        TSVector2 away = pos - corner;
        return new GridHitInfo(corner, away.normalized, away.LengthSquared());
    }
}
