/*
 * Keeps the level's border closed with wall pieces that live only as long as their tile is seen.
 * LevelMapCtrl fills Border in its Init before it loads a tile, calls Add when the first player
 * sees the tile and Remove when the last one leaves. Add registers each piece in the grid and in
 * the physics world, and the tile's Walls list holds both handles for Remove.
 */
using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>Creates invisible walls where the level's border crosses a tile. They block actors and bullets.</summary>
internal sealed class LevelMapWalls(BattleContext context)
{
    private const string c_mapBoundaryStr = "mapBoundary";

    /// <summary>Distance between the border and the centre of a wall: walls start half a unit behind the border and are one unit thick.</summary>
    private static readonly FP s_offset = FP.Half + FP.Half;

    public BoundaryBoxData Border { get; } = new();

    public void Add(OneMapData tile, in TSVector2 tileSize)
    {
        (var x, var y) = (tile.Pos.x, tile.Pos.y);
        var half = tileSize / 2;
        if (Border.CheckYSafe(y))
        {
            var size = new TSVector2(FP.One, tileSize.y);
            // A tile centred on x = 0 with a width of 20 gets this wall for a left border from -10
            // up to, but not including, 0. At -10 the wall's centre is -11, so it spans -11.5 to
            // -10.5.
            if (Border.IsLimitLeft && Border.m_leftX >= x - half.x && Border.m_leftX < x)
                AddWall(tile, new TSVector2(Border.m_leftX - s_offset, y), size);

            if (Border.IsLimitRight && Border.m_rightX > x && Border.m_rightX <= x + half.x)
                AddWall(tile, new TSVector2(Border.m_rightX + s_offset, y), size);
        }

        if (Border.CheckXSafe(x))
        {
            var size = new TSVector2(tileSize.x, FP.One);
            if (Border.IsLimitUp && Border.m_upY > y && Border.m_upY <= y + half.y)
                AddWall(tile, new TSVector2(x, Border.m_upY + s_offset), size);

            if (Border.IsLimitDown && Border.m_downY >= y - half.y && Border.m_downY < y)
                AddWall(tile, new TSVector2(x, Border.m_downY - s_offset), size);
        }
    }

    public void Remove(OneMapData tile)
    {
        foreach ((var collider, var body) in tile.Walls)
        {
            context.levelMapGrid2dMgr.RmvCollider(collider);
            context.world.RemoveGameObject(body);
        }

        // The tile object is reused when a player returns, so handles of removed walls must not
        // stay in it.
        tile.Walls.Clear();
    }

    private void AddWall(OneMapData tile, in TSVector2 center, in TSVector2 size) => tile.Walls.Add((
        context.levelMapGrid2dMgr.AddBoxCollider(center, size, BattleLayer.BounderLayer, tag: 0, actor: null),
        context.world.AddBoxCollider(c_mapBoundaryStr, center, TSVector2.right, size, BattleLayer.BounderLayer, BodyType.Dynamic, tag: 0)));
}
