using ZorGame;

namespace BattleCore;

/// <summary>Finds paths for monsters on a map that is divided into areas, from one connecting rectangle to the next.</summary>
public sealed class AreaPathFindHelper
{
    private readonly List<AreaGridData> m_areaGridDataList = [];

    /// <summary>The connecting rectangles of each area.</summary>
    private readonly Dictionary<byte, List<AreaGridData>> m_connectors = [];

    public void Init(uint levelId)
    {
        foreach (var cfg in LevelCfgMgr.Instance.GetMapPathAreaCfg(levelId) ?? [])
        {
            var grid = m_areaGridDataList.Find(data => data.GridID == cfg.GridID);
            if (grid is null)
                m_areaGridDataList.Add(grid = new AreaGridData(cfg.GridID));

            grid.Update(cfg);
            if (grid.IsCommon)
                AddConnector(grid);
        }
    }

    /// <summary>
    /// Returns the next position on the path. If the target is in another area, the position from the last call remains in
    /// <paramref name="result"/> until the actor has reached it.
    /// </summary>
    /// <param name="moveToTargetOk">Whether the actor has reached that position.</param>
    public bool FindNextGrid(in TSVector own, in TSVector target, bool moveToTargetOk, ref TSVector result)
    {
        var from = CheckPosInGrid(own);
        if (from is null && FindNearest(m_areaGridDataList, own, null) is { } nearest)
        {
            result = nearest.GetWayPoint(own);
            return true;
        }

        var to = CheckPosInGrid(target);
        if (from is null || to is null)
        {
            BLogger.Warning("targetGrid is null: pos:({0},{1})", target.x, target.z);
            return false;
        }

        if (from.CheckGridInCommonArea(to))
        {
            result = target;
            return true;
        }

        if (!moveToTargetOk)
            return true;

        if (NextConnector(from, to) is not { } connector)
            return false;

        result = connector.GetWayPoint(own);
        return true;
    }

    /// <summary>Returns the rectangle that contains the point; of several the one with the nearest centre.</summary>
    public AreaGridData? CheckPosInGrid(in TSVector pos)
    {
        AreaGridData? best = null;
        var bestDistance = FP.MaxValue;
        foreach (var grid in m_areaGridDataList)
        {
            if (grid.CheckInGrid(pos))
                KeepNearer(grid, pos, ref best, ref bestDistance);
        }

        return best;
    }

    private static AreaGridData? FindNearest(List<AreaGridData> grids, in TSVector pos, AreaGridData? except)
    {
        AreaGridData? best = null;
        var bestDistance = FP.MaxValue;
        foreach (var grid in grids)
        {
            if (grid != except)
                KeepNearer(grid, pos, ref best, ref bestDistance);
        }

        return best;
    }

    /// <summary>Replaces the best rectangle if this one is nearer. Of equals the first one stays.</summary>
    private static void KeepNearer(AreaGridData grid, in TSVector pos, ref AreaGridData? best, ref FP bestDistance)
    {
        var distance = TSVector.DistanceSquare(pos, grid.CenterPos);
        if (distance < bestDistance)
            (best, bestDistance) = (grid, distance);
    }

    private void AddConnector(AreaGridData grid)
    {
        foreach (var area in grid.AreaGroup)
        {
            if (!m_connectors.TryGetValue(area, out var connectors))
                m_connectors.Add(area, connectors = []);

            if (!connectors.Contains(grid))
                connectors.Add(grid);
        }
    }

    private AreaGridData? NextConnector(AreaGridData from, AreaGridData to)
    {
        AreaGridData? best = null;
        var bestDistance = FP.MaxValue;
        foreach (var area in from.AreaGroup)
        {
            if (m_connectors.TryGetValue(area, out var connectors) && FindNearest(connectors, to.CenterPos, from) is { } connector)
                KeepNearer(connector, to.CenterPos, ref best, ref bestDistance);
        }

        return best;
    }
}
