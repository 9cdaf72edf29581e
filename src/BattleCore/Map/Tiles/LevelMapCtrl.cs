namespace BattleCore;

/// <summary>
/// Creates the ground's tiles when players come near and notifies the host which tiles each player sees. A tile's map is chosen
/// at random when it is first needed.
/// </summary>
public sealed class LevelMapCtrl : Entity
{
    // Half sizes of two boxes around a player: tiles that touch the inner one are loaded, those outside the outer one are unloaded.
    private static readonly TSVector2 s_createMapDis = new(8, 12);
    private static readonly TSVector2 s_delectMapDis = new(16, 20);

    private readonly List<ActorEntity> m_bindActor = [];
    private readonly Dictionary<ulong, OneMapData> m_mapDatas = [];
    private readonly List<OneMapData> m_allMapDatas = [];
    private readonly Dictionary<uint, List<OneMapData>> m_inViewMapDatas = [];
    private readonly Dictionary<uint, TSVector2> m_lastPos = [];
    private readonly LevelMapWalls m_walls;
    private LevelBaseConfig? m_levelBaseCfg;
    private TSVector2 m_oneMapSize;
    private List<MapGroupConfig>? m_curMapLib;
    private IMapItemBuilderHandle? m_mapItemBuilder;

    public LevelMapCtrl(BattleContext context)
        : base(context)
    {
        m_walls = new LevelMapWalls(context);
        CreateVisual();
    }

    public override string name => "LevelMapCtrl";

    /// <summary>The border of the visible area; null until the level is known.</summary>
    public BoundaryBoxData? ViewBoxData { get; private set; }

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityLevelMapCtrl;

    /// <summary>False for a level without maps.</summary>
    public bool Init(uint levelId)
    {
        m_levelBaseCfg = LevelCfgMgr.Instance.GetLevelBaseCfg(levelId);
        if (m_levelBaseCfg is null)
            return false;

        m_walls.Border.InitBoundaryBox(m_levelBaseCfg.MapBorderParam, TSVector.zero);
        ViewBoxData = new BoundaryBoxData();
        ViewBoxData.InitBoundaryBox(m_levelBaseCfg.ViewBorderParam, TSVector.zero);
        m_oneMapSize = new TSVector2(m_levelBaseCfg.BaseMapWidth, m_levelBaseCfg.BaseMapHeight);
        m_curMapLib = LevelCfgMgr.Instance.GetMapGroupCfgs(m_levelBaseCfg.MapGroupID);
        return m_curMapLib is { Count: > 0 };
    }

    public void SetMapItemBuilder(IMapItemBuilderHandle builder) => m_mapItemBuilder = builder;

    public void BindPlayer(ActorEntity? player)
    {
        if (player is not null)
            m_bindActor.Add(player);
    }

    public void Update()
    {
        FlushVisualEvent();
        UpdateMapInfo();
    }

    /// <summary>The tiles in an actor's view, in the order in which they were loaded.</summary>
    public List<OneMapData> GetViewMapDatas(uint actorId)
    {
        if (!m_inViewMapDatas.TryGetValue(actorId, out var tiles))
            m_inViewMapDatas.Add(actorId, tiles = []);

        return tiles;
    }

    public OneMapData? GetMapDataByMapIdxPos(int x, int y) => m_mapDatas.GetValueOrDefault(OneMapData.Make64Key(x, y));

    /// <summary>All tiles that were created, in the order of their creation.</summary>
    public List<OneMapData> GetAllMapDatas() => m_allMapDatas;

    /// <summary>Returns the indices of the tile at a position. A position between two tiles belongs to the one farther from the origin.</summary>
    public (int X, int Y) GetMapIdxPos(in TSVector2 position)
    {
        if (m_oneMapSize.x == FP.Zero || m_oneMapSize.y == FP.Zero)
            return (0, 0);

        return (GetIndex(position.x, m_oneMapSize.x), GetIndex(position.y, m_oneMapSize.y));
    }

    /// <summary>Returns a corner of the actor's view.</summary>
    public TSVector2 GetMapLimitPos(in TSVector2 actorPos, uint actorId, bool max)
    {
        if (m_levelBaseCfg is not null
            && Context.battle.CameraMgr.GetCurScreenViewMinPos(actorId, out var minPos)
            && Context.battle.CameraMgr.GetCurScreenViewMaxPos(actorId, out var maxPos))
        {
            return max ? maxPos : minPos;
        }

        return max ? actorPos + s_createMapDis : actorPos - s_createMapDis;
    }

    /// <inheritdoc cref="BattleLevelLogic.GetRangeConfig"/>
    public TSVector2 GetRangeConfig() => m_levelBaseCfg is { ReflectWidth: not 0, ReflectHeight: not 0 } cfg
        ? new TSVector2(cfg.ReflectWidth, cfg.ReflectHeight)
        : s_createMapDis;

    public void Destroy()
    {
        DestoryVisual();
        m_bindActor.Clear();
        m_mapDatas.Clear();
        m_allMapDatas.Clear();
        m_inViewMapDatas.Clear();
        m_lastPos.Clear();
    }

    private static int GetIndex(FP value, FP size)
    {
        var index = ((FP.Abs(value) + size * FP.Half) / size).AsInt();
        return value < FP.Zero ? -index : index;
    }

    private void UpdateMapInfo()
    {
        var changed = false;
        foreach (var player in m_bindActor)
        {
            var tiles = GetViewMapDatas(player.ActorID);
            var position = player.transform.position2d;
            if (tiles.Count > 0 && m_lastPos.TryGetValue(player.ActorID, out var last) && last == position)
                continue;

            m_lastPos[player.ActorID] = position;
            changed |= RemoveFarTiles(tiles, position);
            changed |= AddNearTiles(tiles, position);
        }

        if (changed)
            SendVisualEvent(EntityVisualEvent.LEVEL_MAP_CTRL_VIEW_CHANGE);
    }

    /// <summary>Removes the tiles that are far from the position. Returns whether there were any.</summary>
    private bool RemoveFarTiles(List<OneMapData> tiles, in TSVector2 position)
    {
        (var minX, var minY) = GetMapIdxPos(position - s_delectMapDis);
        (var maxX, var maxY) = GetMapIdxPos(position + s_delectMapDis);
        var count = tiles.Count;
        for (var i = 0; i < tiles.Count;)
        {
            var tile = tiles[i];
            if (minX <= tile.GridIdxPosX && tile.GridIdxPosX <= maxX && minY <= tile.GridIdxPosY && tile.GridIdxPosY <= maxY)
            {
                i++;
                continue;
            }

            tiles.RemoveAt(i);
            if (--tile.IndexNum == 0)
                RemoveTileObjects(tile);
        }

        return tiles.Count < count;
    }

    /// <summary>Adds the tiles that are near the position. Returns whether any was missing.</summary>
    private bool AddNearTiles(List<OneMapData> tiles, in TSVector2 position)
    {
        (var minX, var minY) = GetMapIdxPos(position - s_createMapDis);
        (var maxX, var maxY) = GetMapIdxPos(position + s_createMapDis);
        var count = tiles.Count;
        for (var x = minX; x <= maxX; x++)
        {
            for (var y = minY; y <= maxY; y++)
            {
                if ((GetMapDataByMapIdxPos(x, y) ?? CreateMapData(x, y)) is not { } tile || tiles.Contains(tile))
                    continue;

                tiles.Add(tile);
                if (tile.IndexNum++ == 0)
                    CreateTileObjects(tile);
            }
        }

        return tiles.Count > count;
    }

    private OneMapData? CreateMapData(int x, int y)
    {
        if (m_curMapLib is null)
            return null;

        var drawn = LevelBootyHelper.RandomItem(
            Context, m_curMapLib, randomNum: 1, GetWeight: map => map.RandomWidth, isPutBackFunc: _ => true);
        if (drawn.Count == 0 || LevelCfgMgr.Instance.GetMapCfg(drawn[0].MapId) is not { } map)
            return null;

        var center = new TSVector2(x * m_oneMapSize.x, y * m_oneMapSize.y);
        var tile = new OneMapData(x, y, center, (int)map.MapID, BattleLevelConfigMgr.Instance.LoadLevelData(map.LevelCfgPath));
        m_mapDatas.Add(tile.Key, tile);
        m_allMapDatas.Add(tile);
        return tile;
    }

    private void CreateTileObjects(OneMapData tile)
    {
        if (m_mapItemBuilder is not null && tile.LevelData is not null)
        {
            foreach (var obstacle in tile.LevelData.m_Obstacles)
                tile.ObstacleIds.Add(m_mapItemBuilder.AddObstacles(obstacle, tile.Pos));
        }

        m_walls.Add(tile, m_oneMapSize);
    }

    private void RemoveTileObjects(OneMapData tile)
    {
        foreach (var id in tile.ObstacleIds)
            m_mapItemBuilder?.RmvObstacles(id);

        tile.ObstacleIds.Clear();
        m_walls.Remove(tile);
    }
}
