namespace BattleCore;

/// <summary>Reads the escort route from the map as soon as the map is loaded, and creates the car at its start.</summary>
public sealed class EscortDataMgr(BattleEscortLevelLogic level, LevelMapCtrl mapCtrl)
{
    /// <summary>Only points at which the car waits for more seconds than this have a number on the map.</summary>
    private static readonly FP s_minShownWaitTime = 1;

    private readonly List<EscortPointEntity?> m_escortPointEntityInfos = []; // same order as PointInfos
    private readonly List<PlayerEntity> m_escortPlayerList = [];
    private bool m_hasRoute;

    /// <summary>The points in the order of the route.</summary>
    public List<EscortPointConfigInfo> PointInfos { get; } = [];

    public EscortCarEntity? Car { get; private set; }

    /// <summary>Whether the car is destroyed or couldn't be created.</summary>
    public bool IsMainEscortCarDead => m_hasRoute && ActorEntityHelper.IsDied(Car);

    public void AddEscortPlayer(PlayerEntity player) => m_escortPlayerList.Add(player);

    public EscortPointConfigInfo? GetPointInfo(uint index) => index < PointInfos.Count ? PointInfos[(int)index] : null;

    public EscortPointEntity? GetPointEntity(uint index) => index < m_escortPointEntityInfos.Count ? m_escortPointEntityInfos[(int)index] : null;

    public void OnUpdate()
    {
        if (m_hasRoute)
            return;

        var obstacles = new List<ObstacleData>();
        LevelMapItemUtil.GetMapItemByType(mapCtrl, MapItemType.EscortPoint, obstacles);
        if (obstacles.Count == 0)
            return;

        InitPoints(obstacles);
        m_hasRoute = true;
        CreateCar(PointInfos[0].m_position);
    }

    private void InitPoints(List<ObstacleData> obstacles)
    {
        var infos = new List<EscortPointConfigInfo>();
        LevelMapItemUtil.GetEscortPointDataByObstacleData(obstacles, infos);
        PointInfos.AddRange(infos.OrderBy(point => point.m_Index));
        PointInfos[0].m_isBorthPoint = true;
        PointInfos[^1].m_isFinishedPoint = true;

        uint displayIndex = 0;
        foreach (var point in PointInfos)
        {
            if (point.m_waitTime > s_minShownWaitTime)
                point.m_diaplayIndex = ++displayIndex;

            var entity = FindPointEntity(point);
            if (entity is not null)
                entity.m_configInfo = point;

            m_escortPointEntityInfos.Add(entity);
        }
    }

    private EscortPointEntity? FindPointEntity(EscortPointConfigInfo point)
    {
        var items = new List<LevelItemEntity>();
        level.GetItemEntityByCfgId(point.m_obstacleId, items);
        return items.Find(item => item.m_data.m_Params[0] == point.m_Index) as EscortPointEntity;
    }

    private void CreateCar(in TSVector2 position)
    {
        var createData = ActorEntityCreateData.CreateEscortCarEntityData(ActorEntitySide.SideAtk);
        createData.SetBornPos(new TSVector(position.x, FP.Zero, position.y), TSVector.forward);
        Car = level.Context.actorMgr.CreateActorEntity(createData, isStartActor: false) as EscortCarEntity;
        if (Car is not { } car)
            return;

        foreach (var player in m_escortPlayerList)
        {
            player.EscortCarEntity = car;
            car.AddEscortPlayer(player);
        }
    }
}
