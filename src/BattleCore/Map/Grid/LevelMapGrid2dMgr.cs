namespace BattleCore;

/// <summary>
/// A grid of square cells on the ground. Every actor and every obstacle is stored in it as a box. Searches return candidates
/// only; the caller tests the exact shapes.
/// </summary>
public sealed class LevelMapGrid2dMgr : BattleSystem
{
    private const int c_hundredthsPerCell = 90;

    public static readonly TSVector2 gridSize = TSVector2.one * FP.EN1 * 9;

    private readonly LevelMapGrid2dData m_data = new();
    private readonly LevelMapCircleCast m_circleCast;
    private ulong m_uid = 1;

    public LevelMapGrid2dMgr() => m_circleCast = new LevelMapCircleCast(m_data);

    public LevelMapCollectEntityIndexer CollectDataIndexer { get; } = new();

    /// <summary>Returns the cell of a position. Cell 0 extends from -0.9 to 0.9 and is twice as wide as the others.</summary>
    public static void GetGridPos(in TSVector2 pos, out int gx, out int gy)
    {
        gx = (pos.x * 100).AsInt() / c_hundredthsPerCell;
        gy = (pos.y * 100).AsInt() / c_hundredthsPerCell;
    }

    public static ulong Make64Key(int key1, int key2) => ((ulong)key1 << 32) | (uint)key2;

    public override void OnDestroy() => m_data.Clear();

    public ulong AddBoxCollider(in TSVector2 center, in TSVector2 size, int layer, int tag, ActorEntity? actor)
    {
        var halfSize = size * FP.Half;
        var obj = new LevelMapGrid2dObj
        {
            Uid = m_uid++,
            HalfSize = halfSize,
            Layer = layer,
            Tag = tag,
            BindEntity = actor,
            Center = center,
            Range = GridRange.Of(center - halfSize, center + halfSize),
        };
        m_data.AddPhyObj(obj);
        m_data.UpdateNeighborByActorID(obj);
        return obj.Uid;
    }

    /// <summary>Adds a box whose lower edge is at the foot point. Returns its id, which is never 0.</summary>
    public ulong AddActorCircleCollider(FP footX, FP footY, FP sizeX, FP sizeY, int layer, ActorEntity? actor, int tag) =>
        AddBoxCollider(new TSVector2(footX, footY + sizeY / 2), new TSVector2(sizeX, sizeY), layer, tag, actor);

    public void ChgActorColliderPos(ulong id, FP footX, FP footY)
    {
        if (!m_data.TryGetObjById(id, out var obj))
            return;

        obj.Center = new TSVector2(footX, footY + obj.HalfSize.y);
        var range = GridRange.Of(obj.Center - obj.HalfSize, obj.Center + obj.HalfSize);
        if (range == obj.Range)
            return;

        m_data.RmvFromGrid(obj);
        obj.Range = range;
        m_data.AddToGrid(obj);
        m_data.UpdateNeighborByActorID(obj);
    }

    public void RmvCollider(ulong id) => m_data.RmvPhyObj(id);

    public void GetFlockNeighborActor(uint actorId, FlockListActorResult result) =>
        m_data.GetNeighborActorByActorID(actorId, result);

    /// <summary>Searches one additional cell on every side.</summary>
    public void GetNeighbourActor(in TSVector2 pos, in TSVector2 size, GridListCollectActorResult result) =>
        Collect(GridRange.Of(pos - size / 2, pos + size / 2).Widen(1), result);

    /// <summary>Searches only the sides to which the direction points.</summary>
    public void GetNeighbourActor(in TSVector2 pos, in TSVector2 size, in TSVector2 dir, GridListCollectActorResult result)
    {
        var halfCell = gridSize * FP.Half;
        var half = size * FP.Half;
        (var minX, var maxX) = GetNearbyGridStep(dir.x);
        (var minY, var maxY) = GetNearbyGridStep(dir.y);
        Collect(
            GridRange.Of(
                pos + new TSVector2(half.x * minX, half.y * minY) - halfCell,
                pos + new TSVector2(half.x * maxX, half.y * maxY) + halfCell),
            result);
    }

    /// <summary>Returns everything in the rectangle between the two cells, beginning with the cell of the start.</summary>
    public void LineCastSimple(in TSVector2 start, in TSVector2 end, GridListCollectActorResult result)
    {
        GetGridPos(start, out var startX, out var startY);
        GetGridPos(end, out var endX, out var endY);
        var stepX = endX > startX ? 1 : -1;
        var stepY = endY > startY ? 1 : -1;
        for (var x = startX; x != endX + stepX; x += stepX)
        {
            for (var y = startY; y != endY + stepY; y += stepY)
                m_data.GetActorGridObjs(x, y, result);
        }
    }

    public void SphereCastSimple(in TSVector2 start, FP radius, in TSVector2 dir, FP dist, GridListCollectActorResult result)
    {
        var extent = TSVector2.one * radius;
        var step = dir * dist;
        var low = start - extent;
        var high = start + extent;
        Collect(GridRange.Of(TSVector2.Min(low, low + step), TSVector2.Max(high, high + step)), result);
    }

    public void SphereOverlapSimple(in TSVector2 center, FP radius, GridListCollectActorResult result)
    {
        var extent = TSVector2.one * radius;
        Collect(GridRange.Of(center - extent, center + extent), result);
    }

    /// <summary>Searches the square that contains the box at any rotation.</summary>
    public void BoxOverlapSimple(in TSVector2 center, FP width, FP length, GridListCollectActorResult result)
    {
        // 1.4143 is slightly more than the square root of 2.
        var half = TSVector2.one * (TSMath.Max(width, length) * FP.EN4 * 14143) / 2;
        Collect(GridRange.Of(center - half, center + half), result);
    }

    /// <summary>Casts a circle along a unit direction and returns the first box on these layers that it touches.</summary>
    /// <param name="simple">Treats occupied cells as boxes.</param>
    public bool CircleCast(in TSVector2 pos, FP radius, in TSVector2 dir, FP dist, int layerMask, out GridHitInfo hit, bool simple = false) => simple
        ? m_circleCast.CastSimple(pos, radius, dir, dist, layerMask, out hit)
        : m_circleCast.Cast(pos, radius, dir, dist, layerMask, out hit);

    private static (int Min, int Max) GetNearbyGridStep(FP d) => (d > FP.Zero ? 0 : -1, d < FP.Zero ? 0 : 1);

    private void Collect(GridRange range, GridListCollectActorResult result)
    {
        for (var x = range.MinX; x <= range.MaxX; x++)
        {
            for (var y = range.MinY; y <= range.MaxY; y++)
                m_data.GetActorGridObjs(x, y, result);
        }
    }
}
