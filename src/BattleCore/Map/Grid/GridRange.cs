namespace BattleCore;

/// <summary>A rectangle of cells, including its bounds. Loops over cells always go column by column in ascending order.</summary>
public readonly record struct GridRange(int MinX, int MinY, int MaxX, int MaxY)
{
    public static GridRange Of(in TSVector2 min, in TSVector2 max)
    {
        LevelMapGrid2dMgr.GetGridPos(min, out var minX, out var minY);
        LevelMapGrid2dMgr.GetGridPos(max, out var maxX, out var maxY);
        return new GridRange(minX, minY, maxX, maxY);
    }

    public bool Contains(int x, int y) => MinX <= x && x <= MaxX && MinY <= y && y <= MaxY;

    public GridRange Widen(int cells) => new(MinX - cells, MinY - cells, MaxX + cells, MaxY + cells);

    public GridRange Union(GridRange other) =>
        new(Math.Min(MinX, other.MinX), Math.Min(MinY, other.MinY), Math.Max(MaxX, other.MaxX), Math.Max(MaxY, other.MaxY));
}
