using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>One tile of the ground. Its map never changes during the battle; its items exist only while a player sees it.</summary>
public sealed class OneMapData(int x, int y, TSVector2 pos, int mapId, LevelData? levelData)
{
    internal readonly List<uint> ObstacleIds = [];
    internal readonly List<(ulong Collider, PhyGameObject Body)> Walls = [];

    public int GridIdxPosX { get; } = x;

    public int GridIdxPosY { get; } = y;

    public ulong Key { get; } = Make64Key(x, y);

    /// <summary>The centre on the ground.</summary>
    public TSVector2 Pos { get; } = pos;

    public int MapId { get; } = mapId;

    public LevelData? LevelData { get; } = levelData;

    /// <summary>Number of players who see the tile.</summary>
    public uint IndexNum { get; internal set; }

    public static ulong Make64Key(int x, int y) => LevelMapGrid2dMgr.Make64Key(x, y);
}
