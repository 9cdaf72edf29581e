namespace BattleCore;

/// <summary>Excludes the cells outside the band that a circle covers when it moves along a unit direction.</summary>
internal readonly struct CircleCastHelper(TSVector2 pos, FP radius, TSVector2 dir)
{
    /// <summary>Larger than the rounding errors in determining a position's cell.</summary>
    private static readonly FP s_tolerance = FP.EN2 * 2;

    /// <summary>Whether the cell lies outside the band.</summary>
    public bool IsFilter(int cellX, int cellY)
    {
        (var x, var halfWidth) = GetExtent(cellX, LevelMapGrid2dMgr.gridSize.x);
        (var y, var halfHeight) = GetExtent(cellY, LevelMapGrid2dMgr.gridSize.y);
        var aside = FP.Abs((x - pos.x) * dir.y - (y - pos.y) * dir.x);
        return aside > radius + halfWidth * FP.Abs(dir.y) + halfHeight * FP.Abs(dir.x) + s_tolerance;
    }

    /// <summary>Centre and half size of a cell. Cell 0 extends to both sides of zero.</summary>
    private static (FP Middle, FP Half) GetExtent(int cell, FP size) =>
        cell == 0 ? (FP.Zero, size) : ((cell + FP.Half * Math.Sign(cell)) * size, size * FP.Half);
}
