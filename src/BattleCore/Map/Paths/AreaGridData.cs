namespace BattleCore;

/// <summary>A rectangle of a map's walkable ground. If it belongs to several areas, it connects them.</summary>
public sealed class AreaGridData(uint gridId)
{
    private FP m_halfWidth;
    private FP m_halfHeight;

    public uint GridID { get; } = gridId;

    public TSVector CenterPos { get; private set; }

    public List<byte> AreaGroup { get; } = [];

    public bool IsCommon => AreaGroup.Count > 1;

    /// <summary>Sets position and size from a row and adds its areas to those of earlier rows.</summary>
    public void Update(MapPathAreaConfig cfg)
    {
        CenterPos = new TSVector(cfg.CenterX, FP.Zero, cfg.CenterY);
        m_halfWidth = cfg.GirdWidth / 2;
        m_halfHeight = cfg.GirdHeight / 2;
        foreach (var area in cfg.AreaGroup)
        {
            if (area != 0 && !AreaGroup.Contains(area))
                AreaGroup.Add(area);
        }
    }

    public bool CheckInGrid(in TSVector pos) => InWidth(pos) && InHeight(pos);

    /// <summary>Whether both cells belong to a common area.</summary>
    public bool CheckGridInCommonArea(AreaGridData other)
    {
        foreach (var area in AreaGroup)
        {
            if (other.AreaGroup.Contains(area))
                return true;
        }

        return false;
    }

    /// <summary>Returns the next position on the way into the rectangle: straight ahead if the actor is in front of a side, otherwise the centre.</summary>
    public TSVector GetWayPoint(in TSVector cur)
    {
        var inWidth = InWidth(cur);
        var inHeight = InHeight(cur);
        return new TSVector(
            inWidth && !inHeight ? cur.x : CenterPos.x,
            cur.y,
            inHeight && !inWidth ? cur.z : CenterPos.z);
    }

    private bool InWidth(in TSVector pos) => FP.Abs(pos.x - CenterPos.x) <= m_halfWidth;

    private bool InHeight(in TSVector pos) => FP.Abs(pos.z - CenterPos.z) <= m_halfHeight;
}
