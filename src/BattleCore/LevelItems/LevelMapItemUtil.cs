/*
 * Selects obstacles from a map layout and turns them into settings for escort and occupy points.
 * GetMapItemByType filters by configured type, and the two converters read a point's values from
 * m_Params by position. No state is kept; results go into objects that the caller supplies.
 */
namespace BattleCore;

/// <summary>Finds the map items for escort routes and for points to occupy.</summary>
public static class LevelMapItemUtil
{
    /// <summary>Adds all items of a type from the first tile with a layout. An escort route lies on one tile.</summary>
    public static void GetMapItemByType(LevelMapCtrl mapCtrl, MapItemType type, List<ObstacleData> result)
    {
        if (mapCtrl.GetAllMapDatas().Find(tile => tile.LevelData is not null) is not { LevelData: { } layout })
            return;

        foreach (var obstacle in layout.m_Obstacles)
        {
            // An obstacle without a scene item config yields null, which equals no type, so it is
            // skipped.
            if (MonsterCfgMgr.Instance.GetSceneItemCfg(obstacle.m_Id)?.Type == (byte)type)
                result.Add(obstacle);
        }
    }

    /// <summary>
    /// Appends one entry per obstacle, each needing five parameters: 2, 5, 1, 0, 3 give index 2,
    /// wait time 5, range 1 and offset (0, 3).
    /// </summary>
    public static void GetEscortPointDataByObstacleData(List<ObstacleData> obstacles, List<EscortPointConfigInfo> result)
    {
        foreach (var obstacle in obstacles)
        {
            result.Add(new EscortPointConfigInfo
            {
                m_obstacleId = obstacle.m_Id,
                m_position = obstacle.m_Position,
                m_Index = (uint)obstacle.m_Params[0].AsInt(),
                m_waitTime = obstacle.m_Params[1],
                m_arriveRange = obstacle.m_Params[2],
                m_arrivePointOffset = new TSVector2(obstacle.m_Params[3], obstacle.m_Params[4]),
            });
        }
    }

    /// <summary>
    /// Overwrites the caller's info, reading the parameters in escort point order, but with
    /// m_Params[1] as the occupy time.
    /// </summary>
    public static void ObstacleTransToCommonOccupyData(ObstacleData obstacle, OccupyPointConfigInfo info)
    {
        info.m_obstacleId = obstacle.m_Id;
        info.m_position = obstacle.m_Position;
        info.m_index = (uint)obstacle.m_Params[0].AsInt();
        info.m_occupyTime = obstacle.m_Params[1];
        info.m_arriveRange = obstacle.m_Params[2];
        info.m_arrivePointOffset = new TSVector2(obstacle.m_Params[3], obstacle.m_Params[4]);
    }
}
