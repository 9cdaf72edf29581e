namespace BattleCore;

/// <summary>Leaves out the cells beside the band that a circle sweeps when it moves along a unit direction.</summary>
internal readonly struct CircleCastHelper(TSVector2 pos, FP radius, TSVector2 dir)
{
    /// <summary>More than the roundings in which cell a place lies.</summary>
    private static readonly FP s_tolerance = FP.EN2 * 2;

    public bool IsFilter(int cellX, int cellY)
    {
        (FP x, FP halfWidth) = Extent(cellX, LevelMapGrid2dMgr.gridSize.x);
        (FP y, FP halfHeight) = Extent(cellY, LevelMapGrid2dMgr.gridSize.y);
        FP aside = FP.Abs((x - pos.x) * dir.y - (y - pos.y) * dir.x);
        return aside > radius + halfWidth * FP.Abs(dir.y) + halfHeight * FP.Abs(dir.x) + s_tolerance;
    }

    /// <summary>The cell around zero reaches to both sides of it.</summary>
    private static (FP Middle, FP Half) Extent(int cell, FP size) =>
        cell == 0 ? (FP.Zero, size) : ((cell + FP.Half * Math.Sign(cell)) * size, size * FP.Half);
}
